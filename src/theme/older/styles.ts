/*
 * Holds the shared font weights and layout styles of the older components, with the colours taken
 * from the theme.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';

/**
 * The constant assertion keeps each weight a literal such as '600'; as a plain string it would not
 * fit the type of `fontWeight`.
 */
export const fontWeight = {
  thin: '100',
  'extra-light': '200',
  light: '300',
  normal: '400',
  medium: '500',
  'semi-bold': '600',
  bold: '700',
  'extra-bold': '800',
  black: '900',
} as const;

/**
 * Shared by both states, so a box keeps its size when it becomes active. A radius of 15, half the
 * height, rounds its ends fully.
 */
const periodBox = { width: 100, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' } as const;

export const styles = StyleSheet.create({
  wrapper: { paddingHorizontal: 30 },
  /** Overlaps its neighbours above and below. */
  piePosition: { width: 120, alignItems: 'center', justifyContent: 'center', marginVertical: -40 },
  allCenterRow: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  allCenterColumn: { flex: 1, flexDirection: 'column', alignItems: 'center', justifyContent: 'center' },
  linearGradient: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  periodBox: { ...periodBox, backgroundColor: 'transparent', borderWidth: 0.5, borderColor: colors.white },
  periodBoxActive: { ...periodBox, backgroundColor: colors.kw7orange },
  angkaMp: { flexDirection: 'row', width: 90, justifyContent: 'space-between' },
});

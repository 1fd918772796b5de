/*
 * Lays out a page's main actions side by side, with one button component for both the main and the
 * secondary look.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { type GlyphName, Icon, StyledButton, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { look } from './look';

/** In the header of a page, where the keyboard never covers it. */
export const ButtonBar = ({ children }: PropsWithChildren) => <View style={styles.bar}>{children}</View>;

type Props = {
  label: string;
  icon?: GlyphName;
  onPress: () => void;
  /** The way back, beside the main button. */
  isSecondary?: boolean;
  /** Something is missing. It still takes presses, to say what. */
  isDimmed?: boolean;
};

/**
 * Dimming only halves the opacity and leaves onPress attached, so the caller's handler has to
 * check for itself whether it may go on, as onNext in the wizard does. Label and icon share one
 * colour, chosen to stand out from the fill: blue on white for the secondary button, white on blue
 * for the main one.
 */
export function BarButton({ label, icon, onPress, isSecondary = false, isDimmed = false }: Props) {
  const color = isSecondary ? look.blue : colors.white;
  return (
    <StyledButton
      rippleColor={isSecondary ? look.tint : undefined}
      onPress={onPress}
      style={[styles.button, isSecondary ? styles.secondary : styles.main, isDimmed && styles.dimmed]}
    >
      <Text style={[styles.label, { color }]}>{label}</Text>
      {icon && <Icon name={icon} size={22} color={color} />}
    </StyledButton>
  );
}

/**
 * The flex values share the width 2 to 1: of 312 points, 12 go to the gap, 200 to the main button
 * and 100 to the way back. A main button on its own fills the bar.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 12, paddingVertical: 16 },
  button: { gap: 4, minHeight: 48, paddingVertical: 8, paddingHorizontal: 12, borderRadius: 12 },
  main: { flex: 2, backgroundColor: look.blue },
  secondary: { flex: 1, borderWidth: 1.5, borderColor: look.blue, backgroundColor: colors.white },
  dimmed: { opacity: 0.5 },
  label: { flexShrink: 1, fontSize: 15, fontWeight: '700', textAlign: 'center' },
});

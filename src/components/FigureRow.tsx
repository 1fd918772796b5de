/*
 * Sets a label and its value side by side, or one below the other when the user's text is large.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { greys } from '@/theme/greys';
import { Text } from './Text';
import { useIsTextLarge } from './useIsTextLarge';

type Props = {
  label: string;
  /**
   * Anything falsy shows as "-", the number 0 included; a zero that should be read has to come as
   * the text "0".
   */
  value?: ReactNode;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
};

/** What something is called, and at the other end of the line how much or when it is; "-" for nothing. */
export function FigureRow({ label, value, labelStyle, valueStyle }: Props) {
  const isTextLarge = useIsTextLarge();
  return (
    <View style={isTextLarge ? null : styles.row}>
      <Text style={[styles.label, labelStyle]}>{label}</Text>
      <Text style={[styles.value, valueStyle, isTextLarge && styles.below]}>{value || '-'}</Text>
    </View>
  );
}

/**
 * The below style comes last in the list, so it overrides the right alignment even when valueStyle
 * sets one.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  label: { flexShrink: 1, fontSize: 14, color: greys.label },
  value: { flex: 1, minWidth: '45%', fontSize: 14, fontWeight: '600', textAlign: 'right', color: greys.title },
  below: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', textAlign: 'left' },
});

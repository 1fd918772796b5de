import type { PropsWithChildren } from 'react';
import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';
import { oneLine } from '@/platform/oneLine';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { Text } from './Text';

type Props = PropsWithChildren<{
  label: string;
  labelColor?: ColorValue;
  numberOfLines?: number;
  /** Read aloud in place of the label. */
  name?: string;
  disabled?: boolean;
  /** Of a cell that can be chosen. */
  isSelected?: boolean;
  /** Without it the cell is there to be seen only. */
  onPress?: () => void;
}>;

/** An icon box with its label, for one cell of a grid. */
export function GridCell({
  label,
  labelColor = greys.text,
  numberOfLines = 1,
  name = label,
  disabled,
  isSelected,
  onPress,
  children,
}: Props) {
  const isWhole = numberOfLines === 1 || !label.includes(' '); // a word is never broken
  const content = (
    <>
      {children}
      <Text
        {...(isWhole ? oneLine : { numberOfLines })}
        maxFontSizeMultiplier={columnFontLimit}
        style={[styles.label, { color: labelColor }]}
      >
        {label}
      </Text>
    </>
  );
  if (!onPress) return <View style={styles.cell}>{content}</View>;
  return (
    <Pressable
      role="button"
      aria-label={name}
      aria-pressed={isSelected}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', gap: 6, paddingVertical: 8 },
  pressed: { opacity: 0.6 },
  label: { fontSize: 11, lineHeight: 15, letterSpacing: -0.3, fontWeight: '500', textAlign: 'center' },
});

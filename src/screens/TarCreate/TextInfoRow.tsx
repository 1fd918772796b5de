import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, useIsTextLarge } from '@/components/kit';
import { colors } from '@/theme/colors';

type Props = {
  label: string;
  /** A text, a number, or whatever else stands at the right. Nothing leaves its place empty. */
  value?: ReactNode;
};

export function TextInfoRow({ label, value }: Props) {
  const isTextLarge = useIsTextLarge();
  const isText = typeof value === 'string' || typeof value === 'number';
  return (
    <View style={isTextLarge ? styles.stacked : styles.row}>
      <Text style={[styles.label, !isTextLarge && styles.half]}>{label}</Text>
      <View style={!isTextLarge && (isText ? styles.half : styles.field)}>
        {isText ? <Text style={[styles.value, isTextLarge && styles.below]}>{value}</Text> : value}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  stacked: { gap: 4 },
  half: { flex: 1, minWidth: 0 },
  /** A date and its icon have to fit on a phone 320 wide. */
  field: { flex: 1.5, minWidth: 0 },
  label: { fontSize: 14, color: colors.deepgray },
  value: { fontSize: 14, textAlign: 'right', color: '#1A1A1A' },
  below: { textAlign: 'left' },
});

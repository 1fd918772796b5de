/*
 * Draws one entry as a row: an optional number, a title with an optional description beneath, and
 * the amount at the right. The amount arrives as text and goes through `readAmount` and
 * `currencyFormat`, so 1500.9 shows as Rp 1.500 and a text without a number as a dash.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { currencyFormat } from '@/utils/rupiah';
import { readAmount } from './amounts';

/**
 * Only undefined leaves the number out; a 0 would be shown.
 */
type Props = {
  /** Its running number, where the list has them. */
  number?: number;
  title: string;
  /**
   * An empty text is left out like a missing one.
   */
  description?: string;
  amount: string;
};

/** One entry of a detail. */
export const EntryRow = memo(({ number, title, description, amount }: Props) => (
  <View style={styles.row}>
    {number !== undefined && <Text style={styles.number}>{number}</Text>}
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      {description ? <Text style={styles.description}>{description}</Text> : null}
    </View>
    <Text style={styles.amount}>{currencyFormat(readAmount(amount))}</Text>
  </View>
));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 10, borderTopWidth: 1, borderTopColor: greys.line },
  number: { minWidth: 28, fontSize: 14, color: greys.label },
  texts: { flex: 1, minWidth: 0 },
  title: { fontSize: 14, color: greys.title },
  description: { fontSize: 13, color: greys.label },
  amount: { flexShrink: 1, fontSize: 14, fontWeight: '600', textAlign: 'right', color: greys.title },
});

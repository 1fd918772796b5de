/*
 * Draws a labelled block with a bordered box for each bill, whose rows are the fields of the bill
 * that hold something, named and written by the helpers of formatDescValue.
 */
import { StyleSheet, View } from 'react-native';
import { FigureRow, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { formatDescValue, humanizeKey, presentFields } from './formatDescValue';

type Props = { label: string; items: unknown[] };

/** Several bills that are paid together. Each keeps its number, though one before it says nothing. */
export const BillsSubsection = ({ label, items }: Props) => (
  <View style={styles.section}>
    <Text style={styles.label}>{label}</Text>
    {items.map((item, place) => {
      const fields = presentFields(item);
      if (!fields.length) return null;
      // Counts places in the whole list, not boxes drawn: if the first of two bills is empty, the
      // one box left still reads #2, since its heading depends on `items.length`.
      const number = place + 1;
      return (
        <View key={number} style={styles.bill}>
          {items.length > 1 && <Text style={styles.number}>Tagihan #{number}</Text>}
          {fields.map(([key, value]) => (
            <FigureRow key={key} label={humanizeKey(key)} value={formatDescValue(value, key)} />
          ))}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8 },
  label: { fontSize: 13, fontWeight: '700', color: greys.label },
  bill: { gap: 8, padding: 12, borderWidth: 1, borderColor: greys.line, borderRadius: 10 },
  number: { fontSize: 13, fontWeight: '700', color: greys.title },
});

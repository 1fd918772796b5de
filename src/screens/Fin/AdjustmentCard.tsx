/*
 * Shows one adjustment as a card: the user's number on top, and below it the other fields in
 * columns taken from a table of labels and field names. With large text the columns are stacked
 * instead of standing side by side.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, Text, useIsTextLarge } from '@/components/kit';
import type { SapAdjustment } from '@/services/fin/adjustments';
import { greys } from '@/theme/greys';

/**
 * Typing the names as keys of `SapAdjustment` makes a misspelt field fail to compile. The first
 * label of a column is also its React key, so no two columns may begin with the same label.
 */
const columns: [label: string, name: keyof SapAdjustment][][] = [
  [
    ['Account Name:', 'accountName'],
    ['Adjustment:', 'adjustment'],
    ['Chart Account:', 'chartAccount'],
    ['Company:', 'company'],
  ],
  [
    ['Cost Center:', 'costCenter'],
    ['Date Input:', 'dateInput'],
    ['Division:', 'division'],
    ['ID:', 'id'],
  ],
  [
    ['Original Amount:', 'originalAmount'],
    ['Period:', 'period'],
    ['Reference:', 'ref'],
    ['Site:', 'site'],
  ],
];

/** All that is known of one adjustment. */
export const AdjustmentCard = memo(({ adjustment }: { adjustment: SapAdjustment }) => {
  const isTextLarge = useIsTextLarge();
  return (
    <Card style={styles.card}>
      <Text style={styles.label}>
        User NRP: <Text style={styles.value}>{adjustment.userNrp}</Text>
      </Text>
      <View style={[styles.columns, isTextLarge && styles.below]}>
        {columns.map((column) => (
          <View key={column[0]?.[0]} style={isTextLarge ? styles.column : [styles.column, styles.beside]}>
            {column.map(([label, name]) => (
              <View key={name}>
                <Text style={styles.label}>{label}</Text>
                <Text style={styles.value}>{adjustment[name]}</Text>
              </View>
            ))}
          </View>
        ))}
      </View>
    </Card>
  );
});

/**
 * `beside` is left out when the columns are stacked, because `flex: 1` would then share out height
 * and not width. `value` sets its own weight, as the user's number is nested in a bold label and
 * would inherit it.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 12 },
  columns: { flexDirection: 'row', gap: 4 },
  below: { flexDirection: 'column', gap: 8 },
  column: { gap: 8 },
  beside: { flex: 1 },
  label: { fontSize: 12, fontWeight: '700', color: greys.title },
  value: { fontSize: 11, fontWeight: '400', color: greys.label },
});

/*
 * Draws a business trip as a pressable card with its title, number, four labelled figures and a
 * status badge. Pressing it opens the detail page, which is given just the id.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Card, FigureRow, StatusBadge, Text } from '@/components/kit';
import { useStack } from '@/context/navigation';
import type { BusinessTripSummary } from '@/services/ess/trips';
import { greys } from '@/theme/greys';
import { formatIdr } from '@/utils/rupiah';

/** One trip. It leads to all that is known of it. */
export const DocumentCard = memo(({ data }: { data: BusinessTripSummary }) => {
  const { navigate } = useStack();
  const { id, title, document_number, type, location, start_date, end_date, budget, status } = data;
  // Empty dates are dropped before joining, so the arrow appears between two dates and a lone
  // start date stands by itself. A budget that isn't a number, such as "abc", is shown as it came,
  // while "1500000" goes through formatIdr. The labels double as React keys and must differ.
  const rows = [
    ['Type:', type],
    ['Location:', location],
    ['Date:', [start_date, end_date].filter(Boolean).join(' → ')],
    ['Budget:', Number.isNaN(Number(budget)) ? budget : formatIdr(budget)],
  ] as const;
  return (
    <Pressable
      role="button"
      onPress={() => navigate('BusinessTripDetail', { id })}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Card style={styles.card}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.number}>{document_number}</Text>
        {rows.map(([label, value]) => (
          <View key={label} style={styles.row}>
            <FigureRow label={label} value={value} />
          </View>
        ))}
        <View style={styles.foot}>
          <StatusBadge label={status || '-'} {...(status === 'Complete' ? complete : underWay)} />
        </View>
      </Card>
    </Pressable>
  );
});

const complete = { color: '#28920e', backgroundColor: '#d6fec7' };
/**
 * Used for whatever isn't exactly "Complete", a missing status included, whose badge then reads
 * "-".
 */
const underWay = { color: '#92400E', backgroundColor: '#FEF3C7' };

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  card: { gap: 0 },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '600', color: greys.title },
  number: { marginBottom: 6, fontSize: 12, color: greys.muted },
  row: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: greys.line },
  foot: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 12 },
});

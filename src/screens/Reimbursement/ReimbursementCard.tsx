/*
 * Draws one reimbursement request as a card: person and status badge on top, then the title if
 * there is one, then total, number of items and date. The colours and the wording of the status
 * come from badgeOf, and the amount and the date are formatted on the way into their rows.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, FigureRow, StatusBadge, Text } from '@/components/kit';
import type { ReimbursementRequest } from '@/services/ess/reimbursement';
import { greys } from '@/theme/greys';
import { toTanggal } from '@/utils/FormatDate';
import { formatIdr } from '@/utils/rupiah';
import { badgeOf } from './status';

/** One request: whose it is, how far it is, and how much it comes to. */
export const ReimbursementCard = memo(({ data }: { data: ReimbursementRequest }) => {
  // The card is memoized on the data object, so a change made inside the same object would not be
  // drawn; a changed request has to arrive as a new one.
  const { fullName, nrp, status, title, totalReimbursement, itemCount, createdAt } = data;
  const { label, bg, color } = badgeOf(status);
  return (
    <Card style={styles.card}>
      <View style={styles.top}>
        <View style={styles.person}>
          <Text style={styles.name}>{fullName}</Text>
          <Text style={styles.nrp}>{`NRP ${nrp}`}</Text>
        </View>
        <StatusBadge label={label} color={color} backgroundColor={bg} />
      </View>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <View style={styles.rows}>
        <FigureRow label="Total" value={formatIdr(totalReimbursement)} valueStyle={styles.total} />
        <FigureRow label="Items" value={String(itemCount)} />
        <FigureRow label="Tanggal" value={readableDate(createdAt)} />
      </View>
    </Card>
  );
});

/** "-" for what is no date. */
const readableDate = (moment: string) => {
  const date = toTanggal(moment, 2);
  // Text that comes back from toTanggal unchanged is taken as no date. The test relies on a real
  // date looking different once it is formatted.
  return date === moment ? '-' : date;
};

/**
 * The name takes the free width but at least half of the row, so a wide badge wraps onto the next
 * line instead of squeezing it.
 */
const styles = StyleSheet.create({
  card: { gap: 10 },
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', justifyContent: 'space-between', gap: 12 },
  person: { flex: 1, minWidth: '50%' },
  name: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: greys.title },
  nrp: { fontSize: 13, color: greys.label },
  title: { fontSize: 14, lineHeight: 20, color: greys.text },
  total: { fontSize: 15, fontWeight: '700' },
  rows: { gap: 4, paddingTop: 10, borderTopWidth: 1, borderTopColor: greys.line },
});

/*
 * Draws one topup request as a card: amount, method, badge, then bank and notes where there are
 * any, and the date. The status picks the look from a map, and separately decides whether the
 * cancel button appears. The row is memoised, so `onCancel` has to keep its identity between
 * renders or each row is drawn again with its parent.
 */
import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusBadge, Text } from '@/components/kit';
import type { EmployeeTopup } from '@/services/wallet/wallet';
import { cardShadow } from '@/theme/cardShadow';
import { greys } from '@/theme/greys';
import { formatMoment } from '@/utils/date';
import { AppExt } from '@/utils/rupiah';
import { CancelButton } from './CancelButton';

/**
 * It stands outside the map because it also serves as the look of a status that the map lacks.
 */
const pending = { label: 'Menunggu', icon: 'clock-outline', color: '#E65100', backgroundColor: '#FFF3E0' } as const;
const looks = new Map([
  ['APPROVED', { label: 'Disetujui', icon: 'check-circle', color: '#2E7D32', backgroundColor: '#E8F5E9' } as const],
  ['REJECTED', { label: 'Ditolak', icon: 'close-circle', color: '#C62828', backgroundColor: '#FFEBEE' } as const],
  ['CANCELED', { label: 'Dibatalkan', icon: 'cancel', color: '#616161', backgroundColor: '#F5F5F5' } as const],
]);

/**
 * A method without an entry is shown just as it came.
 */
const methods = new Map([
  ['', 'Paylater'],
  ['PAYLATER', 'Paylater'],
  ['DIRECT', 'Direct'],
]);

/**
 * The type of `onCancel` is taken from the button, so the two can't drift apart.
 */
type Props = Pick<ComponentProps<typeof CancelButton>, 'onCancel'> & { topup: EmployeeTopup };

/** Money that was asked for, and what has become of that. While nobody has decided, it can be taken back. */
export const TopupRow = memo(({ topup, onCancel }: Props) => {
  const { id, amount, paymentMethod, bankSnapshot, status, notes, createdAt } = topup;
  // Missing parts are dropped before joining: a name "X" and number "123" give "X - 123", the
  // number alone gives "123" without a dash, and neither gives an empty text, which leaves the
  // line out.
  const bank = [bankSnapshot?.bankName, bankSnapshot?.accountNumber].filter(Boolean).join(' - ');
  // An unknown status looks like a waiting one, yet gets no cancel button, since that asks for
  // exactly 'PENDING'.
  const look = looks.get(status) ?? pending;
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <View style={styles.texts}>
          <View style={styles.amount}>
            <View style={[styles.dot, { backgroundColor: look.color }]} />
            <Text style={styles.title}>{AppExt.toRupiah(amount, 'Rp')}</Text>
          </View>
          <Text style={styles.detail}>{methods.get(paymentMethod) ?? paymentMethod}</Text>
        </View>
        <StatusBadge {...look} style={styles.badge} />
      </View>
      {bank ? <Text style={styles.detail}>{bank}</Text> : null}
      {notes ? (
        <Text numberOfLines={2} style={styles.notes}>
          {notes}
        </Text>
      ) : null}
      <View style={styles.foot}>
        <Text style={styles.date}>{formatMoment(createdAt, true)}</Text>
        {status === 'PENDING' && <CancelButton id={id} onCancel={onCancel} />}
      </View>
    </View>
  );
});

/**
 * Both rows with two ends may wrap, so a long amount or large font pushes the badge or button onto
 * its own line.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 12, backgroundColor: '#FFFFFF', boxShadow: cardShadow },
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', justifyContent: 'space-between', gap: 12 },
  texts: { flexShrink: 1, gap: 2 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: '700', color: greys.title },
  badge: { maxWidth: '100%' },
  detail: { fontSize: 13, color: greys.text },
  notes: { fontSize: 13, lineHeight: 19, color: greys.text },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 4,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: greys.line,
  },
  date: { fontSize: 12, color: greys.label },
});

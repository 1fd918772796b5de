/*
 * Lists the transactions it is given, in their order, or says that there are none. A tap opens the
 * detail page and hands it the transaction's id alone. The label, the icon and both colours of a
 * row follow from its status.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { EmptyData, Icon, Text, useIsTextLarge } from '@/components/kit';
import { useStack } from '@/context/navigation';
import type { PpobTransaction } from '@/services/wallet/catalogue';
import { greys } from '@/theme/greys';
import { formatMoment } from '@/utils/date';
import { AppExt } from '@/utils/rupiah';
import { getStatusLook } from './labels';

/**
 * An empty id gives way to the place as key. No limit is set here: whoever passes the list decides
 * how long it is.
 */
export const LatestTransactions = ({ transactions }: { transactions: PpobTransaction[] }) =>
  transactions.length ? (
    transactions.map((transaction, place) => (
      <TransactionRow key={transaction.id || place} transaction={transaction} isFirst={place === 0} />
    ))
  ) : (
    <EmptyData icon="receipt-text-outline" text="Belum ada transaksi" />
  );

/**
 * isFirst leaves out the line above the row, so that lines stand between rows only.
 */
type RowProps = { transaction: PpobTransaction; isFirst: boolean };

/**
 * memo skips a row whose transaction is the same object and whose isFirst is unchanged; a copy
 * with equal values counts as changed.
 */
const TransactionRow = memo(({ transaction, isFirst }: RowProps) => {
  const { navigate } = useStack();
  // With large text the amount goes under the name rather than beside it.
  const isTextLarge = useIsTextLarge();
  // A customer without a name goes by the number.
  const { id, status, customerName, customerNumber, createdAt, totalAmount } = transaction;
  const { label, icon, color, bgColor } = getStatusLook(status);
  return (
    <Pressable
      role="button"
      onPress={() => navigate('PPOBTransactionDetail', { transactionId: id })}
      style={({ pressed }) => [styles.row, !isFirst && styles.divided, pressed && styles.pressed]}
    >
      <View style={[styles.tile, { backgroundColor: bgColor }]}>
        <Icon name={icon} size={20} color={color} />
      </View>
      <View style={[styles.texts, !isTextLarge && styles.sideBySide]}>
        <View style={styles.grow}>
          <Text numberOfLines={1} style={styles.name}>
            {customerName || customerNumber}
          </Text>
          <Text style={styles.time}>{formatMoment(createdAt)}</Text>
        </View>
        <View style={!isTextLarge && styles.end}>
          <Text style={styles.amount}>{AppExt.toRupiah(totalAmount, 'Rp')}</Text>
          <Text style={[styles.status, { color }]}>{label}</Text>
        </View>
      </View>
    </Pressable>
  );
});

/**
 * The line heights pair up: 21 + 18 = 39 for name and time, and the same for amount and status, so
 * the two columns stay level, just under the 40 of the tile.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
  divided: { borderTopWidth: 1, borderTopColor: '#F0F0F0' },
  pressed: { opacity: 0.6 },
  tile: { width: 40, height: 40, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  sideBySide: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  grow: { flexGrow: 1, flexShrink: 1 },
  end: { alignItems: 'flex-end' },
  name: { fontSize: 14, lineHeight: 21, fontWeight: '600', color: greys.title },
  time: { fontSize: 12, lineHeight: 18, color: greys.label },
  amount: { fontSize: 14, lineHeight: 21, fontWeight: '700', color: greys.title },
  status: { fontSize: 12, lineHeight: 18, fontWeight: '500' },
});

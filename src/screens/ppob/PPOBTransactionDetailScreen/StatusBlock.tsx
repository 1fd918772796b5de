/*
 * Shows the status of a purchase in a coloured block, with its total and reference number. It
 * keeps no state: a new transaction object from the hook redraws it, and the live region has the
 * change read out.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, StatusBadge, Text } from '@/components/kit';
import type { PpobTransaction } from '@/services/wallet/catalogue';
import { greys } from '@/theme/greys';
import { detailLook } from '../transactionStatus';
import { totalOf } from './transactionFacts';

type Props = { transaction: PpobTransaction; isWatching: boolean };

/** How far the purchase is. Screen readers tell when that changes. */
export function StatusBlock({ transaction, isWatching }: Props) {
  // The label, icon and both colours come from the status alone, so they change together even when
  // only the status was refreshed.
  const { label, icon, color, backgroundColor } = detailLook(transaction.status);
  return (
    <View aria-live="polite" style={[styles.block, { backgroundColor }]}>
      <View style={styles.circle}>
        <Icon name={icon} size={32} color={color} />
      </View>
      <Text style={[styles.status, { color }]}>{label}</Text>
      <Text style={styles.amount}>{totalOf(transaction)}</Text>
      <Text style={styles.reference}>{transaction.referenceNumber}</Text>
      {isWatching && (
        <StatusBadge
          label="Memantau status…"
          dotColor={color}
          color={greys.text}
          backgroundColor="#FFFFFF"
          style={styles.badge}
        />
      )}
    </View>
  );
}

/**
 * The circle's radius is half its side, 30 of 60. The reference and badge are held to the block's
 * width so that long texts don't run out of it.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', padding: 20, borderRadius: 12 },
  circle: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 8,
    borderRadius: 30,
    backgroundColor: '#FFFFFF',
  },
  status: { fontSize: 16, fontWeight: '700' },
  amount: { fontSize: 26, fontWeight: '700', color: greys.title },
  reference: { maxWidth: '100%', fontSize: 13, color: greys.text, textAlign: 'center' },
  badge: { maxWidth: '100%', marginTop: 12 },
});

/*
 * Lays out a loaded purchase from top to bottom: status, reason of failure, product, token,
 * customer and price. The facts are worked out by pure functions from the transaction on each
 * render, and parts with nothing to say are left out. State and requests stay with the hook behind
 * the props, so the refresh button only calls back.
 */
import { StyleSheet, View } from 'react-native';
import { Divider, FigureRow, Icon, ScrollView, StyledButton, Text } from '@/components/kit';
import type { PpobTransaction } from '@/services/wallet/catalogue';
import { FactCard } from '../FactCard';
import { look } from '../look';
import { StatusBlock } from './StatusBlock';
import { TokenCard } from './TokenCard';
import { customerFacts, priceFacts, productFacts, tokenOf, totalOf } from './transactionFacts';

/**
 * These props, apart from the transaction, are spread in by the screen from what the hook returns.
 */
type Props = {
  transaction: PpobTransaction;
  /** It is asked for again by itself. */
  isWatching: boolean;
  /**
   * True while a refresh started by the button is being sent, which is separate from the automatic
   * watching.
   */
  isRefreshing: boolean;
  onRefreshStatus: () => void;
};

export function TransactionDetail({ transaction, isWatching, isRefreshing, onRefreshStatus }: Props) {
  const { status, failureReason, message, serialNumber } = transaction;
  // Only a failed purchase gives a reason; the general message stands in where no failure reason
  // came. For any other status this is false, and the message stays hidden.
  const reason = status === 'FAILED' && (failureReason || message);
  // An empty list means that the service described no product, and then the whole card is left
  // out.
  const product = productFacts(transaction);
  // Empty for every type but 'pln'. The card depends on this text and not on the status, so it
  // appears as soon as a serial number is there.
  const token = tokenOf(transaction);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <StatusBlock transaction={transaction} isWatching={isWatching} />
      {reason ? (
        <View style={styles.failure}>
          <Icon name="alert-circle-outline" color="#C62828" />
          <Text style={styles.reason}>{reason}</Text>
        </View>
      ) : null}
      {product.length > 0 && <FactCard title="Detail Produk" facts={product} />}
      {token ? <TokenCard token={token} serialNumber={serialNumber} /> : null}
      <FactCard title="Data Pelanggan" facts={customerFacts(transaction)} />
      <FactCard title="Rincian Pembayaran" facts={priceFacts(transaction)}>
        <Divider />
        <FigureRow label="Total" value={totalOf(transaction)} labelStyle={styles.total} valueStyle={styles.total} />
      </FactCard>
      {status === 'PENDING' && (
        <StyledButton
          loading={isRefreshing}
          disabled={isRefreshing}
          rippleColor="#3949AB22"
          onPress={onRefreshStatus}
          style={styles.refresh}
        >
          <Icon name="refresh" color={look.accent} />
          <Text style={styles.refreshLabel}>Refresh Status</Text>
        </StyledButton>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  failure: {
    flexDirection: 'row',
    gap: 10,
    padding: 14,
    borderWidth: 1,
    borderColor: '#C62828',
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  reason: { flex: 1, fontSize: 14, lineHeight: 20, color: '#C62828' },
  total: { fontSize: 15, fontWeight: '700', color: '#1A1A1A' },
  refresh: { gap: 8, minHeight: 48, borderWidth: 1, borderColor: look.accent, borderRadius: 12 },
  refreshLabel: { flexShrink: 1, fontSize: 15, fontWeight: '600', color: look.accent },
});

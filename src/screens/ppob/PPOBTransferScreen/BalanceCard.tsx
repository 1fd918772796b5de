/*
 * Shows the balance in one of three states: a spinner while it loads, the amount once it is there,
 * or the dash of `balanceText` beside a button that calls `load`. It keeps no state of its own;
 * the props alone decide.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { balanceText } from '../balanceText';
import { look } from '../look';

type Props = {
  /**
   * This is looked at first: a missing balance counts as a failure only when loading is over.
   */
  isLoading: boolean;
  /** Nothing, where it could not be loaded. */
  balance?: number;
  load: () => unknown;
};

/**
 * The comparison is with `undefined`, so a balance of 0 is shown as an amount and offers no retry.
 */
export const BalanceCard = ({ isLoading, balance, load }: Props) => (
  <LinearGradient colors={[look.deep, look.accent]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.card}>
    <Text style={styles.label}>Saldo Tersedia</Text>
    <View style={styles.row}>
      {isLoading ? (
        <ActivityIndicator color="#FFFFFF" accessibilityLabel="Memuat saldo" />
      ) : (
        <Text style={styles.balance}>{balanceText(balance)}</Text>
      )}
      {!isLoading && balance === undefined && (
        <Pressable role="button" onPress={load} style={({ pressed }) => [styles.retry, pressed && styles.pressed]}>
          <Text style={styles.retryText}>Coba lagi</Text>
        </Pressable>
      )}
    </View>
  </LinearGradient>
);

/**
 * The row is at least as high as the retry button, 44, so the card doesn't jump when the button
 * comes or goes.
 */
const styles = StyleSheet.create({
  card: { gap: 4, padding: 16, borderRadius: 16 },
  label: { fontSize: 13, color: '#FFFFFF' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 44 },
  balance: { flexShrink: 1, fontSize: 26, fontWeight: '700', color: '#FFFFFF' },
  retry: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.7 },
  retryText: { fontSize: 14, fontWeight: '600', color: look.deep },
});

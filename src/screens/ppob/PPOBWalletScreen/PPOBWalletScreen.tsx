/*
 * Shows the wallet's balance above its ledger, both from one paged load. `fetchLedger` adds the
 * balance to the first page, `useWalletPages` keeps the pages, and the card reads the balance from
 * the first of them while the list shows the entries.
 */
import { type ListRenderItem, StyleSheet, View } from 'react-native';
import { Icon, PageContainer, Text } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { getEmployeeWallet, getEmployeeWalletLedger, type WalletLedgerEntry } from '@/services/wallet/wallet';
import { titleFontLimit } from '@/theme/columnFontLimit';
import { balanceText } from '../balanceText';
import { look } from '../look';
import { useWalletPages } from '../useWalletPages';
import { WalletList } from '../WalletList';
import { LedgerRow } from './LedgerRow';

/** The balance comes with the newest entries: one without the other could contradict it. */
async function fetchLedger(page: number) {
  // The two requests run side by side, and the failure of one fails the page, so entries never
  // appear without their balance. Later pages ask for none and carry `undefined`, which is why the
  // card must read the first page and not the newest.
  const [balance, entries] = await Promise.all([
    page === 1 ? getEmployeeWallet() : undefined,
    getEmployeeWalletLedger({ page, perPage: 15 }),
  ]);
  return { ...entries, balance };
}

const empty = { icon: 'swap-horizontal', text: 'Belum ada mutasi' } as const;
/**
 * Stands outside the component, as `empty` does, so the list gets the same function at each
 * render.
 */
const renderEntry: ListRenderItem<WalletLedgerEntry> = ({ item }) => <LedgerRow entry={item} />;

/** What the employee's wallet holds, and all that has moved in and out of it. */
export function PPOBWalletScreen() {
  const { goBack } = useStack();
  const ledger = useWalletPages(fetchLedger, 'Gagal memuat wallet');
  // Hidden entries take the balance with them. It is also missing until the first page has come;
  // `balanceText` then gives a dash and not 0.
  const balance = ledger.isHidden ? undefined : ledger.first?.balance;
  return (
    <PageContainer title="Wallet Employee" subtitle="Saldo & Mutasi" onBack={goBack}>
      <View style={styles.card}>
        <View style={styles.wallet}>
          <Icon name="wallet" size={26} color="#FFFFFF" />
        </View>
        <View style={styles.texts}>
          <Text style={styles.label}>Saldo Saat Ini</Text>
          <Text maxFontSizeMultiplier={titleFontLimit} style={styles.balance}>
            {balanceText(balance)}
          </Text>
        </View>
      </View>
      <WalletList list={ledger} renderItem={renderEntry} empty={empty} />
    </PageContainer>
  );
}

/**
 * No margin below: the 16 of padding around the list's rows already makes the distance.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    margin: 16,
    marginBottom: 0,
    padding: 16,
    borderRadius: 16,
    backgroundColor: look.deep,
  },
  wallet: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: look.accent,
  },
  texts: { flex: 1 },
  label: { fontSize: 12, letterSpacing: 0.5, textTransform: 'uppercase', color: '#FFFFFFCC' },
  balance: { fontSize: 24, fontWeight: '700', color: '#FFFFFF' },
});

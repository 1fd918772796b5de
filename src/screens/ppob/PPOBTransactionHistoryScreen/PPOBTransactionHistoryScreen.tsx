import { useCallback } from 'react';
import type { ListRenderItem } from 'react-native';
import { PageContainer } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { getTransactions, type PpobTransaction } from '@/services/wallet/catalogue';
import { useWalletPages } from '../useWalletPages';
import { WalletList } from '../WalletList';
import { TransactionCard } from './TransactionCard';

const fetchPage = (page: number) => getTransactions({ page, perPage: 15, scope: 'mine' });

/** All that the employee has bought, in the order of the service. */
export function PPOBTransactionHistoryScreen() {
  const { goBack, push } = useStack();
  const list = useWalletPages(fetchPage, 'Gagal memuat riwayat');
  // On top of this page: `navigate` would lead back to a detail that lies below, and close the history.
  const open = useCallback((transactionId: string) => push('PPOBTransactionDetail', { transactionId }), [push]);
  const renderItem: ListRenderItem<PpobTransaction> = useCallback(
    ({ item }) => <TransactionCard transaction={item} onOpen={open} />,
    [open],
  );
  return (
    <PageContainer title="Riwayat" subtitle="Transaksi pembelian" onBack={goBack}>
      <WalletList list={list} renderItem={renderItem} empty={{ icon: 'receipt', text: 'Belum ada transaksi' }} />
    </PageContainer>
  );
}

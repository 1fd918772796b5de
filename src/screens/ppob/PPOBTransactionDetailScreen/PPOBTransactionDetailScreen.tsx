/*
 * Joins the route to the transaction hook and picks what to show: loading, failure, the detail, or
 * a note that nothing was found.
 */
import { EmptyData, LoadedContent, PageContainer } from '@/components/kit';
import { type PageProps, useStack } from '@/context/navigation';
import { TransactionDetail } from './TransactionDetail';
import { useTransaction } from './useTransaction';

/** One purchase, with its token once it has come. */
export function PPOBTransactionDetailScreen({ route }: PageProps<'PPOBTransactionDetail'>) {
  const { goBack } = useStack();
  // What remains in `progress` is handed to the detail as it is, so its names have to match the
  // props there.
  const { transaction, isLoading, hasFailed, reload, ...progress } = useTransaction(route.params?.transactionId);
  return (
    <PageContainer title={transaction ? 'Detail Transaksi' : 'Detail'} onBack={goBack}>
      <LoadedContent isLoading={isLoading} hasFailed={hasFailed} load={reload}>
        {transaction ? (
          <TransactionDetail transaction={transaction} {...progress} />
        ) : (
          <EmptyData text="Tidak ditemukan" />
        )}
      </LoadedContent>
    </PageContainer>
  );
}

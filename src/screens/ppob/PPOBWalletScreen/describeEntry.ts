import type { WalletLedgerEntry } from '@/services/wallet/wallet';
import { AppExt, toSignedRupiah } from '@/utils/rupiah';

/** What a row of the ledger says. Where the service doesn't name the direction, the sign of the amount tells it. */
export function describeEntry({ direction, amount, balanceAfter, kindLabel, kind, counterparty }: WalletLedgerEntry) {
  const isIncoming = direction ? direction === 'in' : amount > 0;
  return {
    isIncoming,
    title: kindLabel || kind,
    counterparty: counterparty.name && `${isIncoming ? 'Dari' : 'Ke'} ${counterparty.name}`,
    amount: AppExt.toRupiah(amount, isIncoming ? '+Rp' : '-Rp'),
    balance: `Saldo: ${toSignedRupiah(balanceAfter, 'Rp')}`,
  };
}

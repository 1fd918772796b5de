import { appStore, useApp } from '@/context';
import { createTransaction } from '@/services/wallet/catalogue';
import { type SavedNumberKind, saveSavedNumber } from './savedNumbers/savedNumbers';
import { usePayment } from './usePayment';

type Purchase = {
  /** Names what is bought for whom. The answer buys it, and "Batal" doesn't. */
  question: readonly [title: string, text: string];
  order: Parameters<typeof createTransaction>[0];
  /** The customer's number is kept for the next time. */
  kind?: SavedNumberKind;
  /** Gets the new transaction. Whoever has left the page reads an alert instead. */
  onBought: (transactionId: string) => void;
  namesLimit?: boolean;
};

export const BOUGHT = ['Berhasil', 'Transaksi berhasil dibuat'] as const;

/** Buys a product, or pays a bill, from the wallet. */
export function usePurchase() {
  const nrp = useApp((app) => String(app.userData.nrp ?? ''));
  const { pay, ...payment } = usePayment();

  function buy({ question, order, kind, onBought, namesLimit }: Purchase) {
    async function request() {
      const transactionId = await createTransaction(order);
      const isSignedIn = String(appStore.getState().userData.nrp ?? '') === nrp; // a logout has emptied the phone
      if (kind && isSignedIn) saveSavedNumber(nrp, order.customerNumber, kind).catch(() => {}); // it is bought all the same
      return transactionId;
    }
    pay({
      question: [...question, 'Bayar'],
      request,
      success: BOUGHT,
      onPaid: onBought,
      failure: 'Transaksi gagal dibuat',
      namesLimit,
      history: 'PPOBTransactionHistory',
    });
  }

  return { ...payment, buy };
}

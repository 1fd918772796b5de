/*
 * Lists visits to the wallet pages, several of which open on top of another one: visit.ts goes to
 * `over` first, lets it settle, then opens `route` with `params`. The same route may appear more
 * than once, told apart by its parameters.
 */
import { productOf } from '../../../sandbox/wallet/catalogue.ts';
import type { Visit } from '../visit.ts';

/**
 * Reaches the page through `JSON.stringify`, so it must hold plain data; functions or undefined
 * fields would be dropped.
 */
const credit = { product: productOf('TSEL50'), customerNumber: '081234567890' };

/**
 * In the last visit three presses follow the customer number. `needs: 2` keeps the first two new
 * requests of that part, each disturbed by itself, and drops later ones as the next page's.
 */
export const walletPages: Visit[] = [
  { route: 'Murvex' },
  {
    route: 'PPOBHome',
    nrp: '20871',
    steps: 'Setuju & Lanjutkan',
    excused: { 'is blank': 'the terms are one text, which begins above the window' },
  },
  { over: 'Murvex', route: 'PPOBTopup', steps: 'Nominal Topup: 50000 > Ajukan Topup > Ajukan' },
  {
    over: 'Murvex',
    route: 'PPOBTransfer',
    steps: 'Penerima: Agus Wijaya > Nominal Transfer: 25000 > Kirim Transfer > Kirim',
  },
  { over: 'Murvex', route: 'PPOBPurchase', params: credit, steps: 'Bayar Sekarang > Bayar' },
  {
    over: 'Murvex',
    route: 'PPOBProductList',
    params: { productType: { id: 'type-pulsa', name: 'pulsa' } },
    steps: 'Masukkan nomor pelanggan / HP: 081234567890',
  },
  { over: 'Murvex', route: 'PPOBTransactionHistory' },
  {
    over: 'Murvex',
    route: 'PPOBTransactionDetail',
    params: { transactionId: 'transaction-281' },
    steps: 'Refresh Status',
  },
  { over: 'Murvex', route: 'PPOBWallet' },
  { over: 'Murvex', route: 'PPOBTopupHistory', steps: 'Batalkan > Batalkan' },
  { over: 'Murvex', route: 'PPOBNotification', steps: 'Tandai semua dibaca' },
  {
    over: 'Murvex',
    route: 'PPOBProductList',
    params: { productType: { id: 'type-voucher-game', name: 'voucher-game' } },
    steps:
      'Free Fire > 140 Diamonds Rp19.500 Free Fire 140 Diamonds Kode FF140 > Game ID / User ID: 512308841 > Cek Username',
  },
  {
    over: 'Murvex',
    route: 'PPOBProductList',
    params: { productType: { id: 'type-pln-postpaid', name: 'pln-postpaid' } },
    steps: 'ID Pelanggan PLN: 523011874460 > Cek Tagihan > Bayar Sekarang > Bayar',
    needs: 2,
  },
];

import type { Visit } from '../visit.ts';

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
];

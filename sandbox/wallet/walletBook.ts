/*
 * Keeps employees' wallets in memory and moves their money by appending ledger entries, the last
 * of which holds the balance. A purchase goes from order, a draft, through pay, which takes the
 * money, to endPurchase, which settles it or gives the money back; a top-up goes from requestTopup
 * to decideTopup. Outcomes due later are queued without timers, and walletOf runs them when it is
 * next called. One counter and one clock stamp the records.
 */
import type { Person } from '../people.ts';

/** The first is the practice site's. */
const organizations = [
  { id: 'org-vuk', name: 'Tarvo Site VUK', hasMember: (nrp: string) => nrp !== '30412' },
  { id: 'org-ho', name: 'Tarvo Kantor Pusat', hasMember: (nrp: string) => ['30412', '35118'].includes(nrp) },
  { id: 'org-kopkar', name: 'Koperasi Karyawan Tarvo', hasMember: (nrp: string) => ['30412', '35118'].includes(nrp) },
  { id: 'org-gwe', name: 'Tarvo Site GWE', isActive: false, hasMember: (nrp: string) => nrp === '30412' },
];

/** What balance and spending of a month may come to. Nobody else has a limit. */
const monthlyLimits = new Map([
  ['12345', 1_000_000],
  ['17052', 0],
]);

/**
 * The direction gives an entry's sign in enter; the amounts themselves are stored without one.
 */
const ENTRY_KINDS = {
  TOPUP: { kindLabel: 'Topup Saldo', direction: 'in' },
  TRANSFER_IN: { kindLabel: 'Transfer Masuk', direction: 'in' },
  TRANSFER_OUT: { kindLabel: 'Transfer Keluar', direction: 'out' },
  PURCHASE: { kindLabel: 'Pembelian', direction: 'out' },
  REFUND: { kindLabel: 'Pengembalian Dana', direction: 'in' },
} as const;
type EntryKind = keyof typeof ENTRY_KINDS;

export type Product = {
  id: string;
  code: string;
  description: string;
  nominal: string;
  price: number;
  activePeriod: string;
  /** Of the operator, or of the game. */
  providerCode?: string;
  productType: { id: string; name: string };
};

export type Order = {
  product: Product;
  /** Of a bill. Everything else costs what the product does. */
  basePrice?: number;
  fee?: number;
  customerNumber: string;
  customerName?: string;
  gameUsername?: string;
  period?: string;
};

export type Ending = {
  status: 'SUCCESS' | 'FAILED' | 'REFUNDED' | 'CANCELED';
  serialNumber?: string;
  failureReason?: string;
};

/**
 * Starts as DRAFT, becomes PENDING in pay and takes its final status from the Ending, along with
 * completedAt and providerTrxId.
 */
export type Transaction = Order &
  Partial<Omit<Ending, 'status'>> & {
    id: string;
    status: Ending['status'] | 'DRAFT' | 'PENDING';
    referenceNumber: string;
    totalAmount: number;
    userName: string;
    createdAt: string;
    completedAt?: string;
    providerTrxId?: string;
  };

type Topup = {
  id: string;
  amount: number;
  paymentMethod: 'PAYLATER' | 'DIRECT';
  bankSnapshot?: { bankName: string; accountNumber: string };
  status: 'PENDING' | 'APPROVED' | 'REJECTED' | 'CANCELED';
  notes?: string;
  createdAt: string;
};

type Notice = {
  id: string;
  kind: string;
  title: string;
  message: string;
  createdAt: string;
  readAt?: string;
  referenceType?: string;
  referenceId?: string;
};

type Entry = (typeof ENTRY_KINDS)[EntryKind] & {
  id: string;
  kind: EntryKind;
  amount: number;
  balanceAfter: number;
  counterparty?: { name: string };
  notes?: string;
  createdAt: string;
};

/** What one employee has in one organisation. In every list the newest comes last. */
export type Wallet = {
  owner: Person;
  organizationId: string;
  ledger: Entry[];
  transactions: Transaction[];
  topups: Topup[];
  notices: Notice[];
};

const TOPUP_DECIDED_AFTER = 5000;
const PURCHASE_ENDS_AFTER = 4000;

export const rupiah = (amount: number) => `Rp${amount.toLocaleString('id-ID')}`;

/**
 * The balance is not kept apart from the ledger, so entries have to be appended in order. An empty
 * ledger means 0.
 */
export const balanceOf = ({ ledger }: Wallet) => ledger.at(-1)?.balanceAfter ?? 0;

/** The employees' wallets, and all by which their money moves. */
export function walletBook(now: () => Date, people: Person[]) {
  // One wallet per person and organisation, so somebody in two organisations has two separate
  // balances. Wallets of the inactive organisation exist too; walletOf withholds them.
  const wallets = organizations.flatMap(({ id, hasMember }) =>
    people
      .filter(({ nrp }) => hasMember(nrp))
      .map((owner): Wallet => ({ owner, organizationId: id, ledger: [], transactions: [], topups: [], notices: [] })),
  );
  const acceptedWalletTerms = new Set(people.map(({ nrp }) => nrp).filter((nrp) => nrp !== '20871'));

  /** What is yet to come, by `performance.now()`: the practice's own clock may stand still. */
  const awaited = new Set<{ at: number; happen: () => void }>();
  // Only queues the event; it happens at the first walletOf call after the delay.
  const later = (delay: number, happen: () => void) => awaited.add({ at: performance.now() + delay, happen });
  /** How purchases end that are still pending. */
  const endings = new Map<Transaction, Ending>();

  // Shared by all kinds of record, so a number is not given twice, and ids of one kind may skip
  // numbers.
  let count = 0;
  const stamp = (kind: string) => ({ id: `${kind}-${++count}`, createdAt: now().toISOString() });

  const organizationsOf = (nrp: string) =>
    organizations.filter(({ hasMember }) => hasMember(nrp)).map(({ hasMember, ...organization }) => organization);

  /** With all that has happened by now. None in an organisation that is inactive. */
  function walletOf(nrp: string, organizationId = 'org-vuk') {
    // Runs the due events of all wallets, not just of the one asked for, in the order they were
    // queued and not by due time. Each is deleted before it runs, so a nested call to walletOf
    // could not run it again.
    for (const event of awaited)
      if (event.at <= performance.now()) {
        awaited.delete(event);
        event.happen();
      }
    const isOpen = organizationsOf(nrp).some(({ id, isActive }) => id === organizationId && isActive !== false);
    return wallets.find((wallet) => isOpen && wallet.owner.nrp === nrp && wallet.organizationId === organizationId);
  }

  const colleaguesOf = ({ organizationId }: Wallet) =>
    wallets.filter((wallet) => wallet.organizationId === organizationId);

  // Expects a positive amount and does not look at balance or limit: whoever moves money checks
  // that first, as the shop does before order.
  function enter(wallet: Wallet, kind: EntryKind, amount: number, details: Pick<Entry, 'counterparty' | 'notes'>) {
    const type = ENTRY_KINDS[kind];
    const balanceAfter = balanceOf(wallet) + (type.direction === 'in' ? amount : -amount);
    wallet.ledger.push({ ...stamp('entry'), kind, ...type, amount, balanceAfter, ...details });
  }

  const notify = (wallet: Wallet, notice: Omit<Notice, 'id' | 'createdAt'>) =>
    wallet.notices.push({ ...stamp('notice'), ...notice });

  // Writes both sides with the same amount, so no money appears or is lost, and notifies the
  // receiver alone.
  function transfer(from: Wallet, to: Wallet, amount: number, notes?: string) {
    enter(from, 'TRANSFER_OUT', amount, { counterparty: { name: to.owner.nama }, notes });
    enter(to, 'TRANSFER_IN', amount, { counterparty: { name: from.owner.nama }, notes });
    const message = `${from.owner.nama} mengirim ${rupiah(amount)} ke dompet Anda.`;
    notify(to, { kind: 'TRANSFER_RECEIVED', title: 'Transfer diterima', message });
  }

  /** What comes back for a failed purchase was not spent. */
  function limitUsageOf(wallet: Wallet) {
    // Local midnight of the first day, written in UTC like createdAt, so the two compare as plain
    // strings. At UTC+7 March begins at 2026-02-28T17:00:00.000Z, and an entry made at 00:05 local
    // time on 1 March, 17:05 in UTC, counts for March.
    const monthStart = new Date(now().getFullYear(), now().getMonth()).toISOString();
    const sumOf = (...kinds: EntryKind[]) =>
      wallet.ledger
        .filter(({ kind, createdAt }) => kinds.includes(kind) && createdAt >= monthStart)
        .reduce((sum, { amount }) => sum + amount, 0);
    const monthlyLimit = monthlyLimits.get(wallet.owner.nrp);
    // A purchase of 50,000 that fails adds 50,000 and takes it off again.
    const monthDebit = sumOf('PURCHASE', 'TRANSFER_OUT') - sumOf('REFUND');
    // A limit of 0 is still a limit, hence the comparison with undefined.
    return { hasLimit: monthlyLimit !== undefined, monthlyLimit, balance: balanceOf(wallet), monthDebit };
  }

  // Money spent still counts against the limit, so spending makes no room: 1,000,000 with a
  // balance of 300,000 and 200,000 spent leaves 500,000. The result is never below 0, and infinite
  // without a limit.
  function largestTopupOf(wallet: Wallet) {
    const { monthlyLimit = Number.POSITIVE_INFINITY, balance, monthDebit } = limitUsageOf(wallet);
    return Math.max(0, monthlyLimit - balance - monthDebit);
  }

  function requestTopup(wallet: Wallet, request: Pick<Topup, 'amount'> & Partial<Topup>) {
    const topup: Topup = { ...stamp('topup'), paymentMethod: 'PAYLATER', status: 'PENDING', ...request };
    wallet.topups.push(topup);
    return topup;
  }

  // Acts once: a top-up already decided or cancelled is left as it is. Approval adds the money;
  // rejection only changes the status and notifies.
  function decideTopup(wallet: Wallet, topup: Topup, isApproved: boolean) {
    if (topup.status !== 'PENDING') return;
    // Set before the notice is built, because the notice takes its kind from the status.
    topup.status = isApproved ? 'APPROVED' : 'REJECTED';
    if (isApproved) enter(wallet, 'TOPUP', topup.amount, { notes: topup.notes });
    const outcome = isApproved ? 'disetujui' : 'ditolak';
    notify(wallet, {
      kind: `TOPUP_${topup.status}`,
      title: `Topup ${outcome}`,
      message: `Permintaan topup ${rupiah(topup.amount)} ${outcome} admin organisasi.`,
    });
  }

  /** Two requests may each keep to the limit, and pass it together: that shows when they are decided. */
  const awaitDecision = (wallet: Wallet, topup: Topup) =>
    later(TOPUP_DECIDED_AFTER, () => decideTopup(wallet, topup, topup.amount <= largestTopupOf(wallet)));

  function order(wallet: Wallet, { product, basePrice = product.price, fee = 0, ...customer }: Order) {
    const { id, createdAt } = stamp('transaction');
    // count still holds the number stamp just gave, so the reference matches the id:
    // transaction-42 on 2026-03-15 gets MVX2026031500042. The date is the UTC one.
    const transaction: Transaction = {
      id,
      createdAt,
      status: 'DRAFT',
      referenceNumber: `MVX${createdAt.slice(0, 10).replaceAll('-', '')}${String(count).padStart(5, '0')}`,
      product,
      basePrice,
      fee,
      totalAmount: basePrice + fee,
      userName: wallet.owner.nama,
      ...customer,
    };
    wallet.transactions.push(transaction);
    return transaction;
  }

  // Takes the money at once, before the outcome is known. Without an ending the purchase stays
  // pending, and endPurchase will pass it by.
  function pay(wallet: Wallet, transaction: Transaction, ending?: Ending) {
    transaction.status = 'PENDING';
    enter(wallet, 'PURCHASE', transaction.totalAmount, { notes: transaction.product.description });
    if (ending) endings.set(transaction, ending);
  }

  /** Does nothing to a purchase that has ended, or stays pending. */
  function endPurchase(wallet: Wallet, transaction: Transaction) {
    const ending = endings.get(transaction);
    // delete is false if nothing was pending; removing the ending here is what keeps a second call
    // from refunding twice.
    if (!endings.delete(transaction) || !ending) return;
    const { id, createdAt } = stamp('trx');
    // Changes the very object in wallet.transactions, so the wallet's list shows the outcome. An
    // id trx-57 becomes TRX-57.
    Object.assign(transaction, ending, { completedAt: createdAt, providerTrxId: id.toUpperCase() });
    const { totalAmount, product, customerNumber } = transaction;
    const isPaid = ending.status === 'SUCCESS';
    // Every status but SUCCESS gives back the whole total, fee included.
    if (!isPaid) enter(wallet, 'REFUND', totalAmount, { notes: product.description });
    notify(wallet, {
      kind: isPaid ? 'TRANSACTION_SUCCESS' : 'TRANSACTION_FAILED',
      title: isPaid ? 'Pembayaran berhasil' : 'Pembayaran tidak berhasil',
      message: `${product.description} untuk ${customerNumber}${isPaid ? ' sudah dibayar' : ' batal, dana dikembalikan'}.`,
      referenceType: 'TRANSACTION',
      referenceId: transaction.id,
    });
  }

  const awaitEnd = (wallet: Wallet, transaction: Transaction) =>
    later(PURCHASE_ENDS_AFTER, () => endPurchase(wallet, transaction));

  return {
    wallets,
    acceptedWalletTerms,
    organizationsOf,
    walletOf,
    colleaguesOf,
    transfer,
    limitUsageOf,
    largestTopupOf,
    requestTopup,
    decideTopup,
    awaitDecision,
    order,
    pay,
    endPurchase,
    awaitEnd,
  };
}

/*
 * Reads and changes wallets, top-ups, an employee's limit and notifications through the client.
 * Except for the organisation's wallet and the banks, whose records come back unmapped, replies
 * pass through small mappers or `numberOf`, which pick out the named fields as texts or numbers.
 * The exported types are derived from the mappers, so a field added to one appears in its type
 * too. Requests for a transfer or a new top-up go through `pay`, other changes through `post`.
 */
import { path } from '@/utils/path';
import { numberOf, numbersOf, type Reply, recordIn, recordsOf, textOf, textsOf } from '@/utils/reply';
import { get, getPage, getRecord, type PageQuery, pay, post } from './client';

const toLedgerEntry = (entry: Reply) => ({
  ...textsOf(entry, ['id', 'direction', 'kind', 'kindLabel', 'notes', 'createdAt']),
  ...numbersOf(entry, ['amount', 'balanceAfter']),
  counterparty: textsOf(recordIn(entry.counterparty), ['name']),
});

/** Money that has come or gone. */
export type WalletLedgerEntry = ReturnType<typeof toLedgerEntry>;

/**
 * Serves both employees' and the organisation's top-ups. `bankSnapshot` is undefined when the
 * reply has none, so check it before reading an account number.
 */
const toTopup = (topup: Reply) => ({
  ...textsOf(topup, ['id', 'paymentMethod', 'status', 'notes', 'createdAt']),
  amount: numberOf(topup.amount),
  bankSnapshot: topup.bankSnapshot ? textsOf(recordIn(topup.bankSnapshot), ['bankName', 'accountNumber']) : undefined,
});

/** Money that an employee has asked for. */
export type EmployeeTopup = ReturnType<typeof toTopup>;

/**
 * Only a boolean true counts as a limit: "true" or 1 gives false. The limit's text is tested
 * because the number 0 is falsy, and a limit of zero would turn into none.
 */
const toLimitUsage = (usage: Reply) => ({
  hasLimit: usage.hasLimit === true,
  /** 0 stops all top-ups, and nothing doesn't. */
  monthlyLimit: textOf(usage.monthlyLimit) ? numberOf(usage.monthlyLimit) : undefined,
  ...numbersOf(usage, ['balance', 'monthDebit']),
});

export type LimitUsage = ReturnType<typeof toLimitUsage>;

const toRecipient = (recipient: Reply) => textsOf(recipient, ['id', 'name', 'nrp', 'email']);

/** A colleague in the same organisation. */
export type TransferRecipient = ReturnType<typeof toRecipient>;

const toNotification = (notification: Reply) =>
  textsOf(notification, ['id', 'kind', 'title', 'message', 'createdAt', 'readAt', 'referenceType', 'referenceId']);

export type PpobNotification = ReturnType<typeof toNotification>;

/** The balance in rupiah. */
export const getEmployeeWallet = async () => numberOf((await getRecord('/employee-wallet')).balance);
export const getEmployeeWalletLedger = (query: PageQuery) => getPage('/employee-wallet/ledger', query, toLedgerEntry);

/**
 * Not paged, unlike the ledgers: a single request brings the whole list.
 */
export const getTransferRecipients = async () =>
  recordsOf((await get('/employee-wallet/transfer-recipients')).data).map(toRecipient);
export const transferEmployeeWallet = (body: { recipientUserId: string; amount: number; notes?: string }) =>
  pay('/employee-wallet/transfer', body);

export const getEmployeeLimitUsage = async () => toLimitUsage(await getRecord('/employee-limits/me/usage'));
export const createEmployeeTopup = (body: { amount: number; paymentMethod: 'PAYLATER'; notes?: string }) =>
  pay('/employee-topups', body);
export const getEmployeeTopups = (query: PageQuery) => getPage('/employee-topups', query, toTopup);
/**
 * Being async, it turns an error thrown while the path is built into a rejected promise.
 */
export const cancelEmployeeTopup = async (id: EmployeeTopup['id']) => post(path`/employee-topups/${id}/cancel`);

export const getNotifications = (query: PageQuery) => getPage('/notifications', query, toNotification);
export const getUnreadCount = async () => numberOf((await getRecord('/notifications/unread-count')).unreadCount);
export const markAsRead = async (id: PpobNotification['id']) => post(path`/notifications/${id}/read`);
export const markAllRead = () => post('/notifications/read-all');

/** The wallet and the top-ups of the organisation. */
export const getWallet = () => getRecord('/wallet');
export const getWalletLedger = (query: PageQuery) => getPage('/wallet/ledger', query, toLedgerEntry);
export const getAdminBanks = async () => recordsOf((await get('/topups/admin-banks')).data);
/**
 * The body's fields are unchecked by the compiler, unlike those of `createEmployeeTopup`.
 */
export const createTopup = (body: Record<string, unknown>) => pay('/topups', body);
export const getTopups = (query: PageQuery) => getPage('/topups', query, toTopup);
/**
 * Shares the list's mapper, so a detail has the same fields as a row.
 */
export const getTopupDetail = async (id: EmployeeTopup['id']) => toTopup(await getRecord(path`/topups/${id}`));
export const cancelTopup = async (id: EmployeeTopup['id']) => post(path`/topups/${id}/cancel`);

import type { TransferRecipient } from '@/services/wallet/wallet';

export const recipientSubtitle = ({ nrp, email }: TransferRecipient) =>
  [nrp, email].filter(Boolean).join(' • ') || 'Employee';

export const matchesRecipient = ({ name, nrp, email }: TransferRecipient, search: string) =>
  [name, nrp, email].some((text) => text.toLowerCase().includes(search.toLowerCase()));

/** Whose code was scanned. One's `id` may be another's employee number: it counts only where nobody has that number. */
export const findRecipient = (recipients: readonly TransferRecipient[], scanned: string) =>
  recipients.find(({ nrp }) => nrp === scanned) ?? recipients.find(({ id }) => id === scanned);

/** What a code asks for, or nothing where the user says how much. */
export const askedAmount = (scanned = '') => (/^\d+$/.test(scanned) && scanned !== '0' ? scanned : undefined);

const LEAST = 1000;

/** What keeps the money from leaving. */
export function findMistake(amount: number, balance: number) {
  if (amount < LEAST) return 'Minimal transfer Rp 1.000';
  if (amount > balance) return 'Saldo tidak cukup';
}

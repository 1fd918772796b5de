import { currencyFormat } from '@/utils/number';

/** Only whole rupiah count. What doesn't begin with a number gives NaN. */
const readAmount = (amount: string) => Number.parseInt(amount, 10);

/** The amount of one entry, or "-" where it can't be read. */
export function amountText(amount: string) {
  const value = readAmount(amount);
  return Number.isNaN(value) ? '-' : currencyFormat(value);
}

/** One entry that can't be read leaves the others their sum. */
export const totalText = (amounts: string[]) =>
  currencyFormat(amounts.reduce((sum, amount) => sum + (readAmount(amount) || 0), 0));

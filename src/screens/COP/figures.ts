import { AppExt, groupDigits } from '@/utils/rupiah';
import type { COPActiveCar, COPCarOption } from './sampleData';

/** What stands under the name of a car wherever it is chosen. */
export const priceLine = ({ category, otr }: COPCarOption) => `${category} · ${AppExt.toRupiah(otr, 'Rp')}`;

/** What a car costs beyond the ceiling. */
export const upgradeGap = (price: number, ceiling: number) => Math.max(0, price - ceiling);

export const upgradeText = (gap: number) => `upgrade +${Math.round(gap / 1_000_000)}jt`;

/** Who pays how much a month. */
export function estimateOf(price: number, ceiling: number, months: number) {
  const selisih = upgradeGap(price, ceiling);
  return { selisih, angsuranPerusahaan: Math.min(price, ceiling) / months, upgradeKamu: selisih / months };
}

/** How much of the programme's time is left, also in percent. */
export function remainingOf({ monthsRemaining, totalTenorMonths }: COPActiveCar) {
  const total = totalTenorMonths || 1;
  const percent = Math.round((monthsRemaining / total) * 100);
  return { total, percent: Math.min(100, Math.max(0, percent)) };
}

/** Under a trillion: beyond, nobody means a car, and the figures would leave their lines. */
const MOST_DIGITS = 12;

const digitsOf = (text: string) => text.replace(/\D/g, '');

/**
 * The digits of a price after its grouped text has been edited, and where the caret then belongs: with as many digits
 * behind it as before, and never behind a grouping mark, where the next Backspace would find nothing to delete.
 */
export function editPrice(before: string, text: string, caret: number) {
  const typed = digitsOf(text);
  const digits = typed.length > MOST_DIGITS ? before : typed;
  const shown = groupDigits(digits);
  const behind = digitsOf(text.slice(caret)).length;
  let position = 0;
  while (digitsOf(shown.slice(position)).length > behind) position++;
  return { digits, caret: position };
}

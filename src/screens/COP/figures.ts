import { AppExt } from '@/utils/rupiah';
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

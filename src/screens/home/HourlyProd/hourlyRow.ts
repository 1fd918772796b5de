/*
 * Turns one raw production entry into the numbers and the hour that a row shows.
 */
import type { Reply } from '@/utils/reply';

export type HourlyRow = ReturnType<typeof toHourlyRow>;

/** Whole units: "120.9" is 120, and what is no number is 0. */
const toWhole = (value: unknown) => Number.parseInt(String(value), 10) || 0;

/**
 * "120.9" against 160 gives 120 * 100 / 160 = 75. A plan of 0 gives 0% instead of a division by
 * zero, and a `prod` of 0 already meets it.
 */
export function toHourlyRow({ time, prod: produced, plan: planned }: Reply) {
  const prod = toWhole(produced);
  const plan = toWhole(planned);
  return {
    hour: String(time ?? '').slice(0, 2),
    prod,
    plan,
    percentage: plan > 0 ? (prod * 100) / plan : 0,
    isMet: prod >= plan,
  };
}

/*
 * Turns one hour of an operator into the texts, the mark and the bar width of its table row.
 */
import { toFigure } from '@/utils/figures';

export type OperatorHourEntry = { time: string; plan: number; prod: number };

/**
 * Zero alone is caught here; `toFigure` handles the rest.
 */
const orDash = (value: number, decimals?: number) => (value === 0 ? '-' : toFigure(value, decimals));

/** One hour as the table shows it. */
export const describeHour = ({ time, plan, prod }: OperatorHourEntry) => ({
  hour: time.slice(0, 2),
  plan: orDash(plan),
  prod: orDash(prod, 1),
  isBelowPlan: plan > prod,
  barWidth: Number.isFinite(prod) ? Math.max(prod / 10, 0) : 0,
});

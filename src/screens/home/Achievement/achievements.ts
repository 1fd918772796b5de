// How far the employee has come against plan, in a period.
import type { AppRecord } from '@/context';
import { getSafetyTargets } from '@/context/safetyTargets';

export type Period = 'week' | 'month' | 'year';

type Figures = Pick<AppRecord, 'sapWtd' | 'sapYtd' | 'atrMtd' | 'atrYtd' | 'userData' | 'siteId'>;

export const safetyFiguresOf = ({ sapWtd, sapYtd }: Figures, period: Period) =>
  ({ week: sapWtd, month: null, year: sapYtd })[period];

/** The targets that a period has for the employee. Those without a plan are not shown. */
export function getTargets(record: Figures, period: Period) {
  const figures = safetyFiguresOf(record, period);
  const rate = { week: null, month: record.atrMtd, year: record.atrYtd }[period];

  const safety = figures ? getSafetyTargets(record, figures) : [];
  const attendance = rate === null ? [] : [{ label: 'ATR', actual: rate || 0, plan: 100, screen: 'Absensi' as const }];
  return [...safety, ...attendance];
}

/** 23 of 40 are 58: multiplied first, or the half would be lost on the way. */
export const calculatePercentage = (actual: number | string, plan: number) =>
  plan > 0 ? Math.round((Number(actual) * 100) / plan) || 0 : 0;

export function getProgressColor(percentage: number) {
  if (percentage >= 100) return '#4CAF50';
  return percentage >= 80 ? '#FF9800' : '#F44336';
}

import type { SapDeptAchievement } from '@/services/fin/safetyAchievement';
import { toFigure } from '@/utils/figures';

/** What the site and each of its departments should reach, in per cent of their plans. */
const TARGET = 95;

/** Whole per cent, cut. Where nothing was planned or done, 1 keeps the bar in sight. */
const toPercent = ({ actual, plan }: SapDeptAchievement) =>
  plan === 0 || actual === 0 ? 1 : Math.trunc((actual * 100) / plan) || 0;

function colorOf(percent: number) {
  if (percent === TARGET) return '#00a8ff';
  return percent > TARGET ? '#218c74' : '#c43a31';
}

function toBar(row: SapDeptAchievement) {
  const percent = toPercent(row);
  return { dept: row.dept, percent, text: `${Math.min(percent, 100)}%`, color: colorOf(percent) };
}

const totalOf = (rows: SapDeptAchievement[], name: 'actual' | 'plan') =>
  rows.reduce((total, row) => total + (Math.trunc(row[name]) || 0), 0);

/** How far a site and its departments have come. Nothing while none of them has achieved anything. */
export function describeAchievement(rows: SapDeptAchievement[]) {
  if (!rows.some(({ ach }) => ach > 0)) return;
  const plan = totalOf(rows, 'plan');
  const percent = (totalOf(rows, 'actual') * 100) / plan;
  return {
    total: plan ? `${toFigure(percent, 1)}%` : '-',
    isBehind: percent < TARGET,
    bars: rows.map(toBar),
  };
}

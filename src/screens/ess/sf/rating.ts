import type { KpiGoal } from '@/services/ess/kpi';
import { numberFormat } from '@/utils/number';

/** Of the ratings 1 to 5. */
export const bandNames = ['Poor', 'Need Improvement', 'Meet Target', 'Outstanding', 'Excellent'];

export type KpiLimits = Pick<KpiGoal, 'dua' | 'tiga' | 'empat' | 'lima'>;

/** Only the whole part of a limit counts. */
const toWhole = ({ dua, tiga, empat, lima }: KpiLimits) => ({
  improve: Number.parseInt(dua, 10),
  meet: Number.parseInt(tiga, 10),
  outstand: Number.parseInt(empat, 10),
  excel: Number.parseInt(lima, 10),
});

/** From 1 to 5. No comparison with a limit that is missing holds. */
export function ratingOf({ achievement, ...limits }: KpiLimits & Pick<KpiGoal, 'achievement'>) {
  const { improve, meet, outstand, excel } = toWhole(limits);
  if (achievement < improve) return 1;
  if (achievement >= improve && achievement <= meet) return 2;
  if (achievement > meet && achievement <= outstand) return 3;
  if (achievement > outstand && achievement <= excel) return 4;
  return 5;
}

export const scoreOf = (goal: KpiGoal) => ratingOf(goal) * goal.bobot;

export const overallRating = (goals: KpiGoal[]) => goals.reduce((sum, goal) => sum + scoreOf(goal), 0);

/** What each rating asks for, in the words of the scale. */
export function scaleOf(limits: KpiLimits) {
  const { improve, meet, outstand, excel } = toWhole(limits);
  const bands = {
    '1. Poor': `< ${improve}%`,
    '2. Needs Improvement': `${improve}% - ${meet}%`,
    '3. Meet Target': `> ${meet} - ${outstand}%`,
    '4. Outstanding': `> ${outstand}% - ${excel}%`,
    '5. Excellent': `> ${excel}%`,
  };
  return Object.entries(bands).map(([band, range]) => [band, range.includes('NaN') ? '-' : range] as const);
}

const urutOf = ({ id }: KpiGoal) => Number.parseInt(id.slice(0, 2), 10) || 0;

export const inOrder = (goals: KpiGoal[]) => [...goals].sort((one, other) => urutOf(one) - urutOf(other));

const decimals: Record<string, number> = { Rating: 0, Score: 2 };

/** The figure of a goal's row. */
export const figureText = (item: string, value: number) => numberFormat(value, decimals[item] ?? 1);

/** "satuan" stands for a goal without a unit. */
export function unitText(unit = 'satuan') {
  if (unit === 'Percent') return '%';
  return unit === 'satuan' ? '' : unit;
}

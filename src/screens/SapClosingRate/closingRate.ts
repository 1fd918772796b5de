import type { ReportSummary } from '@/services/safetyAnalytics';
import { numberFormat, safeDiv } from '@/utils/number';

/** The share that has been closed; NaN where the site doesn't tell. */
export const closingRateOf = ({ status }: ReportSummary) => status[1]?.percent ?? Number.NaN;

/** By it the others are scaled. It is 0 as soon as one of them is no number: nothing is drawn then. */
const largestOf = (values: number[]) => (values.every(Number.isFinite) ? Math.max(0, ...values) : 0);

const TREND_HEIGHT = 50;

/** One column a day, all in one outline: a view for each would take long. `room` is what the gaps take half of. */
export function toTrend(daily: ReportSummary['daily'], cardWidth: number, room: number) {
  const max = largestOf(daily.map(({ frequency }) => frequency));
  const column = cardWidth / daily.length / 2;
  const margin = room / daily.length / 4;
  const toColumn = ({ frequency }: { frequency: number }, place: number) => {
    const height = (frequency * TREND_HEIGHT) / max;
    return `M${margin + place * (column + 2 * margin)},${TREND_HEIGHT}v${-height}h${column}v${height}z`;
  };
  return { max, width: (cardWidth + room) / 2, height: TREND_HEIGHT, outline: max ? daily.map(toColumn).join('') : '' };
}

const departments: Record<string, string> = {
  PRO: 'PRODUCTION',
  FLO: 'FA-LOG',
  MNG: 'PJO',
  PLT: 'PLANT',
  HCG: 'HCGA',
  TVK: 'TARVO ACADEMY',
  ENG: 'ENGINEERING',
};

export const departmentLabel = (dept: string) => departments[dept] ?? dept;

/** The longest bar. */
export const BAR_ROOM = 90;

/** `counts` add up to how often it was reported. Each of them is a bar. */
export type Counted = { label: string; counts: number[] };

/** The seven that are reported most, with their shares of the whole list. */
export function toTopSeven(list: Counted[]) {
  const sums = list.map(({ counts }) => counts.reduce((sum, count) => sum + count, 0));
  const max = largestOf(sums);
  const rows = list.map((row, place) => ({ ...row, frequency: sums[place] || 0 }));
  const total = rows.reduce((sum, { frequency }) => sum + frequency, 0);
  return rows
    .sort((one, other) => other.frequency - one.frequency)
    .slice(0, 7)
    .map(({ label, counts, frequency }) => ({
      label,
      counts,
      bars: counts.map((count) => (max ? (count * BAR_ROOM) / max : 0)),
      share: `${numberFormat(safeDiv(frequency * 100, total))}%`,
    }));
}

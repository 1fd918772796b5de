import type { Point } from '@/components/chart/outline';
import { isRecord, listOf, numberOf, recordIn, recordOf, textOf } from '@/utils/reply';

/** What a class has of the cycles, as they were measured, and as the maker and the company want them. */
type Figures = Record<'cycle' | 'komatsu' | 'tarvo', number>;

export type DistributionBin = { label: string } & Figures;

/** The value is called so whatever has been measured. */
export type DistributionTrendPoint = { label: string; payload: number };

export type DistributionReport = {
  /** As it comes. */
  average: string;
  range: DistributionBin[];
  trend: DistributionTrendPoint[];
  totalCycle: number;
  totalKomatsu: number;
  totalTarvo: number;
};

const listIn = (value: unknown) => listOf((isRecord(value) && value.data) || []);

/** 0 for nothing, and no number for what can't be read. */
const readFigure = (value: unknown) => Number.parseFloat(textOf(value) || '0');

/** Of whole cycles; 0 as soon as one figure can't be read. */
function totalOf(bins: readonly DistributionBin[], name: keyof Figures) {
  const total = bins.reduce((sum, bin) => sum + Math.trunc(bin[name]), 0);
  return Number.isFinite(total) ? total : 0;
}

/** What a reply holds to be drawn: nothing where a part is missing. Without any data it is a failure. */
export function readReport(reply: unknown): DistributionReport | undefined {
  const [first] = listOf(recordOf(reply).data);
  const report = recordIn(first?.data);
  const average = textOf(report.average || '');
  const range = listIn(report.range).map(({ label, cycle, komatsu, tarvo }) => ({
    label: textOf(label),
    cycle: readFigure(cycle),
    komatsu: readFigure(komatsu),
    tarvo: readFigure(tarvo),
  }));
  const trend = listIn(report.trend).map(({ label, payload }) => ({
    label: textOf(label),
    payload: numberOf(payload),
  }));
  if (!average || range.length === 0 || trend.length === 0) return undefined;
  return {
    average,
    range,
    trend,
    totalCycle: totalOf(range, 'cycle'),
    totalKomatsu: totalOf(range, 'komatsu'),
    totalTarvo: totalOf(range, 'tarvo'),
  };
}

/** The classes' shares of a total in percent, one after the other from 1 on. */
export const toShares = (bins: readonly DistributionBin[], name: keyof Figures, total: number) =>
  bins.map(
    (bin, place): Point => ({ x: place + 1, y: total > 0 ? Number(((bin[name] / total) * 100).toFixed(1)) : 0 }),
  );

import { rollups, sort, sum } from 'd3-array';
import type { ReportSummary, SapReport, SapSummary } from '@/services/safetyAnalytics';
import { parseDate } from '@/utils/date';

/** Part of a whole. Without a colour of its own it takes any. */
export type Share = { name: string; percent: number; color?: string };

type ListName = Exclude<keyof SapReport | keyof ReportSummary, 'daily'>;

/** What a tab draws: how many reports came each day, and what they name. */
export type Report = { daily: ReportSummary['daily'] } & { [List in ListName]?: Share[] };

export const toReport = ({ daily, department, status, location, kategori }: ReportSummary): Report => ({
  daily,
  department: department.map(({ department, percent }) => ({ name: department, percent })),
  status: status.map(({ status, percent }) => ({ name: status, percent })),
  location: location.map(({ location, percent }) => ({ name: location, percent })),
  kategori: kategori.map(({ name, percent, chartColor }) => ({ name, percent, color: chartColor })),
});

/** The reports of each day add up. Shares stay those of their own whole: a department may be there twice. */
export function mergeSummaries({ tta, kta }: SapSummary): ReportSummary {
  const days = rollups(
    [...tta.daily, ...kta.daily],
    (reports) => sum(reports, ({ frequency }) => frequency),
    ({ date }) => date,
  );
  return {
    daily: sort(days, ([date]) => parseDate(date)).map(([date, frequency]) => ({ date, frequency })),
    department: [...tta.department, ...kta.department],
    status: [...tta.status, ...kta.status],
    location: [...tta.location, ...kta.location],
    kategori: [...tta.kategori, ...kta.kategori],
  };
}

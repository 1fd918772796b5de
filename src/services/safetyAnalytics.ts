import { path } from '@/utils/path';
import { isRecord, recordOf, recordsOf, textOf, textsOf } from '@/utils/reply';
import { askSite } from './siteService';

/** What a site's safety reports add up to. Every site has a service of its own, so each question names the site's domain. */
const ask = (publicName: string, route: string) => askSite('safetyAnalytics', publicName, route);

/** NaN for what is no number: nobody shall take it for a count of 0. */
const figuresOf = <Name extends string>(row: Record<string, unknown>, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, Number(textOf(row[name]) || undefined)])) as Record<Name, number>;

const readRows = <Text extends string, Figure extends string>(
  list: unknown,
  texts: readonly Text[],
  figures: readonly Figure[],
) => recordsOf(list).map((row) => ({ ...textsOf(row, texts), ...figuresOf(row, figures) }));

function toSummary(value: unknown) {
  const summary = isRecord(value) ? value : {};
  return {
    daily: readRows(summary.daily, ['date'], ['frequency']),
    /** What is open comes first, then what has been closed. */
    status: readRows(summary.status, ['status'], ['percent']),
    department: readRows(summary.department, ['department', 'dept'], ['open', 'close', 'percent']),
    location: readRows(summary.location, ['location'], ['frequency', 'percent']),
    kategori: readRows(summary.kategori, ['name', 'chartColor'], ['frequency', 'percent']),
  };
}

export type ReportSummary = ReturnType<typeof toSummary>;

/** The reports of unsafe acts, and those of unsafe conditions. A list that the service leaves out is empty. */
export type SapSummary = { tta: ReportSummary; kta: ReportSummary };

export async function getSapClosingRate(publicName: string, start: string, end: string): Promise<SapSummary> {
  const { data } = recordOf(await ask(publicName, path`/v1/sap/summary?startedDate=${start}&endedDate=${end}`));
  const { tta, kta } = isRecord(data) ? data : {};
  return { tta: toSummary(tta), kta: toSummary(kta) };
}

/** Month by month. This reply and the next ones come as they are. */
export const getShePerfPeriodicaly = (publicName: string, start: string, end: string) =>
  ask(publicName, path`/v1/safety/performance?startDate=${start}&endDate=${end}`);

export const getShePerf = (publicName: string, year: string | number) =>
  ask(publicName, path`/v1/sap/safety_performance?tahun=${year}`);

export const getShePerfByCompany = (publicName: string, start: string, end: string) =>
  ask(publicName, path`/v1/safety/performance/by-company?startDate=${start}&endDate=${end}&company=ZUV`);

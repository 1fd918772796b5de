import { path } from '@/utils/path';
import { numbersOf, recordIn, recordOf, recordsOf, textOf, textsOf } from '@/utils/reply';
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
  const summary = recordIn(value);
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
  const { tta, kta } = recordIn(data);
  return { tta: toSummary(tta), kta: toSummary(kta) };
}

const toMonth = (row: Record<string, unknown>) => ({
  ...textsOf(row, ['month', 'year']),
  dataAvailable: row.dataAvailable === true,
  manpower: numbersOf(recordIn(row.manpower), ['regularWorkingHour', 'extraWorkingHour', 'totalWorkingHour']),
  incident: numbersOf(recordIn(row.incident), [
    'nearMiss',
    'propertyDamage',
    'fireCase',
    'firstAidInjury',
    'medicalTreatmentInjury',
    'lostTimeInjury',
    'fatality',
  ]),
  /** A rate that the service doesn't know is NaN. */
  performance: figuresOf(recordIn(row.performance), ['planAfr', 'totalAfr', 'totalTifr']),
  hazard: numbersOf(recordIn(row.hazard), ['ttaReport', 'ktaReport']),
});

/** One month of a site's safety performance. Hours and counts that are missing are 0. */
export type SafetyPerformanceMonth = ReturnType<typeof toMonth>;

/** Month by month; nothing where the reply has no list. */
export async function getShePerfPeriodicaly(publicName: string, start: string, end: string) {
  const { data } = recordOf(await ask(publicName, path`/v1/safety/performance?startDate=${start}&endDate=${end}`));
  return Array.isArray(data) ? recordsOf(data).map(toMonth) : undefined;
}

/** Each entry's name stands in a field that is called like its list. */
const readShares = <List extends string>(report: Record<string, unknown>, lists: readonly List[]) =>
  Object.fromEntries(
    lists.map((list) => [
      list,
      recordsOf(report[list]).map((row) => ({ name: textOf(row[list]), ...figuresOf(row, ['percent']) })),
    ]),
  ) as Record<List, { name: string; percent: number }[]>;

/**
 * What the reports of another kind add up to, "wake-up-call" for one. A kind has some of the lists; the others are empty, as
 * is one that the service leaves out.
 */
export async function getSapReport(publicName: string, kind: string, start: string, end: string) {
  const { data } = recordOf(await ask(publicName, path`/v1/sap/${kind}/report?startedDate=${start}&endedDate=${end}`));
  const report = recordIn(data);
  return {
    daily: readRows(report.daily, ['date'], ['frequency']),
    ...readShares(report, ['department', 'location', 'condition', 'result', 'category', 'hazard']),
  };
}

export type SapReport = Awaited<ReturnType<typeof getSapReport>>;

/** This reply and the next one come as they are. */
export const getShePerf = (publicName: string, year: string | number) =>
  ask(publicName, path`/v1/sap/safety_performance?tahun=${year}`);

export const getShePerfByCompany = (publicName: string, start: string, end: string) =>
  ask(publicName, path`/v1/safety/performance/by-company?startDate=${start}&endDate=${end}&company=ZUV`);

import { acts, conditions, departmentOf } from './lists.ts';
import type { CountedReport } from './yearBook.ts';

const percentOf = (part: number, whole: number) => Math.round((part / whole) * 10_000) / 100;

/** Neighbours in the lists lie far apart on the colour wheel. */
function colourOf(category: string) {
  const id = [...acts, ...conditions].find(({ value }) => value === category)?.id ?? 0;
  return `hsl(${(id * 137) % 360}, 55%, 55%)`;
}

const countClosed = (reports: CountedReport[]) => reports.filter(({ isClosed }) => isClosed).length;

/** How often the reports name each day, each place and so on, in the order in which they first do. */
function sharesOf(reports: CountedReport[], field: Exclude<keyof CountedReport, 'isClosed'>) {
  const telling = reports.filter((report) => report[field]);
  return [...Map.groupBy(telling, (report) => report[field] ?? '')].map(([name, group]) => ({
    name,
    frequency: group.length,
    close: countClosed(group),
    percent: percentOf(group.length, telling.length),
  }));
}

const daily = (reports: CountedReport[]) =>
  sharesOf(reports, 'date').map(({ name, frequency }) => ({ date: name, frequency }));

/** Unsafe acts or conditions, with what has become of them. */
export function summaryOf(reports: CountedReport[]) {
  const closed = countClosed(reports);
  return {
    daily: daily(reports),
    status: reports.length
      ? [
          { status: 'Open', percent: percentOf(reports.length - closed, reports.length) },
          { status: 'Closed', percent: percentOf(closed, reports.length) },
        ]
      : [],
    department: sharesOf(reports, 'dept').map(({ name, frequency, close, percent }) => ({
      ...departmentOf(name),
      open: frequency - close,
      close,
      percent,
    })),
    location: sharesOf(reports, 'location').map(({ name, frequency, percent }) => ({
      location: name,
      frequency,
      percent,
    })),
    kategori: sharesOf(reports, 'category').map(({ name, frequency, percent }) => ({
      name,
      frequency,
      percent,
      chartColor: colourOf(name),
    })),
  };
}

type ShareList = 'department' | 'location' | 'condition' | 'result' | 'category' | 'hazard';

/** Any other kind of report: its days, and the shares that it is asked for. */
export const reportOf = (reports: CountedReport[], lists: readonly ShareList[]) => ({
  daily: daily(reports),
  ...Object.fromEntries(
    lists.map((list) => [
      list,
      list === 'department'
        ? sharesOf(reports, 'dept').map(({ name, percent }) => ({ department: departmentOf(name).department, percent }))
        : sharesOf(reports, list).map(({ name, percent }) => ({ [list]: name, percent })),
    ]),
  ),
});

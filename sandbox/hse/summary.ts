import { acts, conditions, departmentOf } from './lists.ts';
import type { CountedReport } from './yearBook.ts';

const percentOf = (part: number, whole: number) => Math.round((part / whole) * 10_000) / 100;

/** Neighbours in the lists lie far apart on the colour wheel. */
function colourOf(category: string) {
  const id = [...acts, ...conditions].find(({ value }) => value === category)?.id ?? 0;
  return `hsl(${(id * 137) % 360}, 55%, 55%)`;
}

/** How often the reports name each day, each place and so on, in the order in which they first do. */
export function summaryOf(reports: CountedReport[]) {
  const countClosed = (group: CountedReport[]) => group.filter(({ isClosed }) => isClosed).length;
  const shares = (field: 'date' | 'dept' | 'location' | 'category') =>
    [...Map.groupBy(reports, (report) => report[field])].map(([name, group]) => ({
      name,
      frequency: group.length,
      close: countClosed(group),
      percent: percentOf(group.length, reports.length),
    }));
  const closed = countClosed(reports);
  return {
    daily: shares('date').map(({ name, frequency }) => ({ date: name, frequency })),
    status: reports.length
      ? [
          { status: 'Open', percent: percentOf(reports.length - closed, reports.length) },
          { status: 'Closed', percent: percentOf(closed, reports.length) },
        ]
      : [],
    department: shares('dept').map(({ name, frequency, close, percent }) => ({
      ...departmentOf(name),
      open: frequency - close,
      close,
      percent,
    })),
    location: shares('location').map(({ name, frequency, percent }) => ({ location: name, frequency, percent })),
    kategori: shares('category').map(({ name, frequency, percent }) => ({
      name,
      frequency,
      percent,
      chartColor: colourOf(name),
    })),
  };
}

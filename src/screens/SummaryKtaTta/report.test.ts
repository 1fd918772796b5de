/*
 * Checks that merging adds the daily counts by date but leaves the shares as they are.
 */
import { expect, test } from '@playwright/test';
import { mergeSummaries } from './report';

const summaryOf = (daily: [string, number][], department: string) => ({
  daily: daily.map(([date, frequency]) => ({ date, frequency })),
  status: [],
  department: [{ department, dept: '', open: 0, close: 0, percent: 60 }],
  location: [],
  kategori: [],
});

test('both kinds of reports add up day by day, and their shares stand side by side', () => {
  const kta = summaryOf(
    [
      ['2026-03-01', 4],
      ['2026-03-02', 2],
    ],
    'PLT',
  );
  // Out of order on purpose: the days must be sorted, with the unreadable date last. A count of
  // NaN adds nothing, so its day reads 0.
  const tta = summaryOf(
    [
      ['2026-03-10', 1],
      ['2026-03-02', 5],
      ['?', 3],
      ['2026-03-03', Number.NaN],
    ],
    'PRO',
  );
  const { daily, department } = mergeSummaries({ tta, kta });
  expect(daily.map(({ date, frequency }) => `${date}: ${frequency}`)).toEqual([
    '2026-03-01: 4',
    '2026-03-02: 7',
    '2026-03-03: 0',
    '2026-03-10: 1',
    '?: 3',
  ]);
  // Both shares stay at 60, not scaled to a common whole.
  expect(department).toEqual([...tta.department, ...kta.department]);
});

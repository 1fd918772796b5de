/*
 * Works through the drawing of the trend, the ranking of the top seven and the department labels
 * with lists small enough to check by hand. What is tested are plain functions, so no page is
 * opened.
 */
import { expect, test } from '@playwright/test';
import { departmentLabel, toTopSeven, toTrend } from './closingRate';

const days = (...frequencies: number[]) => frequencies.map((frequency) => ({ date: '', frequency }));

test('a trend has a column a day on one base line, the tallest 50 high', () => {
  // A column is 400 / 4 / 2 = 50 wide with 380 / 4 / 4 = 23.75 free on both sides, so each starts
  // 97.5 after the one before.
  expect(toTrend(days(6, 0, 12, 3), 400, 380)).toEqual({
    max: 12,
    width: 390,
    height: 50,
    outline: 'M23.75,50v-25h50v25z' + 'M121.25,50v0h50v0z' + 'M218.75,50v-50h50v50z' + 'M316.25,50v-12.5h50v12.5z',
  });
  // An empty list would be divided by its length of 0, but a max of 0 leaves the outline empty
  // before a column is worked out.
  for (const none of [days(), days(0, 0), days(6, Number.NaN)])
    expect(toTrend(none, 400, 380)).toMatchObject({ max: 0, outline: '' });
});

test('the seven most frequent, equal ones in their order, with shares of the whole list', () => {
  const counts = [[1], [5], [2], [9], [5], [1], [3], [6], [8], [10]];
  const rows = toTopSeven(counts.map((counts, place) => ({ label: `${place}`, counts })));
  expect(rows.map(({ label, share }) => `${label}: ${share}`).join(', ')).toBe(
    '9: 20%, 3: 18%, 8: 16%, 7: 12%, 1: 10%, 4: 10%, 6: 6%',
  );
  // The longest bar is 90 for 10 reports, so one report is worth 9.
  expect(rows.map(({ bars }) => bars[0])).toEqual([90, 81, 72, 54, 45, 45, 27]);
});

test('bars of what is closed and open, of nothing, and of what is no number', () => {
  const of = (...counts: number[][]) =>
    toTopSeven(counts.map((counts) => ({ label: '', counts }))).map(({ bars, share }) => [share, ...bars]);
  expect(of([2, 1], [4, 2])).toEqual([
    ['67%', 60, 30],
    ['33%', 30, 15],
  ]);
  // 171 is sorted to the front, which puts 29 of 200 at index 1.
  expect(of([29], [171])[1]?.[0]).toBe('15%'); // 14.5 %
  expect(of([0, 0])).toEqual([['0%', 0, 0]]);
  // NaN makes the max 0 and so flattens both bars, yet counts as 0 in the total, which leaves 3
  // with 100%.
  expect(of([Number.NaN], [3])).toEqual([
    ['100%', 0],
    ['0%', 0],
  ]);
  expect(of()).toEqual([]);
});

test('departments by their names', () => {
  expect(['MNG', 'FLO', 'SHE'].map(departmentLabel)).toEqual(['PJO', 'FA-LOG', 'SHE']);
});

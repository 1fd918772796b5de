/*
 * Checks the rules of day ranges: what a tap makes of a range, which days a month shows and how
 * they are coloured. Results are turned into texts first, so that hours don't affect the
 * comparison.
 */
import { expect, test } from '@playwright/test';
import { _getTanggal, toDay } from '@/utils/date';
import { type DateRange, generateBackgroundBoard, weeksAround, withDay } from './dateRange';

const toRange = (...days: string[]): DateRange => {
  const [start, end] = days.map((day) => new Date(`${day}T15:30`));
  return { start, end };
};
const daysOf = ({ start, end }: DateRange) => [start, end].flatMap((day) => (day ? [_getTanggal(day)] : []));

for (const [before, tapped, after] of [
  [[], '2026-03-10', ['2026-03-10']],
  [['2026-03-10'], '2026-03-20', ['2026-03-10', '2026-03-20']],
  [['2026-01-02'], '2025-12-30', ['2025-12-30', '2026-01-02']],
  [['2026-03-10'], '2026-03-10', ['2026-03-10', '2026-03-10']],
  [['2026-03-10', '2026-03-20'], '2026-03-15', ['2026-03-15']],
] as const)
  test(`${before.join(' to ') || 'no day'} and a tap on ${tapped}`, () => {
    expect(daysOf(withDay(toRange(...before), toDay(tapped)))).toEqual(after);
  });

test('a month is shown by six weeks from a Sunday', () => {
  // August 2025 begins on a Friday, five days after Sunday 27 July. February 2026 fills exactly
  // four weeks from a Sunday, yet still gets six.
  const ends = ['2025-08-31', '2026-02-01'].map((day) => {
    const days = weeksAround(toDay(day)).flat();
    return [days.length, ...[days[0], days.at(-1)].map((day) => day && _getTanggal(day))];
  });
  expect(ends).toEqual([
    [42, '2025-07-27', '2025-09-06'],
    [42, '2026-02-01', '2026-03-14'],
  ]);
});

test('both ends of a range are darker than the days between', () => {
  // Spans the end of a month, where comparing bare day numbers would put 1 before 25.
  const range = toRange('2026-01-25', '2026-02-05');
  const colors = ['2026-01-24', '2026-01-25', '2026-02-01', '2026-02-05', '2026-02-06'].map((day) =>
    generateBackgroundBoard(range, toDay(day)),
  );
  expect(colors).toEqual(['white', '#60a5fa', '#dbeafe', '#60a5fa', 'white']);
});

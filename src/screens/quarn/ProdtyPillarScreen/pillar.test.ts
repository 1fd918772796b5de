/*
 * Checks the numbers behind the pillar charts: shares of the total, the rounding of each kind's
 * values, and the line made of a lone day.
 */
import { expect, test } from '@playwright/test';
import { toLine } from '@/components/chart/outline';
import type { DeviceProductionReport } from '@/services/quarn/deviceReports';
import { distributionOf, trendOf } from './pillar';

/**
 * Labels are numbered from 1, as the places on the axis are.
 */
const reportOf = (cycles: number[], total: number, payloads: number[] = []): DeviceProductionReport => ({
  data: {
    total,
    average: 104.3,
    range: { data: cycles.map((cycle, place) => ({ label: `class ${place + 1}`, cycle })) },
    trend: { data: payloads.map((payload) => ({ payload })) },
  },
});

// Shares are of the total the report states, not of the sum of its classes. With a total of 0 they
// are 0, where a division would give Infinity.
for (const [cycles, total, shares] of [
  [[1, 2, 5], 8, [12.5, 25, 62.5]],
  [[0, 3], 0, [0, 0]],
  [[], 12, []],
] as const)
  test(`of ${total} cycles, [${cycles}] are [${shares}] percent`, () => {
    const curve = distributionOf(reportOf([...cycles], total));
    expect(curve).toEqual(shares.map((y, place) => ({ x: place + 1, y, label: `class ${place + 1}` })));
  });

// Payload and speed are cut, so 98.76 becomes 98 and not 99; est is rounded to a tenth, 2.76 to
// 2.8.
for (const [kind, payload, value, target] of [
  ['payload', 98.76, 98, 105],
  ['speed', 21.9, 21, 21],
  ['est', 2.76, 2.8, 1.8],
] as const)
  test(`a day's ${kind} of ${payload} is drawn as ${value}`, () => {
    // Two days are needed to show that the target's points move along with them, each 0.2 to the
    // right.
    const trend = trendOf(kind, reportOf([], 0, [payload, payload]));
    expect(trend.data.map(({ y }) => y)).toEqual([value, value]);
    expect(trend.target).toEqual([0.2, 1.2].map((x) => ({ x, y: target })));
  });

// One point makes no line, so it is repeated at x 9; two or more stay as they are.
test('a day alone is a level, and no other days are added to', () => {
  const days = [7, 8].map((y, x) => ({ x, y }));
  expect(toLine(days.slice(0, 1)).map(({ x, y }) => [x, y])).toEqual([
    [0, 7],
    [9, 7],
  ]);
  expect(toLine(days)).toEqual(days);
});

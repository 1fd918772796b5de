/*
 * Checks the figures behind the chart: first one department at a time, then a site's total against
 * its target. The table covers both sides of the 95 per cent target, zero plans or deeds, and NaN.
 * Bars are cut to whole per cent, while the total keeps one decimal.
 */
import { expect, test } from '@playwright/test';
import { describeAchievement } from './achievement';

const rowOf = (actual: number, plan: number, ach = 50) => ({ dept: 'PLT', ach, actual, plan });

const [green, blue, red] = ['#218c74', '#00a8ff', '#c43a31'];

for (const [actual, plan, percent, color, text, total] of [
  [29, 50, 58, red, '58%', '58.0%'],
  [189, 200, 94, red, '94%', '94.5%'],
  [19, 20, 95, blue, '95%', '95.0%'],
  [191, 200, 95, blue, '95%', '95.5%'],
  [24, 25, 96, green, '96%', '96.0%'],
  [26, 20, 130, green, '100%', '130.0%'],
  [0, 20, 1, red, '1%', '0.0%'],
  [7, 0, 1, red, '1%', '-'],
  [Number.NaN, 20, 0, red, '0%', '0.0%'],
  [7, Number.NaN, 0, red, '0%', '-'],
] as const)
  test(`${actual} of ${plan} make ${text}, and ${total} of the site`, () =>
    expect(describeAchievement([rowOf(actual, plan)])).toMatchObject({
      total,
      bars: [{ dept: 'PLT', percent, text, color }],
    }));

test('a site is held against its target as exactly as it was reckoned', () => {
  // 1899 of 2000 is 94.95 per cent, which reads as 95.0% yet is still behind; 1900 meets the
  // target exactly.
  const siteOf = (...actuals: number[]) => describeAchievement(actuals.map((actual) => rowOf(actual, 1000)));
  expect(siteOf(1000, 899)).toMatchObject({ total: '95.0%', isBehind: true });
  expect(siteOf(1000, 900)).toMatchObject({ total: '95.0%', isBehind: false });
  expect(describeAchievement([rowOf(5, 10, 0), rowOf(5, 10, Number.NaN)])).toBeUndefined();
});

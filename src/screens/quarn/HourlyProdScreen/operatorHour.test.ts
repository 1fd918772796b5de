/*
 * Checks how one hour is shown, at the edges: zeros, an hour without a plan, thousands and an
 * infinite value.
 */
import { expect, test } from '@playwright/test';
import { describeHour } from './operatorHour';

// 1234.56 / 10 is compared loosely because of floating point. With no plan, 350 is not below it.
for (const [plan, prod, shown] of [
  [0, 0, { plan: '-', prod: '-', isBelowPlan: false, barWidth: 0 }],
  [500, 0, { plan: '500', prod: '-', isBelowPlan: true, barWidth: 0 }],
  [0, 350, { plan: '-', prod: '350.0', isBelowPlan: false, barWidth: 35 }],
  [1500, 1234.56, { plan: '1,500', prod: '1,234.6', isBelowPlan: true, barWidth: expect.closeTo(123.456) }],
  [700, Number.POSITIVE_INFINITY, { prod: '-', barWidth: 0 }],
] as const)
  test(`${prod} produced of ${plan}`, () =>
    expect(describeHour({ time: '07.00', plan, prod })).toMatchObject({ hour: '07', ...shown }));

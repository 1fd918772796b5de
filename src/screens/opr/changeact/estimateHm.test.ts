/*
 * Checks that the sum is rounded to whole hours, a half going up, and that a missing figure
 * suggests nothing.
 */
import { expect, test } from '@playwright/test';
import { estimateHm } from './estimateHm';

for (const [lastHm, hmRunningEstimate, hm] of [
  ['1234.6', '2.3', '1237.0'],
  ['1234.5', '0', '1235.0'],
  ['1234.4', '0', '1234.0'],
  ['1234.6', '', ''],
  ['', '2.3', ''],
] as const)
  test(`"${lastHm}" and "${hmRunningEstimate}" more suggest "${hm}"`, () =>
    expect(estimateHm({ lastHm, hmRunningEstimate })).toBe(hm));

/*
 * Checks the conversion of raw production entries: decimals are cut off, and missing values become
 * zeros.
 */
import { expect, test } from '@playwright/test';
import { toHourlyRow } from './hourlyRow';

// `toMatchObject` ignores fields the expected row leaves out, such as the hour in the second case.
for (const [reply, row] of [
  [
    { time: '07.00', prod: '120.9', plan: 160 },
    { hour: '07', prod: 120, plan: 160, percentage: 75, isMet: false },
  ],
  [
    { time: '08.00', prod: 40, plan: 0 },
    { prod: 40, plan: 0, percentage: 0, isMet: true },
  ],
  [{ prod: null }, { hour: '', prod: 0, plan: 0, percentage: 0, isMet: true }],
] as const)
  test(`${JSON.stringify(reply)} as a row`, () => expect(toHourlyRow(reply)).toMatchObject(row));

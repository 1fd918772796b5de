/*
 * Checks how far a starting reading may lie from the last one, by sub-activity code.
 */
import { expect, test } from '@playwright/test';
import { complaintAbout } from './startReading';

// From 1000, 1020 is the last valid hour reading and 1500 the last valid kilometre reading. An
// empty or missing value counts as 0.
for (const [hm, lastHm, code, complaint] of [
  ['1000', 1000, 'LH11', undefined],
  ['1020', '1000', 'LH11', undefined],
  ['999.9', 1000, 'LH11', 'Invalid HM !11'],
  ['1020.1', 1000, 'LH11', 'Invalid HM !11'],
  ['1032.3', 1012.3, 'LH11', undefined],
  ['1500', 1000, 'SP10', undefined],
  ['1500.1', 1000, 'SP10', 'Invalid KM !10'],
  ['1021', 1000, '10', 'Invalid HM !'],
  ['1021', 1000, 'SP1', 'Invalid HM !1'],
  ['', 1000, 'LH11', 'Invalid HM !11'],
  ['', 0, 'LH11', undefined],
  ['', null, 'LH11', undefined],
  ['21', null, 'LH11', 'Invalid HM !11'],
] as const)
  test(`"${hm}" after ${lastHm} with ${code}: ${complaint ?? 'valid'}`, () => {
    expect(complaintAbout(hm, lastHm, code)).toBe(complaint);
  });

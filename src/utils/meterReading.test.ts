/*
 * Checks the bounds of a meter reading, the text that states them, and readings that are missing.
 */
import { expect, test } from '@playwright/test';
import { advanceOf, describeReach, isOutOfReach } from './meterReading';

// Both bounds belong to the reach. 1024.4 less 1012.3 is rounded to 12.1 before it is compared, or
// binary noise would push it over the limit. A missing figure becomes NaN, and comparisons with
// that refuse nothing.
for (const [reading, from, most, isRefused] of [
  ['1000', 1000, 200, false],
  ['1200', '1000', 200, false],
  ['999.9', 1000, 200, true],
  ['1200.1', 1000, 200, true],
  ['1024.4', 1012.3, 12.1, false],
  ['1024.4', 1014.4, '10', false],
  ['1024.5', 1012.3, 12.1, true],
  ['0', 0, 12, false],
  ['5', null, 12, false],
  ['999', 1000, null, true],
  ['9999', 1000, undefined, false],
  ['', 1000, 12, false],
] as const)
  test(`"${reading}" is ${isRefused ? 'out of' : 'within'} reach from ${from}, ${most} on`, () => {
    expect(isOutOfReach(reading, from, most)).toBe(isRefused);
  });

test('a meter is told what it may show', () => {
  const reaches = [
    { from: '1012.3', most: 12.1 },
    { from: 1000, most: 99.9999 },
    { from: 1000, most: null },
  ];
  // 1000 and 99.9999 make 1099.9999, which is cut to 1099.9: rounding up would promise a reading
  // that is refused.
  expect(reaches.map(describeReach)).toEqual(['1012.3 – 1024.4', '1000 – 1099.9', 'min. 1000']);
});

test('an advance without a reading is no number', () => {
  // `Number` alone would turn "", " " and null into 0, a real reading.
  expect(['', null, undefined, ' '].map((reading) => advanceOf(reading, 0))).toEqual(Array(4).fill(Number.NaN));
  expect(advanceOf('7.', 0)).toBe(7);
});

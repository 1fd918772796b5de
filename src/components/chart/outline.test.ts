/*
 * Pins the exact path strings of pie slices and the tick texts of count axes.
 */
import { expect, test } from '@playwright/test';
import { roundAxis, sliceOutlines } from './outline';

test('the slices of a pie begin at noon, and consist of finite numbers', () => {
  // NaN and Infinity become 0, and -3 gets no angle, so the two ones share the circle in halves.
  expect(sliceOutlines([1, Number.NaN, 1, -3, Number.POSITIVE_INFINITY], 10)).toEqual([
    'M0,-10A10,10,0,1,1,0,10L0,0Z',
    '',
    'M0,10A10,10,0,1,1,0,-10L0,0Z',
    '',
    '',
  ]);
  // A full circle takes two arcs, because an arc that ends where it starts draws nothing.
  expect(sliceOutlines([0, 100], 10)).toEqual(['', 'M0,-10A10,10,0,1,1,0,10A10,10,0,1,1,0,-10Z']);
});

for (const [counts, ticks] of [
  [[0, 1], '0 1'],
  [[0, 3], '0 1 2 3'],
  [[0, 42], '0 10 20 30 40 50'],
] as const)
  test(`an axis for counts up to ${counts[1]} has whole numbers alone`, () => {
    const axis = roundAxis(counts, (value) => value.toFixed(0), { isWhole: true });
    expect(axis.ticks.map(({ text }) => text).join(' ')).toBe(ticks);
  });

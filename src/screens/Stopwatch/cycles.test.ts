/*
 * Checks how times are written and how laps are grouped into cycles.
 */
import { expect, test } from '@playwright/test';
import { addLap, type Cycle, formatTime } from './cycles';

// Parts are cut off, not rounded: 83,456 ms has 45.6 hundredths and reads 45.
for (const [milliseconds, text] of [
  [9, '00 : 00 : 00'],
  [83_456, '01 : 23 : 45'],
  [3_599_999, '59 : 59 : 99'],
  [3_665_000, '01 : 05 : 00'],
] as const)
  test(`${milliseconds} ms read ${text}`, () => expect(formatTime(milliseconds)).toBe(text));

test('every four laps are a cycle, and the last one may lack some', () => {
  const laps = [1000, 2000, 2000, 4000, 5000];
  expect(laps.reduce<readonly Cycle[]>(addLap, [])).toEqual([[1000, 2000, 2000, 4000], [5000]]);
});

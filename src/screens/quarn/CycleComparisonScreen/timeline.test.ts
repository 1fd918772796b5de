/*
 * Checks the hours that a timeline spans, the cycles counted in each, and where the bars of both
 * sources lie. Three cycles around midnight serve all the tests.
 */
import { expect, test } from '@playwright/test';
import { readSeconds } from '@/utils/date';
import { getCountForHour, toBars, toSlots } from './timeline';

const at = (time: string, payload = 90) => ({ time: readSeconds(`2026-03-${time}`), payload });
const cycles = [at('02 23:00:00'), at('02 23:59:59', 45), at('03 01:30:00', 0)];

test('the hours run on past midnight, and each holds its first second', () => {
  const slots = toSlots(cycles);
  expect(slots).toEqual([at('02 23:00').time, at('03 00:00').time, at('03 01:00').time]);
  // 23:59:59 still falls in the hour of 23, and the hour without a cycle keeps its slot.
  expect(slots.map((slot) => getCountForHour(cycles, slot))).toEqual([2, 0, 1]);
  expect(toSlots([])).toEqual([]);
});

for (const [what, isCompared, tops, lineTop] of [
  ['the device stand on their line', false, [0, 20, 38], 40],
  ['the other source hang from theirs', true, [2, 2, 2], 0],
] as const)
  test(`bars of ${what}`, () => {
    // An hour is 720 / 12 = 60 wide, so 01:30 lies 2.5 hours on, at 150. A payload of 45 out of 90
    // makes 20 of 40, and one of 0 keeps a height of 2.
    const scale = { slots: toSlots(cycles), payload: 90, window: 720, height: 40 };
    const [, bars, line] = toBars(cycles, scale, isCompared);
    expect(bars?.boxes.map(({ x }) => Math.round(x))).toEqual([0, 60, 150]);
    expect(bars?.boxes.map(({ height }) => height)).toEqual([40, 20, 2]);
    expect(bars?.boxes.map(({ y }) => y)).toEqual(tops);
    expect(line?.boxes).toEqual([{ x: 0, y: lineTop, width: 180, height: 2 }]);
  });

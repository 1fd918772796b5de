/*
 * Checks the pure geometry of the chat button on a made-up screen of 400 by 800.
 */
import { expect, test } from '@playwright/test';
import { isNearTarget, isOnCross, restingX, verticalBounds } from './geometry';

const screen = { width: 400, height: 800 };
const insets = { top: 24, bottom: 16, left: 0, right: 0 };
/**
 * From a margin of 8 on each side: 0 + 8, and 400 - 64 - 8.
 */
const [LEFT, RIGHT] = [8, 328];

for (const [what, x, speed, side] of [
  ['released on the left half', 100, 0, LEFT],
  ['released exactly in the middle', 168, 0, RIGHT],
  ['flung to the left from the right half', 300, -401, LEFT],
  ['drifting left at 400 from the far right', 300, -400, RIGHT],
  ['drifting left across the middle', 200, -300, LEFT],
] as const)
  test(`a button ${what} rests on the ${side === LEFT ? 'left' : 'right'}`, () =>
    expect(restingX(x, speed, insets, screen)).toBe(side));

test('the drop target, the cross and the ends of the glide', () => {
  // The target's centre is at (200, 100), which a button at (168, 68) meets exactly; 90 lower is
  // already outside, as the radius itself doesn't count.
  expect(isNearTarget(168, 68, insets, screen)).toBe(true);
  expect(isNearTarget(168, 68 + 90, insets, screen)).toBe(false);
  expect([isOnCross(40, 10), isOnCross(37, 10), isOnCross(40, 27)]).toEqual([true, false, false]);
  expect(verticalBounds(insets, screen)).toEqual([32, 712]);
});

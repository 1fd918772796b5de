/*
 * Checks the path text that `outlineBetween` builds for a stretch of a drawing.
 */
import { expect, test } from '@playwright/test';
import { outlineBetween } from './boxes';

const box = { x: 10, y: 0, width: 20, height: 5 };

test('an outline holds the boxes of its stretch alone, and finite numbers alone', () => {
  const boxes = [box, { ...box, x: 200 }, { ...box, width: Number.NaN }, { ...box, y: Number.POSITIVE_INFINITY }];
  expect(outlineBetween({ color: 'red', boxes }, 25, 100)).toBe('M10,0h20v5h-20z');
  // Half the line, 1, is kept inside: it starts at x 11, rises to y 1 and runs 20 - 2 = 18 across.
  expect(outlineBetween({ color: 'red', boxes, line: 2 }, 0, 25)).toBe('M11,5V1h18V5');
  // The first box ends at 10 + 20 = 30 and the second begins at 200: touching the stretch isn't
  // enough.
  expect(outlineBetween({ color: 'red', boxes }, 30, 200)).toBe('');
});

import { expect, test } from '@playwright/test';
import { sliceOutlines } from './outline';

test('the slices of a pie begin at noon, and consist of finite numbers', () => {
  expect(sliceOutlines([1, Number.NaN, 1, -3, Number.POSITIVE_INFINITY], 10)).toEqual([
    'M0,-10A10,10,0,1,1,0,10L0,0Z',
    '',
    'M0,10A10,10,0,1,1,0,-10L0,0Z',
    '',
    '',
  ]);
  expect(sliceOutlines([0, 100], 10)).toEqual(['', 'M0,-10A10,10,0,1,1,0,10A10,10,0,1,1,0,-10Z']);
});

/*
 * Feeds the keys of each row to pressKey one at a time, beginning with undefined.
 */
import { expect, test } from '@playwright/test';
import { pressKey, type Quantity } from './quantity';

for (const [keys, quantity] of [
  ['1 2 . 5', '12.5'],
  ['. 5', '.5'],
  ['.', '.'],
  ['0 5', '05'],
  ['00', '00'],
  ['1 . 5 .', '1.5.'],
  ['1 2 C', undefined],
  ['C', undefined],
  ['9 C 00 7', '007'],
] as const)
  test(`${keys} gives ${quantity}`, () => {
    // "9 C 00 7" passes through "9", undefined and "00" to "007".
    expect(keys.split(' ').reduce<Quantity>(pressKey, undefined)).toBe(quantity);
  });

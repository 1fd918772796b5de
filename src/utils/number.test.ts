/*
 * Turns each row into a test of numberFormat: null counts as 0, and text that is no number reads
 * NaN.
 */
import { expect, test } from '@playwright/test';
import { numberFormat } from './number';

for (const [value, decimals, text] of [
  [999, 0, '999'],
  [1000, 0, '1,000'],
  ['1234.56', 1, '1,234.6'],
  [1234567.891, 2, '1,234,567.89'],
  [-1234, 0, '-1,234'],
  [null, 0, '0'],
  ['abc', 0, 'NaN'],
] as const)
  test(`${value} with ${decimals} decimals reads ${text}`, () => expect(numberFormat(value, decimals)).toBe(text));

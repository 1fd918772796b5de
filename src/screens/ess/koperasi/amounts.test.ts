/*
 * Checks how amounts that arrive as text are read, shown and added up.
 */
import { expect, test } from '@playwright/test';
import { currencyFormat } from '@/utils/rupiah';
import { readAmount, totalOf } from './amounts';

// -0.5 is cut to a negative zero, which must read without its sign.
for (const [amount, text] of [
  ['1234567', 'Rp 1.234.567'],
  [' 999.99', 'Rp 999'],
  ['-250000.75', 'Rp -250.000'],
  ['-0.5', 'Rp 0'],
  ['', '-'],
  ['belum ada', '-'],
] as const)
  test(`the amount "${amount}" reads ${text}`, () => expect(currencyFormat(readAmount(amount))).toBe(text));

test('a total adds whole rupiah, and leaves out what is no amount', () => {
  // 1500 + 500 - 1000 is 1000; with the fractions it would be 1001.8.
  expect(currencyFormat(totalOf(['1500.9', 'belum ada', '', '500.9', '-1000']))).toBe('Rp 1.000');
  expect(currencyFormat(totalOf(['belum ada']))).toBe('Rp 0');
});

import { expect, test } from '@playwright/test';
import { formatCurrency, formatIdr, numberFormat } from './number';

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

test('rupiah amounts have no decimals', () => expect(formatCurrency(1499999.6)).toBe('Rp\u00a01.500.000'));

for (const [value, text] of [
  [1500000.5, 'Rp 1.500.000,5'],
  ['1250', 'Rp 1.250'],
  [0.12345, 'Rp 0,123'],
  ['', 'Rp 0'],
  [undefined, 'Rp 0'],
  ['belum ada', 'Rp 0'],
] as const)
  test(`the sum ${value} reads ${text}`, () => expect(formatIdr(value)).toBe(text));

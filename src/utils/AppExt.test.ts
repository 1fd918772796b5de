/*
 * Checks how amounts turn into rupiah texts, one test for each row.
 */
import { expect, test } from '@playwright/test';
import { AppExt } from './AppExt';

for (const [amount, prefix, text] of [
  ['1500000', 'Rp', 'Rp1.500.000'],
  [1500000, 'Rp. ', 'Rp. 1.500.000'],
  ['950', undefined, '950'],
  ['0', undefined, '0'],
  ['05000', undefined, '5.000'],
  ['12345678901234567890', undefined, '12.345.678.901.234.567.890'],
  ['1250000.50', 'Rp', 'Rp1.250.001'],
  [-12345.6, 'Rp', 'Rp12.346'],
  ['', 'Rp', ''],
  [null, 'Rp', ''],
  ['belum ada', 'Rp', ''],
] as const)
  test(`${amount} with the prefix ${prefix} reads "${text}"`, () => expect(AppExt.toRupiah(amount, prefix)).toBe(text));

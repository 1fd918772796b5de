/*
 * Runs `toRupiah` over a table of amounts and prefixes, one test for each row.
 */
import { expect, test } from '@playwright/test';
import { toRupiah } from './claimText';

// 150.000,5,9 loses its dot first; the split at the commas then keeps 150000 and 5, and drops the
// 9.
for (const [amount, prefix, text] of [
  ['1500000', 'Rp ', 'Rp 1.500.000'],
  ['1500000', 'Rp. ', 'Rp. 1.500.000'],
  ['1500000,50', 'Rp ', 'Rp 1.500.000,50'],
  ['150.000,5,9', 'Rp ', 'Rp 150.000,5'],
  ['12', 'Rp ', 'Rp 12'],
  ['belum ada', 'Rp ', ''],
  [',', 'Rp ', ''],
  ['', 'Rp ', ''],
] as const)
  test(`an amount of "${amount}" reads "${text}"`, () => expect(toRupiah(amount, prefix)).toBe(text));

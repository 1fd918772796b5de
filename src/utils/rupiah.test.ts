/*
 * Holds the ways of writing rupiah to tables of cases. `check` makes a test of each case and
 * spreads all after the expected text into the call, so a case may leave out the prefix.
 */
import { expect, test } from '@playwright/test';
import { AppExt, formatCurrency, formatIdr, toRupiahWithDecimals, toSignedRupiah } from './rupiah';

/** Each case is the text, and what gives it. */
function check<Given extends unknown[]>(write: (...given: Given) => string, name: string, cases: [string, ...Given][]) {
  for (const [text, ...given] of cases)
    test(`${name} writes ${JSON.stringify(given)} as "${text}"`, () => expect(write(...given)).toBe(text));
}

// Digits alone are grouped as text, so all twenty of the long row survive. Other numbers are
// rounded without their sign: -12345.6 gives 12.346.
check(AppExt.toRupiah, 'toRupiah', [
  ['Rp1.500.000', '1500000', 'Rp'],
  ['Rp. 1.500.000', 1500000, 'Rp. '],
  ['950', '950'],
  ['0', '0'],
  ['5.000', '05000'],
  ['12.345.678.901.234.567.890', '12345678901234567890'],
  ['Rp1.250.001', '1250000.50', 'Rp'],
  ['Rp12.346', -12345.6, 'Rp'],
  ['', '', 'Rp'],
  ['', null, 'Rp'],
  ['', 'belum ada', 'Rp'],
]);

// toRupiah drops the sign, so it has to come back in front of the prefix.
check(toSignedRupiah, 'toSignedRupiah', [
  ['Rp. 1.500.000', '1500000', 'Rp. '],
  ['-Rp. 20.000', '-20000', 'Rp. '],
]);

// "150.000,5,9" splits at its commas into 150000, 5 and 9, and the 9 is dropped.
check(toRupiahWithDecimals, 'toRupiahWithDecimals', [
  ['Rp 1.500.000', '1500000', 'Rp '],
  ['Rp. 1.500.000', '1500000', 'Rp. '],
  ['Rp 1.500.000,50', '1500000,50', 'Rp '],
  ['Rp 150.000,5', '150.000,5,9', 'Rp '],
  ['Rp 12', '12', 'Rp '],
  ['', 'belum ada', 'Rp '],
  ['', ',', 'Rp '],
  ['', '', 'Rp '],
]);

check(formatCurrency, 'formatCurrency', [['Rp\u00a01.500.000', 1499999.6]]);

check(formatIdr, 'formatIdr', [
  ['Rp 1.500.000,5', 1500000.5],
  ['Rp 1.250', '1250'],
  ['Rp 0,123', 0.12345],
  ['Rp 0', ''],
  ['Rp 0', undefined],
  ['Rp 0', 'belum ada'],
]);

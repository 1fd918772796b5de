/*
 * Pins how a biller's fields are named, filtered, parsed and written as text. The table makes one
 * test of each row of key, raw value and expected text. The tests below it take the helpers by
 * themselves, and the last one chains `maybeParseJson` into `extractBillItems`, as the page does.
 */
import { expect, test } from '@playwright/test';
import {
  extractBillItems,
  formatDescValue,
  humanizeKey,
  isPresentValue,
  MONEY_KEYS,
  maybeParseJson,
  normalizeKey,
} from './formatDescValue';

// Numbers under a money key are rounded, but texts count only as whole digits with an optional
// minus: 150000.6 reads Rp 150.001, while "150000.60" stays as sent. Month 13 has no name, so
// "202413" keeps its text.
for (const [key, value, text] of [
  ['nama', null, '-'],
  ['nama', '  ', '-'],
  ['nama', ' SUTRISNO ', 'SUTRISNO'],
  ['lunas', false, 'false'],
  ['stand', 1500, '1500'],
  ['bulan', ['JAN', 'FEB'], '["JAN","FEB"]'],
  ['daya', 1300, '1.300 VA'],
  ['Daya', ' 900 ', '900 VA'],
  ['daya', '0', '0'],
  ['daya', 'R1/1300VA', 'R1/1300VA'],
  ['Total-Bayar', '150000', 'Rp 150.000'],
  ['total bayar', 150000.6, 'Rp 150.001'],
  ['total_bayar', '150000.60', '150000.60'],
  ['tagihan', '1.500', '1.500'],
  ['denda', '-5000', '-Rp 5.000'],
  ['ppn', 1234567, 'Rp 1.234.567'],
  ['ppn', 0, 'Rp 0'],
  ['periode', '202401', 'Januari 2024'],
  ['Period', 202412, 'Desember 2024'],
  ['periode', '202413', '202413'],
  ['periode', '202400', '202400'],
  ['periode', ' JAN24 ', 'JAN24'],
  ['periode', ['202401'], 'Januari 2024'],
  ['periode', { dari: '202401' }, '{"dari":"202401"}'],
] as const)
  test(`${key} ${JSON.stringify(value)} reads ${text}`, () => expect(formatDescValue(value, key)).toBe(text));

test('fields are known and called by their names, however those are written', () => {
  // Underscores aren't among the replaced characters, so "a__b" keeps both, while the run " - "
  // shrinks to one.
  expect([undefined, 'Total - Bayar', 'a__b'].map((key) => normalizeKey(key))).toEqual(['', 'total_bayar', 'a__b']);
  expect(['nilai_tagihan', ' PPN--ppj ', 'customerName'].map(humanizeKey)).toEqual([
    'Nilai Tagihan',
    'Ppn Ppj',
    'Customername',
  ]);
  expect(MONEY_KEYS.size).toBe(17);
});

test('what says nothing has no row', () => {
  expect([undefined, null, ' ', []].filter(isPresentValue)).toEqual([]);
  expect([0, false, {}, [null], 'x'].every(isPresentValue)).toBe(true);
});

test('bills are found as a list, in a record and in a text', () => {
  const bills = [{ periode: '202401' }, null];
  // The search has to pass over `kosong`, whose first item is no record, to reach `lembar`.
  const sent = [JSON.stringify(bills), { jumlah: 2, kosong: [], lembar: bills }, ` ${JSON.stringify({ bills })}`];
  for (const value of sent) expect(extractBillItems(maybeParseJson(value))).toEqual(bills);
  // The first item alone decides: [null, {}] is no list of bills, though `bills` may have null in
  // second place.
  for (const value of [[], ['JAN'], [null, {}], { nama: 'x' }, '{JAN}', null])
    expect(extractBillItems(maybeParseJson(value)), JSON.stringify(value)).toBeUndefined();
  expect(maybeParseJson(' {JAN} ')).toBe(' {JAN} ');
});

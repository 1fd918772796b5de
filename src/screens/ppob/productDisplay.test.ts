/*
 * Holds the texts by which products and their types are shown: page titles and subtitles by
 * keyword, the categories used for comparing, and the title, subtitle and tags of one product.
 */
import { expect, test } from '@playwright/test';
import {
  formatProductNominal,
  getProductDisplay,
  getProductTypeLabel,
  getProductTypeSubtitle,
  normalizeProductCategory,
} from './productDisplay';

test('a page is titled by the first keyword of its product type that counts', () => {
  // The order of the keywords decides: "voucher-game" meets game before voucher, and "pasca-bpjs"
  // meets bpjs before pasca. A name without a keyword gets a capital for each word and keeps those
  // it has, so "topUP" gives "TopUP".
  const texts: [name: string | undefined, label: string, subtitle: string][] = [
    [undefined, 'Layanan', 'Pilih produk'],
    ['voucher-game', 'Voucher Game', 'Top up voucher game'],
    ['VOUCHER', 'Voucher', 'Pilih produk'],
    ['pasca-bpjs', 'BPJS Kesehatan', 'Bayar iuran kesehatan'],
    ['pln-postpaid', 'PLN Pascabayar', 'Bayar tagihan listrik'],
    ['pln', 'PLN Prabayar', 'Beli token listrik'],
    ['paket internet', 'Paket Data', 'Beli paket data'],
    ['e_wallet--topUP ', 'E Wallet TopUP', 'Pilih produk'],
  ];
  for (const [name, ...expected] of texts)
    expect([getProductTypeLabel(name), getProductTypeSubtitle(name)], name).toEqual(expected);
  expect(['Pulsa-Data', 'Internet', 'BPJS', undefined].map(normalizeProductCategory)).toEqual([
    'pulsa',
    'data',
    'bpjs',
    '',
  ]);
});

test('a product is called by its face value, or by what else there is of it', () => {
  // Digits are grouped as text, not as a number, so the zeros in front of "0005000" stay.
  expect([' 100000 ', '0005000', '25 GB', '1500.50'].map(formatProductNominal)).toEqual([
    '100.000',
    '0.005.000',
    '25 GB',
    '1500.50',
  ]);
  // The period "0" still gets its tag, because a text that isn't empty is truthy.
  const full = { nominal: '5000', description: ' Telkomsel 5.000 ', code: 'T5', activePeriod: '0' };
  expect(getProductDisplay(full)).toEqual({
    title: '5.000',
    subtitle: 'Telkomsel 5.000',
    tags: ['Masa aktif 0', 'Kode T5'],
  });
  // A description that differs from the title only in case gives no subtitle; `toEqual` takes the
  // undefined one as absent.
  expect(getProductDisplay({ nominal: '25 gb', description: '25 GB' })).toEqual({ title: '25 gb', tags: [] });
  expect(getProductDisplay({ nominal: ' ', description: 'Token', code: ' ' })).toEqual({ title: 'Token', tags: [] });
  expect(getProductDisplay({ code: 'X1' })).toEqual({ title: 'X1', tags: ['Kode X1'] });
  expect(getProductDisplay({}).title).toBe('-');
});

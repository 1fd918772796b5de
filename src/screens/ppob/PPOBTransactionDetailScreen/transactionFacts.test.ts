/*
 * Checks which token, price lines and product facts are drawn from a purchase, mostly by tables of
 * types and values. `purchase` builds each one with only the fields that these functions read.
 */
import { expect, test } from '@playwright/test';
import type { PpobTransaction } from '@/services/wallet/catalogue';
import { priceFacts, productFacts, tokenOf } from './transactionFacts';

/**
 * The product is merged apart from the other fields, so a test can give part of it and keep the
 * defaults for the rest.
 */
const purchase = (
  type: string,
  { product, ...fields }: Partial<Omit<PpobTransaction, 'product'>> & { product?: object },
) =>
  ({
    period: '',
    serialNumber: '',
    totalAmount: 53_000,
    basePrice: 50_500,
    fee: 2500,
    ...fields,
    product: { description: '', code: '', activePeriod: '', productType: { id: '', name: type }, ...product },
  }) as PpobTransaction;

// The type is compared whole and in any case: 'pln' matches, 'pln-postpaid' doesn't.
for (const [type, serialNumber, token] of [
  ['PLN', '1234-5678/BUDI/R1', '1234-5678'],
  ['pln', '12345678', '12345678'],
  ['pln-postpaid', '1234-5678/BUDI/R1', ''],
] as const)
  test(`the token of ${type} in "${serialNumber}" is "${token}"`, () =>
    expect(tokenOf(purchase(type, { serialNumber }))).toBe(token));

// A bill without a base price falls back to the single price line.
for (const [type, basePrice, labels] of [
  ['PDAM', 50_500, ['Nominal Tagihan', 'Biaya Admin']],
  ['pdam', 0, ['Harga']],
  ['pulsa', 50_500, ['Harga']],
  ['pln', 50_500, ['Harga']],
  ['pln-pascabayar', 50_500, ['Harga']],
] as const)
  test(`${type} of ${basePrice} names ${labels}`, () =>
    expect(priceFacts(purchase(type, { basePrice })).map(([label]) => label)).toEqual(labels));

test('what says nothing about the product is left out', () => {
  const product = { description: '-', code: 'TSEL25', activePeriod: '0' };
  expect(productFacts(purchase('', { period: '202602', product }))).toEqual([
    ['Kode Produk', 'TSEL25'],
    ['Periode', '202602'],
  ]);
  // A period alone doesn't make a product card.
  expect(productFacts(purchase('', { period: '202602' }))).toEqual([]);
});

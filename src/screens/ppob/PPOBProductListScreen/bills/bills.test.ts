/*
 * Checks the rules that the kinds of bill share and those of their own: which type name leads to
 * which bill, what totals and payable amounts come from an answer, how products are named, and
 * what goes into an order. The answers are plain objects given straight to `read` and `orderOf`,
 * so no request is made.
 */
import { expect, test } from '@playwright/test';
import type { InquiryPayload, PpobProduct } from '@/services/wallet/catalogue';
import { getConfigForType } from '../../PPOBHomeScreen/labels';
import { orderOf, toMonths } from './bill';
import { billFor, bills } from './kinds';
import { bpjs } from './kinds/bpjs';
import { pdam } from './kinds/pdam';
import { plnPostpaid } from './kinds/plnPostpaid';
import { plnPrepaid } from './kinds/plnPrepaid';

/**
 * The three texts that naming and searching rely on are filled in; other fields, such as the
 * price, are undefined unless given.
 */
const product = (fields: Partial<PpobProduct>) =>
  ({ description: '', code: '', nominal: '', ...fields }) as PpobProduct;

// Names are compared in small letters. 'bpjs-pln-post' would fit the postpaid bill as well, so it
// also pins the order of `bills`. Entries without a bill expect undefined.
test('the name of a product type tells which bill it is', () => {
  for (const [name, bill] of [
    ['PLN', plnPrepaid],
    ['pdam', pdam],
    ['bpjs-pln-post', bpjs],
    ['pln-pascabayar', plnPostpaid],
    ['pln-token'],
    ['pdam-baru'],
    ['postpaid'],
    [''],
  ] as const)
    expect(billFor(name), name).toBe(bill);
});

// An unknown name gets the fallback look, so a kind that equals it has no entry of its own.
test('every kind has a tile of its own', () => {
  for (const { typeName } of bills)
    expect(
      getConfigForType(typeName),
      `"${typeName}" needs its icon and its name in PPOBHomeScreen/labels.ts: typeLooks, serviceNames`,
    ).not.toEqual(getConfigForType(''));
});

// An undefined `toPay` means no payment, while 0 means one whose question names no amount. A total
// from the service wins over the sum: 153,000 is named, not 150,000 + 2,500. With only `basePrice`
// the sum is shown, but no amount is named.
test('no question names less than will be paid, and without a bill there is none', () => {
  const bills: [
    answer: InquiryPayload,
    water: [total: number, toPay?: number],
    power: [total: number, toPay?: number],
  ][] = [
    [{ amount: 150_000, fee: 2500 }, [152_500, 152_500], [152_500, 152_500]],
    [{ bill_amount: '150000', fee: '2500', total: null }, [152_500, 152_500], [152_500, 152_500]],
    [{ amount: 150_000, fee: 2500, total: 153_000 }, [152_500, 153_000], [153_000, 153_000]],
    [{ amount: 150_000, total: 0 }, [150_000, 0], [150_000, 0]],
    [{ basePrice: 150_000, fee: 2500 }, [152_500, 0], [152_500, 0]],
    [{ fee: 2500 }, [2500], [2500, 0]],
    [{ total: 90_000 }, [0], [90_000, 90_000]],
    [{}, [0], [0]],
  ];
  for (const [answer, water, power] of bills) {
    const read = [pdam, plnPostpaid].map((bill) => bill.read(answer));
    // A pair without `toPay` is filled up with undefined, so that both sides have two places.
    expect(
      read.map(({ total, toPay }) => [total?.amount, toPay]),
      JSON.stringify(answer),
    ).toEqual([water, power].map(([total, toPay]) => [total, toPay]));
  }
});

// A tariff of 0 counts as found, so `daya` isn't looked at, and 0 gives no third fact. Arrays must
// match in length here, which proves it absent.
test('a meter has its power where it is known, and costs what the token does', () => {
  const { read } = plnPrepaid;
  expect(read({ name: 'BUDI', tariff: 0, daya: 1300 })).toMatchObject({
    facts: [
      ['Nama', 'BUDI'],
      ['No. Meter', '-'],
    ],
  });
  expect(read({ segmentPower: 'R1/900VA' }, product({ price: 51_500 }))).toMatchObject({
    facts: [{}, {}, ['Tarif / Daya', 'R1/900VA']],
    total: { label: 'Total Bayar', amount: 51_500 },
    toPay: 51_500,
  });
});

// A name that would be shortened to nothing stays whole, and an empty description gives way to the
// code.
test('products are called by what tells them apart', () => {
  for (const [description, name] of [
    ['Pembayaran BPJS Kesehatan', 'BPJS Kesehatan'],
    ['Pembayaran BPJS Ketenagakerjaan BPU/PMI', 'BPJS'],
    [' - pendaftaran  bpjs ketenagakerjaan  Mandiri pu/jakon', 'BPJS Mandiri'],
    ['Pembayaran ', 'Pembayaran '],
    ['', 'BPJSKES'],
  ])
    expect(bpjs.products.nameOf(product({ description, code: 'BPJSKES' }))).toBe(name);
  expect(bpjs.products.nameOf(product({}))).toBe('-');

  for (const [nominal, name] of [
    ['50000', 'Token Rp50.000'],
    ['-', 'Token kecil'],
    ['', 'Token kecil'],
  ])
    expect(plnPrepaid.products.nameOf(product({ nominal, description: 'Token kecil' }))).toBe(name);
});

// A name of null counts as none, and with no employee either the name is empty, not undefined.
test('a bill is paid in the name that the service knows, or else by the employee', () => {
  const asked = { number: '0001894455088', productCode: 'BPJSKES', months: 3 };
  const nameFor = (answer: InquiryPayload, employee?: string) =>
    orderOf(pdam, asked, product({}), answer, employee).customerName;
  expect([nameFor({ tr_name: 'DEWI' }, 'Budi'), nameFor({ name: null }, 'Budi'), nameFor({})]).toEqual([
    'DEWI',
    'Budi',
    '',
  ]);
});

test('1 to 12 months are paid at once', () => {
  expect(['', '0', '00', '3', '12', '13', '99'].map(toMonths)).toEqual([1, 1, 1, 3, 12, 12, 12]);
});

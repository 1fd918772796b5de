/*
 * Checks the three things made of a purchase: the amount to pay, the facts on view and the order
 * sent. They start from one plain purchase of credit, to which an inquiry's answer and further
 * fields are added case by case.
 */
import { expect, test } from '@playwright/test';
import { amountToPay, type Purchase, purchaseFacts, toOrder } from './purchase';

/**
 * The price differs from the nominal, so a result of 50,750 can only have come from `price`.
 */
const product = {
  id: 'product-1',
  code: 'TSEL50',
  description: 'Telkomsel 50.000',
  nominal: '50000',
  activePeriod: '45 hari',
  price: 50_750,
  productType: { id: '', name: '' },
};
/**
 * The space before the number is deliberate input: neither the facts nor the order trim it.
 */
const credit: Purchase = {
  product,
  customerNumber: ' 081234567890',
  productType: { id: 'type-pulsa', name: 'pulsa' },
};
const payloadWith = (inquiryPayload: Purchase['inquiryPayload']): Purchase => ({ ...credit, inquiryPayload });

// A total wins and already holds the fee; a total of 0 doesn't count, so 150,000 + 2,500 =
// 152,500. A `basePrice` of `null` is passed over for the next key, but 0 or "" ends the search
// there: the bill is then 0, and the product's price is left.
for (const [payload, amount] of [
  [undefined, 50_750],
  [{ total: '155000', amount: 150_000, fee: 2500 }, 155_000],
  [{ total: 0, amount: '150000', fee: '2500' }, 152_500],
  [{ basePrice: null, tagihan: 90_000 }, 90_000],
  [{ basePrice: 0, amount: 150_000, fee: 2500 }, 50_750],
  [{ basePrice: '', amount: 150_000, total: 'lunas' }, 50_750],
] as const)
  test(`with ${JSON.stringify(payload)}, ${amount} is to pay`, () =>
    expect(amountToPay(payloadWith(payload))).toBe(amount));

test('a purchase shows what is known of it, and sends what the service takes', () => {
  expect(purchaseFacts(credit)).toEqual([
    ['Layanan', 'pulsa'],
    ['Produk', '50.000'],
    ['Deskripsi', 'Telkomsel 50.000'],
    ['Kode Produk', 'TSEL50'],
    ['No. Pelanggan', ' 081234567890'],
    ['Masa Aktif', '45 hari'],
  ]);
  // Compared as text because `toEqual` overlooks keys that are `undefined`. Text shows what would
  // be sent, where such keys vanish.
  expect(JSON.stringify(toOrder(credit, 'Budi'))).toBe(
    '{"productId":"product-1","customerNumber":" 081234567890","customerName":"Budi"}',
  );

  // `customerName` isn't among the keys read and `name` is `null`, so "SITI" is found under
  // `tr_name`. The purchase's own period, 202402, goes before the 202401 of the inquiry.
  const inquiryPayload = { customerName: 'X', name: null, tr_name: 'SITI', segment_power: '1300', period: 202401 };
  const everything = { ...payloadWith(inquiryPayload), gameUsername: 'Rizky', serverId: '2001', period: '202402' };
  // A missing type keeps its row with "", whereas an empty code loses its row.
  expect(purchaseFacts({ ...everything, productType: undefined, product: { ...product, code: '' } })).toEqual([
    ['Layanan', ''],
    ['Produk', '50.000'],
    ['Deskripsi', 'Telkomsel 50.000'],
    ['No. Pelanggan', ' 081234567890'],
    ['Username Game', 'Rizky'],
    ['Server ID', '2001'],
    ['Nama', 'SITI'],
    ['Daya', '1.300 VA'],
    ['Periode', 'Februari 2024'],
    ['Masa Aktif', '45 hari'],
  ]);
  // The server was among the facts but is absent here, and the inquiry's answer goes along whole.
  expect(JSON.stringify(toOrder(everything, 'Budi'))).toBe(
    JSON.stringify({
      productId: 'product-1',
      customerNumber: ' 081234567890',
      customerName: 'SITI',
      gameUsername: 'Rizky',
      period: '202402',
      inquiryPayload,
    }),
  );
});

// "" is an answer of the service, so the employee's name doesn't replace it.
test('an empty name counts, and one under another key does not', () => {
  const nameFrom = (payload: Purchase['inquiryPayload']) => toOrder(payloadWith(payload), 'Budi').customerName;
  expect(nameFrom({ name: '', customer_name: 'SITI' })).toBe('');
  expect(nameFrom({ customerName: 'SITI' })).toBe('Budi');
});

/*
 * Checks the month's sums just after a month starts and just before it ends, by local time, where
 * a wrong month boundary would show. The purchase is ended by hand, so the test need not wait.
 */
import { expect, test } from '@playwright/test';
import { people } from '../people';
import { walletsInUse } from './past';

for (const time of ['2026-03-01T00:05', '2026-03-31T23:55'])
  test(`at ${time} a failed purchase costs nothing, and money sent away makes no room for a top-up`, () => {
    const book = walletsInUse(() => new Date(time), people);
    const [budi, agus] = [book.walletOf('12345'), book.walletOf('18230')];
    if (!budi || !agus) throw new Error('Somebody has no wallet');
    const usage = { hasLimit: true, monthlyLimit: 1_000_000, balance: 300_000, monthDebit: 200_000 };
    expect(book.limitUsageOf(budi)).toEqual(usage);

    const product = budi.transactions[0]?.product;
    if (!product) throw new Error('Nothing was bought');
    const purchase = book.order(budi, { product, customerNumber: '14028837465' });
    book.pay(budi, purchase, { status: 'FAILED' });
    book.endPurchase(budi, purchase);
    expect(book.limitUsageOf(budi)).toEqual(usage);

    book.transfer(budi, agus, 100_000);
    expect(book.limitUsageOf(budi)).toMatchObject({ balance: 200_000, monthDebit: 300_000 });
    // 1,000,000 - 200,000 - 300,000 leaves 500,000, as before the transfer: the 100,000 moved from
    // balance to monthDebit.
    expect(book.largestTopupOf(budi)).toBe(500_000);
  });

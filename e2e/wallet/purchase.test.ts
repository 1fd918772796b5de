/*
 * Walks the purchase page from its confirmation to each ending: a success, a refusal, a lost
 * answer, and a reply that comes after the logout. Each test opens the page with the same credit
 * and goes through pay, so the same double taps are met each time. What the server got is read
 * from sandbox.received, and what the phone keeps from localStorage. A prepared reply has to be
 * set before pay is called.
 */
import type { Page } from '@playwright/test';
import { productOf } from '../../sandbox/wallet/catalogue.ts';
import { button, confirmAlert, expect, expectPage, heldBack, pressBack, test } from '../journey.ts';
import { openWallet, walletApi } from './openWallet.ts';

/**
 * Method and address form one string, which is both the key for sandbox.reply and the text that
 * received requests are compared with.
 */
const order = `POST ${walletApi}/transactions`;
const credit = {
  product: productOf('TSEL50'),
  customerNumber: '0812-3456-7890',
  productType: { id: 'type-pulsa', name: 'pulsa' },
};

/**
 * Both buttons are tapped twice, so a page that let the second tap through would send a second
 * order.
 */
async function pay(page: Page) {
  await button(page, 'Bayar Sekarang').dblclick();
  const question = page.getByRole('alertdialog', { name: 'Konfirmasi Pembelian' });
  await expect(question).toContainText('Beli 50.000 untuk 0812-3456-7890?');
  await question.getByRole('button', { name: 'Bayar' }).dblclick();
}

test.beforeEach(({ open }) => open({ nrp: '12345' }));

test('credit is paid once, and its purchase followed or left', async ({ page, sandbox }) => {
  // A function, so that each call counts what has come in by then: one order after the first
  // payment, two after the second.
  const ordersIn = () => sandbox.received.filter(({ method, url }) => `${method} ${url}` === order);
  await openWallet(page, 'PPOBPurchase', credit);
  await expect(page.getByRole('main').getByText('Rp51.000')).toBeVisible();
  await pay(page);
  const success = page.getByRole('alertdialog', { name: 'Berhasil' });
  await expect(success).toContainText('Transaksi berhasil dibuat');
  // The alert must outlast the back button, since the next step still taps a button in it.
  await pressBack(page);
  await success.getByRole('button', { name: 'Lihat Detail' }).click();
  await expect(page.getByText('Detail Transaksi')).toBeVisible();
  await expect(page.getByText('0812-3456-7890')).toBeVisible();
  await pressBack(page);
  await expectPage(page, 'Murvex');
  expect(ordersIn().map(({ body }) => JSON.parse(body))).toEqual([
    { productId: credit.product.id, customerNumber: '0812-3456-7890', customerName: 'Budi Santoso' },
  ]);
  expect(await page.evaluate(() => localStorage.getItem('ppob:savedPhones:12345'))).toBe('["081234567890"]');

  await page.evaluate(`navigation.navigate('PPOBPurchase', ${JSON.stringify(credit)})`);
  await pay(page);
  await success.getByRole('button', { name: 'Kembali' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  expect(ordersIn()).toHaveLength(2);
});

test('a spent limit has a title of its own, and whoever gets no answer is led to the history', async ({
  page,
  sandbox,
}) => {
  await openWallet(page, 'PPOBPurchase', credit);
  sandbox.reply(order, (c) => c.json({ error: 'LIMIT_EXCEEDED' }, 400));
  await pay(page);
  await confirmAlert(page, 'Limit Terlampaui', 'Transaksi gagal dibuat');

  sandbox.reply(order, async (c, next) => {
    // The sandbox records the purchase first, and only its answer is replaced. Clearing c.res
    // before the new one keeps Hono from carrying the old answer's headers over.
    await next();
    c.res = undefined;
    c.res = c.text('Bad Gateway', 502);
  });
  await pay(page);
  const failure = page.getByRole('alertdialog', { name: 'Gagal' });
  await expect(failure).toContainText('Transaksi gagal dibuat\n\nPermintaan ini mungkin sudah tercatat.');
  await failure.getByRole('button', { name: 'Lihat Riwayat' }).click();
  await expectPage(page, 'PPOBTransactionHistory');
  await expect(button(page, /PULSA.*Rp51\.000/)).toBeVisible();
});

test("a purchase that is answered after its user's logout leaves no number on the phone", async ({ page, sandbox }) => {
  const { handler, release } = heldBack();
  sandbox.reply(order, handler);
  await openWallet(page, 'PPOBPurchase', credit);
  await pay(page);
  // Waiting starts before the release, as an answer that came earlier would be missed.
  const reply = page.waitForResponse('**/transactions');
  await page.evaluate("app.setState({ userData: { nrp: '' } })");
  release();
  await (await reply).finished();
  // An absence cannot be awaited, so the app gets a moment in which it could still write the
  // number.
  await page.waitForTimeout(200);
  expect(await page.evaluate(() => localStorage.getItem('ppob:savedPhones:12345'))).toBeNull();
});

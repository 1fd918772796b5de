/*
 * Checks the wallet's lists: the ledger, the requests for a top-up and the notifications, all as
 * the same user. The tests make single requests fail, wait or lose their answer, and look at
 * whether the list still tells the truth afterwards. Ids are read from the sandbox's own wallet
 * book, so that an answer can be replaced for exactly one entry. Requests are counted where a
 * double tap could send two.
 */
import type { Page } from '@playwright/test';
import { button, confirmAlert, expect, expectPage, heldBack, pressBack, test } from '../journey.ts';
import { openWallet, walletApi } from './openWallet.ts';

/** By something that stands in no other. */
const row = (page: Page, name: RegExp) => page.getByRole('button', { name });
const readAll = (page: Page) => button(page, 'Tandai semua dibaca');

test.beforeEach(({ open }) => open({ nrp: '12345' }));

test('the ledger shows a balance with its newest entries, or neither', async ({ page, sandbox }) => {
  // The ledger alone fails, yet the balance has to stay a dash too, so that it never stands beside
  // entries that are missing.
  sandbox.reply(`GET ${walletApi}/employee-wallet/ledger`, (c) => c.json({}, 500));
  await openWallet(page, 'PPOBWallet');
  await confirmAlert(page, 'Error', 'Gagal memuat wallet');
  // Label and amount are matched as one run of text, hence no space before the dash.
  await expect(page.getByText('Saldo Saat Ini-')).toBeVisible();
  // A list that failed to load must not pass for an empty one.
  await expect(page.getByText('Belum ada mutasi')).toBeHidden();
  sandbox.reply(`GET ${walletApi}/employee-wallet/ledger`, (_, next) => next());
  await button(page, 'Retry').click();
  await expect(page.getByText('Saldo Saat IniRp300.000')).toBeVisible();
  await expect(page.getByText('Ke Agus Wijaya').first()).toBeVisible();
});

test('a request for money is taken back once, while nobody has decided', async ({ page, sandbox }) => {
  // A function, so that each call counts what has arrived by then.
  const cancels = () => sandbox.received.filter(({ url }) => url.endsWith('/cancel'));
  await openWallet(page, 'PPOBTopupHistory');
  const cancel = button(page, 'Batalkan');
  await expect(cancel).toHaveCount(1);
  // Two taps may open one question only; with a second one left over, the dialog would not be
  // hidden after 'Tidak'.
  await cancel.dblclick();
  const question = page.getByRole('alertdialog', { name: 'Batalkan Topup' });
  await question.getByRole('button', { name: 'Tidak' }).click();
  await expect(question).toBeHidden();
  expect(cancels()).toEqual([]);

  await cancel.click();
  await question.getByRole('button', { name: 'Batalkan' }).dblclick();
  await expect(cancel).toBeHidden();
  await expect(page.getByText('Dibatalkan')).toHaveCount(2);
  // The double click on the answer has sent a single request, and the question that was declined
  // none.
  expect(cancels()).toHaveLength(1);
});

test('a request that is being taken back is offered to nobody, and the page that was opened meanwhile shows its end', async ({
  page,
  sandbox,
}) => {
  // Without a pending request `id` would be undefined and the held answer would fit no real
  // address.
  const { id } = sandbox.site.wallet.walletOf('12345')?.topups.find(({ status }) => status === 'PENDING') ?? {};
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${walletApi}/employee-topups/${id}/cancel`, handler);
  await openWallet(page, 'PPOBTopupHistory');
  await button(page, 'Batalkan').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Batalkan' }).click();
  await pressBack(page);
  // Opens the list afresh while the request is still held. The new page has to learn of it from
  // outside itself, and shows a disabled 'Memuat' where 'Batalkan' would stand.
  await page.evaluate("navigation.navigate('PPOBTopupHistory')");
  await expect(page.getByRole('main').last().getByRole('button', { name: 'Memuat' })).toBeDisabled();
  release();
  await expect(page.getByText('Dibatalkan')).toHaveCount(2);
});

test('a request that may have been taken back is told as such, and the list shows what has become of it', async ({
  page,
  sandbox,
}) => {
  const { id } = sandbox.site.wallet.walletOf('12345')?.topups.find(({ status }) => status === 'PENDING') ?? {};
  sandbox.reply(`POST ${walletApi}/employee-topups/${id}/cancel`, async (c, next) => {
    // The sandbox takes the request back first; only its answer is then exchanged for a 502. The
    // caller sees a failure although the thing is done.
    await next();
    // Cleared first, since assigning over an existing response would carry its headers into the
    // new one.
    c.res = undefined;
    c.res = c.text('Bad Gateway', 502);
  });
  await openWallet(page, 'PPOBTopupHistory');
  await button(page, 'Batalkan').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Batalkan' }).click();
  await confirmAlert(page, 'Gagal', 'Gagal membatalkan topup\n\nPermintaan ini mungkin sudah tercatat.');
  await expect(page.getByText('Dibatalkan')).toHaveCount(2);
});

test('what is read stays read, and a transaction opens without waiting for it', async ({ page, sandbox }) => {
  const unread = row(page, /^Belum dibaca/);
  const slow = heldBack();
  await openWallet(page, 'PPOBNotification');
  await expect(unread).toHaveCount(3);
  // Holds the marking of all notices before the first tap, so that neither the detail page nor the
  // count of two can depend on an answer.
  for (const { id } of sandbox.site.wallet.walletOf('12345')?.notices ?? [])
    sandbox.reply(`POST ${walletApi}/notifications/${id}/read`, slow.handler);
  await unread.first().click();
  await expectPage(page, 'PPOBTransactionDetail');
  await pressBack(page);
  await expect(unread).toHaveCount(2);

  sandbox.reply(`POST ${walletApi}/notifications/read-all`, (c) => c.json({}, 500));
  await readAll(page).click();
  await confirmAlert(page, 'Error', 'Gagal menandai semua dibaca');
  // The failure leaves the two unread, and the one that was opened before does not come back.
  await expect(unread).toHaveCount(2);
  sandbox.reply(`POST ${walletApi}/notifications/read-all`, (_, next) => next());
  await readAll(page).click();
  await expect(unread).toHaveCount(0);
  await expect(readAll(page)).toBeHidden();
  slow.release();
});

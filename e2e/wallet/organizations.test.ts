/*
 * Checks that a wallet request carries the right organisation in its `x-organization-id` header
 * while the application moves between two of them. The user starts in the wallet of 'org-vuk';
 * opening the catalogue by 'Pulsa' turns to 'org-kopkar', and the check on coming back to the
 * foreground turns to 'org-vuk' again. The tests hold back answers so that such a turn falls in
 * the middle of a payment, then read from `sandbox.received` which organisation was charged or
 * asked. Balances that differ by organisation show on the screen which wallet is in view.
 */
import type { Page } from '@playwright/test';
import type { startSandbox } from '../../sandbox/server.ts';
import { productOf } from '../../sandbox/wallet/catalogue.ts';
import { button, confirmAlert, expect, expectPage, heldBack, holdCode, pressBack, test } from '../journey.ts';
import { openWallet, walletApi } from './openWallet.ts';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

const comeBack = (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
/**
 * Pages lie on top of each other and the last `main` is the uppermost, so a balance on a covered
 * page does not count.
 */
const balance = (page: Page, amount: string) => expect(page.getByRole('main').last().getByText(amount)).toBeVisible();

/** What was asked of the service by these paths, each with the organisation that it was about. */
const askedAbout = ({ received }: Sandbox, method: string, paths: RegExp) =>
  received
    .filter((request) => request.method === method && paths.test(request.url))
    .map(({ url, headers }) => [/[\w-]+(?=$|\?)/.exec(url)?.[0], headers['x-organization-id']]);

/** The wallet of somebody whom the catalogue takes for a member of the cooperative, and the site for one of its own. */
test.beforeEach(async ({ page, open }) => {
  await open({ nrp: '35118' });
  // Waits until the application is up, because its state is set from outside in the next step.
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.evaluate("app.setState({ userData: { nrp: '35118', organizationId: 'org-kopkar' } })");
  await openWallet(page);
});

test('the wallet whose balance is in view pays, however slowly the access to another is checked', async ({
  page,
  sandbox,
}) => {
  const checks = () => sandbox.received.filter(({ url }) => url.endsWith('/terms/current')).length;

  /** The application comes back to the foreground, and its check turns to the site's organisation, but doesn't end. */
  async function beginCheck() {
    // A fresh hold for each check, so that releasing one does not let the next through.
    const { handler, release } = heldBack();
    sandbox.reply(`GET ${walletApi}/terms/current`, handler);
    const before = checks();
    await comeBack(page);
    // Returns only when the request for the terms has arrived: from here on the check is surely
    // under way, and stays so until the caller releases it.
    await expect.poll(checks).toBe(before + 1);
    return release;
  }

  // The amount tells whose wallet is shown: Rp70.000 is the cooperative's, Rp500.000 that of the
  // other organisation.
  sandbox.reply(`GET ${walletApi}/employee-wallet`, (c) =>
    c.json({ data: { balance: c.req.header('x-organization-id') === 'org-kopkar' ? 70_000 : 500_000 } }),
  );
  await page.route(/terms|employee-wallet/, (route) => route.continue()); // or the browser asks one after the other
  await button(page, 'Pulsa').click();
  await page.getByRole('textbox').fill('081234567890');
  await button(page, /^25.000 Rp26.000/).click();
  await expectPage(page, 'PPOBPurchase');
  // The check runs while the purchase page is open. The purchase must still go to the cooperative,
  // and the home page shows Rp500.000 once the user is back there.
  await comeBack(page);
  await button(page, /^Bayar/).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Bayar' }).click();
  await button(page, 'Lihat Detail').click();
  await expectPage(page, 'PPOBTransactionDetail');
  await pressBack(page);
  await expectPage(page, 'PPOBProductList');
  await pressBack(page);
  await balance(page, 'Rp500.000');

  /** The catalogue sets the cooperative. */
  async function turnToCooperative() {
    await button(page, 'Pulsa').click();
    // The catalogue has to be open before going back, or its turn to the cooperative might not
    // have happened yet.
    await expect(page.getByText('Masukkan Nomor HP', { exact: true })).toBeVisible();
    await pressBack(page);
    await balance(page, 'Rp70.000');
  }
  async function pay(submit: string, answer: string, endCheck: () => void) {
    await button(page, submit).click();
    // The check ends between the tap on the button and the answer to the question, the moment at
    // which a changed organisation could slip into the payment.
    endCheck();
    // Time for the finished check to take effect behind the question.
    await page.waitForTimeout(200);
    await page.getByRole('alertdialog').getByRole('button', { name: answer, exact: true }).click();
    await confirmAlert(page, 'Berhasil');
    // After the payment the home page follows the check that ended meanwhile, so the site's
    // balance is in view again.
    await balance(page, 'Rp500.000');
  }

  await turnToCooperative();
  await holdCode(page);
  await button(page, 'Scan').click();
  const endFirst = await beginCheck(); // the phone has asked for the camera
  // The code carries a recipient and an amount, and reading it opens the transfer page while the
  // first check is still held.
  await holdCode(page, 'MURVEX:NRP:30412:AMT:25000');
  await expectPage(page, 'PPOBTransfer');
  await balance(page, 'Rp70.000');
  await pay('Kirim Transfer', 'Kirim', endFirst);

  await turnToCooperative();
  const endSecond = await beginCheck();
  await page.evaluate("navigation.navigate('PPOBTopup')");
  await page.getByRole('textbox', { name: 'Nominal Topup' }).fill('50000');
  await pay('Ajukan Topup', 'Ajukan', endSecond);

  // Three payments in the order they were made, all from the cooperative, although a check had
  // turned to the other organisation before each was confirmed.
  expect(askedAbout(sandbox, 'POST', /\/(transfer|employee-topups|transactions)$/)).toEqual([
    ['transactions', 'org-kopkar'],
    ['transfer', 'org-kopkar'],
    ['employee-topups', 'org-kopkar'],
  ]);
});

test('whoever looks up a payment of another organisation comes back to his own, and to what he has begun', async ({
  page,
  sandbox,
}) => {
  // The sandbox never carries this transfer out; the held answer is a timeout, which leaves the
  // application in doubt.
  const { handler, release } = heldBack((c) => c.json({ message: 'Endpoint request timed out' }, 504));
  sandbox.reply(`POST ${walletApi}/employee-wallet/transfer`, handler);
  await page.evaluate("navigation.navigate('PPOBTransfer', { scannedNrp: '18230', scannedAmount: '25000' })");
  await button(page, 'Kirim Transfer').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Kirim', exact: true }).click();
  // The transfer has to be on its way before the user moves to the catalogue, so that the turn to
  // the cooperative comes after it.
  await expect.poll(() => askedAbout(sandbox, 'POST', /transfer$/)).toEqual([['transfer', 'org-vuk']]);
  await button(page, 'Kembali').last().click();
  await button(page, 'Pulsa').click();
  await page.getByRole('textbox').fill('081234567890');
  const credit = button(page, /^25.000 Rp26.000/);
  await expect(credit).toBeVisible();

  release();
  await expect(page.getByRole('alertdialog')).toContainText('Endpoint request timed out\n\nPermintaan ini mungkin');
  await button(page, 'Lihat Riwayat').click();
  // The history opened from the failure is that of the wallet that paid, not of the catalogue from
  // which it was opened.
  await expect.poll(() => askedAbout(sandbox, 'GET', /ledger/)).toEqual([['ledger', 'org-vuk']]);
  await pressBack(page);
  // Going back finds the catalogue as it was left, with the number still filled in, and the
  // locator from before finds the product again.
  await credit.click();
  await button(page, /^Bayar/).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Bayar' }).click();
  // Looking into the other organisation's ledger has not moved the purchase: it goes out for the
  // cooperative.
  await expect.poll(() => askedAbout(sandbox, 'POST', /transactions$/)).toEqual([['transactions', 'org-kopkar']]);
});

test('while the balance of another wallet loads, a scanned transfer leaves the one before, and the bell waits', async ({
  page,
  sandbox,
}) => {
  await page.route(/employee-wallet$/, (route) => route.continue()); // or the browser asks one after the other
  await button(page, 'Pulsa').click(); // whose catalogue turns to the cooperative
  await expect(page.getByText('Masukkan Nomor HP', { exact: true })).toBeVisible();
  await pressBack(page);
  // An enabled bell means that the cooperative's balance has loaded, so there is a settled wallet
  // to fall back on.
  await expect(button(page, /^Notifikasi/)).toBeEnabled();
  const { handler, release } = heldBack();
  await holdCode(page);
  await button(page, 'Scan').click();
  // Holds the balance of 'org-vuk' alone. The cooperative's is answered at once with 70,000.
  sandbox.reply(`GET ${walletApi}/employee-wallet`, (c, next) =>
    c.req.header('x-organization-id') === 'org-vuk' ? handler(c, next) : c.json({ data: { balance: 70_000 } }),
  );
  const loads = () => askedAbout(sandbox, 'GET', /employee-wallet$/).length;
  const before = loads();
  await comeBack(page);
  // The load for 'org-vuk' is now waiting, which is the state that the scanned code has to meet.
  await expect.poll(loads).toBe(before + 1);
  // The scanner covers the page and hides its buttons from the accessibility tree, so hidden ones
  // are included.
  await expect(page.getByRole('button', { name: /^Notifikasi/, includeHidden: true })).toBeDisabled();
  await holdCode(page, 'MURVEX:NRP:30412:AMT:25000');
  await expectPage(page, 'PPOBTransfer');
  await button(page, 'Kirim Transfer').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Kirim', exact: true }).click();
  await confirmAlert(page, 'Berhasil');
  // As the balance of 'org-vuk' has not arrived, the transfer still leaves the wallet whose
  // balance was loaded.
  expect(askedAbout(sandbox, 'POST', /transfer$/)).toEqual([['transfer', 'org-kopkar']]);
  release();
});

test('a purchase that may have gone through is found in its own organisation, with the detail of another one open', async ({
  page,
  sandbox,
}) => {
  const { handler, release } = heldBack(async (c, next) => {
    // The purchase is recorded before its answer is exchanged for a timeout, so it can be found in
    // the history afterwards.
    await next();
    c.res = undefined;
    c.res = c.json({ message: 'Endpoint request timed out' }, 504);
  });
  sandbox.reply(`POST ${walletApi}/transactions`, handler);
  const credit = { product: productOf('TSEL50'), customerNumber: '081234567890' };
  // Goes straight to the purchase without the catalogue, so that it is made for 'org-vuk'.
  await page.evaluate(`navigation.navigate('PPOBPurchase', ${JSON.stringify(credit)})`);
  await button(page, 'Bayar Sekarang').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Bayar' }).click();
  await button(page, 'Kembali').last().click();
  // Turns to the cooperative, so that the detail opened next belongs to another organisation than
  // the purchase.
  await button(page, 'Pulsa').click();
  const older = { id: 'older', status: 'SUCCESS', customerNumber: '0857-1111-2222' };
  sandbox.reply(`GET ${walletApi}/transactions/older`, (c) => c.json({ data: older }));
  await page.evaluate("navigation.navigate('PPOBTransactionDetail', { transactionId: 'older' })");
  await expect(page.getByText('0857-1111-2222')).toBeVisible();

  release();
  await button(page, 'Lihat Riwayat').click();
  // Two taps must open one detail: a single step back has to end on the history.
  await button(page, /081234567890/).dblclick();
  await expect(page.getByText('Detail Transaksi').last()).toBeVisible();
  await expect(page.getByRole('main').last()).toContainText('081234567890');
  // The pattern leaves out the detail 'older' and the list itself. One request remains, and it
  // names the organisation that made the purchase.
  expect(askedAbout(sandbox, 'GET', /transactions\/transaction/)).toEqual([[expect.any(String), 'org-vuk']]);
  await pressBack(page);
  await expectPage(page, 'PPOBTransactionHistory');
  await pressBack(page);
  // The detail that was open before lies unchanged beneath the history.
  await expect(page.getByRole('main').last()).toContainText('0857-1111-2222');
});

/*
 * Follows purchases through the history and detail pages, with the employee's history opened
 * before each test. What should appear is taken from the sandbox's own wallet, and sandbox.reply
 * swaps single answers for failures or delayed ones. Polling is driven by moving the page's clock,
 * then checked by counting the detail requests that reached the sandbox. Short real waits follow
 * where a request must not come.
 */
import type { Page } from '@playwright/test';
import type { Received } from '../../sandbox/server.ts';
import type { Site } from '../../sandbox/site.ts';
import { button, confirmAlert, expect, heldBack, pressBack, test } from '../journey.ts';
import { openWallet, walletApi } from './openWallet.ts';

const transactions = `${walletApi}/transactions`;

/** Budi's, the oldest first. The last one waits for its token. */
const purchasesOf = ({ wallet }: Site) => wallet.walletOf('12345')?.transactions ?? [];
/**
 * Built at each call from whichever purchase stands last at that moment, so it would point
 * elsewhere once another is pushed.
 */
const newestOf = (site: Site) => `${transactions}/${purchasesOf(site).at(-1)?.id}`;

/**
 * The slash at the end leaves out requests for the list itself. The method is not looked at, so a
 * refresh-status request would count too.
 */
const detailsAsked = ({ received }: { received: Received[] }) =>
  received.filter(({ url }) => url.startsWith(`${transactions}/`)).length;
/**
 * fastForward fires a due timer at most once, so one jump does not set off a burst of polls.
 */
const pollNow = (page: Page) => page.clock.fastForward(5000);

const openNewest = (page: Page) => button(page, /PLN.*PENDING/).click();

test.beforeEach(async ({ page, open }) => {
  await open({ nrp: '12345' });
  await openWallet(page, 'PPOBTransactionHistory');
});

test('a pending purchase turns to "Berhasil" by itself, and its token is copied', async ({ page, sandbox }) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await openNewest(page);
  await expect(page.getByText('Menunggu')).toBeVisible();
  await expect(page.getByText('Memantau status…')).toBeVisible();

  // Counted before the failing reply is set, to prove below that a poll has met it. Polling has to
  // go on after such a failure.
  const asked = detailsAsked(sandbox);
  sandbox.reply(`GET ${newestOf(sandbox.site)}`, (c) => c.text('oops', 500));
  await pollNow(page);
  await expect.poll(() => detailsAsked(sandbox)).toBeGreaterThan(asked);
  // Only two fields come back, so the product's name must be kept from the first load. The token
  // is the part before the first slash.
  const ending = { status: 'SUCCESS', serialNumber: '1234-5678-9012-3456-7890/BUDI SANTOSO/R1' };
  sandbox.reply(`GET ${newestOf(sandbox.site)}`, (c) => c.json({ data: ending }));
  // A jump may fall while the previous poll is still being dealt with, so jump and check are
  // repeated together until the new status shows.
  await expect(async () => {
    await pollNow(page);
    await expect(page.getByText('Berhasil')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(page.getByText('Memantau status…').or(button(page, 'Refresh Status'))).toBeHidden();
  await expect(page.getByText('Token PLN 50.000')).toBeVisible(); // known from before

  await button(page, 'Salin Token').click();
  await expect(page.getByRole('status')).toHaveText('Token disalin');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('1234-5678-9012-3456-7890');
  const askedInAll = detailsAsked(sandbox);
  // A minute on the page's clock would set off any poll timer left after the success; the real
  // wait then lets its request arrive.
  await page.clock.fastForward(60_000);
  await page.waitForTimeout(200);
  expect(detailsAsked(sandbox)).toBe(askedInAll);
});

test('whoever has left a pending purchase asks no more, though an answer was on its way', async ({ page, sandbox }) => {
  await openNewest(page);
  await expect(page.getByText('Memantau status…')).toBeVisible();
  const late = heldBack();
  sandbox.reply(`GET ${newestOf(sandbox.site)}`, late.handler);
  const asked = detailsAsked(sandbox);
  await pollNow(page);
  // Makes sure that the poll is under way before the page is left, so its answer really comes
  // late.
  await expect.poll(() => detailsAsked(sandbox)).toBe(asked + 1);
  await pressBack(page);
  await expect(page.getByText('Memantau status…')).toBeHidden();
  // The pattern asks for an id after the slash, so an answer to the history's own request does not
  // end the wait.
  const answer = page.waitForResponse(/transactions\/transaction-/);
  late.release();
  await answer;
  await page.clock.fastForward(60_000);
  await page.waitForTimeout(200);
  expect(detailsAsked(sandbox)).toBe(asked + 1);
});

test('"Refresh Status" brings the status alone, and the token waits until the page is opened again', async ({
  page,
  sandbox,
}) => {
  await openNewest(page);
  await expect(page.getByText('Menunggu')).toBeVisible();
  const poll = heldBack();
  // With the polls held back, only the button can change the status on the page.
  sandbox.reply(`GET ${newestOf(sandbox.site)}`, poll.handler);
  sandbox.reply(`POST ${newestOf(sandbox.site)}/refresh-status`, (c) => c.json({ message: 'Operator sibuk.' }, 400));
  await button(page, 'Refresh Status').click();
  await confirmAlert(page, 'Error', 'Operator sibuk.');
  await expect(page.getByText('Menunggu')).toBeVisible();

  // A handler that just calls next gives the address back to the sandbox's own answer.
  sandbox.reply(`POST ${newestOf(sandbox.site)}/refresh-status`, (_, next) => next());
  await button(page, 'Refresh Status').click();
  await confirmAlert(page, 'Info', 'Status: SUCCESS');
  await expect(page.getByText('Berhasil')).toBeVisible();
  await expect(page.getByText('Nomor Token').or(page.getByText('Memantau status…'))).toBeHidden();
  await pressBack(page);
  // The reopened page loads from the address that is held back, so the release has to come first.
  poll.release();
  await openNewest(page);
  await expect(page.getByText('Nomor Token')).toBeVisible();
});

test('the history ends with the first purchase, none missing and none twice', async ({ page, sandbox }) => {
  // toReversed makes a copy, newest first, so the purchase pushed below is not among those looked
  // for.
  const purchases = purchasesOf(sandbox.site).toReversed();
  await expect(button(page, /PLN.*PENDING/)).toBeVisible();
  // Added after the first page has loaded, it moves the older purchases down by one, so the last
  // row of one page can come again on the next.
  purchasesOf(sandbox.site).push({ ...purchases[0], id: 'new', referenceNumber: 'MVX-NEW' } as (typeof purchases)[0]);
  for (const { referenceNumber } of purchases) {
    const row = page.getByText(referenceNumber, { exact: true });
    // A row listed twice would match two elements, which Playwright refuses to scroll to; this
    // finds doubles as well as gaps.
    await expect(() => row.scrollIntoViewIfNeeded({ timeout: 1000 })).toPass(); // fails while the list draws the row anew
  }
});

test('what could not be loaded is no missing purchase', async ({ page, sandbox }) => {
  // The history is left first, so that opening it again loads it with the failing reply.
  await pressBack(page);
  // The home page asks for five, and would tell of its own failure.
  sandbox.reply(`GET ${transactions}`, (c, next) => (c.req.query('perPage') === '15' ? c.json({}, 500) : next()));
  await page.evaluate("navigation.navigate('PPOBTransactionHistory')");
  await confirmAlert(page, 'Error', 'Gagal memuat riwayat');
  await expect(page.getByText('Belum ada transaksi')).toBeHidden();
  sandbox.reply(`GET ${transactions}`, (_, next) => next());
  await button(page, 'Retry').click();

  sandbox.reply(`GET ${newestOf(sandbox.site)}`, (c) => c.json({ message: 'Sibuk.' }, 500));
  await openNewest(page);
  await confirmAlert(page, 'Error', 'Gagal memuat detail');
  sandbox.reply(`GET ${newestOf(sandbox.site)}`, (_, next) => next());
  await button(page, 'Retry').click();
  await expect(page.getByText('Menunggu')).toBeVisible();

  // No reply is set for this id: the sandbox itself does not know it, and the page has nothing to
  // show after the alert.
  await page.evaluate("navigation.navigate('PPOBTransactionDetail', { transactionId: 'gone' })");
  await confirmAlert(page, 'Error', 'Gagal memuat detail');
  await expect(page.getByText('Tidak ditemukan')).toBeVisible();
});

/*
 * Drives the wallet's home page in a browser against a sandbox server, from the terms and the
 * choice of an organisation to the balance and the ways to other pages. A test opens the
 * application as one user, replaces single answers through `sandbox.reply`, and then judges both
 * what is on the screen and what stands in `sandbox.received`. A replaced answer stays in force
 * until the same method and address get another, so the order of replacing and asking decides
 * which answer a request meets. The page is made to ask again by a visibility event, by a message
 * to the phone, or by leaving and coming back.
 */
import type { Page } from '@playwright/test';
import type { startSandbox } from '../../sandbox/server.ts';
import { button, confirmAlert, expect, expectPage, heldBack, holdCode, openPage, pressBack, test } from '../journey.ts';
import { openWallet, walletApi } from './openWallet.ts';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/**
 * Fires the event by hand; the page never really goes to the background.
 */
const comeBack = (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
/**
 * Goes to the page as a string because `phone` is a global there. The channel is pasted between
 * single quotes, so it must not contain one.
 */
const tellOfMoney = (page: Page, channelId = 'transfer_berhasil') =>
  page.evaluate(`phone.receiveMessage({ notification: { android: { channelId: '${channelId}' } } })`);
/** How often something has been asked for. */
const countOf = ({ received }: Sandbox, end: string) =>
  received.filter(({ url }) => url.split('?')[0]?.endsWith(end)).length;
/** It does so once the service knows its token. */
const phoneListens = (sandbox: Sandbox) => expect.poll(() => countOf(sandbox, '/notify')).toBe(1);
/**
 * Exact, so that 'Rp900' is not found inside a longer amount or sentence.
 */
const text = (page: Page, words: string) => page.getByText(words, { exact: true });

test('terms are accepted before the wallet opens, and newer ones again', async ({ page, open, sandbox }) => {
  const accept = button(page, 'Setuju & Lanjutkan');
  await open({ nrp: '20871' });
  await openPage(page, 'Murvex');
  await expect(page.getByRole('heading', { name: 'Syarat & Ketentuan Murvex' })).toBeVisible();
  sandbox.reply(`POST ${walletApi}/terms/accept`, (c) => c.json({ message: 'Sedang penuh' }, 500));
  await accept.click();
  await confirmAlert(page, 'Gagal', 'Sedang penuh');
  // `next()` hands the request on to the sandbox's own handling, which ends the replaced answer.
  sandbox.reply(`POST ${walletApi}/terms/accept`, (_, next) => next());
  await accept.dblclick();
  await expect(text(page, 'Aktif')).toBeVisible();
  // One request that failed and one from the double click; a second tap that got through would
  // make it three.
  expect(countOf(sandbox, '/terms/accept')).toBe(2);

  await phoneListens(sandbox);
  // The content has no words in it, which is why the page is expected to say below that the terms
  // have none.
  const currentVersion = { id: 't3', title: 'Ketentuan baru', version: 3, content: '<p></p>' };
  sandbox.reply(`GET ${walletApi}/employee-wallet`, (c) =>
    c.json({ message: 'Ada versi baru.', details: { reason: 'TERMS_NOT_ACCEPTED', currentVersion } }, 403),
  );
  await tellOfMoney(page);
  await expect(page.getByRole('heading', { name: 'Ketentuan baru' })).toBeVisible();
  for (const words of ['Versi 3', 'Ada versi baru.', 'Syarat & Ketentuan PPOB belum memiliki konten.'])
    await expect(text(page, words)).toBeVisible();
  await expect(button(page, /^Notifikasi/)).toBeHidden();
});

test('who belongs to several organisations chooses one, until it is refused', async ({ page, open, sandbox }) => {
  const named = text(page, 'Koperasi Karyawan Tarvo');
  await open({ nrp: '30412' });
  await openPage(page, 'Murvex');
  await expect(button(page, 'Tarvo Site GWE Nonaktif')).toBeDisabled();
  await button(page, 'Koperasi Karyawan Tarvo').click();
  await expect(named).toHaveCount(2); // above the page and on the card
  await comeBack(page);
  // The first request came with opening the wallet. Waiting for the second makes sure that the
  // check has begun before the choice is looked at again.
  await expect.poll(() => countOf(sandbox, '/me/organizations')).toBe(2);
  await expect(named).toHaveCount(2);

  // A refusal takes the chosen organisation away: once the terms answer again, the list to choose
  // from is back instead of the wallet.
  sandbox.reply(`GET ${walletApi}/terms/current`, (c) => c.json({ message: 'Anda bukan anggota lagi.' }, 403));
  await comeBack(page);
  await expect(page.getByRole('alert')).toHaveText('Anda bukan anggota lagi.');
  sandbox.reply(`GET ${walletApi}/terms/current`, (_, next) => next());
  await comeBack(page);
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(button(page, 'Tarvo Kantor Pusat')).toBeVisible();
});

test('a balance is the newest, and none where it could not be loaded', async ({ page, open, sandbox }) => {
  // Without an amount the request fails. Comparing with `undefined` keeps 0 usable as a balance.
  const balance = (amount?: number) =>
    sandbox.reply(`GET ${walletApi}/employee-wallet`, (c) =>
      amount === undefined ? c.json({ message: 'Sedang penuh' }, 500) : c.json({ data: { balance: amount } }),
    );
  await page.route(/employee-wallet/, (route) => route.continue()); // without it the browser asks one after the other
  balance();
  await open({ nrp: '12345' });
  await openWallet(page);
  await confirmAlert(page, 'Error', 'Sedang penuh');
  await expect(page.getByRole('main').last().getByText('-', { exact: true })).toBeVisible();

  balance(-5000);
  // Leaving for another page and coming back makes the home page load its balance anew.
  await page.evaluate("navigation.navigate('PPOBTransfer')");
  await expectPage(page, 'PPOBTransfer');
  await pressBack(page);
  await expect(text(page, '-Rp5.000')).toBeVisible();

  await phoneListens(sandbox);
  const asked = countOf(sandbox, '/employee-wallet');
  const late = heldBack((c) => c.json({ data: { balance: 700 } }));
  sandbox.reply(`GET ${walletApi}/employee-wallet`, late.handler);
  await tellOfMoney(page);
  // The first request must have reached the held answer before `balance(900)` replaces it, or it
  // would get 900 as well and nothing would be late.
  await expect.poll(() => countOf(sandbox, '/employee-wallet')).toBe(asked + 1);
  balance(900);
  await tellOfMoney(page, 'pembayaran_berhasil');
  await expect(text(page, 'Rp900')).toBeVisible();
  // Listens before the release, since the response could otherwise pass unnoticed. The late 700
  // must not overwrite the newer 900.
  const answer = page.waitForResponse(/employee-wallet/);
  late.release();
  await answer;
  balance(800);
  // A message on this channel is no reason to load: 800 would appear if it were.
  await tellOfMoney(page, 'pengumuman');
  // Rp900 is already in view, so the check below would pass at once; the pause gives a wrong 700
  // or 800 time to show.
  await page.waitForTimeout(200);
  await expect(text(page, 'Rp900')).toBeVisible();
});

test('from the wallet to its other pages', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await openWallet(page);
  // Ends on the home page again, so that calls can follow one another. Parameters are compared as
  // a whole, and only where they are given.
  const follow = async (name: string | RegExp, route: string, params?: object) => {
    await button(page, name).click();
    await expectPage(page, route);
    if (params) expect(await page.evaluate('navigation.getCurrentRoute().params')).toEqual(params);
    await pressBack(page);
    await expectPage(page, 'Murvex');
  };
  await follow('Top Up', 'PPOBTopup');
  await follow('PLN Pascabayar', 'PPOBProductList', { productType: { id: expect.any(String), name: 'pln-postpaid' } });
  await follow(/Rp51.500 Pending/, 'PPOBTransactionDetail', { transactionId: expect.any(String) });
  await button(page, 'Riwayat').click();
  await follow(/^Mutasi Saldo/, 'PPOBWallet');

  await holdCode(page);
  await button(page, 'Scan').click();
  await comeBack(page); // as when the system has asked for the camera
  await expect.poll(() => countOf(sandbox, '/me/organizations')).toBe(2);
  // Attached and not visible, because the scanner lies over the page; the wallet must still be
  // there beneath it.
  await expect(text(page, 'Aktif')).toBeAttached();
  await expect(page.locator('video')).toBeVisible();
});

/*
 * Buys game vouchers, where an account must be looked up before the pay button appears. The tests
 * change the game, the account or the nominal at each stage and check that an earlier look-up no
 * longer counts. Late answers are made with heldBack: the page moves on, the answer is released,
 * and nothing of it may show. The bodies of the look-ups tell what was really asked.
 */
import type { Page } from '@playwright/test';
import type { startSandbox } from '../../sandbox/server.ts';
import { button, confirmAlert, expect, expectPage, heldBack, test } from '../journey.ts';
import { openWallet, walletApi } from './openWallet.ts';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

const productType = { id: 'type-voucher-game', name: 'voucher-game' };
const lookup = `POST ${walletApi}/inquiry/game-username`;

/**
 * Anchored at the start, so that 86 would not also match a button for 286 Diamonds.
 */
const nominal = (page: Page, name: string) => button(page, new RegExp(`^${name} Diamonds`));
const gameId = (page: Page) => page.getByLabel('Game ID / User ID');
const serverId = (page: Page) => page.getByLabel('Server ID');
const payButton = (page: Page) => button(page, 'Bayar Sekarang');

const lookupsIn = ({ received }: Sandbox) =>
  received.filter(({ url }) => url.endsWith('/game-username')).map(({ body }) => JSON.parse(body));

test.beforeEach(async ({ open, page }) => {
  await open({ nrp: '12345' });
  await openWallet(page, 'PPOBProductList', { productType });
});

test('a voucher is bought for the account that was looked up, and for no other', async ({ page, sandbox }) => {
  await button(page, 'Mobile Legends').click();
  await nominal(page, '257').click();
  const lookUp = async () => {
    // The spaces must be gone from both the look-up and the purchase: " 2001 " arrives as "2001".
    await gameId(page).fill(' 12345678 ');
    await serverId(page).fill(' 2001 ');
    await button(page, 'Cek Username').click();
    await expect(page.getByText('DewiLestari')).toBeVisible();
  };
  // Functions, so that each change is made after a fresh look-up. The nominal comes last: the
  // first look-up asks for ML257, while the purchase after the loop is for ML86.
  const changes = [
    () => serverId(page).fill('2002'),
    () => gameId(page).fill('512308841'),
    () => nominal(page, '86').click(),
  ];
  for (const change of changes) {
    await lookUp();
    await expect(payButton(page)).toBeVisible();
    await change();
    await expect(payButton(page)).toBeHidden();
    await expect(page.getByText('DewiLestari')).toBeHidden();
  }

  await lookUp();
  await payButton(page).click();
  await expectPage(page, 'PPOBPurchase');
  expect(await page.evaluate('navigation.getCurrentRoute().params')).toEqual({
    product: expect.objectContaining({ code: 'ML86' }),
    productType,
    customerNumber: '12345678',
    serverId: '2001',
    gameUsername: 'DewiLestari',
  });
  expect(lookupsIn(sandbox)[0]).toEqual({ customerNumber: '12345678', productCode: 'ML257', serverId: '2001' });
});

test('late answers about another game or another account fall away', async ({ page, sandbox }) => {
  const products = heldBack();
  // Holds back the products of one game alone, so the other game's list can arrive first.
  sandbox.reply(`GET ${walletApi}/catalog/products`, (c, next) =>
    c.req.query('providerCode') === 'ML' ? products.handler(c, next) : next(),
  );
  await button(page, 'Mobile Legends').click();
  await button(page, 'Free Fire').click();
  await expect(nominal(page, '140')).toBeVisible();
  // The first game's products arrive while the second game is on the page; its nominal 257 must
  // not turn up below.
  products.release();

  const account = heldBack();
  sandbox.reply(lookup, account.handler);
  await nominal(page, '140').click();
  await gameId(page).fill('512308841');
  await button(page, 'Cek Username').click();
  await expect(page.getByRole('dialog', { name: 'Mengecek username...' })).toBeVisible();
  // One more digit makes it another account while the look-up is under way. The answer for the
  // shorter number must not bring the pay button.
  await gameId(page).fill('5123088412'); // by a keyboard that is still open
  await expect(page.getByRole('dialog', { name: 'Mengecek username...' })).toBeHidden();
  const answer = page.waitForResponse(/game-username/);
  account.release();
  await answer;
  await page.waitForTimeout(200);
  await expect(nominal(page, '257')).toBeHidden();
  await expect(payButton(page)).toBeHidden();
});

test('an account that nobody has is no account to pay for', async ({ page, sandbox }) => {
  await button(page, 'Mobile Legends').click();
  await nominal(page, '86').click();
  // Blanks count as an empty ID, so there is nothing to look up.
  await gameId(page).fill('  ');
  await expect(button(page, 'Cek Username')).toBeDisabled();
  await gameId(page).fill('999');
  // A blank server ID is left out of the request altogether, as the expected body shows, not sent
  // as empty text.
  await serverId(page).fill(' ');
  await button(page, 'Cek Username').click();
  await confirmAlert(page, 'Error', 'ID pemain tidak ditemukan.');
  expect(lookupsIn(sandbox)).toEqual([{ customerNumber: '999', productCode: 'ML86' }]);
  // The first reply succeeds but names no user, and must be told apart from a failed request. The
  // const keeps each status a literal number, as c.json expects.
  const failures = [
    [{ data: { rc: '00' } }, 200, 'Username game tidak ditemukan'],
    [{}, 500, 'Gagal mengecek username game'],
  ] as const;
  for (const [reply, status, text] of failures) {
    sandbox.reply(lookup, (c) => c.json(reply, status));
    await button(page, 'Cek Username').click();
    await confirmAlert(page, 'Error', text);
    await expect(payButton(page)).toBeHidden();
  }
  // The ID outlasts the failures, so the employee can correct it.
  await expect(gameId(page)).toHaveValue('999');
});

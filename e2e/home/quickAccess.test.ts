/*
 * Checks which tiles the quick access block shows, how a stored choice of pins is read, and where
 * the tiles lead. Pins live in the browser's `localStorage` under `quickAccessPinnedIds`, so the
 * tests write there directly, before the page starts or while the page for arranging them is open.
 * Whatever is chosen, the block ends with the tile `More`.
 */
import type { Page } from '@playwright/test';
import { expect, expectPage, publicApi, test } from '../journey.ts';

/** The tiles of the home page, by the texts under them. */
const expectTiles = (page: Page, labels: string) => {
  const block = page.getByRole('region', { name: 'Quick Access' });
  // An array makes the check strict in number and order. Each pattern is tied to the end of the
  // text alone, so a badge count before the label does no harm.
  return expect(block.getByRole('button')).toHaveText(labels.split(', ').map((label) => new RegExp(`${label}$`)));
};

const defaults = 'Murvex, SOS, Bantuan, Sign, Approval, Kehadiran, Claim, More';
const migrated = { quickAccess_murvexFirst_v1: '1' };

// Without the marker in `migrated`, the wallet moves to the front and `kta`, now eighth, drops
// out. With it, the first seven entries are taken before filtering: `gone` and `breakdown` fall
// away, the double `tta` stays, and `izin` and `help` do not move up.
for (const [what, nrp, stored, tiles] of [
  ['the usual pins', '12345', {}, defaults],
  ['those of an analyst', '35118', {}, defaults.replace('Claim', 'Waterfall')],
  ['those of a user of the devices', '20871', {}, defaults.replace('Sign', 'DRAVIK Status')],
  [
    'an older choice behind the new wallet',
    '12345',
    { quickAccessPinnedIds: '["cuti","help","sign","murvex","attendance","claim","tta","kta"]' },
    'Murvex, Cuti, Bantuan, Sign, Kehadiran, Claim, TTA, More',
  ],
  [
    'the first seven of a choice, less what is unknown or not for the user',
    '12345',
    { ...migrated, quickAccessPinnedIds: '["tta","gone","breakdown","cuti","sos","tta","kta","izin","help"]' },
    'TTA, Cuti, SOS, TTA, KTA, More',
  ],
  ['the usual pins when the choice can not be read', '12345', { quickAccessPinnedIds: '["tta"' }, defaults],
] as const)
  test(`the home page shows ${what}`, async ({ page, open }) => {
    // The init script runs before the page's own code, so the pins are already stored when the
    // application first reads them.
    await page.addInitScript((stored) => Object.assign(localStorage, stored), stored);
    await open({ nrp });
    await expectTiles(page, tiles);
  });

test('the wallet has no tile where it is not offered', async ({ page, open }) => {
  await open({ nrp: '12345' });
  await expectTiles(page, defaults);
  await page.evaluate('app.setState({ sites: [] })');
  // The tile goes without a substitute: the block has seven tiles instead of eight.
  await expectTiles(page, defaults.replace('Murvex, ', ''));
});

test('the block leads to all services and to the choice of pins, which shows on return', async ({ page, open }) => {
  await open({ nrp: '12345' });
  await page.getByRole('button', { name: 'More' }).click();
  await expectPage(page, 'AllServices');
  await page.evaluate('navigation.goBack()');
  await page.getByRole('link', { name: 'Atur' }).click();
  await expectPage(page, 'ArrangeQuickAccess');
  // Stands in for a choice made on the page. On return the wallet stays second, as chosen, and is
  // not moved to the front.
  await page.evaluate(() => localStorage.setItem('quickAccessPinnedIds', '["cuti","murvex"]'));
  await page.evaluate('navigation.goBack()');
  await expectTiles(page, 'Cuti, Murvex, More');
});

test('tiles tell what waits, and open the sheets of approvals and help', async ({ page, open, sandbox }) => {
  await page.addInitScript(() => localStorage.setItem('quickAccessPinnedIds', '["sign","approval","help"]'));
  await open({ nrp: '20871' });
  await expect(page.getByRole('button', { name: 'Sign, 2 menunggu' })).toBeVisible();
  await page.getByRole('button', { name: /^Approval, \d+ menunggu/ }).click();
  await page.getByRole('dialog', { name: 'Approval List' }).getByRole('button', { name: 'Tutup' }).click();
  await page.getByRole('button', { name: 'Bantuan' }).click();
  await page.getByRole('dialog', { name: 'Pusat Bantuan' }).getByRole('button', { name: 'Tutup' }).click();

  // The 98 alone would still fit the badge; the approvals from the other servers are added and
  // take the sum over 99, where the badge stops counting.
  sandbox.reply(`GET ${publicApi}/outstandingApproval/20871`, (c) => c.json({ p2h: 98 }));
  await page.getByRole('tab', { name: 'ESS' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByRole('button', { name: 'Approval, 99+ menunggu' })).toBeVisible();
});

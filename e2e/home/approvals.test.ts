/*
 * Checks how the home page shows the approvals that wait for a user: as tiles in the block, as
 * counts on the quick buttons and as rows in a sheet. The approvals come from several servers, so
 * the tests replace single answers through `sandbox.reply` and let the home page load again, by a
 * change of tab or by `goHome`. A reply has to be set before the load that should meet it. The
 * last two tests turn to the help sheet and the wallet's introduction, which like the approval
 * sheet must be gone when another page opens.
 */
import type { Page } from '@playwright/test';
import { settings } from '../../src/config/settings.ts';
import { expect, expectPage, test } from '../journey.ts';

/**
 * The leading `GET ` belongs to the key that `sandbox.reply` takes. A received request carries the
 * bare URL, which is why `reports` below has no method and the badge test adds it by hand.
 */
const outstanding = (nrp: string) =>
  `GET https://employee.tvo-vuk.alt/tarvo-employee-api/api/cico/outstandingApproval/${nrp}`;
const goodsRequests = `GET https://${settings.siteHostLabels.goodsRequests}.tvo-vuk.alt/rkb/v1/approval`;
const reports = (list: string) =>
  `https://${settings.siteHostLabels.technicalReports}.tvo-vuk.alt/reports/${list}/lists`;
const userDocuments = (nrp: string) => `GET ${settings.centralHost}/invoice-service/documents/users/${nrp}`;

const leader = { nrp: '20871' };

/** The names of the tiles under the heading on the home page, or in the sheet. */
const tiles = (place: ReturnType<Page['locator']>) =>
  place.getByRole('button', { name: /menunggu$/ }).evaluateAll((all) => all.map((tile) => tile.ariaLabel));

const block = (page: Page) => page.getByRole('region', { name: 'Approval List' });
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name });

/**
 * The home page asks its servers again when its tab is chosen anew, which lets a test change a
 * reply and see the effect without reloading the application.
 */
async function leaveAndReturn(page: Page) {
  await page.getByRole('tab', { name: 'ESS' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
}

test('every kind that waits has a tile, which opens its page; a silent server takes none away', async ({
  page,
  open,
  sandbox,
}) => {
  // The null for `p2h` and the 7 for `wuc` must yield no tile, while the text '2' for `SK` counts
  // like a number. `List RKB` and `TAR` are not in this answer; other requests supply them.
  sandbox.reply(outstanding('20871'), (c) => c.json({ rabs: 3, p2h: null, penilaian: 150, wuc: 7, SK: '2' }));
  await open(leader);
  const waiting = ['Absen, 3', 'Penilaian, 150', 'SK, 2', 'List RKB, 1', 'TAR, 3'].map((tile) => `${tile} menunggu`);
  await expect.poll(() => tiles(block(page))).toEqual(waiting);
  expect(sandbox.received.find(({ url }) => url === reports('gl'))?.headers.authorization).toBe(
    `Bearer ${await page.evaluate('localStorage.getItem("userToken")')}`,
  );

  await block(page).getByRole('button', { name: 'Penilaian' }).click();
  await expectPage(page, 'ApprovalPenilaian');
  sandbox.reply(outstanding('20871'), (c) => c.text('oops', 500));
  sandbox.reply(goodsRequests, (c) => c.json({ data: [{}, {}] }));
  // Waiting for exactly one more request proves that `goHome` itself starts a load while the
  // approval page is still in front, before `goBack` uncovers the block.
  const loads = () => sandbox.received.filter(({ url }) => url.includes('/rkb/v1/approval')).length;
  const before = loads();
  await page.evaluate('navigation.getCurrentRoute().params.goHome()');
  await expect.poll(loads).toBe(before + 1);
  await page.evaluate('navigation.goBack()');
  // The change from 1 to 2 for `List RKB` shows that the new answers have been taken in. The other
  // tiles keep their former counts although their server now answers 500.
  await expect
    .poll(() => tiles(block(page)))
    .toEqual(waiting.map((tile) => tile.replace('List RKB, 1', 'List RKB, 2')));
});

// A failed load must not look like an empty list. After the 500 the block says that it could not
// load; once the server answers with nothing but `wuc`, which does not count, it may say that
// nothing is pending.
test('"All Clear!" stands only where the site has said so', async ({ page, open, sandbox }) => {
  sandbox.reply(outstanding('12345'), (c) => c.text('oops', 500));
  await open({ nrp: '12345' });
  await expect(block(page)).toContainText('Belum dapat dimuat');
  expect(sandbox.received.some(({ url }) => url === reports('sh'))).toBe(true);
  sandbox.reply(outstanding('12345'), (c) => c.json({ wuc: 4 }));
  await leaveAndReturn(page);
  await expect(block(page)).toContainText('You have no pending approvals at the moment.');
});

test('badges count what waits, and a server that fails as nothing', async ({ page, open, sandbox }) => {
  // The exact match matters for the last check: a plain 'Sign' would also match 'Sign, 2 menunggu'
  // and hide a badge that should have gone.
  const badgeOf = (name: string) => page.getByRole('button', { name, exact: true });
  sandbox.reply(outstanding('12345'), (c) => c.json({ rabs: 4, rkb: 1, wuc: 9 }));
  sandbox.reply(goodsRequests, (c) => c.json({ data: [{}, {}, {}] }));
  sandbox.reply(`GET ${reports('sh')}`, (c) => c.json({ data: [{}, {}] }));
  await open({ nrp: '12345' });
  // The sum is 4 `rabs` + 1 `rkb` + 3 goods requests + 2 reports = 10, with the 9 of `wuc` left
  // out. When the first server fails below, 3 + 2 = 5 remain.
  await expect(badgeOf('Approval, 10 menunggu')).toBeVisible();
  await expect(badgeOf('Sign, 2 menunggu')).toBeVisible();

  sandbox.reply(outstanding('12345'), (c) => c.text('oops', 500));
  // The document in this answer would count as waiting, but the status 'error' makes the whole
  // answer count as nothing, so the badge disappears.
  sandbox.reply(userDocuments('12345'), (c) =>
    c.json({ status: 'error', data: { documents: [{ status: 'YOUR_TURN' }] } }),
  );
  await leaveAndReturn(page);
  await expect(badgeOf('Approval, 5 menunggu')).toBeVisible();
  await expect(badgeOf('Sign')).toBeVisible();
});

test('the approval sheet closes before a page opens', async ({ page, open }) => {
  await open(leader);
  await page.getByRole('button', { name: /^Approval/ }).click();
  await sheet(page, 'Approval List').getByRole('button', { name: 'P2H, 2 menunggu' }).click();
  await expectPage(page, 'ApprovalP2h');
  await page.evaluate('navigation.goBack()');
  // Waits for the home page to be back first, since a sheet could also pass as hidden while
  // another page covers it.
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(sheet(page, 'Approval List')).toBeHidden();
});

test('the help sheet leads to the assistant, the tickets and both forms', async ({ page, open }) => {
  await open(leader);
  for (const [entry, route] of [
    ['Chat Asisten Virtual', 'ChatbotSupport'],
    ['Laporan saya', 'MyTickets'],
    ['Beri masukan', 'HelpCenterFeedback'],
    ['Laporkan masalah', 'HelpCenterReportProblem'],
  ] as const) {
    await page.getByRole('button', { name: 'Bantuan' }).click();
    await sheet(page, 'Pusat Bantuan').getByRole('button', { name: entry }).click();
    await expectPage(page, route);
    await expect(sheet(page, 'Pusat Bantuan')).toBeHidden();
    await page.evaluate('navigation.goBack()');
  }
});

test('the wallet opens once its introduction has gone', async ({ page, open }) => {
  await open(leader);
  const introduction = sheet(page, 'Murvex');
  await page.getByRole('button', { name: 'Kenalan dengan Murvex' }).click();
  await introduction.getByRole('button', { name: 'Tutup' }).click();
  await expect(introduction).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.getByRole('button', { name: 'Kenalan dengan Murvex' }).click();
  // Records how many dialogs are in the document at the moment the navigation changes. Until the
  // listener has run the value is undefined, which is not 0, so the poll can't pass before the
  // page has opened.
  await page.evaluate(`navigation.addListener('state', () => {
    globalThis.sheetsAtOpening = document.querySelectorAll('[role=dialog]').length;
  })`);
  await introduction.getByRole('button', { name: 'Buka Murvex' }).click();
  await expect.poll(() => page.evaluate('globalThis.sheetsAtOpening')).toBe(0);
  await expectPage(page, 'Murvex');
});

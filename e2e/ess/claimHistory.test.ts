/*
 * Tests the two tabs of the Medical page: filed claims, and cashless treatments that are loaded in
 * pages while the list rolls. The central check is the exact row of page numbers requested, read
 * from the sandbox's log, because a page asked for twice or too early can look right on the
 * screen. Replies are exchanged in the middle of a test; a request that is already held keeps
 * waiting for its own release while later ones get the new reply. Rolling goes through one helper,
 * since cards far from the window do not exist yet.
 */
import type { Locator, Page } from '@playwright/test';
import type { Received } from '../../sandbox/server.ts';
import { button, expect, expectPage, heldBack, openPage, pressBack, publicApi, test } from '../journey.ts';

const treatments = 'https://cashless.tvo-ho.alt/treatment-patients/report';
/**
 * Gives the page numbers in the order of the requests, repeats included: [1, 2, 2] means that page
 * 2 was asked for a second time.
 */
const pagesAsked = ({ received }: { received: Received[] }) =>
  received
    .filter(({ url }) => url.startsWith(treatments))
    .map(({ url }) => Number(new URL(url).searchParams.get('page')));
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

/** Rolls the list until a card is there: far from the window none is drawn. */
async function rollTo(page: Page, card: Locator, by = 500) {
  // The wheel turns what lies under the mouse, so it is first put over the list.
  await page.mouse.move(180, 500);
  // The whole block is repeated until the card is in view, one turn of the wheel each time. The
  // short timeout keeps a turn without success brief, and a negative step rolls up.
  await expect(async () => {
    await page.mouse.wheel(0, by);
    await expect(card).toBeInViewport({ timeout: 200 });
  }).toPass();
}

test('the button leads to the receipts that wait, or to the entry form', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'Medical');
  await expect(page.getByText('3 riwayat klaim')).toBeVisible();
  for (const text of ['ID: 87203', 'Waiting for HR', 'Rp 212.500,50', '27 Feb 2026'])
    await expect(page.getByText(text, { exact: true })).toBeVisible();

  await button(page, 'AJUKAN CLAIM').click();
  await expectPage(page, 'MedicalEntry');
  // Puts a receipt straight into the sandbox's data while the entry form is open. The button shows
  // it after going back, so the page has to load the claim again on return.
  sandbox.site.openClaimOf('12345').item.push({ id: 1, nama_pasien: 'Budi Santoso', jumlah: '150000' });
  await pressBack(page);
  await button(page, '1 Claim siap diajukan').click();
  await expectPage(page, 'MedicalStaging');
  // Emptying the array in place keeps it the same object, so whatever else holds it sees the
  // claims gone too.
  sandbox.site.filedClaims.length = 0;
  await pressBack(page);
  await expect(page.getByText('Belum ada riwayat klaim')).toBeVisible();
  // Waiting receipts are counted apart from the history, so an empty history does not hide them.
  await expect(button(page, '1 Claim siap diajukan')).toBeVisible();
  await button(page, 'AJUKAN CLAIM').click();
  await expectPage(page, 'MedicalStaging');
});

test('a claim load that fails is told on both tabs until it succeeds', async ({ page, open, sandbox }) => {
  sandbox.reply(`GET ${publicApi}/claimForm/12345`, (c) => c.json({}, 500));
  await open({ nrp: '12345' });
  await openPage(page, 'Medical');
  await expect(page.getByText('Something went wrong!')).toBeVisible();
  // The history is asked for only once the open claim has been loaded.
  expect(sandbox.received.some(({ url }) => url.includes('/claimHistorical/'))).toBe(false);
  await openTab(page, 'Cashless');
  // The treatments do not depend on the claim and load although it failed.
  await expect(page.getByText('23 data cashless')).toBeVisible();

  const { handler, release } = heldBack((c) => c.json({ id_claim: 7 }));
  sandbox.reply(`GET ${publicApi}/claimForm/12345`, handler);
  await button(page, 'Retry').click();
  // The retry is still unanswered, and the error must not vanish before it has succeeded.
  await expect(page.getByText('Something went wrong!')).toBeVisible();
  release();
  await expect(page.getByText('Rp 275.500,5').first()).toBeVisible();
  await openTab(page, 'Claim');
  // The retry was pressed on the other tab but brings back the history here as well.
  await expect(page.getByText('ID: 87203')).toBeVisible();
});

test('treatments come ten at a time, none missing and none twice', async ({ page, open, sandbox }) => {
  const treatment = (n: number) => ({ date: '2026-02-27', patient_name: 'Budi Santoso', treatment: `Perawatan ${n}` });
  // With ten to a page these 43 make five pages, the last of which has three: slice(40, 50) gives
  // numbers 41 to 43.
  const all = Array.from({ length: 43 }, (_, n) => treatment(n + 1));
  sandbox.reply(`GET ${treatments}`, (c) => {
    const [page, limit] = [Number(c.req.query('page')), Number(c.req.query('limit'))];
    const meta = { currentPage: page, totalPage: 5, totalData: 43 };
    return c.json({ data: all.slice((page - 1) * limit, page * limit), meta });
  });
  await open({ nrp: '12345' });
  await openPage(page, 'Medical');
  await expect(page.getByText('ID: 87203')).toBeVisible();
  // Nothing is loaded for a tab that has not been opened.
  expect(pagesAsked(sandbox)).toEqual([]);

  await openTab(page, 'Cashless');
  await expect(page.getByText('43 data cashless')).toBeVisible();
  // Visits the rows in order. A missing one is never found, and one that is drawn twice fails too,
  // because scrolling needs a locator with exactly one match.
  for (const { treatment } of all) {
    const row = page.getByText(treatment, { exact: true });
    await expect(() => row.scrollIntoViewIfNeeded()).toPass(); // fails while the list draws the row anew
  }
  await openTab(page, 'Claim');
  await openTab(page, 'Cashless');
  await expect(page.getByText('Perawatan 1', { exact: true })).toBeVisible();
  // Each page was asked for once, and changing tabs afterwards loaded nothing again.
  expect(pagesAsked(sandbox)).toEqual([1, 2, 3, 4, 5]);
});

test('a page that fails waits for the next time at the end, and one of an earlier list is dropped', async ({
  page,
  open,
  sandbox,
}) => {
  const latest = page.getByText('26 Feb 2026', { exact: true });
  const tenth = page.getByText('1 Nov 2025', { exact: true });
  await open({ nrp: '12345' });
  await openPage(page, 'Medical');
  await openTab(page, 'Cashless');
  await expect(latest).toBeVisible();

  sandbox.reply(`GET ${treatments}`, (c) => c.json({}, 500));
  await rollTo(page, tenth);
  // Coming near the end asks for page 2, which fails.
  await expect.poll(() => pagesAsked(sandbox)).toEqual([1, 2]);
  await page.waitForTimeout(300); // time enough for a loop to show
  expect(pagesAsked(sandbox)).toEqual([1, 2]);

  const { handler, release } = heldBack();
  sandbox.reply(`GET ${treatments}`, handler);
  // Resting at the end does not repeat the request. The list has to leave the end and come back to
  // it.
  await rollTo(page, latest, -3000);
  await rollTo(page, tenth);
  await expect(page.getByLabel('Memuat lagi')).toBeVisible();
  expect(pagesAsked(sandbox)).toEqual([1, 2, 2]);

  // Serves later requests only; the second one for page 2 is still held.
  sandbox.reply(`GET ${treatments}`, (_, next) => next());
  await rollTo(page, latest, -3000);
  await page.mouse.move(180, 400);
  // Pulling the list down at its top reloads it from page 1.
  await page.mouse.down();
  await page.mouse.move(180, 600);
  await page.mouse.up();
  await expect.poll(() => pagesAsked(sandbox)).toEqual([1, 2, 2, 1]);
  await expect(latest).toBeVisible();
  // Listening starts before the release, so that the late page cannot slip by.
  const late = page.waitForResponse(/page=2/);
  release();
  await late;
  await rollTo(page, page.getByText('16 Mei 2025', { exact: true }));
  // Page 2 is asked for again after the reload. Had the late one been put into the new list, that
  // request would be missing.
  expect(pagesAsked(sandbox)).toEqual([1, 2, 2, 1, 2, 3]);
});

test('a page that has failed is asked for again where the list hardly scrolls', async ({ page, open, sandbox }) => {
  // In so tall a window the first page nearly fits, which leaves little way to roll off the end
  // and back.
  await page.setViewportSize({ width: 360, height: 1400 });
  sandbox.reply(`GET ${treatments}`, (c, next) => (c.req.query('page') === '2' ? c.json({}, 500) : next()));
  await open({ nrp: '12345' });
  await openPage(page, 'Medical');
  await openTab(page, 'Cashless');
  await rollTo(page, page.getByText('1 Nov 2025', { exact: true }));
  await expect.poll(() => pagesAsked(sandbox)).toEqual([1, 2]);
  await rollTo(page, page.getByText('26 Feb 2026', { exact: true }), -3000);
  await page.waitForTimeout(300); // while the clock stands, a list only hears where it has come to rest
  await rollTo(page, page.getByText('1 Nov 2025', { exact: true }));
  await expect.poll(() => pagesAsked(sandbox)).toEqual([1, 2, 2]);
});

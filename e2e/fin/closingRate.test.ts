/*
 * Checks the page of closing rates: percentages, charts and one heading for each site that has
 * answered. Charts are found by their accessible names, which hold the figures. The first test
 * follows one site through three periods and lets the second answer arrive after the third. The
 * other has three sites under one code, of which one answers, one is slow and one fails.
 */
import type { Page } from '@playwright/test';
import { site } from '../../src/config/site.ts';
import { button, expect, heldBack, openPage, pickMoment, test } from '../journey.ts';

const summary = (domain: string) => `https://safety.${domain}/v1/sap/summary`;
const ownSite = summary('tvo-vuk.alt');

/**
 * The 'Open' entry comes first and has no percentage, so the figure has to be found by its status
 * and not by its place.
 */
const closed = (percent: unknown) => ({ status: [{ status: 'Open' }, { status: 'Closed', percent }] });
const reply = (tta: unknown, kta: unknown) => ({ data: { tta, kta } });

const ring = (page: Page, name: string) => page.getByRole('img', { name, exact: true });
/**
 * Finds only the coloured arc, whose stroke refers to a gradient by `url(...)`. No match means
 * that the ring is there but nothing of it is filled.
 */
const filled = (page: Page, name: string) => ring(page, name).locator('path[stroke^=url]');

test('a period shows its figures, and another day waits for the next press', async ({ page, open, sandbox }) => {
  const tta = {
    ...closed(80),
    daily: [
      { date: '2026-01-01', frequency: 4 },
      { date: '2026-01-02', frequency: 12 },
    ],
    kategori: [{ name: 'Tidak memakai alat pelindung diri di area kerja', frequency: 16 }],
    department: [{ dept: 'MNG', open: 4, close: 12 }],
  };
  sandbox.reply(`GET ${ownSite}`, (c) => c.json(reply(tta, closed(50))));
  await open({ nrp: '20871' });
  await openPage(page, 'SAPClose');
  // The joint figure is the mean of the two: (80 + 50) / 2 = 65.0.
  for (const name of ['TTA 80.0%', 'KTA 50.0%', 'TTA& KTA 65.0%']) await expect(ring(page, name)).toBeVisible();
  await expect(page.getByText('Max 12', { exact: true })).toBeVisible();
  await expect(ring(page, '2026-01-01: 4, 2026-01-02: 12')).toBeVisible();
  // The name of a category is cut after 40 characters, here in the middle of 'area'. The
  // department 'MNG' is shown as 'PJO'.
  await expect(page.getByText('Tidak memakai alat pelindung diri di are', { exact: true })).toBeVisible();
  await expect(page.getByText('PJO', { exact: true })).toBeVisible();
  await expect(ring(page, '12 selesai, 4 terbuka')).toBeVisible();

  const { handler, release } = heldBack((c) => c.json(reply(closed(1), closed(1))));
  sandbox.reply(`GET ${ownSite}`, handler);
  await pickMoment(page, 'Dari, 2026-01-01', '2026-03-20');
  await expect(ring(page, 'TTA 80.0%')).toBeVisible();
  await button(page, 'Reload').click();
  await expect(page.getByRole('heading', { name: 'VUK' })).toHaveCount(0);

  // The held request must have arrived before the reply is replaced, or it would get the new
  // answer.
  await expect.poll(() => sandbox.received.filter(({ url }) => url.startsWith(ownSite)).length).toBe(2);
  sandbox.reply(`GET ${ownSite}`, (c) => c.json(reply(closed(100), {})));
  await pickMoment(page, 'Dari, 2026-03-20', '2026-02-01');
  await button(page, 'Reload').click();
  // At 100% the arc is a full circle and needs no dashes. KTA comes without a status here, so it
  // has no figure, and neither has the mean.
  await expect(filled(page, 'TTA 100.0%')).not.toHaveAttribute('stroke-dasharray');
  for (const name of ['KTA -', 'TTA& KTA -']) await expect(filled(page, name)).toHaveCount(0);
  const late = page.waitForResponse(/startedDate=2026-03-20/);
  release();
  await (await late).finished();
  // Nothing on the page should change, so there is nothing to wait for. Without the pause the
  // checks would pass before a wrongly accepted answer could be drawn.
  await page.waitForTimeout(200);
  await expect(page.getByRole('heading', { name: 'VUK' })).toHaveCount(1);
  await expect(ring(page, 'TTA 100.0%')).toBeVisible();
  expect(sandbox.received.flatMap(({ url }) => (url.startsWith(ownSite) ? [url.split('?')[1]] : []))).toEqual([
    'startedDate=2026-01-01&endedDate=2026-03-01',
    'startedDate=2026-03-20&endedDate=2026-03-01',
    'startedDate=2026-02-01&endedDate=2026-03-01',
  ]);
});

test('sites that share a code answer for themselves', async ({ page, open, sandbox }) => {
  // Same code, different `publicName`: the name leads to the host that is asked, so the code can't
  // serve to tell the sites apart.
  const more = ['slow', 'broken'].map((publicName) => ({ name: 'VUK', apiUrl: { publicName } }));
  sandbox.reply('GET https://central.tarvo.example/general-service/sites', (c) =>
    c.json({ status: 'success', data: [...site, ...more] }),
  );
  const { handler, release } = heldBack((c) => c.json(reply(closed(20), closed(0))));
  sandbox.reply(`GET ${summary('slow')}`, handler);
  sandbox.reply(`GET ${summary('broken')}`, (c) => c.text('oops', 500));
  sandbox.reply(`GET ${ownSite}`, (c) => c.json(reply(closed(70), closed(69.9))));
  await open({ nrp: '20871' });
  // The page must not open before the two added sites are in the state, or it might ask the former
  // list only.
  await expect.poll(() => page.evaluate('app.getState().sites.length')).toBe(24);
  await openPage(page, 'SAPClose');
  await expect(ring(page, 'KTA 69.9%')).toBeVisible();
  // One heading so far: the site that answered doesn't wait for the slow one, and the broken one
  // gets none.
  await expect(page.getByRole('heading', { name: 'VUK' })).toHaveCount(1);
  release();
  await expect(page.getByRole('heading', { name: 'VUK' })).toHaveCount(2);
  await expect(ring(page, 'TTA 20.0%')).toBeVisible();
  await expect(filled(page, 'KTA 0.0%')).toHaveCount(0);
  await expect(page.getByRole('alert')).toHaveCount(0);
});

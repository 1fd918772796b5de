/*
 * Checks the scorecard page, which asks one address for the summary of a span and another for its
 * months. The tests replace either reply between loads to show that the two fail independently and
 * that earlier results stay until newer ones arrive. Requests are counted from the sandbox's
 * record, so each check depends on the loads before it.
 */
import type { Page } from '@playwright/test';
import { button, expect, expectPage, heldBack, openPage, pickMoment, pressBack, test } from '../journey.ts';

const service = 'https://kpi.tvo-vuk.alt/api/personal';
const monthly = (page: Page, name: string) => page.getByRole('region', { name });

test('goals are rated over a span and month by month, and picked months wait for "Load"', async ({
  page,
  open,
  sandbox,
}) => {
  // Reads the record anew at each call, so the two requests of the opening stay at its front and
  // `slice(2)` gives the later ones.
  const asked = () => sandbox.received.map(({ url }) => url).filter((url) => url.startsWith(service));
  const of = (span: string) => ['detailSummary', 'dataDetail'].map((what) => `${service}/${what}?nrp=20871&${span}`);
  await open({ nrp: '20871' });
  await openPage(page, 'Kpi');
  await expect(page.getByText('Pit Operation')).toBeVisible();
  // Both sides are sorted because it does not matter which of the two requests arrives first.
  expect(asked().sort()).toEqual(of('year=2026&startMonth=1&endMonth=3').sort());
  await expect(page.getByText('Overall Rating')).toBeVisible();
  await expect(page.getByRole('img', { name: '3.3 dari 5 bintang' })).toBeVisible();

  await button(page, 'KPI SCALE, Produksi overburden').click();
  const scale = page.getByRole('dialog', { name: 'KPI SCALE' });
  // A click on a row of the scale closes the dialog.
  await scale.getByText('> 92 - 100%').click();
  await expect(scale).toBeHidden();

  await button(page, 'Show Monthly').click();
  await expect(monthly(page, 'Januari 2026').getByRole('heading').nth(1)).toHaveText('PRODUKSI OVERBURDEN');
  await pickMoment(page, 'Dari, 2026-01', '2025-11-20');
  // A request carries a single year. With a start in November 2025, an end picked in December 2026
  // goes out as month 12 of 2025.
  await pickMoment(page, 'Sampai, 2026-03', '2026-12-01');
  await expect(button(page, 'Dari, 2025-11')).toBeVisible();
  // Still the two requests of the opening: picking months sends nothing.
  expect(asked()).toHaveLength(2);
  await button(page, 'Load').click();
  await expect(monthly(page, 'November 2025')).toBeVisible();
  expect(asked().slice(2).sort()).toEqual(of('year=2025&startMonth=11&endMonth=12').sort());
  await button(page, 'Hide Monthly').click();
  await expect(monthly(page, 'November 2025')).toBeHidden();
  await button(page, 'Show Monthly').click();

  sandbox.reply(`GET ${service}/dataDetail`, (c) => c.json({}, 500));
  const load = async () => {
    // Waiting starts before the click, or a quick response could be missed.
    const failure = page.waitForResponse(/dataDetail/);
    await button(page, 'Load').click();
    await failure;
  };
  await load();
  // The failed load was for the same span, so the months already there stay.
  await expect(monthly(page, 'November 2025')).toBeVisible();
  await pickMoment(page, 'Dari, 2025-11', '2025-12-20');
  await load();
  await expect(monthly(page, 'November 2025')).toBeHidden(); // it is not of the span
});

test('a scorecard stays until the next one is there, and its months may fail alone', async ({
  page,
  open,
  sandbox,
}) => {
  // Without `listSummary` the key drops out of the JSON, which gives the second scorecard no goals
  // and 0 stars.
  const reply = (name: string, listSummary?: object[]) => ({ data: { nrp: '20871', name, listSummary } });
  // The months fail from the start, yet the scorecard has to appear.
  sandbox.reply(`GET ${service}/dataDetail`, (c) => c.json({}, 500));
  sandbox.reply(`GET ${service}/detailSummary`, (c) =>
    c.json(reply('Pertama', [{ goalName: 'Produksi', plan: '1250.5', bobot: '1', dua: 80, achievement: null }])),
  );
  await open({ nrp: '20871' });
  await openPage(page, 'Kpi');
  await expect(page.getByText('1,250.5')).toBeVisible();
  await expect(page.getByText('Poor')).toBeVisible();

  sandbox.reply(`GET ${service}/detailSummary`, (c) => c.json({}, 500));
  const failure = page.waitForResponse(/detailSummary/);
  await button(page, 'Load').click();
  await failure;
  const waiting = page.getByRole('dialog', { name: 'fetching data...' });
  // A failed load must end the waiting dialog and leave the former scorecard in place.
  await expect(waiting).toBeHidden();
  await expect(page.getByText('Pertama')).toBeVisible();

  sandbox.reply(`GET ${service}/detailSummary`, (c) => c.json(reply('Kedua')));
  await button(page, 'Load').click();
  await expect(page.getByText('Kedua')).toBeVisible();
  await expect(page.getByRole('img', { name: '0 dari 5 bintang' })).toBeVisible();
  await expect(page.getByText('Produksi')).toBeHidden();

  // Holding both replies keeps the waiting dialog up long enough to see the old scorecard behind
  // it and to leave the page mid-load.
  const { handler, release } = heldBack();
  for (const what of ['detailSummary', 'dataDetail']) sandbox.reply(`GET ${service}/${what}`, handler);
  await button(page, 'Load').click();
  await expect(waiting).toBeVisible();
  await expect(page.getByText('Kedua')).toBeVisible();
  await pressBack(page);
  await expectPage(page, 'HomeTab');
  release();
});

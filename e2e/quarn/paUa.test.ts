/*
 * Drives the PaUa page through reloads that fail, overlap or span a year, and checks which hours
 * its table then shows. A newly picked day takes effect with Reload, and until its hours are there
 * a caption names the loaded day. Replies are swapped between presses, so each must be in place
 * before the press that needs it.
 */
import type { Page } from '@playwright/test';
import { button, confirmAlert, expect, heldBack, openPage, pickMoment, test } from '../journey.ts';

const report = 'https://reports.tarvo.example/v2/operation/PAUAbyModel';

const hauler = (page: Page) => page.getByRole('group', { name: 'HAULER' }).getByRole('row').first();

test.beforeEach(({ open }) => open({ nrp: '20871' }));

test('hours keep the days for which they were loaded', async ({ page, sandbox }) => {
  await openPage(page, 'PaUa');
  const ofOneDay = 'HD785-7481.1526999292.066.014.57';
  await expect(hauler(page)).toHaveText(ofOneDay);
  expect(sandbox.received.map(({ url }) => url)).toContain(
    `${report}?start=2026-02-28&end=2026-02-28&jobsite=VUK&unit=daily`,
  );

  sandbox.reply(`GET ${report}`, (c) => c.text('oops', 500));
  await pickMoment(page, 'Dari, 2026-02-28', '2026-02-22');
  await button(page, 'Reload').click();
  await confirmAlert(page, 'Failed to connect to the head office!!');
  await expect(hauler(page)).toHaveText(ofOneDay);
  await expect(page.getByText('Data 2026-02-28')).toBeVisible();

  await page.route(/PAUAbyModel/, (route) => route.continue()); // without it the browser asks one after the other
  const { handler, release } = heldBack();
  // Holds back just the request that starts on 2026-02-22, so the later one from 2026-02-27 is
  // answered first.
  sandbox.reply(`GET ${report}`, (c, next) => (c.req.query('start') === '2026-02-22' ? handler(c, next) : next()));
  await button(page, 'Reload').click();
  await pickMoment(page, 'Dari, 2026-02-22', '2026-02-27');
  await button(page, 'Reload').click();
  const ofTwoDays = 'HD785-7482.3041.39918492.066.014.57';
  await expect(hauler(page)).toHaveText(ofTwoDays);
  await expect(page.getByText('Data 2026')).toBeHidden();
  // Listening begins before the release, or the answer could pass unseen. The table already has
  // the right text, so the last check means something only after the late body has arrived and the
  // page has had time to draw it.
  const late = page.waitForResponse(/start=2026-02-22/);
  release();
  await (await late).finished();
  await page.waitForTimeout(200);
  await expect(hauler(page)).toHaveText(ofTwoDays);
});

test("a year's hours stand whole, in line with their titles", async ({ page }) => {
  await openPage(page, 'PaUa');
  await expect(hauler(page)).toBeVisible();
  await pickMoment(page, 'Dari, 2026-02-28', '2025-03-01');
  await button(page, 'Reload').click();
  // Leaves out y, since a cell lies below its title; x, width and height must agree.
  const boxOf = async (role: 'cell' | 'columnheader', name: string) => {
    const { x, width, height } = (await page.getByRole(role, { name }).boundingBox()) ?? {};
    return { x, width, height };
  };
  await expect(page.getByRole('cell', { name: '560.640' })).toBeVisible();
  expect(await boxOf('cell', '560.640')).toEqual(await boxOf('columnheader', 'MOHH'));
});

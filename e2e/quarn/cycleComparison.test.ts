/*
 * Compares the cycles that two sources, DRAVIK and CHECKER, count for a day, and checks what the
 * page does while loading and after a failure. Every test begins on the page with today's date,
 * which has no data yet, and picks the day before to get figures. The requests in sandbox.received
 * tell a new load from a mere change of filter.
 */
import type { Page } from '@playwright/test';
import { button, expect, expectPage, heldBack, openPage, pickMoment, settle, test } from '../journey.ts';

const detail = 'https://device-data.tvo-vuk.alt/hpr/v1/production/device/production-raw-detail';
const model = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const summary = (page: Page) => page.getByRole('heading', { name: /^All Units, DRAVIK \d+, CHECKER \d+, \d\.\d\d$/ });
const unit = (page: Page, name: string) => page.getByRole('heading', { name });

test.beforeEach(async ({ page, open }) => {
  await open({ nrp: '20871' });
  await openPage(page, 'CycleComparison'); // before the first trip of the day
});

test('yesterday by both sources, for each model of truck', async ({ page, sandbox }) => {
  const asked = () => sandbox.received.map(({ url }) => url).filter((url) => url.startsWith(detail));
  await expect(page.getByText('No cycle comparison data for this date')).toBeVisible();
  await pickMoment(page, 'Tanggal, 2026-03-02', '2026-03-01');
  await expect(unit(page, 'DT4001')).toHaveAccessibleName(/^DT4001 [\d.]+, DRAVIK \d+, CHECKER \d+, \d+\.\d%$/);
  // The hours follow the working day and not the clock: they start at 6.00, and 0.00 comes after
  // 23.00.
  await expect(page.getByRole('img', { name: /^DRAVIK, 6\.00: \d, .*23\.00: \d, 0\.00: \d/ }).first()).toBeVisible();
  await expect(page.getByRole('img', { name: /^CHECKER, 6\.00: \d/ }).first()).toBeVisible();
  expect(asked()).toEqual([`${detail}?tanggal=2026-03-02`, `${detail}?tanggal=2026-03-01`]);

  const all = (await summary(page).getAttribute('aria-label')) ?? '';
  await model(page, 'CAT777E').click();
  await expect(unit(page, 'DT4001')).toBeHidden();
  await expect(summary(page)).not.toHaveAccessibleName(all);
  // Still the two requests from before: choosing a model filters the data already loaded, which
  // changes the summary without asking again.
  expect(asked()).toHaveLength(2);
});

test('what loads covers the page but not the way back, and a failure leaves the models', async ({ page, sandbox }) => {
  await pickMoment(page, 'Tanggal, 2026-03-02', '2026-03-01');
  await model(page, 'CAT777E').click();
  // Measured now, because the click further down goes by coordinates while the loading page is
  // covered.
  const place = await model(page, 'HD785-7').boundingBox();
  const { handler, release } = heldBack((c) => c.json({}, 500));
  sandbox.reply(`GET ${detail}`, handler);
  // Pulls the page down by 200 pixels to load the same day again.
  const pull = async () => {
    await settle(page);
    await page.mouse.move(180, 400);
    await page.mouse.down();
    await page.mouse.move(180, 600);
    await page.mouse.up();
  };
  await pull();
  await expect(summary(page)).toBeHidden();
  // A raw mouse click lands on whatever lies on top, where a locator's click would wait for the
  // radio to be free. CAT777E being checked afterwards shows that HD785-7 never got it.
  await page.mouse.click((place?.x ?? 0) + 20, (place?.y ?? 0) + 10);
  release();
  await expect(page.getByText('No data available')).toBeVisible();
  await expect(model(page, 'CAT777E')).toBeChecked();

  const second = heldBack();
  sandbox.reply(`GET ${detail}`, second.handler);
  await pull();
  // The old message going away shows that the second load has begun, so Kembali is pressed while
  // its answer is still held back.
  await expect(page.getByText('No data available')).toBeHidden();
  await button(page, 'Kembali').click();
  await expectPage(page, 'HomeTab');
  second.release();
});

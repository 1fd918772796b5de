/*
 * Follows the cycle history of haulers and of loaders, where picking a day and loading it are
 * separate steps. A new day at once takes away the figures that would no longer fit, the trips
 * stay until LOAD is pressed, and a failed load then clears them without an alert. The tests
 * script answers between those steps to tell the effects apart.
 */
import type { Page } from '@playwright/test';
import { button, expect, openPage, pickMoment, test } from '../journey.ts';

const hourly = 'GET https://device-data-web.tvo-vuk.alt/hpr/v1/production/device/productions-hourly';
const densities = 'GET https://reports.tarvo.example/v2/density/current';

const hours = (page: Page, label: string | RegExp) => page.getByRole('img', { name: label }).first();

test.beforeEach(({ open }) => open({ nrp: '20871' }));

test("each hauler's trips of a day; another day waits for its press", async ({ page, sandbox }) => {
  await openPage(page, 'HaulerCycleHistory');
  await pickMoment(page, 'Tanggal, 2026-03-02', '2026-03-01');
  // Picking the day has sent nothing; the request waits for LOAD.
  expect(sandbox.received.filter(({ url }) => url.includes('production-date'))).toEqual([]);
  await button(page, 'LOAD').click();
  const hauler = page.getByText(/^DT4001 : \d+ trips$/);
  await expect(hauler).toBeVisible();
  await expect(hours(page, /^06\.00: \d+, 07\.00: .*, 05\.00: \d+$/)).toBeVisible();
  await expect(page.getByText(/^ \d+ units $/)).toBeVisible();

  await pickMoment(page, 'Tanggal, 2026-03-01', '2026-02-28');
  // The count of units goes as soon as the day changes, while the hauler's trips stay until the
  // next load.
  await expect(page.getByText(/ units /)).toBeHidden();
  await expect(hauler).toBeVisible();

  sandbox.reply('GET https://device-data.tvo-vuk.alt/hpr/v1/production/device/production-date', (c) => c.json({}, 500));
  await button(page, 'LOAD').click();
  await expect(hauler).toBeHidden();
  await expect(page.getByText('fetching data')).toBeHidden();
  await expect(button(page, 'LOAD')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test("each loader's hours stand in the middle, with volumes as long as their site is known", async ({
  page,
  sandbox,
}) => {
  // With the density of 2 scripted below, 20 cycles of 150 make 3,000, and divided by 2 that gives
  // the 1,500 expected in the label.
  const data = [{ jam: '06:00', cycle: 20, payload: 150 }];
  sandbox.reply(densities, (c) => c.json({ data: [{ site: 'VUK', value: 2 }] }));
  // Two loaders are sent but the page counts 1 fleet, so the one named Unknown Loader is left out.
  sandbox.reply(hourly, (c) => c.json(['EX2041', 'Unknown Loader'].map((cn) => ({ cn, data }))));
  await openPage(page, 'LoaderCycleHistory');
  await button(page, 'LOAD').click();
  await expect(hours(page, '06.00: 20 cycles, 1,500')).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('1 fleet')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'CYCLE HISTORY BAR' })).toBeInViewport();
  const trips = hours(page, /^06\.00: 20$/); // eight windows wide
  // The chart is 8 × 390 = 3,120 pixels wide, so its middle is at 1,560. Bringing that to the
  // window's middle at 195 puts the left edge at 195 − 1,560 = −1,365, which is −3.5 windows.
  await expect.poll(async () => (await trips.boundingBox())?.x).toBe(-3.5 * 390);

  await pickMoment(page, 'Tanggal, 2026-03-02', '2026-03-01');
  // No LOAD was pressed: the cycles stay, but their volume turns to N/A with the change of day.
  await expect(hours(page, '06.00: 20 cycles, N/A')).toBeInViewport();
  await expect(page.getByText('1 fleet')).toBeVisible();

  // Listening starts before the press and is awaited after it, or the warning could pass unheard.
  const warned = page.waitForEvent('console', (line) => line.text().startsWith('getCycleData failed'));
  sandbox.reply(hourly, (c) => c.json({}, 500));
  await button(page, 'LOAD').click();
  await warned;
  await expect(page.getByText('1 fleet')).toBeHidden();
  await expect(button(page, 'LOAD')).toBeVisible();
});

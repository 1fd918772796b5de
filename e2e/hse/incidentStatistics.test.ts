/*
 * Checks the safety performance page, which turns monthly figures into a rate chart with a table
 * and into a pyramid. `monthWith` builds an answer whose number of fires tells the replies apart,
 * so the rate on screen reveals which request it came from. The first test changes the period and
 * lets answers arrive out of order; the second covers a failure and an answer without months.
 */
import type { Page } from '@playwright/test';
import { button, expect, heldBack, openPage, pickMoment, test } from '../journey.ts';

const service = 'https://safety.tvo-vuk.alt/v1/safety/performance';

/** A site with one month of 100,000 hours and so many fires. */
const monthWith = (fireCase: number) => ({
  data: [
    {
      month: 'Maret',
      manpower: { regularWorkingHour: 80_000, totalWorkingHour: 100_000 },
      incident: { fireCase, nearMiss: 4 },
      performance: { planAfr: 15 },
      hazard: { ttaReport: 1250 },
    },
  ],
});

/**
 * With 100,000 hours in total, 2 fires give 20.00 and 1 fire gives 10.00, which is the count per
 * million hours. Using the 80,000 regular hours would give 25.00 for 2 fires.
 */
const chart = (page: Page, rate: string) => page.getByRole('img', { name: `Maret: ${rate} (plan 15.00)` });
const loading = (page: Page) => page.getByText('Loading...', { exact: true });

test('the year so far as rates and as a pyramid, which a reload keeps', async ({ page, open, sandbox }) => {
  // Keeps only the query, so the requests can be compared by their period.
  const asked = () => sandbox.received.flatMap(({ url }) => (url.startsWith(service) ? [url.split('?')[1]] : []));
  sandbox.reply(`GET ${service}`, (c) => c.json(monthWith(2)));
  await open({ nrp: '20871' });
  await openPage(page, 'ShePerform');
  await expect(page.getByRole('heading', { name: 'AFR VUK' })).toBeVisible();
  await expect(chart(page, '20.00')).toBeVisible();
  await expect(page.getByRole('columnheader')).toHaveCount(20);
  // The rate of 20.00 is above the plan of 15.00, and its cell is expected in red.
  await expect(page.getByRole('cell', { name: '20.00' })).toHaveCSS('color', 'rgb(255, 0, 0)');

  await button(page, 'Show Pyramid').click();
  // The 2 fires count as property damage, and kinds absent from the answer count as 0.
  const pyramid = page.getByRole('img', { name: 'fatality: 0, injury: 0, Property Damage: 2, Nearmiss: 4' });
  await expect(pyramid).toBeVisible();
  await expect(page.getByText('TTA 1,250')).toBeVisible();

  // This answer would show 90.00 for its 9 fires. It is released only after the newer one has been
  // drawn, and must not replace it.
  const { handler, release } = heldBack((c) => c.json(monthWith(9)));
  sandbox.reply(`GET ${service}`, handler);
  await pickMoment(page, 'Dari, 2026-01-01', '2026-02-10');
  await expect(pyramid).toBeVisible();
  await button(page, 'Reload').click();
  await expect(loading(page)).toBeVisible();
  // The total is 2, the first load and this one: picking a date alone sends nothing until Reload
  // is pressed.
  await expect.poll(asked).toHaveLength(2);

  sandbox.reply(`GET ${service}`, (c) => c.json(monthWith(1)));
  await pickMoment(page, 'Dari, 2026-02-10', '2026-02-20');
  await button(page, 'Reload').click();
  await button(page, 'Show AFR').click();
  await expect(chart(page, '10.00')).toBeVisible();
  const late = page.waitForResponse(/startDate=2026-02-10/);
  release();
  await (await late).finished();
  // The response has fully arrived, but the page needs a moment to act on it. Without this pause
  // the check could pass before a wrong redraw.
  await page.waitForTimeout(200);
  await expect(chart(page, '10.00')).toBeVisible();

  // A change to the list of sites puts the start date back to 2026-01-01 and loads again, which is
  // the fourth request below.
  await page.evaluate('app.getState().setSites([...app.getState().sites, { name: "NEW" }])');
  await expect(button(page, 'Dari, 2026-01-01')).toBeVisible();
  await expect(chart(page, '10.00')).toBeVisible();
  expect(asked()).toEqual([
    'startDate=2026-01-01&endDate=2026-03-01',
    'startDate=2026-02-10&endDate=2026-03-01',
    'startDate=2026-02-20&endDate=2026-03-01',
    'startDate=2026-01-01&endDate=2026-03-01',
  ]);
});

test('a failure waits for the next press, and a site without months has none', async ({ page, open, sandbox }) => {
  const errors: string[] = [];
  // Set up before the app opens, so that an error during the first load is caught too.
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  sandbox.reply(`GET ${service}`, (c) => c.text('oops', 500));
  await open({ nrp: '20871' });
  await openPage(page, 'ShePerform');
  await expect.poll(() => errors.join()).toContain('Error fetching SHE performance data:');
  // The loading text stays after the failure, and only the next Reload moves the page on.
  await expect(loading(page)).toBeVisible();

  sandbox.reply(`GET ${service}`, (c) => c.json({}));
  await button(page, 'Reload').click();
  await expect(page.getByText('No chart data available')).toBeVisible();
  // The one remaining row is the table's header.
  await expect(page.getByRole('row')).toHaveCount(1);
  await button(page, 'Show Pyramid').click();
  await expect(page.getByRole('heading', { name: 'Incident Pyramid' })).toBeVisible();
  await expect(page.getByRole('img')).toHaveCount(0);
});

/*
 * Checks how the PayloadDistribution page turns presses on its chips into requests and charts. A
 * press on the site or on a kind of report loads data, while picking a day merely changes what the
 * next press asks for. Both reports come from one builder and are told apart by their averages,
 * 104.3 and 22. The tests replace these replies to make a request fail or hang, then check which
 * chips and charts remain.
 */
import type { Page } from '@playwright/test';
import { expect, heldBack, openPage, pickMoment, test } from '../journey.ts';

const root = 'https://device-data.tvo-vuk.alt/dravik';

/**
 * The cycles add up to 1,200, so '< 100' has 300 / 1200 = 25 %. In the last field it has 1 of 1 +
 * 3, which is 25 % again, and in the middle one 40 of 100.
 */
const reportOf = (payload: number) => ({
  data: [
    {
      data: {
        average: payload,
        range: {
          data: [
            { label: '< 100', cycle: 300, komatsu: 40, tarvo: 1 },
            { label: '> 100', cycle: 900, komatsu: 60, tarvo: 3 },
          ],
        },
        trend: { data: [{ label: '01', payload }] },
      },
    },
  ],
});

const chip = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const chart = (page: Page, name: string) => page.getByRole('img', { name });

test.beforeEach(async ({ open, sandbox }) => {
  sandbox.reply(`GET ${root}/payloads`, (c) => c.json(reportOf(104.3)));
  sandbox.reply(`GET ${root}/speed`, (c) => c.json(reportOf(22)));
  await open({ nrp: '20871' });
});

/**
 * Drops requests to other services and cuts off the root with its slash, which is the + 1.
 */
const askedOf = (received: { url: string }[]) =>
  received.flatMap(({ url }) => (url.startsWith(root) ? [url.slice(root.length + 1)] : []));

test('a press loads the month so far, and another day waits for the next one', async ({ page, sandbox }) => {
  // In UTC this moment is still 2026-04-02, so the end date expected below holds only if the day
  // is taken in local time.
  await page.clock.setFixedTime('2026-04-03T05:30:00+07:00'); // the application has been running for long
  await openPage(page, 'PayloadDistribution');
  await expect(chip(page, 'PAYLOAD')).toBeChecked();
  await expect(chip(page, 'VUK')).not.toBeChecked();
  await chip(page, 'VUK').click();
  await expect(
    chart(page, 'Payload Distribution, Actual (Handbook, Tarvo Target): < 100 25 % (40 %, 25 %)'),
  ).toBeVisible();
  await expect(chart(page, 'Payload Trend: 01 104.3; target 105')).toBeVisible();
  await expect(page.getByText('Cycles:1,200 AVG:104.3')).toBeVisible();
  await expect(chip(page, 'VUK')).toBeChecked();

  // The charts still belong to the former days, so the caption appears and names them.
  await pickMoment(page, 'Dari, 2026-04-01', '2026-02-23');
  await expect(page.getByText('Data 2026-04-01 - 2026-04-03')).toBeVisible();
  await chip(page, 'SPEED').click();
  await expect(chart(page, 'Speed Trend: 01 22; target 21')).toBeVisible();
  await expect(chart(page, 'Payload')).toHaveCount(0);
  await expect(page.getByText(/^Data /)).toHaveCount(0);
  // The exact list also proves that neither opening the page nor picking a day sent a request.
  expect(askedOf(sandbox.received)).toEqual([
    'payloads?startedDate=2026-04-01&endedDate=2026-04-03',
    'speed?startedDate=2026-02-23&endedDate=2026-04-03',
  ]);
});

test('after a failure the site asks for the same again, under the name of what came last', async ({
  page,
  sandbox,
}) => {
  sandbox.reply(`GET ${root}/speed`, (c) => c.text('oops', 502));
  await openPage(page, 'PayloadDistribution');
  await chip(page, 'PAYLOAD').click();
  await expect(chart(page, 'Payload Trend')).toBeVisible();
  // The wait is set up before the press, because a console line written earlier would be missed.
  const isTold = page.waitForEvent('console', (line) => line.text().startsWith('Failed to fetch for VUK: '));
  await chip(page, 'SPEED').click();
  await isTold;
  await expect(page.getByText('Fetching data...')).toBeHidden();
  await expect(page.getByRole('img')).toHaveCount(0);
  // The chip stays on the last kind that loaded, yet the next press on the site asks for speed,
  // the kind that failed.
  await expect(chip(page, 'PAYLOAD')).toBeChecked();

  sandbox.reply(`GET ${root}/speed`, (c) => c.json(reportOf(22)));
  await chip(page, 'VUK').click();
  await expect(chart(page, 'Speed Trend')).toBeVisible();
  await expect(chip(page, 'SPEED')).toBeChecked();
});

test('only the newest press counts, for 20 seconds', async ({ page, sandbox }) => {
  await page.clock.install();
  const payloads = heldBack((c) => c.json(reportOf(104.3)));
  const speed = heldBack((c) => c.json(reportOf(22)));
  sandbox.reply(`GET ${root}/payloads`, payloads.handler);
  sandbox.reply(`GET ${root}/speed`, speed.handler);
  await openPage(page, 'PayloadDistribution');
  await chip(page, 'PAYLOAD').click();
  await chip(page, 'SPEED').click();
  // The payloads answer belongs to a press that SPEED has replaced: it must neither draw a chart
  // nor end the loading.
  const late = page.waitForResponse(/payloads/);
  payloads.release();
  await (await late).finished();
  const isLoading = page.getByText('Fetching data...');
  await page.clock.runFor(19_000);
  await expect(isLoading).toBeVisible();
  await expect(page.getByRole('img')).toHaveCount(0);
  // Together 20.5 seconds have now been run. The speed answer is never released, so it is the time
  // limit that ends the loading, without charts.
  await page.clock.runFor(1500);
  await expect(isLoading).toBeHidden();
  await expect(page.getByRole('img')).toHaveCount(0);
});

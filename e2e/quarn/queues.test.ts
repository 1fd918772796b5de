/*
 * Checks the QueueingHistory page, which first asks for the regions of a site and then for the
 * queues of each region. Regions appear as they are answered, and one that fails leaves a message
 * without stopping the others. Grouping works on what is already loaded, while a new date or shift
 * waits for the next load. The headings, read from top to bottom, serve as the picture of what is
 * shown.
 */
import type { Page } from '@playwright/test';
import { button, confirmAlert, expect, heldBack, openPage, pickMoment, test } from '../journey.ts';

const service = 'https://device-data.tvo-vuk.alt/hpr/v1';
const regions = `GET ${service}/fleet/master-region`;
const queues = `GET ${service}/map/fleet-in-bound`;

/** One hour with a minute for each number of trucks. */
const loader = (name: string, region: string, pengawas: string, trucks = [0, 1, 2, 3]) => {
  // The default gives four minutes with 0, 1, 2 and 3 trucks. One of four has none, so H is 25 %,
  // the other three make Q 75 %, and MF is 6 / 4 = 1.50.
  const rawData = trucks.map((in_bound) => ({ in_bound, status: 'READY' }));
  return { name, region, pengawas, data: [{ hour: '07', status: 'DELAY', rawData }] };
};

/**
 * SITI has loaders in two regions, so grouping by pengawas gives other groups than grouping by
 * region.
 */
const fleet = [
  loader('EX2041', 'NORTH', 'WAWAN'),
  loader('EX2042', 'SOUTH', 'SITI', [1, 1]),
  loader('EX2043', 'NORTH', 'SITI', [0, 0]),
];

/** What stands under the page's own title, from top to bottom. */
const headings = (page: Page) => page.getByRole('main').last().getByRole('heading');

test.beforeEach(async ({ page, sandbox, open }) => {
  sandbox.reply(regions, (c) => c.json({ data: [{ name: 'NORTH' }, { name: 'EAST' }, { name: 'SOUTH' }] }));
  await open({ nrp: '20871' });
  await page.clock.setFixedTime(new Date('2026-03-03T05:30:00+07:00')); // a night later
  await openPage(page, 'QueueingHistory');
});

test('queues come region by region, and are regrouped without a request', async ({ page, sandbox }) => {
  // NORTH is held back while EAST fails and SOUTH succeeds, which shows that no region waits for
  // another. SOUTH then stays on top, although the service lists NORTH first.
  const { handler, release } = heldBack((c) => c.json([fleet[0], fleet[2]]));
  sandbox.reply(queues, (c, next) => {
    const region = c.req.query('region[]');
    if (region === 'NORTH') return handler(c, next);
    return region === 'EAST' ? c.text('oops', 502) : c.json([fleet[1]]);
  });
  await button(page, 'LOAD').click();
  await expect(page.getByText('Loading NORTH')).toBeVisible();
  await expect(page.getByText('Failed to load data for region: EAST')).toBeVisible();
  await expect(headings(page)).toHaveText(['Queueing History', 'REGION SOUTH', 'EX2042', 'SUMMARY']);
  release();
  await expect(headings(page)).toHaveText([
    'Queueing History',
    ...['REGION SOUTH', 'EX2042', 'SUMMARY'],
    ...['REGION NORTH', 'EX2041', 'EX2043', 'SUMMARY'],
  ]);
  await expect(page.getByText('Loading NORTH')).toBeHidden();
  await expect(page.getByText('H:25% Q:75% MF:1.50', { exact: true })).toBeVisible();
  await expect(page.getByRole('img', { name: 'Jam 07, H 25%, MF 1.5' })).toBeVisible();

  const asked = () => sandbox.received.filter(({ url }) => url.startsWith(service)).map(({ url }) => url);
  const count = asked().length;
  // The button names the grouping in force, so pressing BY REGION leaves it. The shift button
  // works alike: pressing Shift 1 selects shift 2.
  await button(page, 'BY REGION').click();
  await expect(headings(page)).toHaveText([
    'Queueing History',
    ...['GL: SITI', 'EX2042', 'EX2043', 'SUMMARY'],
    ...['GL: WAWAN', 'EX2041', 'SUMMARY'],
  ]);
  await pickMoment(page, 'Tanggal, 2026-03-03', '2026-03-01');
  await button(page, 'Shift 1').click();
  await expect(button(page, 'Shift 2')).toBeVisible();
  expect(asked()).toHaveLength(count);
  await button(page, 'VUK').click();
  // A press on the site repeats the whole load, the regions included, so the number of requests
  // doubles.
  await expect.poll(() => asked().length).toBe(2 * count);
  // decodeURI restores the brackets of region[] if they were sent percent-encoded.
  expect(decodeURI(asked().at(-1) ?? '')).toBe(
    `${service}/map/fleet-in-bound?tanggal=2026-03-01&shift=2&category=Front&region[]=SOUTH`,
  );
});

test('only the newest press counts, and a site that names no regions says so', async ({ page, sandbox }) => {
  const { handler, release } = heldBack((c) => c.json([loader('EX9', 'LATE', '')]));
  sandbox.reply(queues, handler);
  await button(page, 'LOAD').click();
  await expect(page.getByText('Loading SOUTH')).toBeVisible();
  // All three requests must have reached the held reply before it is replaced, or one of them
  // could get the new answer.
  await expect.poll(() => sandbox.received.filter(({ url }) => url.includes('fleet-in-bound'))).toHaveLength(3);
  // This list is wrapped in data, while the first test sends it bare; the page has to read both.
  // Regions with an empty list get no heading.
  sandbox.reply(queues, (c) => c.json({ data: c.req.query('region[]') === 'SOUTH' ? [fleet[1]] : [] }));
  await button(page, 'Shift 1').click(); // a browser keeps a second request for the same thing back
  await button(page, 'VUK').click();
  await expect(headings(page)).toHaveText(['Queueing History', 'REGION SOUTH', 'EX2042', 'SUMMARY']);
  const late = page.waitForResponse(/fleet-in-bound/);
  release();
  await (await late).finished();
  await page.waitForTimeout(200);
  await expect(headings(page)).toHaveText(['Queueing History', 'REGION SOUTH', 'EX2042', 'SUMMARY']);

  sandbox.reply(regions, (c) => c.text('oops', 502));
  await button(page, 'VUK').click();
  await confirmAlert(page, 'Error', 'Failed to get region data!!');
  // Without regions nothing can be loaded, and the former queues are cleared as well.
  await expect(headings(page)).toHaveText(['Queueing History']);
});

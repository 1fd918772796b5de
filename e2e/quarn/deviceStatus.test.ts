/*
 * Exercises the page that shows the devices of one site as tiles, with counts, filters and a wheel
 * for choosing the site. The tests script the monitoring answer by site, so the heading and the
 * number of requests reveal which site was loaded and when. Wheel movements are real mouse drags
 * or arrow keys, and the timing of the drags matters: a press in mid-sweep changes the outcome.
 */
import type { Page } from '@playwright/test';
import { button, expect, expectPage, heldBack, openPage, pressBack, settle, test } from '../journey.ts';

const monitoringOf = (site: string) => `GET https://device-data.tvo-${site}.alt/hpr/v1/production/device/monitoring`;

/**
 * Builds a unit that is ready, installed and online unless told otherwise. The last argument is
 * spread at the end, so it overrides any field set before it. The type is the first two letters of
 * the code: HD2041 gives HD and EX7 gives EX.
 */
const unitOf = (codeName: string, module: string, live_location = 'online', unit = {}) => ({
  codeName,
  type: codeName.slice(0, 2),
  unitStatus: 'Ready',
  installed: 1,
  module,
  dataStatus: { live_location, production: 'online' },
  lastActiveDate: { live_location: '2026-03-01 03:29:00', production: 'N/A' },
  ...unit,
});

const heading = (page: Page, site: string) => page.getByRole('heading', { name: `Dravik Device Status - ${site}` });
const chip = (page: Page, row: string, name: string) =>
  page.getByRole('group', { name: row }).getByRole('checkbox', { name, exact: true });
/**
 * A tile is recognised by its accessible name, two capitals, digits and a comma, as in "HD2042,
 * offline".
 */
const tiles = (page: Page) => page.getByRole('button', { name: /^[A-Z]{2}\d+, / });

/** Drags the wheel by so many slices of its twelve sites, and holds it there. */
async function dragWheel(page: Page, slices: number) {
  await settle(page);
  await page.mouse.move(195, 800);
  await page.mouse.down();
  // Dragging to the left turns the wheel forward; one slice ends at 195 − 36.4 = 158.6. The steps
  // produce moves along the way instead of a single jump.
  await page.mouse.move(195 - slices * 36.4, 800, { steps: 8 });
  await page.waitForTimeout(150); // or it would be flung
  await page.mouse.up();
}

test.beforeEach(({ open }) => open({ nrp: '20871' }));

test('counts and badge follow the filters, and a silent truck tells since when', async ({ page, sandbox }) => {
  // Five units, of which EX7 is not installed, leave 4. DT302 counts as down and not as online
  // although its location is, so HD2041 and DT301 are the 2 online, HD2042 is the 1 offline, and
  // the badge shows 2 of 4, 50%.
  const data = [
    unitOf('HD2041', 'Dravik-Pro'),
    unitOf('HD2042', 'DRAVIK PRO', 'offline'),
    unitOf('DT301', 'dravik lite 2'),
    unitOf('EX7', '', '', { installed: 0 }),
    unitOf('DT302', 'Dravik-Lite', 'online', { unitStatus: 'Breakdown' }),
  ];
  sandbox.reply(monitoringOf('lov'), (c) => c.json({ data }));
  await openPage(page, 'DravikDeviceStatus');
  await expect(heading(page, 'LOV')).toBeVisible();
  // The order is not that of the answer: HD2042, which is offline, moves ahead of HD2041, and EX7,
  // which is not installed, goes last.
  await expect(tiles(page)).toHaveText(['2042', '2041', '301', '302', '7']);
  for (const count of [
    'POPULATION: 5',
    'INSTALLED: 4',
    'ONLINE: 2',
    'OFFLINE: 1',
    'NOT INSTALLED: 1',
    'EQUIPMT DOWN: 1',
  ])
    await expect(page.getByText(count, { exact: true })).toBeVisible();
  await expect(page.getByRole('img', { name: 'Online 50%' })).toHaveCSS('background-color', 'rgb(255, 0, 0)');

  await chip(page, 'Type', 'DT').click();
  await chip(page, 'Type', 'HD').click();
  await chip(page, 'Module', 'DRAVIK PRO').click();
  await expect(chip(page, 'Type', 'ALL')).not.toBeChecked();
  // HD2042 alone is left, and it is offline, so the badge falls to 0%. HD2041 writes its module as
  // Dravik-Pro and is filtered out by the chip DRAVIK PRO.
  await expect(page.getByText('POPULATION: 1', { exact: true })).toBeVisible();
  await expect(page.getByRole('img', { name: 'Online 0%' })).toBeVisible();

  // From 03:29 on 1 March, 1 day, 2 hours and 1 minute lead to 05:30 on 2 March, so this label
  // depends on the time at which the page's clock stands.
  await button(page, 'HD2042, offline (1 days 2 hours 1 minutes)').click();
  const card = page.getByRole('dialog', { name: 'HD2042 Details' });
  await expect(card).toContainText('Last Location Update:2026-03-01 03:29:00 (1 days 2 hours 1 minutes)');
  await expect(card).toContainText('Last Production Update:N/A');
  await pressBack(page);
  await expect(card).toBeHidden();
  await expectPage(page, 'DravikDeviceStatus');
});

test.describe('with motion', () => {
  // Animations have to run here, since the test catches the wheel while it is still moving.
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('the wheel loads another site once its sweep is complete', async ({ page, sandbox }) => {
    await openPage(page, 'DravikDeviceStatus');
    await expect(tiles(page).first()).toBeVisible();
    const asked = () => sandbox.received.filter(({ url }) => url.endsWith('/monitoring')).length;
    await dragWheel(page, 1);
    await page.waitForTimeout(500); // by now it springs or sweeps
    // The pointer is still where the drag ended, on the wheel, so this press stops the movement.
    // LOV stays and no second request goes out, even after another second.
    await page.mouse.down();
    await page.mouse.up();
    await page.waitForTimeout(1000);
    await expect(heading(page, 'LOV')).toBeVisible();
    expect(asked()).toBe(1);

    await dragWheel(page, 1);
    // The arrow key leads from LOV to KORB first, so FUS means that the wheel kept the turn of the
    // interrupted drag and this one added to it. KORB itself was never asked for, hence two
    // requests.
    await expect(heading(page, 'FUS')).toBeVisible();
    await expect(tiles(page).first()).toBeVisible();
    expect(asked()).toBe(2);
  });
});

test('a wheel that made room for the tiles comes back on the narrowest phone', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await openPage(page, 'DravikDeviceStatus');
  const wheel = page.getByRole('slider', { name: 'Site' });
  await expect(tiles(page).first()).toBeVisible();
  await settle(page);
  // The pointer must be over the tiles first, because the scroll goes to whatever lies under it.
  await page.mouse.move(160, 400);
  await page.mouse.wheel(0, 200);
  await expect(wheel).toBeHidden();
  await button(page, 'Pilih site').click();
  await wheel.press('ArrowRight');
  await expect(heading(page, 'KORB')).toBeVisible();
  await expect(tiles(page).first()).toBeVisible();
});

test('a site that fails or has no devices says so, and another one can be chosen', async ({ page, sandbox }) => {
  sandbox.reply(monitoringOf('lov'), (c) => c.text('oops', 502));
  sandbox.reply(monitoringOf('korb'), (c) => c.json({ data: [] }));
  const { handler, release } = heldBack();
  // Both sites share one held answer, so the two loads below stay open until they time out or the
  // page is left.
  for (const site of ['fus', 'wit']) sandbox.reply(monitoringOf(site), handler);
  await openPage(page, 'DravikDeviceStatus');
  await expect(page.getByText('Request timed out or failed. Please try again.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(page.getByText('POPULATION: 0', { exact: true })).toBeVisible();

  const wheel = page.getByRole('slider', { name: 'Site' });
  await wheel.press('ArrowRight');
  await expect(page.getByText('No data available for this site.')).toBeVisible();
  await expect(heading(page, 'KORB')).toBeVisible();

  const loading = page.getByRole('dialog', { name: 'Loading...' });
  async function loadNext() {
    await expect(loading).toBeHidden(); // the last one's
    await wheel.press('ArrowRight');
    await expect(loading).toBeVisible();
  }
  await loadNext();
  // Moves the page's clock on and fires the timers that fall due, so the request gives up without
  // ten real seconds passing.
  await page.clock.fastForward(10_000);
  await expect(page.getByText('Request timed out or failed. Please try again.')).toBeVisible();

  await loadNext();
  // Unlike the details card, the loading dialog does not absorb the back press: the whole page is
  // left.
  await pressBack(page);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  release();
});

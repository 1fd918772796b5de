/*
 * Checks hourly production against the plan, for a single operator in a table and for the fleet
 * and its excavators in charts. The operator's page loads a picked day when Reload is pressed,
 * whereas the fleet's page loads it at once. Scripted failures and held answers make sure that
 * figures of one day are never shown as those of another. The last tests move the clock to see
 * which day either page opens on.
 */
import type { Page } from '@playwright/test';
import { button, confirmAlert, expect, heldBack, openPage, pickMoment, publicApi, test } from '../journey.ts';

/**
 * The header row lies outside the rowgroup, so it is not counted here.
 */
const bodyRows = (page: Page) => page.getByRole('rowgroup').getByRole('row');

test('an operator reads his hours of a day against the plan', async ({ page, sandbox, open }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'HourlyProd');
  const shownDay = page.getByText('Data 2026-03-02');
  const noData = page.getByText('NO DATA', { exact: true });
  await expect(page.getByRole('row')).toHaveText(['TIMEPLANPRODUCTCHART']); // the mine's day begins at six

  await pickMoment(page, 'Tanggal', '2026-03-01');
  await expect(shownDay).toBeVisible(); // what is shown is still of this day
  await button(page, 'Reload').click();
  await expect(bodyRows(page)).toHaveCount(12);
  await expect(shownDay).toBeHidden();

  const hours = `GET ${publicApi}/prodByHourly/2026-03-01/12345`;
  sandbox.reply(hours, (c) => c.json({ data: [{ time: '06.00', plan: '1000', prod: '900' }] }));
  await button(page, 'Reload').click();
  // The cells' texts run together: hour 06, plan 1,000 and production 900.0. As 900 is below
  // 1,000, the production is in red.
  await expect(bodyRows(page)).toHaveText(['061,000900.0']);
  await expect(page.getByText('900.0')).toHaveCSS('color', 'rgb(255, 0, 0)');

  const { handler, release } = heldBack();
  sandbox.reply(hours, handler);
  await button(page, 'Reload').click();
  // The rows of the earlier load are gone while the new answer is still held back.
  await expect(noData).toBeVisible();
  sandbox.reply(`GET ${publicApi}/prodByHourly/2026-02-28/12345`, (c) => c.text('oops', 502));
  await pickMoment(page, 'Tanggal', '2026-02-28');
  await button(page, 'Reload').click();
  await confirmAlert(page, 'NO DATA!');
  // The held answer for 1 March arrives after 28 February has failed. Once its body is complete,
  // the page gets 200 ms in which it could wrongly show it; NO DATA must still stand.
  const late = page.waitForResponse(/2026-03-01/);
  release();
  await (await late).finished();
  await page.waitForTimeout(200);
  await expect(noData).toBeVisible();
});

test.describe('the fleet', () => {
  const shifts = `GET ${publicApi}/prodAllFleetHourly`;
  const fleet = (page: Page) => page.getByRole('img', { name: /^Produksi per jam, target 5292: 06 / });

  test.beforeEach(async ({ page, open }) => {
    await open({ nrp: '20871' });
    await openPage(page, 'HourlyProdAll');
    // The fleet's page opens on the day before, while the operator's page in the test above starts
    // with 2 March.
    await expect(button(page, 'Tanggal, 2026-03-01')).toBeVisible();
    await expect(fleet(page)).toBeVisible();
  });

  test('shows both its shifts, and the hours of one excavator at a time', async ({ page, sandbox }) => {
    await button(page, 'Show Loaders').click();
    await button(page, 'EX2041-PC2000-8').click();
    await expect(page.getByRole('img', { name: /target 820: 06 \d+, 07 / })).toBeVisible();
    await button(page, 'EX1251-PC1250-8R').click();
    await expect(page.getByRole('img', { name: /target 550: / })).toBeVisible();
    // The first excavator's chart makes way for the second's; they are not shown side by side.
    await expect(page.getByRole('img', { name: /target 820: / })).toBeHidden();
    // The fleet takes one request for each shift and the excavators one for the whole day, so
    // choosing an excavator asks for nothing more.
    expect(sandbox.received.map(({ url }) => url).filter((url) => /prod(AllFleet|By)Hourly\?/.test(url))).toEqual([
      `${publicApi}/prodAllFleetHourly?date=2026-03-01&shift=1`,
      `${publicApi}/prodAllFleetHourly?date=2026-03-01&shift=2`,
      `${publicApi}/prodByHourly?tanggal=2026-03-01&shift=ALL&type=EXCA`,
    ]);
  });

  test('has the value above the bar even in the best hours of an excavator', async ({ page, sandbox }) => {
    // 640 is above the excavator's target of 550, so the bar outgrows the target and could leave
    // no room for its number.
    const data = [{ time: '06.00', prod: 640 }];
    sandbox.reply(`GET ${publicApi}/prodByHourly`, (c) => c.json([{ cn: 'EX1251', model: 'PC1250-8R', data }]));
    await pickMoment(page, 'Tanggal', '2026-02-28');
    await button(page, 'Show Loaders').click();
    await button(page, 'EX1251-PC1250-8R').click();
    const chart = page.getByRole('img', { name: /target 550: 06 640$/ });
    const value = await chart.getByText('640').boundingBox();
    const bar = await chart.locator('path').first().boundingBox();
    // Coordinates grow downwards, so the lower edge of the number must not lie below the top of
    // the bar.
    expect((value?.y ?? 0) + (value?.height ?? 0)).toBeLessThanOrEqual(bar?.y ?? 0);
  });

  test('never adds up shifts of two days, and lists no excavators of another', async ({ page, sandbox }) => {
    await button(page, 'Show Loaders').click();
    await expect(button(page, 'EX2041-PC2000-8')).toBeVisible();
    // The list of excavators fails for the new day while the shifts still load, so the fleet's
    // chart stays and the alert is about the list.
    sandbox.reply(`GET ${publicApi}/prodByHourly`, (c) => c.text('oops', 502));
    await pickMoment(page, 'Tanggal', '2026-02-28');
    await confirmAlert(page, 'NO DATA!!');
    await expect(fleet(page)).toBeVisible();
    await button(page, 'Show Loaders').click();
    // Proves that the list is open, so the missing excavator is really absent and not merely
    // folded away.
    await expect(button(page, 'Hide Loaders')).toBeVisible();
    await expect(button(page, 'EX2041-PC2000-8')).toBeHidden();

    // Shift 1 succeeds and shift 2 fails. The page must then say NO DATA, as half a day would pass
    // for a whole one.
    sandbox.reply(shifts, (c, next) => (c.req.query('shift') === '2' ? c.text('oops', 502) : next()));
    await pickMoment(page, 'Tanggal', '2026-02-27');
    await confirmAlert(page, 'NO DATA!!');
    await expect(page.getByText('NO DATA', { exact: true })).toBeVisible();

    // Empty lists with a good status are treated like a failure: the same alert and no chart.
    sandbox.reply(shifts, (c) => c.json([]));
    await pickMoment(page, 'Tanggal', '2026-02-27');
    await confirmAlert(page, 'NO DATA!!');
    await expect(button(page, 'Show Loaders')).toBeVisible();
    await expect(page.getByText('NO DATA', { exact: true })).toBeVisible();
  });
});

for (const [route, day] of [
  ['HourlyProd', '2026-03-03'],
  ['HourlyProdAll', '2026-03-02'],
] as const)
  test(`${route} opens on the right day after a night`, async ({ page, open }) => {
    await open({ nrp: '12345' });
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
    // Set after the app has started, so the page has to work out its day when it opens. At 05:30,
    // before the working day begins at six, the operator gets the calendar day, 3 March, and the
    // fleet the day before.
    await page.clock.setFixedTime(new Date('2026-03-03T05:30:00+07:00'));
    await openPage(page, route);
    await expect(button(page, `Tanggal, ${day}`)).toBeVisible();
  });

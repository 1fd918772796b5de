/*
 * Checks the waterfall chart that leads from planned to actual production, with its choice of
 * days, pit and base. Changing the base reworks figures already there, while choosing a pit or
 * pressing Load asks for a new report. The list of pits comes from a request of its own, so tests
 * hold back or fail either one to see that the other still works.
 */
import type { Page } from '@playwright/test';
import { button, expect, heldBack, openPage, pickMoment, publicApi, test } from '../journey.ts';

const report = 'https://gainloss.tvo-vuk.alt/v7/gain-loss/overburden/summary/report';
const chart = (page: Page) => page.getByRole('img', { name: /^PLAN/ });
const pit = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });

test('from the home page to the biggest loss of last night, by pit and on both bases', async ({
  page,
  open,
  sandbox,
}) => {
  const asked = () => sandbox.received.filter(({ url }) => /formGainLossOb|gain-loss/.test(url));
  await open({ nrp: '35118' });
  await button(page, 'Waterfall').click();
  await expect(chart(page)).toHaveAccessibleName(/^PLAN 105,840.0, Rain -[\d,.]+, .*ACTUAL [\d,.]+$/);
  await expect(pit(page, 'ALL')).toBeChecked();
  await expect.poll(() => asked().length).toBe(3);
  const [start, end] = ['startDate=2026-03-01', 'endDate=2026-03-01'];
  // Sorted, because the pits and the reports are not asked for in a fixed order. The same report
  // is expected twice; the third test holds back such a second one after releasing the pits.
  expect(
    asked()
      .map(({ url, body }) => url + body)
      .sort(),
  ).toEqual([
    `${publicApi}/v6/formGainLossOb{"start":"2026-03-01","end":"2026-03-01"}`,
    ...Array(2).fill(`${report}?${start}&${end}&pit=All&flag=All`),
  ]);

  const whole = await chart(page).getAttribute('aria-label');
  await page.getByRole('radio', { name: 'BASE ON WH' }).click();
  await expect(chart(page)).not.toHaveAccessibleName(whole ?? '');
  // The figures changed but the count did not, so the other base is worked out from the report at
  // hand.
  expect(asked()).toHaveLength(3);

  await pit(page, 'PIT UTARA').click();
  await expect(pit(page, 'PIT UTARA')).toBeChecked();
  // The fourth request, at index 3, belongs to the pit. Its label is in capitals, but the name
  // goes out as Pit Utara with the space encoded.
  expect(asked()[3]?.url).toBe(`${report}?${start}&${end}&pit=Pit%20Utara&flag=All`);
  await expect(page.getByRole('radio', { name: 'BASE ON WH' })).toBeChecked();
  const production = page.getByRole('table', { name: 'MAIN' }).getByRole('row', { name: 'PRODUCTION' });
  await expect(production).toBeVisible();
});

test('a chart that outlives a failure says of which days it is', async ({ page, open, sandbox }) => {
  await open({ nrp: '20871' });
  await openPage(page, 'Waterfall');
  await expect(chart(page)).toBeVisible();
  const figures = (await chart(page).getAttribute('aria-label')) ?? '';
  await pickMoment(page, 'Dari, 2026-03-01', '2026-02-23');
  // This note appears once the chosen days differ from those of the chart, and must stay until a
  // load succeeds.
  const days = page.getByText('Data 2026-03-01');
  await expect(days).toBeVisible();

  sandbox.reply(`GET ${report}`, (c) => c.json({}, 500));
  // The wait is set up before the press and awaited after it. Without it, the check for a hidden
  // dialog could pass before the load had even begun.
  const failure = page.waitForResponse(/gain-loss/);
  await button(page, 'Load').click();
  await failure;
  await expect(page.getByRole('dialog', { name: 'fetching data' })).toBeHidden();
  await expect(chart(page)).toHaveAccessibleName(figures);
  await expect(days).toBeVisible();

  // Passing the request on takes back the scripted failure, so the sandbox's usual report answers
  // again.
  sandbox.reply(`GET ${report}`, (_, next) => next());
  await button(page, 'Load').click();
  await expect(days).toBeHidden();
  // 23 February to 1 March are 7 days, both ends included, and 7 × 105,840 = 740,880.
  await expect(chart(page)).toHaveAccessibleName(/^PLAN 740,880/);

  // A report with no hours in it leaves the pit selected but draws no chart.
  sandbox.reply(`GET ${report}`, (c) => c.json({ data: { fleet: { main: { mohh: 0 } } } }));
  await pit(page, 'PIT TENGAH').click();
  await expect(pit(page, 'PIT TENGAH')).toBeChecked();
  await expect(chart(page)).toBeHidden();
});

test("the first report doesn't wait for the pits, nor they for it", async ({ page, open, sandbox }) => {
  const pits = heldBack();
  sandbox.reply(`POST ${publicApi}/v6/formGainLossOb`, pits.handler);
  await open({ nrp: '20871' });
  await openPage(page, 'Waterfall');
  await expect(chart(page)).toBeVisible();
  const second = heldBack();
  sandbox.reply(`GET ${report}`, second.handler);
  // With the pits released and the next report still held, the page must show the pits without
  // covering itself with the loading dialog.
  pits.release();
  await expect(pit(page, 'ALL')).toBeChecked();
  await expect(page.getByRole('dialog', { name: 'fetching data' })).toBeHidden();
  second.release();
});

test("a year's production stands whole on a narrow phone", async ({ page, open }) => {
  await page.setViewportSize({ width: 360, height: 800 });
  await open({ nrp: '20871' });
  await openPage(page, 'Waterfall');
  await pickMoment(page, 'Dari, 2026-03-01', '2025-03-01');
  await button(page, 'Load').click();
  // 1 March 2025 to 1 March 2026 are 366 days with both ends, and 366 × 105,840 = 38,737,440. A
  // height below 20 pixels means that this long number has not wrapped onto a second line.
  const plan = page.getByRole('cell', { name: '38,737,440' });
  await expect.poll(async () => (await plan.boundingBox())?.height).toBeLessThan(20);
});

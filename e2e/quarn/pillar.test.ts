/*
 * Checks the ProdtyPillar page, which builds four charts from three reports: payloads, speed and
 * empty-stop. The three count as one set, so nothing is drawn while one is outstanding, and one
 * failure leaves the former set standing. Opening the page loads the current day, and Reload loads
 * the picked days. Each test sets its replies before the step that sends the requests.
 */
import { button, confirmAlert, expect, heldBack, openPage, pickMoment, test } from '../journey.ts';

const reports = 'https://device-reports.tvo-vuk.alt/v1/operations/reports/devices/productions';

/**
 * The cycles 2 and 6 make up the total of 8, hence 25.0 % and 75.0 %. The values are of unknown
 * type because a payload may also come as a string, such as '2.76'.
 */
const reportOf = (average: number, values: unknown[]) => ({
  data: {
    total: 8,
    average,
    range: {
      data: [
        { label: '< 100', cycle: 2 },
        { label: '> 100', cycle: 6 },
      ],
    },
    trend: { data: values.map((payload) => ({ payload })) },
  },
});

test.beforeEach(({ open }) => open({ nrp: '20871' }));

test('payloads, speed and standing time are shown once all three are there', async ({ page, sandbox }) => {
  const last = heldBack((c) => c.json(reportOf(1.76, ['2.76', 1.5])));
  sandbox.reply(`GET ${reports}/payloads`, (c) => c.json(reportOf(104.3, [98.76, 107])));
  sandbox.reply(`GET ${reports}/speed`, (c) => c.json(reportOf(21, [21.9, 20])));
  sandbox.reply(`GET ${reports}/empty-stop`, last.handler);
  // The day is worked out when the page opens: the requests name 2026-03-03, while the next test,
  // which leaves the clock alone, gets 2026-03-02.
  await page.clock.setFixedTime('2026-03-03T05:30:00+07:00'); // the application has been running overnight
  await openPage(page, 'ProdtyPillar');
  const asked = () => sandbox.received.map(({ url }) => url).filter((url) => url.startsWith(reports));
  const query = '?startedAt=2026-03-03&endedAt=2026-03-03';
  await expect.poll(asked).toEqual(['payloads', 'speed', 'empty-stop'].map((name) => `${reports}/${name}${query}`));
  await expect(page.getByText('NO DATA')).toBeVisible();

  last.release();
  await expect(page.getByRole('img', { name: 'Payload distribution: < 100 25.0 %, > 100 75.0 %' })).toBeVisible();
  await expect(page.getByText('8 cycle')).toBeVisible();
  // Payload and speed values lose their decimals without rounding, 98.76 to 98 and 21.9 to 21,
  // whereas standing times are rounded to one decimal, 2.76 to 2.8 and the average 1.76 to 1.8. An
  // average of 104.3 under the target 105 has one colour, a speed equal to its target the other.
  for (const [values, average, color] of [
    ['PAYLOAD: 98, 107; target 105', 'avg 104.3 tons', 'rgb(18, 137, 167)'],
    ['SPEED: 21, 20; target 21', 'avg 21 km/hr', 'rgb(238, 90, 36)'],
    ['EST: 2.8, 1.5; target 1.8', 'avg 1.8 min', 'rgb(238, 90, 36)'],
  ] as const) {
    await expect(page.getByRole('img', { name: values })).toBeVisible();
    await expect(page.getByText(average)).toHaveCSS('color', color);
  }
});

test('a failed step keeps the former three, which then name their days', async ({ page, sandbox }) => {
  await openPage(page, 'ProdtyPillar');
  const charts = page.getByRole('img', { name: /^(Payload distribution|PAYLOAD|SPEED|EST): / });
  await expect(charts).toHaveCount(4);
  const labels = () => charts.evaluateAll((all) => all.map((chart) => chart.ariaLabel));
  const before = await labels();
  const days = page.getByText('Data 2026-03-02');

  await pickMoment(page, 'Dari, 2026-03-02', '2026-02-23');
  await expect(days).toBeVisible();
  sandbox.reply(`GET ${reports}/speed`, (c) => c.text('oops', 502));
  await button(page, 'Reload').click();
  await confirmAlert(page, 'NO DATA!!');
  // Only speed failed, but the other charts must not move on alone to the new days.
  expect(await labels()).toEqual(before);
  await expect(days).toBeVisible();

  sandbox.reply(`GET ${reports}/speed`, (_, next) => next());
  await button(page, 'Reload').click();
  await expect(days).toBeHidden();
  // From 2026-02-23 to 2026-03-02 there are 8 days. A label separates its values by commas, so 8
  // values give 8 parts.
  expect((await labels())[1]?.split(',')).toHaveLength(8);
});

// With a total of 0 and no average, a careless division or a missing field would show up as NaN or
// undefined.
test('reports without lists or cycles leave empty charts', async ({ page, sandbox }) => {
  for (const name of ['payloads', 'speed', 'empty-stop'])
    sandbox.reply(`GET ${reports}/${name}`, (c) => c.json({ data: { total: 0 } }));
  await openPage(page, 'ProdtyPillar');
  await expect(page.getByText('0 cycle')).toBeVisible();
  await expect(page.getByText('avg - tons')).toBeVisible();
  await expect(page.getByText(/NaN|undefined/)).toHaveCount(0);
});

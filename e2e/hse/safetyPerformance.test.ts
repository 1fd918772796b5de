/*
 * Checks how the safety performance page turns two tapped days into one request, and the answer
 * into a chart and a table. The helper days lists the query of each request so far, so its length
 * shows whether a tap has asked for anything.
 */
import { button, expect, openPage, pressBack, test } from '../journey.ts';

const figures = 'https://safety.tvo-haz.alt/v1/safety/performance';
const incident = {
  nearMiss: 3,
  propertyDamage: 1,
  fireCase: 0,
  firstAidInjury: 0,
  medicalTreatmentInjury: 0,
  lostTimeInjury: 0,
  fatality: 0,
};
const performance = { planAfr: 0.3571428, totalAfr: 4, totalTifr: 16.2 };
const january = {
  month: 'January',
  year: 2026,
  dataAvailable: true,
  manpower: { regularWorkingHour: 1234567.4, extraWorkingHour: 0, totalWorkingHour: 1234567.4 },
  incident,
  performance,
};

test('two days ask for their months, and a third begins anew', async ({ page, open, sandbox }) => {
  const days = () => sandbox.received.flatMap(({ url }) => (url.startsWith(figures) ? [url.split('?')[1]] : []));
  // February says it has no data and is left out; March has neither year nor figures, yet keeps
  // its place with 0.
  const data = [
    january,
    { ...january, month: 'February', dataAvailable: false },
    { month: 'March', dataAvailable: true },
  ];
  sandbox.reply(`GET ${figures}`, (c) => c.json({ data }));
  await open({ nrp: '20871' });
  await openPage(page, 'SafetyPerformance');
  await expect(page.getByRole('cell')).toHaveCount(0);

  await button(page, 'Pilih Range Date').click();
  await button(page, 'Jumat, 6 Mar 2026').click();
  // Three steps back lead from March to December; the end of the range was tapped first.
  for (const _ of [1, 2, 3]) await button(page, 'Bulan sebelumnya').click();
  await button(page, 'Rabu, 31 Des 2025').click();
  await pressBack(page);
  await expect(button(page, 'Wed Dec 31 2025 ~ Fri Mar 06 2026')).toBeVisible();
  expect(days()).toEqual(['startDate=2025-12-31&endDate=2026-03-06']);
  await expect(page.getByRole('img', { name: 'January 2026: 4, March : 0' })).toBeVisible();
  // Row 0 is the heading. Cells are read without gaps, and hours are rounded: 1234567.4 becomes
  // 1,234,567.
  await expect(page.getByRole('row').nth(1)).toHaveText(
    ['Jan 2026', '1,234,567', 0, '1,234,567', 3, 1, 0, 0, 0, 0, 0, 4, 0.3571428, 4, 16.2].join(''),
  );

  sandbox.reply(`GET ${figures}`, (c) => c.json({}, 500));
  await button(page, 'Wed Dec 31 2025 ~ Fri Mar 06 2026').click();
  await button(page, 'Sabtu, 7 Mar 2026').click();
  await button(page, 'Tutup').click();
  await expect(button(page, 'Pilih Range Date')).toBeVisible();
  expect(days()).toHaveLength(1);
  await button(page, 'Pilih Range Date').click();
  // The same day again completes a range of one day. Its request fails, and the heading, January
  // and March remain.
  await button(page, 'Sabtu, 7 Mar 2026, dipilih').click();
  await expect.poll(days).toHaveLength(2);
  await button(page, 'Tutup').click();
  await expect(page.getByRole('row')).toHaveCount(3);
});

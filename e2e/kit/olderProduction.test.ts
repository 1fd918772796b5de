/*
 * Checks that the older production charts tell their steps in the accessible name of the image,
 * from plan to actual, and that their controls respond.
 */
import { expect, test } from '../journey.ts';

test('the older analyses tell the steps from plan to actual, and their pages load', async ({ page, sandbox }) => {
  await page.goto(`${sandbox.address}/kit/olderproduction`);
  // Exact, because GainLossChart is also the tail of EwhGainLossChart.
  const part = (name: string) => page.getByRole('region', { name, exact: true });
  // Most patterns leave the figures open and fix the order of the steps and the sign of the
  // losses; the EWH chart has its totals spelled out.
  for (const [name, label] of [
    ['ShortedGainChart', /^PLAN [\d.]+, .*DOWNTIME -?[\d.]+, .*ACTUAL [\d.]+$/],
    ['GainLossChart', /^PLAN [\d.]+, Rain -[\d.]+, .*ACT [\d.]+$/],
    ['EwhGainLossChart', /^PLAN EWH 15.2, ADD FLEET EWH 1.6, .*ACTUAL EWH 16.26$/],
    ['WaterfallChart', /^PLAN [\d.]+, Rain -[\d.]+, .*ACT [\d.]+$/],
    ['WaterfallScreen', /^PLAN [\d.]+, Rain -[\d.]+, .*ACT [\d.]+$/],
  ] as const)
    await expect(part(name).getByRole('img', { name: label })).toBeVisible();

  await part('EwhGainLossChart').getByRole('button', { name: 'WH' }).click();
  // Switching to WH changes the actual figure from 16.26 to 15.77.
  await expect(part('EwhGainLossChart').getByRole('img', { name: /ACTUAL EWH 15.77$/ })).toBeVisible();
  await part('GainLossScreen').getByRole('radio', { name: 'PIT UTARA' }).click();
  await expect(part('GainLossScreen')).toContainText('CHART');
});

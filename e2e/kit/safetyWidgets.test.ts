/*
 * Checks the safety dashboard and its menu on one demo page. Tiles show how much of each plan is
 * done, coloured by how far it has come, and a press on a tile of either kind reports its route in
 * the status line.
 */
import { expect, test } from '../journey.ts';

test('the dashboard shows each plan with what has been done of it, and leads to the reports', async ({
  page,
  sandbox,
}) => {
  await page.goto(`${sandbox.address}/kit/safetywidgets`);
  const tiles = (period: string) => page.getByRole('region', { name: `SapDashboard: ${period}` }).getByRole('button');
  // A list of texts fixes the number and the order of the tiles as well. More than planned is
  // shown as it is, like the 150% here.
  await expect(tiles('year')).toHaveText([
    '80%WU Call',
    '150%Meeting',
    '0%Inspeksi',
    '90%Observasi',
    '58%Counseling',
    '75%TTA',
    '33%P_Kritis',
    '95%KTA',
    '98%ATR',
  ]);
  const colorOf = (percentage: string) =>
    page
      .getByText(percentage, { exact: true })
      .first()
      .evaluate((text) => getComputedStyle(text).color);
  // Three colours for three levels: 95% is black, 80% has a second colour and 75% a third, so one
  // border lies between 75 and 80.
  expect(await Promise.all(['95%', '80%', '75%'].map(colorOf))).toEqual([
    'rgb(0, 0, 0)',
    'rgb(0, 98, 102)',
    'rgb(179, 57, 57)',
  ]);
  await expect(tiles('month')).toHaveText(['0%ATR']);
  // The click needs a single match, which the line above has made certain.
  await tiles('month').click();
  await expect(page.getByRole('status')).toHaveText('navigate Absensi');
});

test('the menu closes and opens the page of the tile', async ({ page, sandbox }) => {
  await page.goto(`${sandbox.address}/kit/safetywidgets`);
  const menu = page.getByRole('dialog', { name: 'SAP' });
  // Route names do not follow from the labels: Couching & Counseling leads to Coaching.
  for (const [tile, route] of [
    ['Saya Peduli', 'SayaPeduli'],
    ['Couching & Counseling', 'Coaching'],
  ] as const) {
    await page.getByRole('button', { name: 'SAP', exact: true }).click();
    await expect(menu.getByRole('button')).toHaveCount(9);
    await menu.getByRole('button', { name: tile }).click();
    await expect(menu).toBeHidden();
    await expect(page.getByRole('status')).toHaveText(`navigate ${route}`);
  }
});

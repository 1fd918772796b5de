/*
 * Checks the check-in history of a unit operator on the home page. The first test opens an entry
 * and looks at the parking dialog before and after the unit's status arrives; the second feeds the
 * list empty and malformed data.
 */
import { expect, heldBack, publicApi, test } from '../journey.ts';

const homeScreen = `GET ${publicApi}/homeScreen`;

test('an open entry of the check-in history tells where the unit is parked, a closed one takes no press', async ({
  page,
  open,
  sandbox,
}) => {
  // Holding the status back shows that the parking place comes from data already loaded, while the
  // dialog's heading waits for this answer.
  const { handler, release } = heldBack();
  sandbox.reply(`GET ${publicApi}/status/18230`, handler);
  await open({ nrp: '18230' });
  await page.getByRole('button', { name: /^EX2041/ }).click();
  const dialog = page.getByRole('dialog', { name: 'Last Parking Location' });
  await expect(dialog).toContainText('Parkir Utara');
  await expect(dialog.getByRole('heading')).toBeHidden(); // it will name the unit
  release();
  await expect(dialog).toContainText('DT4021');
  await dialog.getByRole('button', { name: 'OK' }).click();
  await expect(dialog).toBeHidden();
  await expect(page.getByText('EX2038')).toBeVisible();
  await expect(page.getByRole('button', { name: /^EX2038/ })).toHaveCount(0);
});

test('a history without entries says so, and odd ones do no harm', async ({ page, open, sandbox }) => {
  sandbox.reply(homeScreen, (c) => c.json({ oprData: { history: null } }));
  await open({ nrp: '18230' });
  await expect(page.getByText('No Operating History')).toBeVisible();
  // The null and the 7 must not break the list. An entry without a unit goes by its date, and one
  // with nothing but a unit is still shown.
  const history = [null, 7, { unit: null, created_date: { date: '2026-03-01' }, status: '0' }, { unit: 'EX1' }];
  sandbox.reply(homeScreen, (c) => c.json({ oprData: { history } }));
  await page.evaluate('app.getState().getOprData()');
  await expect(page.getByRole('button', { name: '2026-03-01' })).toBeVisible();
  await expect(page.getByText('EX1')).toBeVisible();
});

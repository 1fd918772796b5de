/*
 * Picks a time and a day in the kit's dialogs, by confirming and by cancelling, and compares how a
 * loading and a disabled button take a press.
 */
import { expect, test } from '../journey.ts';

test('a time and a day are picked by keyboard, within bounds, or left as they were', async ({ page, sandbox }) => {
  await page.goto(`${sandbox.address}/kit/widgets`);
  await page.getByRole('button', { name: '5:30' }).click();
  await page.getByLabel('Pilih jam').fill('07:05');
  await page.keyboard.press('Enter');
  // The button writes hours and minutes without leading zeros, so 07:05 reads 7:5.
  const time = page.getByRole('button', { name: '7:5' });
  await time.click();
  await page.getByLabel('Pilih jam').fill('09:00');
  await page.keyboard.press('Escape');
  // Finding the button by its old name also shows that Escape discarded 09:00.
  await expect(time).toBeFocused();

  await page.getByRole('button', { name: 'Pilih hari' }).click();
  const day = page.getByLabel('Pilih tanggal');
  const confirm = page.getByRole('dialog').getByRole('button', { name: 'OK' });
  await expect(day).toHaveValue('2026-03-02');
  // This day lies past the upper bound, so OK leaves the dialog open; one day earlier is accepted.
  await day.fill('2026-03-04');
  await confirm.click();
  await expect(day).toBeVisible();
  await day.fill('2026-03-03');
  await confirm.click();
  await expect(page.getByRole('status')).toHaveText('2026-03-03 05:30');
});

test('a button that is loading still counts presses, a disabled one does not', async ({ page, sandbox }) => {
  await page.goto(`${sandbox.address}/kit/widgets`);
  await page.getByRole('button', { name: 'Memuat' }).click();
  // Without force, Playwright would wait for the button to become enabled. The status must still
  // be that of the press before.
  await page.getByRole('button', { name: 'Simpan' }).click({ force: true });
  await expect(page.getByRole('status')).toHaveText('onPress while loading');
});

/*
 * Runs the snackbar demo on a fake clock, to show that a message closed early takes nothing off
 * the time of the next one.
 */
import { expect, test } from '../journey.ts';

test('a snackbar leaves after its own time, whatever came before', async ({ page, sandbox }) => {
  await page.clock.install();
  await page.goto(`${sandbox.address}/kit/feedback`);
  const show = page.getByRole('button', { name: 'Di bawah' });
  const message = page.getByRole('alert');
  await show.click();
  await page.clock.runFor(2000);
  await page.getByRole('button', { name: 'Tutup' }).click();
  await expect(message).toBeHidden();

  // A timer left over from the first message would be 4500 ms old at the check below, and might
  // have hidden this second one.
  await show.click();
  await page.clock.runFor(2500);
  await expect(message).toBeVisible();
  await page.getByRole('button', { name: '5 detik' }).click();
  await page.clock.runFor(5100);
  await expect(message).toBeVisible(); // on its way out
  await page.clock.runFor(200);
  await expect(message).toBeHidden();
});

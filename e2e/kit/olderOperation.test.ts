/*
 * Tests the older start dialog of a unit, from the complaints about its input to the request it
 * sends, and the buttons around it. Replies of the sandbox are swapped or held back to see what
 * the dialog does while a request is under way and after it has failed. What was sent is read from
 * the sandbox's list of received requests, whose order matters.
 */
import type { Page } from '@playwright/test';
import { choose, confirmAlert, expect, heldBack, publicApi, test } from '../journey.ts';

const dialogOf = (page: Page) => page.getByRole('dialog', { name: 'START OPERASI' });

test.beforeEach(async ({ page, sandbox }) => {
  await page.goto(`${sandbox.address}/kit/olderoperation`);
});

/**
 * The order counts: a fresh dialog has no field for the reading yet, so the activities are chosen
 * first.
 */
async function fillStart(page: Page, [activity, subActivity, reading]: [string, string, string]) {
  await choose(page, 'Activity', activity);
  await choose(page, 'Sub Activity', subActivity);
  await dialogOf(page).getByPlaceholder('HM Start ').fill(reading);
}

test('a unit starts with an activity and a reading near its last one', async ({ page, sandbox }) => {
  await page.getByRole('button', { name: 'Ganti aktivitas' }).click();
  const dialog = dialogOf(page);
  const kirim = dialog.getByRole('button', { name: 'Kirim' });
  await kirim.click();
  await confirmAlert(page, 'Oops!', 'Lengkapi isian.');

  // The upper limit lies between this reading and the next: 18750,5 is refused, and 18750,4, a
  // tenth less, goes through.
  await fillStart(page, ['SUPPORT', 'Antar Jemput Karyawan', '18750,5']);
  await kirim.click();
  await confirmAlert(page, 'Invalid KM !10');
  await dialog.getByPlaceholder('HM Start ').fill('18750,4');
  await kirim.click();
  await expect(dialog).toBeHidden();
  await confirmAlert(page, 'HM Start"18750.4"Data berhasil Disimpan !');
  // The place of the PUT in the list is kept, so that the poll below can leave out whatever was
  // requested before it.
  const sent = sandbox.received.findIndex(({ method }) => method === 'PUT');
  expect(sandbox.received[sent]?.url).toBe(`${publicApi}/hmStart`);
  // The comma that was typed has become a point, the reading travels as a string, and the activity
  // goes as a code instead of its label.
  expect(sandbox.received[sent]?.body).toBe('{"nrp":"18230","unit":"DT4021","hm":"18750.4","activity":"SP10"}');
  // The status may have been read before the start as well, so just the requests from the PUT
  // onwards count as reading it again.
  await expect
    .poll(() => sandbox.received.slice(sent).some(({ url }) => url === `${publicApi}/status/18230`))
    .toBe(true);

  await page.getByRole('button', { name: 'Ganti aktivitas' }).click();
  // With exact naming the button is called Activity alone, so no earlier choice is left on it.
  await expect(dialog.getByRole('button', { name: 'Activity', exact: true })).toBeVisible();
  await expect(dialog.getByPlaceholder('HM Start ')).toBeHidden();
  await dialog.getByRole('button', { name: 'Tutup' }).click();
  await expect(dialog).toBeHidden();
});

test('a start that fails is told, though its dialog has closed', async ({ page, sandbox }) => {
  // This refusal comes with HTTP status 200; the app has to see from the body that nothing was
  // saved, and show its text.
  const refusal = heldBack((c) => c.json({ kode: 0, hasil: 'HM sudah ada' }));
  sandbox.reply(`PUT ${publicApi}/hmStart`, refusal.handler);
  const open = () => page.getByRole('button', { name: 'Mulai operasi' }).click();
  const kirim = dialogOf(page).getByRole('button', { name: 'Kirim' });
  await open();
  await fillStart(page, ['LOAD & HAUL', 'Loading OB', '18251']);
  await kirim.click();
  // The dialog closes on sending, before any answer. Opened again meanwhile, it must not send a
  // second start, so its button stays disabled until the first is settled.
  await open();
  await expect(kirim).toBeDisabled();
  refusal.release();
  await confirmAlert(page, 'HM sudah ada');

  sandbox.reply(`PUT ${publicApi}/hmStart`, (c) => c.json({}, 500));
  // The dialog opened during the first request is still there, so it is filled in without another
  // opening.
  await fillStart(page, ['LOAD & HAUL', 'Loading OB', '18251']);
  await kirim.click();
  await confirmAlert(page, 'Data gagal dikirim !', 'Terjadi kesalahan !! ');
});

test('the pulsing button leads on, and the confirmation only closes', async ({ page }) => {
  await expect(page.getByRole('button', { name: 'Checkin' })).toBeDisabled();
  // The choice turns the disabled check-in button into one that leads to a change of activity.
  await page.getByRole('radio', { name: 'Unit berjalan' }).click();
  await page.getByRole('button', { name: 'Change Activity' }).click();
  await expect(page.getByRole('status')).toHaveText('onKeyPress ChangeAct');

  // Both answers close the question.
  for (const answer of ['Ok', 'Cancel']) {
    await page.getByRole('button', { name: 'Simpan persetujuan' }).click();
    const question = page.getByRole('dialog', { name: 'Anda akan menyimpan persetujuan ini ?' });
    await question.getByRole('button', { name: answer }).click();
    await expect(question).toBeHidden();
  }
});

/*
 * Follows one unit, DT4003, through a whole working day in a single test. Each step builds on what
 * the sandbox has kept from the one before, so the steps can't be reordered and the hour meter
 * readings have to rise: 12704, 12706, 12709.5. At the end a second operator signs in and must
 * find the parking place and the last reading left by the first.
 */
import { button, choose, confirmAlert, expect, expectPage, openPage, test } from '../journey.ts';
import { answer, fillIn, pickUnit, reading } from './startUnit.ts';

test('a unit is started, moved on, reported and parked, and the next operator finds it there', async ({
  page,
  sandbox,
  open,
}) => {
  const { site } = sandbox;
  // Matches the whole label, so that a field isn't confused with another whose label merely
  // contains the same words.
  const textbox = (name: string) => page.getByRole('textbox', { name, exact: true });
  const openEntry = async (entry: string) => {
    await page.getByRole('tab', { name: 'ADM & OPR' }).click();
    await page.getByRole('button', { name: entry }).click();
  };
  site.checkIn('12345');
  await open({ nrp: '12345' });
  await openEntry('Memulai Operasi');
  await fillIn(page);
  await answer(page);
  await button(page, 'Kirim P2H').click();
  await confirmAlert(page, 'P2H berhasil disimpan !');

  await page.getByRole('tab', { name: 'Home' }).click();
  await button(page, 'Change Activity').click();
  await choose(page, 'Activity', 'COAL HAULING');
  await choose(page, 'Sub Activity', 'Hauling Coal ROM - Crusher');
  await textbox('Perkiraan HM Sekarang').fill('12704');
  await button(page, 'Kirim').click();
  await confirmAlert(page, 'Data berhasil disimpan !!', 'Successfully');

  await openEntry('Minta Perbaikan');
  // The menu entry has the same name as the button on the page it opened, so the last match is
  // taken.
  await page.getByRole('button', { name: 'Minta Perbaikan' }).last().click();
  await button(page, 'Hauling KM 4').click();
  await textbox('Deskripsi kerusakan').fill('Ban bocor');
  await textbox('HM Breakdown').fill('12706');
  await button(page, 'Confirm').click();
  await confirmAlert(page, 'Permintaan perbaikan terkirim');
  await expect(page.getByText('DT4003 at Hauling KM 4')).toBeVisible();
  await button(page, 'Kembali').click();

  await openEntry('Selesai Operasi');
  await textbox('Hourmeter').fill('12709.5');
  await textbox('Lokasi Parkir').fill('Bengkel, baris 2');
  await button(page, 'Kirim').click();
  await confirmAlert(page, 'Success');
  await expectPage(page, 'AdmOprTab');
  await expect(page.getByRole('button', { name: 'Memulai Operasi' })).toBeVisible();

  site.checkIn('20871');
  // Leaves the first operator's page before the app is opened for the second.
  await page.goto('about:blank');
  await open({ nrp: '20871' });
  await openPage(page, 'StartOpr');
  await pickUnit(page, 'DT4003');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Bengkel, baris 2')).toBeVisible();
  // Just 0.1 below the reading at parking, so it is refused. The range starts at 12709.5 and ends
  // 200 higher, at 12909.5.
  await reading(page).fill('12709.4');
  await expect(page.getByRole('alert')).toHaveText('HM/KM Start: 12709.5 – 12909.5');
});

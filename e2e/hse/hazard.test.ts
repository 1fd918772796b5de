/*
 * Plays through the hazard report form, from choosing a department to the stored report. `fillIn`
 * completes everything but the photo, and the tests add the photo, submit, and compare the alerts
 * and the requests received by the sandbox. Replies held back with `heldBack` keep a request
 * pending until `release` is called, which lets a test act in between. The second test leaves the
 * form during such a wait, the third changes the department.
 */
import type { Page } from '@playwright/test';
import {
  addPhoto,
  button,
  choose,
  confirmAlert,
  expect,
  expectPage,
  heldBack,
  localApi,
  openPage,
  partsOf,
  pressBack,
  publicApi,
  test,
} from '../journey.ts';

async function fillIn(page: Page) {
  // The department comes first: the tests find the location field hidden until one is chosen, and
  // the people offered as PIC are loaded per department.
  await choose(page, 'Kepada Dept', 'Plant / Workshop');
  await choose(page, 'Lokasi', 'Workshop');
  await page.getByPlaceholder('Isikan lokasi kejadian').fill('Bay 3');
  await choose(page, 'Kategori', 'Tangga / handrail');
  await page.getByPlaceholder('Kodisi atau tidakan').fill('Anak tangga retak');
  await choose(page, 'PIC', 'Yohanes Tandi');
  await choose(page, 'Kode Bahaya', 'Medium');
  // The option is picked by its full word, but the field then shows the code M, which is also what
  // gets sent as `kode=M`.
  await expect(button(page, 'Kode Bahaya, M')).toBeVisible();
  await page.getByPlaceholder('Tindakan Perbaikan').fill('Tangga ditutup');
  // Submit stays hidden until the status, the last field, is chosen.
  await expect(button(page, 'Submit')).toBeHidden();
  await choose(page, 'Status', 'Open');
}

test('a hazard goes with its photo to whoever has to remove it, once', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345', isPublicNetwork: false });
  await openPage(page, 'Hazard');
  await expect(button(page, 'Lokasi')).toBeHidden();
  await fillIn(page);
  // All fields are filled but the photo is missing, so this press must end in the alert and send
  // nothing.
  await button(page, 'Submit').click();
  await confirmAlert(page, 'Oops!', 'Lengkapi isian.');
  await addPhoto(page, 'Unggah Bukti');

  const sending = `${localApi}/hazard`;
  sandbox.reply(`POST ${sending}`, (c) => c.json({ message: 'Server sibuk' }, 500));
  await button(page, 'Submit').click();
  await confirmAlert(page, 'Oops!', '{"message":"Server sibuk","status":500}');
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${sending}`, handler);
  // The answer is still held back, so the second click falls into the time when the first request
  // is pending.
  await button(page, 'Submit').dblclick();
  release();
  await confirmAlert(page, 'Success', 'Laporan bahaya tersimpan');
  await expectPage(page, 'UnsafeActHistory');

  const sent = sandbox.received.filter(({ url }) => url === sending).map(({ body }) => partsOf(body));
  // Two requests are expected, the refused one and the accepted one, with equal contents. Had the
  // double click sent twice, there would be three.
  expect(sent).toEqual([sent[0], sent[0]]);
  expect(sent[0]).toBe(
    'nrp=12345 kta=32 lokasi=14 kode=M pic_dept=Plant / Workshop pic_nrp=21102 perbaikan=Tangga ditutup ' +
      'is_public=false evidence=image.jpg image/png detail=Bay 3 desk=Anak tangga retak status=Open',
  );
  expect(sandbox.site.hazards.filter(({ nrp }) => nrp === '12345')).toHaveLength(1);
});

test('a form that was left while it was being sent is ready for the next hazard', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'Hazard');
  await fillIn(page);
  await addPhoto(page, 'Unggah Bukti');
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${publicApi}/hazard`, handler);
  await button(page, 'Submit').click();
  await button(page, 'Kembali').click();
  await expectPage(page, 'UnsafeActHistory');
  // The answer arrives after the form was left, and its alert must still appear on the history
  // page.
  release();
  await confirmAlert(page, 'Success', 'Laporan bahaya tersimpan');
  await pressBack(page);
  await expectPage(page, 'Hazard');
  await expect(button(page, 'Lokasi')).toBeHidden();
  await fillIn(page);
});

test('only people of the chosen department can be put in charge', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  sandbox.reply(`GET ${publicApi}/hazardForm`, (c) => c.json({ message: 'Server sibuk' }, 500));
  await openPage(page, 'Hazard');
  await confirmAlert(page, 'Terjadi kesalahan: Server sibuk');
  await expect(button(page, 'Unggah Bukti')).toBeVisible();
  sandbox.reply(`GET ${publicApi}/hazardForm`, (_, next) => next());
  await button(page, 'Retry').click();
  await fillIn(page);

  // This list will fail, and only after another department has been chosen. Its error must neither
  // raise an alert nor disturb the list for SHE.
  const { handler, release } = heldBack((c) => c.json({ message: 'Terlambat' }, 500));
  sandbox.reply(`GET ${publicApi}/namaByDept/Produksi`, handler);
  await choose(page, 'Kepada Dept', 'Produksi');
  await choose(page, 'Kepada Dept', 'SHE');
  // Listening starts before the release so that the late response can't slip by unnoticed.
  const late = page.waitForResponse('**/namaByDept/Produksi');
  release();
  await late;
  // The bare label means that nobody is chosen: the person picked in `fillIn` went with the old
  // department.
  await expect(button(page, 'PIC')).toHaveAccessibleName('PIC');
  await choose(page, 'PIC', 'Lina Marlina');
  await expect(button(page, 'Kepada Dept, SHE')).toBeVisible();

  // The answer is a success without the list of people. It counts as an error, hides the location
  // field again and leaves the form incomplete, so Submit is refused below.
  sandbox.reply(`GET ${publicApi}/namaByDept/Engineering`, (c) => c.json({}));
  await choose(page, 'Kepada Dept', 'Engineering');
  await confirmAlert(page, 'PIC Error: Jawaban server tidak lengkap');
  await expect(button(page, 'Lokasi')).toBeHidden();
  await addPhoto(page, 'Unggah Bukti');
  await button(page, 'Submit').click();
  await confirmAlert(page, 'Oops!', 'Lengkapi isian.');
  await button(page, 'Kembali').click();
  await expectPage(page, 'UnsafeActHistory');
});

/*
 * Tests the accident report, which is posted to the head office as a form with several parts,
 * whichever network is chosen. `pick` handles every field that opens a searchable sheet, and
 * `describe` fills the kind, description and place on top of it. The first test sends a complete
 * report and compares the stored incident field by field. The second lets loading and sending fail
 * in several ways and checks that the entries survive until a report gets through.
 */
import type { Page } from '@playwright/test';
import { addPhoto, expect, expectPage, heldBack, openPage, pickMoment, publicApi, test } from '../journey.ts';

const headOffice = 'https://employee.tvo-ho.alt/tarvo-employee-api/api/cico/insiden';
const send = (page: Page) => page.getByRole('button', { name: 'KIRIM' });
/**
 * The first button of a group is the one that opens its sheet; a group may hold others, such as
 * the one that removes a person.
 */
const row = (page: Page, name: string) => page.getByRole('group', { name }).getByRole('button').first();
const sheetOf = (page: Page) => page.getByRole('dialog', { name: /^Pilih/ });
const message = (page: Page) => page.getByRole('alert');

/** Picks from the sheet that a field opens. */
async function pick(page: Page, field: ReturnType<typeof row>, search: string, option: string) {
  await field.click();
  const sheet = sheetOf(page);
  await sheet.getByRole('searchbox').fill(search);
  await sheet.getByRole('button', { name: option }).click();
  // The next `pick` looks for a sheet by the same name pattern, so the old one must be gone first.
  await expect(sheet).toBeHidden();
}

async function describe(page: Page) {
  await pick(page, page.getByRole('button', { name: 'Jenis Kejadian' }), 'NYARIS', 'Nyaris celaka');
  await page.getByRole('textbox', { name: 'Deskripsi Kejadian' }).fill('Ban pecah');
  await page.getByRole('textbox', { name: 'Detail Lokasi' }).fill('Tikungan');
}

test('an accident is reported to the head office, with a photo and all who were there', async ({
  page,
  sandbox,
  open,
}) => {
  await open({ nrp: '12345', isPublicNetwork: false });
  await page.getByRole('button', { name: 'SOS' }).click();
  await describe(page);
  // The description alone doesn't enable the button; the photo and the other details are still to
  // come.
  await expect(send(page)).toBeDisabled();

  await page.getByRole('button', { name: 'Unggah gambar di sini' }).click();
  // The file chooser event fires during the click, so the wait has to be set up beforehand.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Ambil Foto' }).click();
  await (await chooser).setFiles({ name: 'DCIM_1.png', mimeType: 'image/png', buffer: Buffer.from('photo') });
  await expect(sheetOf(page)).toBeHidden();
  await expect(page.getByRole('button', { name: 'Tanggal 2026-03-02' })).toBeVisible();
  await pickMoment(page, 'Tanggal', '2026-03-01');
  await pickMoment(page, 'Waktu', '23:50');

  const add = page.getByRole('button', { name: 'Tambah Pelaku / Korban' });
  await add.click();
  await add.click();
  // Three rows are open and all are empty. A person picked through row 3 lands in row 1, the first
  // free one, so the list has no gaps.
  await pick(page, row(page, 'Korban 3'), '18230', 'Agus Wijaya');
  await expect(row(page, 'Korban 1')).toContainText('Agus Wijaya');
  await pick(page, row(page, 'Korban 3'), 'siti', 'Siti Rahmawati');
  await pick(page, row(page, 'Korban 3'), 'rahmat', 'Rahmat Hidayat');
  await add.click();
  // Rows 1 to 3 now hold Agus, Siti and Rahmat, and row 4 is empty. Removing row 2 moves Rahmat up
  // into it, right under the pointer. The second click of the pair must not remove him as well.
  await page.getByRole('button', { name: 'Hapus Pelaku / Korban 2' }).dblclick({ delay: 50 });
  await expect(row(page, 'Korban 2')).toContainText('Rahmat Hidayat');
  await pick(page, row(page, 'Alat Berat'), 'dt4', 'DT4003');
  await pick(page, page.getByRole('button', { name: 'Lokasi Pilih' }), 'hauling', 'Jalan Hauling');

  const { handler, release } = heldBack();
  sandbox.reply(`POST ${headOffice}`, handler);
  // Only one request may result from the double click, which the list of sent bodies below
  // confirms.
  await send(page).dblclick();
  await expect(send(page)).toBeDisabled();
  release();
  await expect(message(page)).toHaveText('Data berhasil disimpan! Terimakasih atas partisipasi anda');
  await expect(send(page)).toBeDisabled();
  await expectPage(page, 'HomeTab');

  // The lists for the form come from the public address even though the local network was chosen
  // at the start.
  expect(sandbox.received.some(({ url }) => url === `${publicApi}/insidenForm/12345`)).toBe(true);
  const sent = sandbox.received.filter(({ url }) => url === headOffice);
  // The space before `name` keeps `filename` from matching, so each part is counted by its field
  // name alone.
  expect(sent.map(({ body }) => [...body.matchAll(/ name="(\w+)"/g)].map(([, part]) => part).join(' '))).toEqual([
    'nrp site jenis_kejadian tempat_kejadian tanggal korban uraian unit receipt',
  ]);
  // The place joins the typed detail and the chosen location, and the time joins both pickers. The
  // size of 5 is that of the bytes in 'photo', and the picture goes out under the name image.jpg
  // instead of DCIM_1.png.
  expect(sandbox.site.incidents).toEqual([
    {
      nrp: '12345',
      site: 'VUK',
      kind: 'Nyaris celaka',
      place: 'Tikungan - Jalan Hauling KM 12 - KM 18',
      time: '2026-03-01 23:50',
      people: ['18230 - Agus Wijaya - OPERATOR DT HD785', '20871 - Rahmat Hidayat - Group Leader Produksi'],
      description: 'Ban pecah',
      units: ['DT4003'],
      photo: expect.objectContaining({ name: 'image.jpg', type: 'image/png', size: 5 }),
    },
  ]);
});

test('a report that has not arrived stays, and the form closes nothing but itself', async ({ page, sandbox, open }) => {
  const lists = `GET ${publicApi}/insidenForm/12345`;
  sandbox.reply(lists, (c) => c.text('', 500));
  await open({ nrp: '12345' });
  await openPage(page, 'IncidentHappened');
  await addPhoto(page, 'Unggah gambar di sini');
  const description = page.getByRole('textbox', { name: 'Deskripsi Kejadian' });
  // 'Bocor' has 5 characters, one short of the minimum of 6.
  await description.fill('Bocor');
  await expect(message(page)).toHaveText('Minimal 6 karakter');
  await description.fill('Ban pecah');
  await expect(message(page)).toBeHidden();
  await page.getByRole('button', { name: 'Jenis Kejadian' }).click();
  // The lists failed to load, so the sheet opens empty. Closing it must leave the form and its
  // description in place.
  await expect(sheetOf(page)).toContainText('Data tidak ditemukan');
  await sheetOf(page).getByRole('button', { name: 'Tutup' }).click();
  await expect(description).toHaveValue('Ban pecah');
  sandbox.reply(lists, (_, next) => next());
  await describe(page);
  await pick(page, row(page, 'Korban 1'), 'budi', 'Budi Santoso');
  await expect(page.getByRole('button', { name: 'ganti gambar' })).toBeVisible();

  // A status of 200 isn't enough: the bare text ok is not valid JSON and counts as incomplete,
  // whereas `c.json('ok')` below sends it in quotes and succeeds. After a 504 the report may have
  // been recorded, so the message tells the user to look before sending again.
  const failures = [
    [500, '{"message":"Server sibuk"}', 'Error: Server sibuk'],
    [200, 'ok', 'Error: Jawaban server tidak lengkap'],
    [504, '', 'Error: Permintaan ini mungkin sudah tercatat. Periksa riwayat sebelum mengirim lagi.'],
  ] as const;
  for (const [status, body, text] of failures) {
    sandbox.reply(`POST ${headOffice}`, (c) => c.body(body, status));
    await send(page).click();
    await expect(message(page)).toHaveText(text);
  }
  sandbox.reply(`POST ${headOffice}`, (c) => c.json('ok'));
  await send(page).click();
  await expect(message(page)).toContainText('Data berhasil disimpan!');

  await page.getByRole('button', { name: 'Kembali' }).click();
  await openPage(page, 'Absensi');
  // After a success the app moves to the home page by itself. The user has already gone elsewhere,
  // so the test waits to see that no delayed move takes them away.
  await page.waitForTimeout(2200);
  await expectPage(page, 'Absensi');
  const sent = sandbox.received.filter(({ url }) => url === headOffice);
  const parts = sent.map(({ body }) => [...body.matchAll(/name="(\w+)"\r\n\r\n(.*)/g)].map(([, ...part]) => part));
  // Three failures and one success make four requests, all with the same text parts. The pattern
  // wants a blank line right after the name, which leaves out the photo with its extra headers.
  expect(parts).toEqual(Array(4).fill(parts[0]));
  // No unit was chosen, so no `unit` part follows the description.
  expect(parts[0]?.map(([name]) => name).slice(-2)).toEqual(['korban', 'uraian']);
});

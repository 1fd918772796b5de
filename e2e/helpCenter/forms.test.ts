/*
 * Fills in the two help center forms, a problem report and a piece of feedback, and compares what
 * the sandbox received with what was entered. Both post to the same address and differ in their
 * type, ISSUE or SUGGESTION. The helpers fill in the fields and choose from sheets, while replaced
 * replies bring about slow, refused and failed requests. Each test starts with the same employee
 * signed in.
 */
import type { Page } from '@playwright/test';
import { settings } from '../../src/config/settings.ts';
import { addPhoto, button, confirmAlert, expect, expectPage, heldBack, openPage, partsOf, test } from '../journey.ts';

const helpDesk = `${settings.centralHost}/general-service/helpdesks`;

/** Picks from the sheet that a field opens, where a search leaves one row. */
async function pick(page: Page, field: string, search: string, option: string) {
  await page.getByRole('button', { name: field }).click();
  const sheet = page.getByRole('dialog', { name: /^Pilih/ });
  await sheet.getByRole('searchbox').fill(search);
  // Waiting for the count also makes sure that the search has taken effect before a row is
  // pressed.
  await expect(sheet.getByRole('button')).toHaveCount(3); // with those that clear the search and close the sheet
  await sheet.getByRole('button', { name: option }).click();
  await expect(sheet).toBeHidden();
}

async function write(page: Page, title: string, description: string) {
  await page.getByRole('textbox', { name: 'Judul' }).fill(title);
  await page.getByRole('textbox', { name: 'Deskripsi' }).fill(description);
}

test.beforeEach(({ open }) => open({ nrp: '12345' }));

test('a problem goes to its department with a screenshot, once, as it was when "Kirim" was pressed', async ({
  page,
  sandbox,
}) => {
  await openPage(page, 'HelpCenterReportProblem');
  // The spaces around the title and the line break after the description are there to be trimmed;
  // the request below has neither.
  await write(page, ' Cuti terlambat ', 'Seharusnya tanggal 9\n');
  await pick(page, 'Departemen', 'PT-HC', 'HCGA VUK-HC01'); // by the middle of an id that nobody sees
  await pick(page, 'Apakah anda memiliki bukti', 'y', 'Ya');
  // Having answered that there is evidence, the user cannot send until a picture is attached.
  await expect(button(page, 'Kirim')).toBeDisabled();
  await addPhoto(page, 'Unggah gambar di sini');

  // While the reply is held back, the form is in the state between sending and success, where a
  // second press or a late edit could do harm.
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${helpDesk}`, handler);
  // The double click must give a single request, as the list of sent bodies below has one entry.
  await button(page, 'Kirim').dblclick();
  await expect(button(page, 'Kirim')).toBeDisabled();
  // These edits come after the press and must not reach the request, which still carries the first
  // title and description.
  await write(page, 'Lain', 'Lain');
  release();
  await expect(page.getByRole('dialog', { name: 'Laporan berhasil dikirim.' })).toBeVisible();
  await button(page, 'OK').click();
  await expectPage(page, 'HomeTab');

  const sent = sandbox.received.filter(({ url }) => url === helpDesk);
  expect(sent.map(({ body }) => partsOf(body))).toEqual([
    'type=ISSUE title=Cuti terlambat description=Seharusnya tanggal 9 ' +
      'departmentDestinationId=dept-hcga departmentDestinationName=HCGA attachment=logo.png image/png',
  ]);
});

test('feedback that failed says why and keeps all, until the help desk thanks for it', async ({ page, sandbox }) => {
  await openPage(page, 'HelpCenterFeedback');
  await write(page, 'Air minum', 'Di bus shift malam');
  const question = 'Apakah anda ingin melampirkan';
  await pick(page, question, 'ya', 'Ya');
  await addPhoto(page, 'Unggah gambar di sini');
  // Taking back the answer drops the picture that was added under "Ya": the request at the end has
  // no attachment. The capitals show that the search ignores case.
  await pick(page, question, 'TID', 'Tidak');

  // The reply has two messages, and the more specific one inside "error" is the one to be shown.
  sandbox.reply(`POST ${helpDesk}`, (c) =>
    c.json({ message: 'Gagal', error: { message: 'Kotak masukan penuh' } }, 409),
  );
  await button(page, 'Kirim').click();
  await expect(page.getByRole('alert')).toHaveText('Kotak masukan penuh');
  await expect(page.getByRole('textbox', { name: 'Deskripsi' })).toHaveValue('Di bus shift malam');

  sandbox.reply(`POST ${helpDesk}`, (c) => c.json({ message: 'Terima kasih!' }));
  await button(page, 'Kirim').click();
  await expect(page.getByRole('dialog', { name: 'Terima kasih!' })).toBeVisible();
  // The refused attempt was recorded too, so the last request is the one to look at.
  expect(partsOf(sandbox.received.findLast(({ url }) => url === helpDesk)?.body ?? '')).toBe(
    'type=SUGGESTION title=Air minum description=Di bus shift malam',
  );
});

test('departments that could not be loaded are told of, and their sheet is empty', async ({ page, sandbox }) => {
  // The reply is replaced before the page opens, because opening it loads the departments.
  sandbox.reply(`GET ${helpDesk}/departments`, (c) => c.json({ message: 'Sedang dirawat' }, 500));
  await openPage(page, 'HelpCenterReportProblem');
  await confirmAlert(page, 'Gagal memuat departemen', 'Sedang dirawat');
  await button(page, 'Departemen Pilih departemen').click();
  await expect(page.getByRole('dialog', { name: 'Pilih Departemen' })).toContainText('Data tidak ditemukan');
});

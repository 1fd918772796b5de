/*
 * Follows a leave request from form to approval to ticket, and checks what the form and the
 * history say when input or replies are wrong. The long test changes user by calling `open` again
 * on the same sandbox, so the leader finds what the operator sent and the operator then finds it
 * approved. The other tests replace replies before the press that triggers the request.
 */
import type { Page } from '@playwright/test';
import { confirmAlert, expect, expectPage, heldBack, openPage, pickMoment, publicApi, test } from '../journey.ts';

const operator = { nrp: '12345' };
const form = `GET ${publicApi}/cutiForm/12345`;
/**
 * Method and address joined by a blank are the key under which a reply is replaced; the same form
 * picks requests out of the record.
 */
const sending = `POST ${publicApi}/cuti`;

const press = (page: Page, name: string) => page.getByRole('button', { name }).click();

async function fillIn(page: Page) {
  await pickMoment(page, 'Tanggal Awal Cuti', '2026-03-30');
  await page.getByLabel('Lapangan').fill('03');
  await page.getByLabel('Catatan').fill('Pulang ke Malang');
}

test('leave is asked for, approved by the leader, and its tickets are downloaded', async ({ page, open, sandbox }) => {
  await page.clock.setFixedTime(new Date('2026-03-02T00:30:00+07:00')); // still yesterday in Greenwich
  await open(operator);
  await openPage(page, 'LeaveHistory');
  await expect(page.getByRole('button', { name: '2603' })).toContainText('24 Des 2025 s/d 6 Jan 2026');
  await press(page, 'AJUKAN CUTI');
  await fillIn(page);
  // Exact, so that a choice whose name merely contains these words does not match.
  await page.getByRole('radio', { name: 'Membawa Keluarga', exact: true }).click();
  // The first and last day both count: 30 March, 31 March and 1 April make 3 days.
  await expect(page.getByRole('main').last()).toContainText(
    'Mulai Cuti30 Mar 2026Akhir Cuti01 Apr 2026Total Hari3 Hari',
  );

  sandbox.reply(sending, (c) => c.json({ message: 'Server sibuk' }, 500));
  await press(page, 'KIRIM');
  // The alert shows the reply's body with the HTTP status added to it.
  await confirmAlert(page, 'Oops!', '{"message":"Server sibuk","status":500}');
  const { handler, release } = heldBack();
  sandbox.reply(sending, handler);
  // The reply is held while both clicks land, so a second request would show up in the record.
  await page.getByRole('button', { name: 'KIRIM' }).dblclick();
  await expect(page.getByRole('dialog', { name: 'Loading...' })).toBeVisible();
  release();
  await confirmAlert(page, 'Success', 'Pengajuan cuti berhasil dikirim');
  // One more than the 2 this operator has in a test where nothing is sent.
  await expect(page.getByText('3 riwayat cuti')).toBeVisible();

  const sent = sandbox.received.filter(({ method, url }) => `${method} ${url}` === sending).map(({ body }) => body);
  // Exactly two equal bodies: the try that failed and the one from the double click. The form
  // therefore kept its contents after the failure.
  expect(sent).toEqual([sent[0], sent[0]]);
  // Days are sent as typed, "03" with its zero, and unused kinds as "0". The family date is noon
  // of 2 March at +07:00, not the clock's own time, which is 17:30 on 1 March in UTC.
  expect(JSON.parse(sent[0] ?? '')).toEqual({
    nrp: '12345',
    appr_group: 4,
    email: 'budi.santoso@tarvo.example',
    bawa_keluarga: '1',
    marital: 'Menikah',
    tgl_bawa_keluarga: '2026-03-02T05:00:00.000Z',
    c_lapangan: '03',
    c_tahunan: '0',
    c_seminar: '0',
    c_besar: '0',
    c_istirahat: '0',
    berangkat: '2026-03-30',
    kembali: '2026-04-01',
    no_hp: '081255500123',
    catatan: 'Pulang ke Malang',
  });

  await open({ nrp: '20871' });
  await openPage(page, 'ApprovalCuti');
  await page.getByRole('listitem').filter({ hasText: 'Budi Santoso' }).getByRole('radio', { name: 'Ya' }).click();
  await press(page, 'Kirim');
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expectPage(page, 'HomeTab');

  await open(operator);
  await openPage(page, 'LeaveHistory');
  await press(page, '2605');
  await expect(page.getByText('Approved')).toBeVisible();
  // Registered before the click so that the download cannot slip by.
  const ticket = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Unduh E-Tiket' }).nth(1).click();
  expect((await ticket).suggestedFilename()).toMatch(/^E-Tiket-Dewi_Lestari-2026-03-30-\d{13}\.pdf$/);
});

test('what is missing or wrong is said before anything is sent', async ({ page, open, sandbox }) => {
  await open(operator);
  await openPage(page, 'LeaveEntry');
  const send = page.getByRole('button', { name: 'KIRIM' });
  await expect(send).toBeDisabled();
  await page.getByLabel('Catatan').fill('Pulang');
  // Nine digits leave the button disabled; the ten below enable it, the note being filled in
  // already.
  await page.getByLabel('Nomor HP').fill('081255500');
  await expect(send).toBeDisabled();
  await page.getByLabel('Nomor HP').fill('0812555001');
  await send.click();
  await confirmAlert(page, 'Oops!', 'Lengkapi isian.');
  // After the alert the missing field is scrolled fully into view.
  await expect(page.getByRole('button', { name: 'Tanggal Awal Cuti' })).toBeInViewport({ ratio: 1 });

  // A day before 2 March is moved up to it.
  await pickMoment(page, 'Tanggal Awal Cuti', '2026-02-20');
  await expect(page.getByRole('button', { name: 'Tanggal Awal Cuti' })).toContainText('02 Mar 2026');
  // A date is there now but no days of leave, which is a different complaint from a missing field.
  await send.click();
  await confirmAlert(page, 'Oops!', 'Pengajuan hari salah.');
  await page.getByLabel('Besar').fill('1');
  await expect(page.getByText('Tidak valid!')).toHaveCount(1);
  expect(sandbox.received.filter(({ method, url }) => `${method} ${url}` === sending)).toEqual([]);
});

test('who has asked already reads so, and a form that fails can be asked for again', async ({
  page,
  open,
  sandbox,
}) => {
  await open(operator);
  await openPage(page, 'LeaveHistory');
  // Both replies count as incomplete: one is empty, the other has personal data without contents.
  // The first is met on entering the form, the second on trying again.
  for (const [reply, button] of [
    [{}, 'AJUKAN CUTI'],
    [{ is_applicable: true, data: { personal: {} } }, 'Retry'],
  ] as const) {
    sandbox.reply(form, (c) => c.json(reply));
    await press(page, button);
    await confirmAlert(page, 'Error', 'Terjadi kesalahan: Jawaban server tidak lengkap');
  }
  sandbox.reply(form, (c) => c.json({ is_applicable: false }));
  await press(page, 'Retry');
  await confirmAlert(page, 'Oops!', 'Anda sudah mengajukan cuti sebelumnya.');
  await expectPage(page, 'LeaveHistory');
  await expect(page.getByText('2 riwayat cuti')).toBeVisible();
  // The history is asked for once on opening and once more on coming back. The form's address ends
  // in "/cutiForm/12345" and is not counted.
  expect(sandbox.received.filter(({ url }) => url.endsWith('/cuti/12345'))).toHaveLength(2);
});

test('a history that fails offers another try until one succeeds', async ({ page, open, sandbox }) => {
  const history = `GET ${publicApi}/cuti/12345`;
  // With no message in the body, the alert falls back to a general text with the status.
  sandbox.reply(history, (c) => c.text('', 500));
  await open(operator);
  await openPage(page, 'LeaveHistory');
  await confirmAlert(page, 'Error', 'terjadi kesalahan: Server sedang bermasalah (500)');
  const { handler, release } = heldBack((c) => c.json([]));
  sandbox.reply(history, handler);
  const retry = page.getByRole('button', { name: 'Retry' });
  await retry.click();
  // The button is disabled while the reply is held, so one retry cannot overlap another.
  await expect(retry).toBeDisabled();
  release();
  await expect(page.getByText('Belum ada riwayat')).toBeVisible();
  await expect(page.getByRole('button', { name: 'AJUKAN CUTI' })).toBeVisible();
});

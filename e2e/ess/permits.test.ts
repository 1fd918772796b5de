/*
 * Covers permits to leave the site: form, history with its detail dialog, approval, and the older
 * versions of form and history. The helpers fill the form and answer the question asked before
 * sending; the tests vary the replies and the moment at which they arrive. A pending permit closes
 * the form to its owner until a leader approves it, so the order of users and steps in the first
 * test matters. Held replies make it possible to look at a page, or leave it, while a request is
 * under way.
 */
import type { Page } from '@playwright/test';
import {
  button,
  choose,
  confirmAlert,
  expect,
  expectPage,
  heldBack,
  openPage,
  partsOf,
  pickMoment,
  pressBack,
  publicApi,
  test,
} from '../journey.ts';

/**
 * The history's address adds the employee's number, so comparing for equality finds only what was
 * sent.
 */
const sending = `${publicApi}/izin`;
const form = `GET ${publicApi}/v2/formIzin/12345`;
const history = `GET ${publicApi}/izin/12345`;
const detail = (page: Page) => page.getByRole('dialog', { name: 'Detail Histori Izin' });
const question = (page: Page) => page.getByRole('dialog', { name: 'Yakin isian anda sudah benar ?' });

/**
 * Kind and days come before the date, because the departure button is shown only when the days fit
 * what the kind grants.
 */
async function fillForm(page: Page, kind = 'Keluarga sakit') {
  await choose(page, 'Jenis Keperluan Izin', kind);
  await page.getByRole('textbox', { name: 'Jumlah hari izin' }).fill('2');
  await pickMoment(page, 'Berangkat', '2026-03-30');
  await page.getByRole('textbox', { name: 'Catatan' }).fill('Ibu dirawat');
}

async function answer(page: Page, name: 'Ok' | 'Cancel') {
  await button(page, 'Kirim Data').click();
  await question(page).getByRole('button', { name }).click();
  // Waits for the question to go, so that the next step does not meet a dialog that is still
  // closing.
  await expect(question(page)).toBeHidden();
}

test('a permit is asked for once, approved by the leader, and found with its detail', async ({
  page,
  sandbox,
  open,
}) => {
  // Read at each call, so it shows what has been sent up to that moment.
  const sent = () => sandbox.received.filter(({ url }) => url === sending).map(({ body }) => partsOf(body));
  await open({ nrp: '12345' });
  await openPage(page, 'LeaveSiteHistory');
  await expect(page.getByText('Tgl : ')).toHaveCount(2);
  await button(page, 'Ajukan izin').click();
  await fillForm(page);
  await answer(page, 'Cancel');
  // "Cancel" closes the question without sending.
  expect(sent()).toEqual([]);

  // The form stays filled in after this failure; the next answer sends it again without typing.
  sandbox.reply(`POST ${sending}`, (c) => c.json({ message: 'Server sibuk' }, 500));
  await answer(page, 'Ok');
  await confirmAlert(page, 'errorServer sibuk');
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${sending}`, handler);
  await answer(page, 'Ok');
  await expect(button(page, 'Kirim Data')).toBeDisabled();
  release();
  await confirmAlert(page, 'Pengajuan izin berhasil disimpan !', 'menunggu persetujuan atasan');
  // Two equal bodies, one from the failed try and one from the successful. The return is the day
  // after the permit: 30 March plus 2 days is 1 April.
  expect(sent()).toEqual(
    Array(2).fill(
      'nrp=12345 appr_group=4 jenis_izin=11 jml_hari=2 berangkat=2026-03-30 kembali=2026-04-01 catatan=Ibu dirawat',
    ),
  );
  await expect(page.getByText('Tgl : ').first()).toHaveText('Tgl : 2026-03-30 s/d 2026-04-01');
  await button(page, 'Waiting').click();
  await expect(detail(page)).toContainText(/Jenis IzinKeluarga sakit.*Jumlah hari2 Hari.*StatusWaiting/);
  // Going back closes the dialog only; the history stays, as the next click relies on it.
  await pressBack(page);
  await expect(detail(page)).toBeHidden();

  await button(page, 'Ajukan izin').click();
  // The permit just sent is still waiting, so a notice takes the place of the form.
  await expect(page.getByText('PENGAJUAN IJIN SEBELUMNYA MASIH DALAM PROSES')).toBeVisible();
  await expect(button(page, 'Jenis Keperluan Izin')).toBeHidden();

  // The same sandbox serves the leader, who therefore sees the operator's permit.
  await open({ nrp: '20871' });
  await openPage(page, 'ApprovalIzin');
  const row = page.getByRole('listitem').filter({ hasText: 'Budi Santoso' });
  await expect(row).toContainText('Ibu dirawat');
  await row.getByRole('radio', { name: 'Ya' }).click();
  await button(page, 'Kirim').click();
  await button(page, 'OK').click();
  await expect(page.getByRole('dialog', { name: 'Persetujuan berhasil disimpan' })).toBeVisible();

  await open({ nrp: '12345' });
  await openPage(page, 'LeaveSiteHistory');
  await button(page, 'Approved').click();
  // Labels and values run together because the text of neighbouring elements is joined without
  // blanks.
  await expect(detail(page)).toContainText(
    'NamaBudi SantosoNRP12345JabatanOPERATOR PC 2000Nomor Surat3404Jenis IzinKeluarga sakit' +
      'Berangkat2026-03-30Kembali2026-04-01Jumlah hari2 HariTgl Dibuat2026-03-02StatusApproved' +
      'HISTORY APPROVALStatusAtasanTgl ApprovalPesan',
  );
  await button(page, 'Close').click();
  await expect(detail(page)).toBeHidden();
  await button(page, 'Ajukan izin').click();
  // Once approved, the permit no longer blocks a new one.
  await expect(button(page, 'Jenis Keperluan Izin')).toBeVisible();
});

test('dates and button come with days that the kind grants, and a day that was picked stays', async ({
  page,
  open,
}) => {
  await open({ nrp: '12345' });
  await openPage(page, 'LeaveSite');
  const days = page.getByRole('textbox', { name: 'Jumlah hari izin' });
  const departure = page.getByRole('button', { name: 'Berangkat' });
  // Without a kind no days are granted: 0 fits and shows the date, 3 is too many and hides it.
  await expect(page.getByText('0 hari')).toBeVisible();
  await days.fill('0');
  await expect(page.getByText('Berangkat: 02 Mar 2026')).toBeVisible();
  await days.fill('3');
  await expect(departure).toBeHidden();

  await choose(page, 'Jenis Keperluan Izin', 'Keluarga sakit');
  await page.getByRole('textbox', { name: 'Catatan' }).fill('Ibu dirawat');
  await expect(page.getByText('Kembali Bekerja: 02 Mar 2026')).toBeVisible();
  // Kind, days and note are there, but no departure has been picked yet, so there is nothing to
  // send and the return has not moved.
  await expect(button(page, 'Kirim Data')).toBeHidden();
  // The early day is raised to 2 March and counts as picked: the button appears, and 3 days later
  // gives 5 March.
  await pickMoment(page, 'Berangkat', '2026-02-20');
  await expect(departure).toHaveAccessibleName('Berangkat, 02 Mar 2026');
  await expect(page.getByText('05 Mar 2026')).toBeVisible();
  await expect(button(page, 'Kirim Data')).toBeVisible();

  await choose(page, 'Jenis Keperluan Izin', 'Istri melahirkan atau keguguran');
  // This kind grants fewer than the 3 days entered, which hides date and button together.
  await expect(button(page, 'Kirim Data')).toBeHidden();
  await expect(departure).toBeHidden();
  await days.fill('2');
  await expect(departure).toHaveAccessibleName('Berangkat, 02 Mar 2026');
  // The button returns without another pick, so the earlier departure was kept while it was
  // hidden.
  await expect(button(page, 'Kirim Data')).toBeVisible();
});

test('a form that fails says so, and only the site says that a request is in process', async ({
  page,
  sandbox,
  open,
}) => {
  const notice = page.getByText('INFORMASI :');
  // Held so that the page can be seen before the form's reply: the job is shown already, but
  // nothing may claim that a request is in process.
  const { handler, release } = heldBack((c) => c.json({ message: 'Server sibuk' }, 500));
  sandbox.reply(form, handler);
  await open({ nrp: '12345' });
  await openPage(page, 'LeaveSite');
  await expect(page.getByText('OPERATOR PC 2000')).toBeVisible();
  await expect(notice).toBeHidden();
  release();
  await confirmAlert(page, 'terjadi kesalahan: Server sibuk');
  // A failure must not be read as a pending request.
  await expect(notice).toBeHidden();
  // Permission without personal data is an incomplete reply.
  sandbox.reply(form, (c) => c.json({ data: { is_applicable: true, izin: [] } }));
  await button(page, 'Retry').click();
  await confirmAlert(page, 'terjadi kesalahan: Jawaban server tidak lengkap');
  // Complete but without `is_applicable`, which reads the same as a refusal and brings the notice.
  sandbox.reply(form, (c) => c.json({ data: { izin: [], personal: {} } }));
  await button(page, 'Retry').click();
  await expect(notice).toBeVisible();
});

test('whoever leaves a form that is being sent stays where they are, and finds the permit', async ({
  page,
  sandbox,
  open,
}) => {
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${sending}`, handler);
  await open({ nrp: '12345' });
  await openPage(page, 'LeaveSiteHistory');
  await button(page, 'Ajukan izin').click();
  await fillForm(page);
  await answer(page, 'Ok');
  // Leaves while the permit is on its way; the history still has its 2 entries because the held
  // request has not been stored.
  await pressBack(page);
  await expect(page.getByText('Tgl : ')).toHaveCount(2);
  await button(page, 'Ajukan izin').click();
  await fillForm(page);
  await expect(button(page, 'Kirim Data')).toBeVisible();
  // Set before the release, since the finished sending makes the second form ask again whether it
  // may be used.
  sandbox.reply(form, (c) => c.json({ message: 'Server sibuk' }, 500));
  release();
  await confirmAlert(page, 'Pengajuan izin berhasil disimpan !');
  await confirmAlert(page, 'terjadi kesalahan: Server sibuk');
  await expect(button(page, 'Retry')).toBeVisible();
  // With that answer missing, the filled-in form is withdrawn, or a second permit could be sent
  // beside the first.
  await expect(button(page, 'Kirim Data')).toBeHidden();
  // Passes the request on to the sandbox's own answer, which lifts the failure set above.
  sandbox.reply(form, (_, next) => next());
  await button(page, 'Retry').click();
  await expect(page.getByText('INFORMASI :')).toBeVisible(); // and no form for a second one
  await pressBack(page);
  await expectPage(page, 'LeaveSiteHistory');
  // The 2 from the start and the one that was sent; the second form added nothing.
  await expect(page.getByText('Tgl : ')).toHaveCount(3);
});

test('a history or a detail that fails makes room for a retry', async ({ page, sandbox, open }) => {
  const request = `GET ${publicApi}/izinDetail`;
  sandbox.reply(history, (c) => c.json({ message: 'Server sibuk' }, 500));
  await open({ nrp: '12345' });
  await openPage(page, 'LeaveSiteHistory');
  await confirmAlert(page, 'terjadi kesalahan: Server sibuk');
  // The list labels a status it does not know as "Waiting", while the detail below shows it as
  // received.
  sandbox.reply(history, (c) => c.json([{ id: 7, status: 'Dibatalkan' }]));
  await button(page, 'Retry').click();

  // An empty list of details counts as an incomplete reply, and the rows give way to "Retry".
  sandbox.reply(request, (c) => c.json({ detail: [] }));
  await button(page, 'Waiting').click();
  await confirmAlert(page, 'terjadi kesalahan: Jawaban server tidak lengkap');
  await expect(button(page, 'Waiting')).toBeHidden();
  await button(page, 'Retry').click();
  sandbox.reply(request, (c) => c.json({ detail: [{ id: 7, status: 'Dibatalkan' }] }));
  await button(page, 'Waiting').click();
  // Absent fields leave their labels without a value; the number of days keeps only its unit.
  await expect(detail(page)).toContainText(
    'Nomor Surat7Jenis IzinBerangkatKembaliJumlah hari HariTgl DibuatStatusDibatalkan',
  );
  await button(page, 'Close').click();
  await expect(detail(page)).toBeHidden();

  // Set before the form is left, because coming back asks for the history again.
  sandbox.reply(history, (c) => c.json([]));
  await button(page, 'Ajukan izin').click();
  await page.getByRole('main').last().getByRole('button', { name: 'Kembali', exact: true }).click();
  await expect(page.getByText('Belum ada riwayat')).toBeVisible();
});

test('the older form is open whatever has been asked for, and the older history shows the same', async ({
  page,
  sandbox,
}) => {
  // Opens the page by its address, without `open` and the app's own navigation.
  await page.goto(`${sandbox.address}/kit/olderleavesite`);
  await fillForm(page);
  await answer(page, 'Ok');
  // This form does not check beforehand, so the refusal comes only as the answer to sending.
  await confirmAlert(page, 'errorPengajuan izin sebelumnya masih diproses');
  await button(page, 'Kembali').click();
  await expect(page.getByRole('status')).toHaveText('onGoBack');

  await page.goto(`${sandbox.address}/kit/olderleavesitehistory`);
  await expect(page.getByRole('heading', { name: 'Leave Site History' })).toBeVisible();
  await button(page, 'Waiting').click();
  await expect(detail(page)).toContainText('NRP18230');
});

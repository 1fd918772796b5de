/*
 * A leader answers the waiting requests of a list, sends them as one batch, and the tests compare
 * what went up with what the site then holds. The usual path is a tile on the home page, an answer
 * per row, "Kirim", a question to confirm, and the way back to a tile with a lower count. Several
 * tests hold replies back to see what happens when the leader leaves, presses again or opens
 * another list meanwhile. In a batch, `isReject` is 1 for yes, 2 for no and 3 for a row left
 * undecided.
 */
import type { Page } from '@playwright/test';
import { confirmAlert, expect, expectPage, heldBack, openPage, pressBack, publicApi, test } from '../journey.ts';

const leader = { nrp: '20871' };

/**
 * The number waiting is part of the name, so finding "Cuti, 1 menunggu" also proves that the count
 * has been brought up to date.
 */
const tile = (page: Page, name: string) =>
  page.getByRole('region', { name: 'Approval List' }).getByRole('button', { name });
const row = (page: Page, text: string) => page.getByRole('listitem').filter({ hasText: text });
const answer = (page: Page, text: string, name: string) => row(page, text).getByRole('radio', { name }).click();
/**
 * The exact match also tells upper from lower case: some of these lists confirm with "Ok", others
 * with "OK".
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
async function reject(page: Page, text: string, reason: string) {
  await answer(page, text, 'Tidak');
  await press(page, reason);
  // The sheet must be gone before the next step, or it would still lie over the rows.
  await expect(page.getByRole('dialog', { name: 'Keterangan Reject' })).toBeHidden();
}
const question = (page: Page) => page.getByRole('dialog', { name: /persetujuan ini/ });

/** The decisions that have gone up, batch by batch. */
const sent = (sandbox: { received: { url: string; body: string }[] }, path: string) =>
  sandbox.received
    .filter(({ url }) => url.endsWith(path))
    .map(({ body }) => JSON.parse(JSON.parse(body).apprdata) as Record<string, unknown>[]);

test('what employees ask for is decided by their leader, and shows with them', async ({ page, open, sandbox }) => {
  // Added before the sign-in, this request is one of the 3 that the tile counts.
  sandbox.site.requestRevision({
    nrp: '12345',
    tanggal: '2026-02-16',
    in: '05:38',
    out: '17:31',
    reason: 'Lupa absen',
    remark: 'Hujan',
  });
  await open(leader);
  await tile(page, 'Absen, 3 menunggu').click();
  // The parts of a row follow each other without spaces in its text, so 05:38 and 17:31 read as
  // one.
  await expect(row(page, 'Budi Santoso')).toContainText('05:3817:31Roster :HKategoriLupa absenAlasanHujan');

  await answer(page, 'Budi Santoso', 'Ya');
  await reject(page, 'Agus Wijaya', 'Sakit/ijin/alpa');
  // The reason pressed and the remark stored differ: "Sakit/ijin/alpa" goes up as "Tidak hadir".
  await expect(row(page, 'Agus Wijaya')).toContainText('Alasan Reject : Tidak hadir');
  await press(page, 'Kirim');
  await press(page, 'Ok');
  await page.getByRole('dialog', { name: 'Persetujuan berhasil disimpan' }).getByRole('button', { name: 'OK' }).click();

  await expect(tile(page, 'Absen, 1 menunggu')).toBeVisible();
  // The whole list goes up, not just the answered rows. The one for 52066 has no answer, so it
  // carries 3 and its own remark, and it is the 1 that still waits on the tile.
  expect(sent(sandbox, '/doApprovement')).toEqual([
    [
      expect.objectContaining({ nrp: '18230', isReject: 2, remark: 'Tidak hadir', approver: '20871' }),
      expect.objectContaining({ nrp: '52066', isReject: 3, remark: 'Mesin di workshop mati sejak pagi' }),
      expect.objectContaining({ nrp: '12345', isReject: 1, remark: 'Hujan' }),
    ],
  ]);
  // The approved revision is written into the attendance record, with 17:31 as the time out. The
  // rejected one just gets its status.
  expect(sandbox.site.recordFor('12345', '2026-02-16')).toMatchObject({ keluar: '17:31:00', rev_status: '1' });
  expect(sandbox.site.recordFor('18230', '2026-02-28')).toMatchObject({ rev_status: '2' });
});

test('a rejection wants a reason; the one that a row has had can stay', async ({ page, open }) => {
  await open(leader);
  await openPage(page, 'Approval');
  await answer(page, 'Agus Wijaya', 'Tidak');
  // No reason is chosen here. The row already has a remark, and that becomes the reason for the
  // rejection.
  await press(page, 'Ok');
  await expect(row(page, 'Agus Wijaya')).toContainText('Alasan Reject : Langsung naik bus');

  await page.evaluate('navigation.goBack()');
  await openPage(page, 'ApprovalCuti');
  await answer(page, 'Agus Wijaya', 'Tidak');
  // This list gives the row no earlier remark to fall back on, so the sheet stays open and asks
  // for one.
  await press(page, 'Ok');
  await expect(page.getByText('Pilih remark terlebih dahulu')).toBeVisible();
  await press(page, 'Belum ada pengganti');
  await answer(page, 'Joko Susilo', 'Ya');
  // The second press takes the answer back and leaves the row with none. That is not the same as
  // an untouched row, which may go up as undecided: the batch is now held back as incomplete.
  await answer(page, 'Joko Susilo', 'Ya');
  await press(page, 'Kirim');
  await press(page, 'OK');
  await expect(page.getByText('Lengkapi isian!')).toBeVisible();
  await press(page, 'Cancel');
  await expect(row(page, 'Agus Wijaya')).toContainText('Belum ada pengganti');
});

test('a batch that was refused is sent again as it was, and counts once', async ({ page, open, sandbox }) => {
  const decide = `POST ${publicApi}/doApprovementCuti`;
  sandbox.reply(decide, (c) => c.json({ message: 'Server penuh' }, 503));
  await open(leader);
  await tile(page, 'Cuti, 2 menunggu').click();
  await reject(page, 'Agus Wijaya', 'Belum ada pengganti');
  await press(page, 'Kirim');
  await press(page, 'OK');
  await page.getByRole('alertdialog', { name: 'errorServer penuh' }).getByRole('button', { name: 'OK' }).click();

  const { handler, release } = heldBack();
  sandbox.reply(decide, handler);
  // After the refusal the question is still open, so the batch is sent again from there without a
  // new "Kirim".
  const ok = question(page).getByRole('button').first();
  await ok.click();
  // The reply is held back, so this press falls while the batch is on its way and must not send
  // another.
  await ok.click();
  release();
  await expectPage(page, 'HomeTab');
  await expect(tile(page, 'Cuti, 1 menunggu')).toBeVisible();
  // Two uploads in all: the refused one and its equal repetition. Anything sent by the second
  // press would end up in `more`.
  const [refused, taken, ...more] = sent(sandbox, '/doApprovementCuti');
  expect(taken).toEqual(refused);
  expect(more).toEqual([]);
  expect(sandbox.site.leaveRequests[0]).toMatchObject({ answer: 2, pesan: 'Belum ada pengganti' });
});

test('a late answer tells whoever has left the page, and leads nowhere', async ({ page, open, sandbox }) => {
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${publicApi}/doApprovementDar`, handler);
  await open(leader);
  await tile(page, 'DAR, 2 menunggu').click();
  await answer(page, 'Remove & install component', 'Ya');
  await press(page, 'Kirim');
  await press(page, 'Ok');
  // The leader leaves before the answer is there. It is then told in an alert instead of the
  // sheet, and the page that is open by then stays.
  await page.evaluate('navigation.goBack()');
  await openPage(page, 'Menu');
  release();
  await confirmAlert(page, 'message Persetujuan berhasil disimpan');
  await expectPage(page, 'Menu');
  await page.evaluate('navigation.goBack()');
  await expect(tile(page, 'DAR, 1 menunggu')).toBeVisible();
});

test('a page opened again offers nothing that may have been decided, and other news leaves its decisions alone', async ({
  page,
  open,
  sandbox,
}) => {
  const reports = heldBack();
  const leave = heldBack(async (c, next) => {
    // The site carries out the decision first, and then its reply is replaced by a 504. The app
    // sees a failure although the leave has been decided.
    await next();
    c.res = new Response('', { status: 504 });
  });
  sandbox.reply(`POST ${publicApi}/doApprovementDar`, reports.handler);
  sandbox.reply(`POST ${publicApi}/doApprovementCuti`, leave.handler);
  await open(leader);
  await openPage(page, 'ApprovalDar');
  await press(page, 'Kirim');
  await press(page, 'Ok');
  await page.evaluate('navigation.goBack()');
  await tile(page, 'Cuti, 2 menunggu').click();
  await answer(page, 'Joko Susilo', 'Ya');
  // News of the other list arrives while an answer is chosen here but not sent. It must not reload
  // this list and lose the choice.
  reports.release();
  await confirmAlert(page, 'message Persetujuan berhasil disimpan');
  await expect(row(page, 'Joko Susilo').getByRole('radio', { name: 'Ya' })).toBeChecked();

  await press(page, 'Kirim');
  await press(page, 'OK');
  await page.evaluate('navigation.goBack()');
  await tile(page, 'Cuti, 2 menunggu').click();
  await expect(row(page, 'Joko Susilo')).toBeVisible();
  // The tile still counts 2 and the row is still listed, but nothing can be sent while the earlier
  // batch has no answer. Otherwise the same leave could be decided twice.
  await expect(page.getByRole('button', { name: 'Kirim' })).toBeDisabled();
  leave.release();
  await confirmAlert(page, 'Permintaan ini mungkin sudah tercatat.');
  // After the unclear answer the list is read again, and the site, which had recorded the
  // decision, no longer gives this row.
  await expect(row(page, 'Joko Susilo')).toBeHidden();
  // The reply set above would answer with a 504 again, so this one passes requests on to the
  // site's own handling.
  sandbox.reply(`POST ${publicApi}/doApprovementCuti`, (_, next) => next());
  await answer(page, 'Agus Wijaya', 'Ya');
  await press(page, 'Kirim');
  await press(page, 'OK');
  await expectPage(page, 'HomeTab');
  const codes = sent(sandbox, '/doApprovementCuti').map((batch) => batch.map(({ isReject }) => isReject));
  // The first batch held Agus Wijaya undecided and Joko Susilo approved; the second holds just the
  // one row that was left.
  expect(codes).toEqual([[3, 1], [1]]);
});

test('a permit is thanked for until the sheet is closed, and only then leads back', async ({ page, open, sandbox }) => {
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${publicApi}/doApprovementIzin`, handler);
  await open(leader);
  await openPage(page, 'Menu');
  // Opened from the menu, the page has the menu beneath it, so the way back can be told from a
  // jump to the home page.
  await page.evaluate("navigation.navigate('ApprovalIzin')");
  await answer(page, 'Agus Wijaya', 'Ya');
  await press(page, 'Kirim');
  await press(page, 'OK');
  await expect(question(page)).toBeHidden();
  release();
  const sheet = page.getByRole('dialog', { name: 'Persetujuan berhasil disimpan' });
  await expect(sheet).toBeVisible();
  await page.waitForTimeout(1600); // longer than the sheets that close by themselves
  await expectPage(page, 'ApprovalIzin');
  await sheet.getByRole('button', { name: 'Tutup' }).click();
  await expectPage(page, 'Menu');
});

test('a pre-use check shows its damage, and a list that fails can be asked again', async ({ page, open, sandbox }) => {
  const detail = `GET ${publicApi}/apprP2hDetail`;
  await open(leader);
  await openPage(page, 'ApprovalP2h');
  await row(page, 'EX2041').getByRole('button', { name: 'Lihat kerusakan' }).click();
  const sheet = page.getByRole('dialog', { name: 'Summary laporan kerusakan unit' });
  await expect(sheet).toContainText('TIDAK SIAP OPERASICatatan Operator Lampu kerjaRusak');
  // The back key closes the sheet and leaves the page open.
  await pressBack(page);
  await expect(sheet).toBeHidden();
  // A unit without damage to show has no button.
  await expect(row(page, 'DT4021').getByRole('button')).toHaveCount(0);

  sandbox.reply(detail, (c) => c.text('oops', 500));
  await answer(page, 'DT4021', 'Setuju');
  await row(page, 'EX2041').getByRole('button', { name: 'Lihat kerusakan' }).click();
  await confirmAlert(page, 'Something wrong !!');
  await press(page, 'Retry');
  // "Retry" loads the list afresh, so the "Setuju" given before is gone and the row is back at
  // "Tunda".
  await expect(row(page, 'DT4021').getByRole('radio', { name: 'Tunda' })).toBeChecked();
});

test('a batch on its way is answered, though a damage sheet fails meanwhile', async ({ page, open, sandbox }) => {
  const damage = heldBack((c) => c.text('oops', 500));
  const batch = heldBack();
  sandbox.reply(`GET ${publicApi}/apprP2hDetail`, damage.handler);
  sandbox.reply(`POST ${publicApi}/doApprovementP2h`, batch.handler);
  await open(leader);
  await openPage(page, 'ApprovalP2h');
  await press(page, 'Lihat kerusakan');
  await press(page, 'Kirim');
  await press(page, 'Ok');
  // The sheet's failure comes first and is told. The batch's answer must still be taken after it
  // and lead to the home page.
  damage.release();
  await confirmAlert(page, 'Something wrong !!');
  batch.release();
  await expectPage(page, 'HomeTab');
});

/*
 * Plays the hazard follow-up in a browser against a sandbox server: one employee reports a hazard,
 * another answers it with a remedy, a status and a photo. The follow-up form must be filled before
 * it can be sent, so fillIn comes before send wherever both are used. By swapping the sandbox's
 * answer to the POST for a refusal or a held-back reply, the tests reach the moments in between,
 * then check both the page and the requests that arrived.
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
  openPage,
  partsOf,
  pressBack,
  publicApi,
  test,
} from '../journey.ts';

const action = (page: Page) => page.getByRole('textbox', { name: 'Tindakan Perbaikan' });
/**
 * Bare, it picks the follow-ups out of the received requests; with "POST " before it, it is the
 * key under which a test replaces the answer.
 */
const sending = `${publicApi}/aprovalHazard`;

async function reportHazard(page: Page) {
  await openPage(page, 'Hazard');
  await choose(page, 'Kepada Dept', 'Produksi');
  await choose(page, 'Lokasi', 'Pit Selatan');
  await page.getByPlaceholder('Isikan lokasi kejadian').fill('Front EX2041');
  await choose(page, 'Kategori', 'Jalan');
  await page.getByPlaceholder('Kodisi atau tidakan').fill('Batu lepas di tebing');
  await choose(page, 'PIC', 'Rahmat Hidayat');
  await choose(page, 'Kode Bahaya', 'High');
  await action(page).fill('Area ditutup');
  await choose(page, 'Status', 'Open');
  await addPhoto(page, 'Unggah Bukti');
  await button(page, 'Submit').click();
  await confirmAlert(page, 'Success');
}

async function fillIn(page: Page) {
  // A single blank is enough of an entry, and it must neither be lost on leaving nor be trimmed on
  // sending.
  await action(page).fill(' ');
  await choose(page, 'Status', 'Closed');
  // Remedy and status are given but the photo is still missing, so there is nothing to press yet.
  await expect(button(page, 'Kirim')).toBeHidden();
  await addPhoto(page, 'Unggah Bukti');
}

/**
 * Comes back once the question is confirmed, without waiting for the server, so that a test can
 * look at the page while the request is under way.
 */
async function send(page: Page) {
  await button(page, 'Kirim').click();
  await confirmAlert(page, 'Confirmation', 'Anda akan mengirim tindak lanjut ini ?');
}

test('a reported hazard waits with whoever is in charge until it is closed', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await reportHazard(page);

  await open({ nrp: '20871' });
  // The other tests find 2 waiting for this employee; the report just made brings the tile to 3.
  await button(page, 'Hazard, 3 menunggu').click();
  await expect(page.getByText('Pit Selatan - Jalan')).toBeVisible();
  await button(page, 'Action').first().click();
  await fillIn(page);
  await pressBack(page);
  await button(page, 'Action').last().click();
  await expect(page.getByRole('textbox', { name: 'Kategori' })).toHaveValue('Jalan');
  await expect(page.getByRole('dialog', { name: 'HAZARD FOLLOW UP' })).toContainText('Batu lepas di tebing');
  // The blank was typed at the first hazard and is still there at the last, so send needs no
  // second fillIn.
  await expect(action(page)).toHaveValue(' ');

  sandbox.reply(`POST ${sending}`, (c) => c.json({ message: 'Server sibuk' }, 500));
  await send(page);
  await confirmAlert(page, 'errorServer sibuk');
  // Holding the reply back keeps the request open long enough to see the button disabled. The
  // entries have outlived the refusal, for nothing is filled in again.
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${sending}`, handler);
  await send(page);
  await expect(button(page, 'Kirim')).toBeDisabled();
  release();
  await expect(page.getByText('Tindak lanjut tersimpan')).toBeVisible();
  await expect(button(page, 'Hazard, 2 menunggu')).toBeVisible();

  const sent = sandbox.received.filter(({ url }) => url === sending).map(({ body }) => partsOf(body));
  // Of the two blanks after "p_perbaikan=" one is the remedy itself and one divides the parts.
  // "Closed" travels as 3, and the refused attempt must equal the accepted one.
  const followUp = 'id=8103 p_perbaikan=  p_status=3 p_ft_perbaikan=image.jpg image/png hazard=Jalan';
  expect(sent).toEqual([followUp, followUp]);
});

test('an answer that comes late is told and counted, but leads nowhere', async ({ page, open, sandbox }) => {
  const list = `GET ${publicApi}/sapNeedAproveHazard/20871`;
  sandbox.reply(list, (c) => c.json({ message: 'Server sibuk' }, 500));
  await open({ nrp: '20871' });
  await button(page, 'Hazard, 2 menunggu').click();
  await confirmAlert(page, 'Something wrong !!');
  // A row without an id or evidence must still offer an Action that can be followed up.
  sandbox.reply(list, (c) => c.json([{ id: null, status: 'open', evidance: null }]));
  await button(page, 'Retry').click();
  await button(page, 'Action').click();
  await fillIn(page);
  const { handler, release } = heldBack((c) => c.json({ message: 'Tersimpan' }));
  sandbox.reply(`POST ${sending}`, handler);
  await send(page);
  await pressBack(page);
  await button(page, 'Kembali').click();
  // The form and the list are both left before the answer is let go.
  await openPage(page, 'Absensi');

  const counts = () => sandbox.received.filter(({ url }) => url.includes('/outstandingApproval/')).length;
  // Taken before the release, so that the one request more can be put down to the late answer.
  const before = counts();
  release();
  await confirmAlert(page, 'Tersimpan');
  await expect.poll(counts).toBe(before + 1);
  await expectPage(page, 'Absensi');
});

test('a hazard whose follow-up is on its way is not followed up again', async ({ page, open, sandbox }) => {
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${sending}`, handler);
  await open({ nrp: '20871' });
  await button(page, 'Hazard, 2 menunggu').click();
  await button(page, 'Action').first().click();
  await fillIn(page);
  await send(page);
  await pressBack(page);
  await button(page, 'Kembali').click();
  // The tile still says 2, since a follow-up that has no answer yet is not counted as done.
  await button(page, 'Hazard, 2 menunggu').click();
  await button(page, 'Action').first().click();
  // The same hazard now brings a message where the form would have opened.
  await confirmAlert(page, 'Tindak lanjut ini sedang dikirim.');
  release();
  await confirmAlert(page, 'Tindak lanjut tersimpan');
  // Of two hazards one remains, so the followed-up one has left the list.
  await expect(button(page, 'Action')).toHaveCount(1);
});

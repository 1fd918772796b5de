/*
 * Follows tickets from their list to where they open: feedback shows its reply in a sheet, a
 * problem leads to the chat page. The first test lets an answer arrive after its sheet was closed
 * and checks which ticket is marked as read. The second makes the list fail or change between
 * visits, as the list is loaded again on each return.
 */
import { settings } from '@/config/settings';
import { button, confirmAlert, expect, expectPage, heldBack, openPage, pressBack, settle, test } from '../journey.ts';

const helpDesk = `${settings.centralHost}/general-service/helpdesks`;

test('feedback finds its reply, and is green no more once that has been read', async ({ page, open, sandbox }) => {
  const sheet = page.getByRole('dialog', { name: 'Detail Feedback' });
  // The reply for the first ticket is held back from the start, so that its sheet can be closed
  // while still loading.
  const late = heldBack();
  sandbox.reply(`GET ${helpDesk}/ticket-10/chats`, late.handler);
  await open({ nrp: '12345' });
  await openPage(page, 'MyTickets');
  await button(page, /^Belum dibaca, Lapangan futsal/).dblclick();
  await expect(sheet).toContainText('Memuat data...');
  await sheet.getByRole('button', { name: 'Tutup' }).click();

  await button(page, /^Pengingat masa berlaku SIMPER/).click();
  await expect(sheet).toContainText('Belum ada balasan, saran Anda akan segera kami tindaklanjuti.');
  // The first ticket's answer now arrives while the second one's sheet is open, and must not
  // appear there. The short wait gives a mix-up time to show.
  const answer = page.waitForResponse('**/ticket-10/chats');
  late.release();
  await (await answer).finished();
  await page.waitForTimeout(200);
  await expect(sheet).toContainText('Belum ada balasan');
  await button(page, 'Lihat gambar terlampir').click();
  const picture = page.getByRole('dialog', { name: 'Gambar terlampir' });
  await expect(picture.getByRole('img')).toBeVisible();
  // The click goes to fixed coordinates and does not wait for animations, so the picture must be
  // at rest first.
  await settle(page);
  await page.mouse.click(195, 422);
  await expect(picture).toBeHidden();
  await pressBack(page);
  await expect(sheet).toBeHidden();

  // The name no longer begins with "Belum dibaca", so the ticket counts as read.
  await button(page, /^Lapangan futsal/).click();
  await expect(sheet).toContainText('Setuju! Mulai Senin lampunya menyala sampai pukul 22.00.');
  // One read mark in all, although this ticket was opened by a double click and once more later,
  // and another ticket in between.
  expect(sandbox.received.filter(({ method }) => method === 'PATCH').map(({ url }) => url)).toEqual([
    `${helpDesk}/ticket-10/chats/read`,
  ]);
});

test('a problem opens its chat, and the list is up to date on return', async ({ page, open, sandbox }) => {
  const failing = () => sandbox.reply(`GET ${helpDesk}/me`, (c) => c.json({ error: { message: 'Sedang penuh' } }, 503));
  failing();
  await open({ nrp: '12345' });
  await openPage(page, 'MyTickets');
  await confirmAlert(page, 'Gagal memuat tiket', 'Sedang penuh');
  await expect(page.getByText('Belum ada tiket.')).toBeVisible();
  await pressBack(page);

  sandbox.reply(`GET ${helpDesk}/me`, (_, next) => next());
  await openPage(page, 'MyTickets');
  await button(page, /Cuti saya mulai sehari terlambat, HCGA/).click();
  await expectPage(page, 'TicketChat');
  // These are the values that the list hands to the chat page. The status appears twice: "Aktif"
  // for display and the raw "OPEN" inside the ticket.
  expect(await page.evaluate('navigation.getCurrentRoute().params')).toMatchObject({
    title: 'Cuti saya mulai sehari terlambat',
    status: 'Aktif',
    department: 'HCGA',
    userName: 'Budi Santoso',
    ticket: { id: 'ticket-11', status: 'OPEN', totalUnread: 3 },
  });

  // A failed reload tells of the error but keeps the tickets already loaded, unlike the failed
  // first load above, which had none to keep.
  failing();
  await pressBack(page);
  await confirmAlert(page, 'Gagal memuat tiket');
  await button(page, /Cuti saya mulai/).click(); // still there
  await expectPage(page, 'TicketChat');
  sandbox.reply(`GET ${helpDesk}/me`, (c) => c.json({ data: [{ id: 'ticket-11', status: 'CLOSED', title: 'Cuti' }] }));
  await pressBack(page);
  // The reply names no department, so a dash stands in its place.
  await expect(button(page, 'Cuti, -')).toBeVisible();
  // The pattern fits both section headings and the check needs exactly one match, so it also
  // proves that the heading for active tickets is gone.
  await expect(page.getByText(/^Tiket (aktif|selesai)$/)).toHaveText('Tiket selesai');
});

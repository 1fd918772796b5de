/*
 * Exercises the chat of one help desk ticket: polling for answers, sending text and pictures,
 * failures, and closing the ticket. Before each test an employee is signed in and the chat is
 * opened from the ticket list, so one load and one read mark are already recorded. The tests then
 * drive polling through the page's clock, change replies or the sandbox's own data, and compare
 * the conversation with the recorded calls.
 */
import type { Page } from '@playwright/test';
import { settings } from '@/config/settings';
import type { Received } from '../../sandbox/server.ts';
import { button, confirmAlert, expect, expectPage, heldBack, openPage, partsOf, pressBack, test } from '../journey.ts';

const helpDesk = `${settings.centralHost}/general-service/helpdesks`;
const chats = `${helpDesk}/ticket-11/chats`;

/**
 * Waits for the greeting, so that callers go on with the chat page in front.
 */
async function openChat(page: Page) {
  await button(page, /Cuti saya mulai sehari terlambat, HCGA/).click();
  await expect(page.getByText('Hai Budi Santoso, Anda akan terhubung dengan departemen HCGA.')).toBeVisible();
}

const field = (page: Page) => page.getByRole('textbox', { name: 'Tulis pesan...' });
const conversation = (page: Page) => page.getByRole('log');
const newest = (page: Page) => conversation(page).getByRole('article').last();
/**
 * Moves the page's clock ten seconds ahead, which makes the next poll due at once instead of after
 * a real wait.
 */
const pollNow = (page: Page) => page.clock.fastForward(10_000);

/**
 * Shortens each call on this ticket to its method and the rest of its path. The 10 is the length
 * of "/ticket-11", so loading the messages becomes "GET/chats".
 */
const callsOf = ({ received }: { received: Received[] }) =>
  received
    .filter(({ url }) => url.startsWith(`${helpDesk}/ticket-11`))
    .map(({ method, url }) => method + url.slice(helpDesk.length + 10));
const sentIn = ({ received }: { received: Received[] }) =>
  received.filter(({ method, url }) => method === 'POST' && url === chats).map(({ body }) => partsOf(body));

test.beforeEach(async ({ page, open }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'MyTickets');
  await openChat(page);
});

test("the department's answers appear by themselves, and no message disappears again", async ({ page, sandbox }) => {
  await expect(newest(page)).toBeInViewport({ ratio: 1 });
  await expect(conversation(page)).toContainText('Dimas SaputraTiket pesawatnya kami majukan juga');
  // Sorted, because loading the messages and marking them as read may reach the server in either
  // order.
  expect(callsOf(sandbox).toSorted()).toEqual(['GET/chats', 'PATCH/chats/read']);

  const late = heldBack((c) => c.json({ data: [] })); // asked before the message goes out, and answered after it
  sandbox.reply(`GET ${chats}`, late.handler);
  await pollNow(page);
  // The third call is the poll that is now held back. It must have gone out before the message is
  // sent, or its empty list would not be outdated.
  await expect.poll(() => callsOf(sandbox).length).toBe(3);
  // Later loads get the sandbox's normal answer again, while the earlier one still waits for its
  // release.
  sandbox.reply(`GET ${chats}`, (_, next) => next());
  await expect(button(page, 'Kirim')).toBeDisabled();
  await field(page).fill(' Terima kasih ');
  // Text and picture go out as separate messages, so the button for a picture gives way once there
  // is text.
  await expect(button(page, 'Lampirkan gambar')).toBeHidden();
  await button(page, 'Kirim').dblclick();
  await expect(newest(page)).toHaveText(/^Terima kasih/);
  await expect(newest(page)).toBeInViewport({ ratio: 1 });
  await expect(field(page)).toHaveValue('');
  const answer = page.waitForResponse(/ticket-11\/chats$/);
  late.release();
  await answer;
  // The old message would satisfy the next check at once, so the page first gets time to apply the
  // outdated empty list. If it wrongly replaced the conversation, the message would be gone by
  // then.
  await page.waitForTimeout(200);
  await expect(newest(page)).toHaveText(/^Terima kasih/);

  await button(page, 'Lampirkan gambar').click();
  // The wait for the file chooser is set up before the press that opens it, so the event cannot be
  // missed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Galeri').click();
  await (await chooser).setFiles({ name: 'roster.png', mimeType: 'image/png', buffer: Buffer.from('isi') });
  await expect(page.getByText('Gambar dipilih')).toBeVisible();
  await button(page, 'Kirim').click();
  await expect(newest(page).getByRole('button', { name: 'Lihat gambar' })).toBeVisible();
  expect(sentIn(sandbox)).toEqual(['text=Terima kasih', 'file=roster.png image/png']);

  // The department's reply is put straight into the sandbox's data, and the page learns of it
  // through the next poll alone.
  const ticket = sandbox.site.ticketsOf('12345').find(({ id }) => id === 'ticket-11');
  ticket?.chats.push({ sender: 'Siti Rahmawati', sendAt: sandbox.site.now().toISOString(), text: 'Sama-sama, Pak.' });
  await pollNow(page);
  await expect(newest(page)).toHaveText(/^Sama-sama, Pak/);
  await expect(newest(page)).toBeInViewport({ ratio: 1 });
  await expect(conversation(page)).toContainText('Terima kasih');
});

test('what could not be sent stays, and what may have arrived is shown before it is sent twice', async ({
  page,
  sandbox,
}) => {
  // A 400 means that the message was refused, so its text has to stay in the field for another
  // try.
  sandbox.reply(`POST ${chats}`, (c) => c.json({ error: { message: 'Pesan terlalu panjang.' } }, 400));
  await field(page).fill('Kapan e-tiketnya dikirim?');
  await button(page, 'Kirim').click();
  await confirmAlert(page, 'Gagal mengirim chat', 'Pesan terlalu panjang.');
  await expect(field(page)).toHaveValue('Kapan e-tiketnya dikirim?');

  // The sandbox first handles the message as usual, then its answer is swapped for a 502. The
  // sender sees a failure although the message was recorded. The response is cleared before the
  // new one is set, so that nothing of the first is carried over.
  sandbox.reply(`POST ${chats}`, async (c, next) => {
    await next();
    c.res = undefined;
    c.res = c.text('Bad Gateway', 502);
  });
  await button(page, 'Kirim').click();
  await expect(newest(page)).toHaveText(/^Kapan e-tiketnya dikirim/);
  // Here the message is already in the conversation, and the alert warns that it may have been
  // recorded.
  await confirmAlert(page, 'Gagal mengirim chat', 'mungkin sudah tercatat');

  sandbox.reply(`GET ${chats}`, (c) => c.text('oops', 500));
  await pollNow(page);
  // The three loads are the one on opening, the one after the 502 and this failing poll. The last
  // must neither clear the conversation nor raise an alert.
  await expect.poll(() => callsOf(sandbox).filter((call) => call === 'GET/chats').length).toBe(3);
  await expect(newest(page)).toHaveText(/^Kapan e-tiketnya dikirim/);
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('a ticket is closed once it has been confirmed, and its chat can still be read', async ({ page, sandbox }) => {
  sandbox.reply(`PATCH ${helpDesk}/ticket-11/closed`, (c) => c.json({ message: 'Sedang sibuk.' }, 500));
  await button(page, 'Tutup').click();
  const dialog = page.getByRole('dialog', { name: 'Tutup Tiket?' });
  await dialog.getByRole('button', { name: 'Lanjutkan' }).click();
  await confirmAlert(page, 'Gagal menutup tiket', 'Sedang sibuk.');

  const held = heldBack();
  sandbox.reply(`PATCH ${helpDesk}/ticket-11/closed`, held.handler);
  // The same dialog is used again: a failed attempt leaves it open for another.
  await dialog.getByRole('button', { name: 'Lanjutkan' }).click();
  // Once the request is under way, neither "Batal" nor the back button may dismiss the dialog,
  // since the ticket may be closed by then.
  await expect(dialog.getByRole('button', { name: 'Batal' })).toBeDisabled();
  await pressBack(page);
  await expect(dialog).toBeVisible();
  held.release();
  await expectPage(page, 'MyTickets');
  expect(sandbox.site.ticketsOf('12345').find(({ id }) => id === 'ticket-11')?.status).toBe('CLOSED');

  // Remembers how many calls there were, so that the last check sees just those made after
  // reopening.
  const before = callsOf(sandbox).length;
  await openChat(page);
  await expect(newest(page)).toBeVisible();
  await expect(field(page).or(button(page, 'Tutup'))).toBeHidden();
  await pollNow(page);
  // A closed ticket is loaded once: no read mark is sent, and ten seconds later no poll follows.
  expect(callsOf(sandbox).slice(before)).toEqual(['GET/chats']);
});

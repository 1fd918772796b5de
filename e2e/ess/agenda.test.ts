/*
 * Tests the ActivityAgenda page from search through registration to check-in, by a code before the
 * camera or a typed one. The sandbox plays the service: its log of received requests shows what
 * was asked, and answers that are held back put events into an order that is hard to meet by
 * chance, such as leaving the page before a reply. A test has to set its reply before the action
 * that sends the request. Buttons found by their place in the list are looked up anew at each use,
 * so their numbers shift once a place is taken.
 */
import { settings } from '../../src/config/settings.ts';
import { button, confirmAlert, expect, expectPage, heldBack, holdCode, openPage, pressBack, test } from '../journey.ts';

/**
 * The list is asked for at this address, and registrations and check-ins lie below it. A filter by
 * this prefix therefore finds all three kinds.
 */
const events = `${settings.events.root}/events/mobile`;

test('an event is found, a place is taken, and the code at the gate checks in', async ({ page, sandbox, open }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'ActivityAgenda');
  // Seven keys, 20 ms apart, must lead to a single search, and the space at the end must not be
  // sent.
  await page.getByRole('searchbox').pressSequentially('safety ', { delay: 20 });
  await expect(page.getByText('184 / 300 peserta')).toBeVisible();
  await expect(button(page, 'Daftar')).toHaveCount(1);
  // Taken before the registration, whose address has the same prefix and would be counted as a
  // search.
  const searches = sandbox.received.filter(({ url }) => url.startsWith(events));
  expect(searches.map(({ url }) => url.split('?')[1])).toEqual(['perPage=50', 'perPage=50&search=safety']);
  // The user travels in the headers. Other headers may be there too, since only the named ones are
  // compared.
  expect(searches[0]?.headers).toMatchObject({
    'content-type': 'application/json',
    'x-user-id': '12345',
    'x-organization-id': 'org-vuk',
    'x-user-name': 'Budi Santoso',
  });

  await button(page, 'Daftar').click();
  await confirmAlert(page, 'Berhasil Mendaftar');
  await expect(page.getByText('Sudah Daftar')).toBeVisible();

  await holdCode(page, 'EVT-SAFETY2026');
  await button(page, 'Check-in').click();
  await confirmAlert(page, 'Check-in Berhasil');
  await expect(page.getByText('Sudah Check-in')).toBeVisible();
});

test('each event is asked for once, and nobody who has a place is told that there is none', async ({
  page,
  sandbox,
  open,
}) => {
  // The service keeps the place, but its answer gets lost on the way.
  const today = heldBack(async (c, next) => {
    // Letting the sandbox answer first is what records the place; only then is the answer
    // replaced.
    await next();
    c.res = c.text('Bad gateway', 502);
  });
  const futsal = heldBack();
  sandbox.reply(`POST ${events}/event-1/register`, today.handler);
  sandbox.reply(`POST ${events}/event-4/register`, futsal.handler);
  await open({ nrp: '12345' });
  await openPage(page, 'ActivityAgenda');
  // At first this finds event-1 and event-4, in that order. When event-4 is taken its button goes,
  // and event-1 alone is left.
  const places = button(page, 'Daftar');
  await places.first().dblclick();
  await places.nth(1).click();
  await button(page, 'Kembali').last().click();
  // The page is left and opened again while both requests are under way, so what is pending has to
  // outlive the page.
  await openPage(page, 'ActivityAgenda');
  await expect(places.first()).toBeDisabled();
  // The list that is loaded after the success is held as well, which opens the gap between the
  // success and the new list.
  const list = heldBack();
  sandbox.reply(`GET ${events}`, list.handler);
  futsal.release();
  await confirmAlert(page, 'Berhasil Mendaftar');
  // In that gap the old list still offers event-4, and its button must not invite a second
  // request.
  await expect(places.nth(1)).toBeDisabled();
  list.release();
  await expect(places).toHaveCount(1);
  // What is left is event-1, whose answer is still held.
  await expect(places).toBeDisabled();

  today.release();
  // A 502 does not tell whether the place was recorded, so the message says that it may have been.
  await confirmAlert(page, 'Gagal', 'Permintaan ini mungkin sudah tercatat.');
  sandbox.reply(`POST ${events}/event-1/register`, (_, next) => next());
  // The place is already kept from the first request, yet asking again has to end in the message
  // of success and not in a refusal.
  await places.click();
  await confirmAlert(page, 'Berhasil Mendaftar');
});

test('the next user of the phone hears nothing of a place that somebody else has taken', async ({
  page,
  sandbox,
  open,
}) => {
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${events}/event-4/register`, handler);
  await open({ nrp: '12345' });
  await openPage(page, 'ActivityAgenda');
  const place = button(page, 'Daftar').nth(1);
  await place.click();
  // Changes the user in the state of the running app, while the request of the first one is
  // unanswered.
  await page.evaluate(`app.setState({ userData: { nrp: '18230' } })`);
  // A pending request locks the button only for the user who sent it.
  await expect(place).toBeEnabled();
  const answer = page.waitForResponse('**/register');
  release();
  await answer;
  // A check that something is hidden passes at once, so a wrong alert needs time to appear first.
  await page.waitForTimeout(100);
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('a wrong code is explained once, and one that is typed checks in as well', async ({ page, sandbox, open }) => {
  // Keeps the check-ins only; the addresses of the list and of registrations have no such part.
  const checkIns = () => sandbox.received.filter(({ url }) => url.includes('/qrcode/')).map(({ url }) => url);
  await open({ nrp: '18230' });
  await openPage(page, 'ActivityAgenda');
  await holdCode(page, 'https://tarvo.example/menu');
  await button(page, 'Check-in').click();
  const wrong = page.getByRole('alertdialog', { name: 'Kode Tidak Valid' });
  await expect(wrong).toBeVisible();
  await page.waitForTimeout(700); // the camera reads it twice more
  await holdCode(page);
  await page.waitForTimeout(400);
  await confirmAlert(page, 'Kode Tidak Valid', 'EVT-XXXXXXXXXX');
  // Confirming a single alert must be enough: the repeated readings of the same code may not have
  // lined up more of them.
  await expect(wrong).toBeHidden();

  await button(page, 'Input Kode Manual').click();
  const code = page.getByRole('textbox', { name: 'Kode event' });
  await code.fill('evt-a1b2c3d4e5');
  // Looked up inside the dialog, because the agenda has a button of the same name.
  await page.getByRole('dialog').getByRole('button', { name: 'Check-in' }).click();
  await confirmAlert(page, 'Kode Tidak Ditemukan', 'Tidak ada event dengan kode ini.');
  await code.fill('evt-safety2026');
  await page.getByRole('dialog').getByRole('button', { name: 'Check-in' }).click();
  // Being checked in already is told as a success and marks the event like a fresh check-in.
  await confirmAlert(page, 'Check-in Berhasil', 'Kamu sudah ter-check-in di event ini.');
  await expect(page.getByText('Sudah Check-in')).toBeVisible();
  // Typed codes are sent in capitals, and the address held before the camera never reached the
  // service.
  expect(checkIns()).toEqual([`${events}/qrcode/EVT-A1B2C3D4E5/check-in`, `${events}/qrcode/EVT-SAFETY2026/check-in`]);
});

test('whoever refuses the camera can type, and leaving a slow check-in leaves one page only', async ({
  page,
  sandbox,
  open,
}) => {
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${events}/qrcode/EVT-SAFETY2026/check-in`, handler);
  await open({ nrp: '12345', phone: { permissions: { CAMERA: 'never_ask_again' } } });
  await openPage(page, 'ActivityAgenda');
  await button(page, 'Check-in').click();
  await page
    .getByRole('alertdialog', { name: 'Izin Kamera Dibutuhkan' })
    .getByRole('button', { name: 'Batal' })
    .click();
  await expect(page.getByText('Tidak dapat mengakses kamera.')).toBeVisible();
  await button(page, 'Input Kode Manual').click();
  await page.getByRole('textbox', { name: 'Kode event' }).fill('EVT-SAFETY2026');
  await page.getByRole('dialog').getByRole('button', { name: 'Check-in' }).click();
  await expect(button(page, 'Memproses...')).toBeDisabled();
  // The first Back closes the dialog and the second leaves the camera page, both with the check-in
  // still unanswered.
  await pressBack(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await pressBack(page);
  await expectPage(page, 'ActivityAgenda');
  release();
  await confirmAlert(page, 'Check-in Berhasil');
  await expect(page.getByText('Sudah Check-in')).toBeVisible();
  // The late success is told but must not go back once more, since the user has left the camera
  // page already.
  await expectPage(page, 'ActivityAgenda');
});

test('a late answer to an earlier search is ignored, and a refusal of the service is told', async ({
  page,
  sandbox,
  open,
}) => {
  const { handler, release } = heldBack();
  await open({ nrp: '12345' });
  await openPage(page, 'ActivityAgenda');
  await expect(page.getByText('Turnamen Futsal Antar-Crew')).toBeVisible();
  sandbox.reply(`GET ${events}`, (c, next) => (c.req.query('search') === 'futsal' ? handler(c, next) : next()));
  const search = page.getByRole('searchbox');
  await search.fill('futsal');
  // Without this wait the next text could replace the first before anything was sent, and no late
  // answer would exist.
  await expect.poll(() => sandbox.received.some(({ url }) => url.includes('search=futsal'))).toBe(true);
  await search.fill('tidak ada');
  await expect(page.getByText('Tidak ditemukan event dengan kata kunci "tidak ada".')).toBeVisible();
  release();
  await expect(button(page, 'Check-in')).toBeVisible();
  // The answer for "futsal" has events in it, but the field now asks for something else, so the
  // empty result stays.
  await expect(page.getByText('Tidak ada hasil')).toBeVisible();

  sandbox.reply(`GET ${events}`, (c) => c.json({ success: false, message: 'Organisasi tidak dikenal' }, 500));
  // Emptying the field asks for the list again, this time in vain, and the service's own message
  // is shown.
  await search.fill('');
  await expect(page.getByText('Organisasi tidak dikenal')).toBeVisible();
});

/*
 * Takes documents from the list through the detail to an answer, then tries the filters and what
 * the addresses of a document may run. The sandbox keeps the documents of user 12345; a reply set
 * by a test takes the place of its answer to that one call until another is set. Several documents
 * share a title, so a card is found by badge and title together, and a changed badge shows that an
 * answer has reached the list.
 */
import type { Page } from '@playwright/test';
import { settings } from '../../src/config/settings.ts';
import { button, confirmAlert, expect, expectPage, heldBack, openPage, pressBack, test } from '../journey.ts';

const service = `${settings.centralHost}/invoice-service/documents`;
const list = `GET ${service}/users/12345`;
const contract = 'Perpanjangan Perjanjian Kerja Waktu Tertentu';
const handover = 'Berita Acara Serah Terima Alat Pelindung Diri';

/** The newest document of this title, by what its badge says. */
const card = (page: Page, title: string, badge: string) => button(page, new RegExp(`${badge}.*${title}`)).first();

/** Presses an answer of the detail, and one of the question that follows. */
async function answer(page: Page, answer: 'Tolak' | 'Setujui', confirmation: string) {
  await button(page, answer).click();
  // Sought inside the dialog because "Tolak" is also the label of the button behind it. Exact
  // keeps "Setuju" from matching "Setujui".
  await page.getByRole('alertdialog').getByRole('button', { name: confirmation, exact: true }).click();
}

test('a document is read, signed on its page, and found signed in the list', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await button(page, 'Sign, 2 menunggu').click();
  await expect(page.getByText('15 dokumen ditemukan')).toBeVisible();
  // Written in mixed case to show that the search ignores it: "KERJA waktu" finds "Kerja Waktu" in
  // the title.
  await page.getByRole('searchbox').fill('KERJA waktu');
  await expect(page.getByText('3 dokumen ditemukan')).toBeVisible();
  await expect(card(page, contract, 'Need Action')).toContainText('7 Mar 2026');
  await card(page, contract, 'Need Action').click();
  await expect
    .poll(() => sandbox.received.map(({ url }) => url))
    .toContain('https://documents.practice/preview/4100.pdf');

  // Backing out of the question must leave the document unanswered, or the next line would find no
  // "Setujui" to press.
  await answer(page, 'Setujui', 'Batal');
  await answer(page, 'Setujui', 'Setuju');
  const signingPage = page.frameLocator('iframe');
  await expect(page.getByText('Memuat halaman...')).toBeHidden();
  await signingPage.getByRole('button', { name: 'Tanda tangani' }).click();
  await expect(signingPage.getByRole('status')).toContainText('telah ditandatangani');
  await pressBack(page);
  await expectPage(page, 'Documents');
  await expect(card(page, contract, 'Completed')).toContainText('7 Mar 2026');
  // The search has to survive the way through the detail and the signing page.
  await expect(page.getByRole('searchbox')).toHaveValue('KERJA waktu');
  await card(page, contract, 'Completed').click();
  await expect(page.getByRole('heading', { name: contract })).toBeVisible();
  await expect(button(page, 'Setujui')).toBeHidden();
  await button(page, 'Kembali').click();
  await button(page, 'Kembali').click();
  await expect(button(page, 'Sign, 1 menunggu')).toBeVisible();
});

test('a document is rejected once, and whoever has left is led nowhere', async ({ page, open, sandbox }) => {
  const rejections = () => sandbox.received.filter(({ url }) => url.startsWith(`${service}/reject/`));
  const rejecting = `POST ${service}/reject/4101`;
  await open({ nrp: '12345' });
  await openPage(page, 'Documents');
  await card(page, handover, 'Need Action').click();
  await answer(page, 'Tolak', 'Batal');
  expect(rejections()).toEqual([]);

  // A message from the server is shown as it is; a refusal without one gets the application's own
  // text. Both leave the buttons usable for another try.
  for (const [reply, text] of [
    [{ message: 'Dokumen sedang dikunci' }, 'Dokumen sedang dikunci'],
    [{}, 'Gagal menolak dokumen. Silakan coba lagi.'],
  ] as const) {
    sandbox.reply(rejecting, (c) => c.json(reply, 423));
    await answer(page, 'Tolak', 'Tolak');
    await expect(page.getByRole('alert')).toHaveText(text);
    await button(page, 'Tutup').first().click();
  }

  const { handler, release } = heldBack((c) => c.json({}));
  sandbox.reply(rejecting, handler);
  await answer(page, 'Tolak', 'Tolak');
  await expect(button(page, 'Setujui')).toBeDisabled();
  release();
  await expect(page.getByRole('alert')).toHaveText('Dokumen berhasil ditolak');
  await expect(button(page, 'Tolak')).toBeDisabled();
  await expect(button(page, 'Setujui')).toBeDisabled();
  // Nothing was pressed to go back: a successful rejection leads to the list by itself.
  await expectPage(page, 'Documents');
  // Two refused attempts and one accepted make three requests; backing out with "Batal" sent none.
  expect(rejections().map(({ body }) => body)).toEqual(Array(3).fill('{"nrp":"12345"}'));

  const late = heldBack();
  sandbox.reply(rejecting, late.handler);
  // The document still needs action, because the replies set above answered in the sandbox's place
  // and changed nothing there.
  await card(page, handover, 'Need Action').click();
  await answer(page, 'Tolak', 'Tolak');
  await button(page, 'Kembali').click();
  await card(page, handover, 'Need Action').click();
  // The detail was left and opened again while the rejection was running. The buttons must stay
  // disabled even so, or a second answer could be sent.
  await expect(button(page, 'Setujui')).toBeDisabled();
  late.release();
  await confirmAlert(page, 'Penolakan Anda telah dicatat');
  // The detail is still open: having left once, the user gets a message and is not taken back to
  // the list.
  await expect(button(page, 'Tolak')).toBeDisabled();
  await expect(card(page, handover, 'Rejected')).toBeVisible();
});

test('the list follows its filters, and a failure empties it', async ({ page, open, sandbox }) => {
  const count = (documents: number) => expect(page.getByText(`${documents} dokumen ditemukan`)).toBeVisible();
  await open({ nrp: '12345' });
  await openPage(page, 'Documents');
  // One button shows the current status and moves on to the next when pressed. The count is
  // checked before the press, so 15 belongs to "All" and 2 to "Need Action".
  for (const [status, documents] of [
    ['All', 15],
    ['Need Action', 2],
    ['Pending', 2],
    ['Completed', 9],
  ] as const) {
    await count(documents);
    await button(page, `Status: ${status}`).click();
  }
  // The loop ends on "Rejected"; this press returns to "All", so the months below count documents
  // of every status.
  await button(page, 'Status: Rejected').click();
  await button(page, 'Semua Tanggal').click();
  await page.getByRole('radiogroup', { name: 'Bulan' }).getByRole('radio', { name: 'March' }).click();
  // The count follows the choice of month and year at once, before "Terapkan Filter" is pressed.
  await count(5);
  await page.getByRole('radiogroup', { name: 'Tahun' }).getByRole('radio', { name: '2024' }).click();
  await count(1);
  await button(page, 'Terapkan Filter').click();
  await expect(button(page, 'March 2024')).toBeVisible();
  await button(page, 'Reset').click();
  await count(15);

  // Drags 200 pixels downwards, which makes the list load again.
  async function pull() {
    await page.mouse.move(180, 400);
    await page.mouse.down();
    await page.mouse.move(180, 600);
    await page.mouse.up();
  }
  sandbox.reply(list, (c) => c.json({}, 500));
  await pull();
  await expect(page.getByText('Tidak ada dokumen ditemukan')).toBeVisible();
  sandbox.reply(list, (_, next) => next());
  await pull();
  await count(15);
  await expect(page.getByRole('alertdialog')).toBeHidden();

  sandbox.reply(list, (c) => c.json({ status: 'success' }));
  // No pull this time: the change of the domains sets off the loading that fails.
  await page.evaluate('app.setState({ domains: [] })');
  await confirmAlert(page, 'Error', 'Gagal mengambil data dokumen. Silakan coba lagi.');
  await count(0);
});

test('no address of a document runs inside the application', async ({ page, open, sandbox }) => {
  // Would set hasRun on the window of the application if it ran, which is looked up below.
  const urlLink = 'javascript:parent.hasRun=true';
  const document = { id: 7, title: 'Hadiah', status: 'YOUR_TURN', previewDocumentUrl: urlLink, urlLink };
  // The object is turned into JSON at each call, so fields assigned further down reach the page
  // when the list is next loaded.
  sandbox.reply(list, (c) => c.json({ status: 'success', data: { documents: [document] } }));
  await open({ nrp: '12345' });
  await openPage(page, 'Documents');
  await button(page, /Hadiah/).click();
  await expect(page.getByText('PDF tidak tersedia')).toBeVisible();
  await answer(page, 'Setujui', 'Setuju');
  await expectPage(page, 'DocumentWebView');
  await expect(page.getByText('Memuat halaman...')).toBeHidden();
  expect(await page.evaluate('globalThis.hasRun')).toBeUndefined();
  await button(page, 'Kembali').click();

  // A page can't read the token even where it comes from the application's own origin, as behind the gateway.
  const spy = `<script>
    try { document.write(parent.localStorage.userToken) } catch { document.write('tertutup') }
  </script>`;
  sandbox.reply('GET https://documents.practice/sign/7', (c) => c.html(spy));
  document.urlLink = 'https://documents.practice/sign/7';
  await page.evaluate(`navigation.navigate('DocumentWebView', ${JSON.stringify({ url: document.urlLink })})`);
  await expect(page.frameLocator('iframe').getByText('tertutup')).toBeVisible();

  // Nor can a preview that isn't a PDF, or only looks like one.
  const preview = 'https://documents.practice/preview/7.pdf';
  document.previewDocumentUrl = preview;
  sandbox.reply(`GET ${preview}`, (c) => c.html(spy));
  await button(page, 'Kembali').click();
  await button(page, /Hadiah/).click();
  await expect(page.getByText('PDF gagal dimuat')).toBeVisible();
  // Starts like a PDF and goes on as a web page. It gets past the check of its beginning, so the
  // content type has to keep the browser from running it.
  sandbox.reply(`GET ${preview}`, (c) => c.html(`%PDF-1.4 ${spy}`));
  await button(page, 'Retry').click();
  const address = await page.getByTitle('Hadiah').getAttribute('src');
  // Runs inside the page, so it can use its argument but no other variable of this test. A failing
  // fetch becomes 'gone'.
  const typeOf = (address: string) =>
    fetch(address).then(
      ({ headers }) => headers.get('content-type'),
      () => 'gone',
    );
  expect(await page.evaluate(typeOf, String(address))).toBe('application/pdf');
  await button(page, 'Kembali').click();
  // Leaving the detail must give up the address of the preview; polled, as that may happen shortly
  // after the press.
  await expect.poll(() => page.evaluate(typeOf, String(address))).toBe('gone');
});

/*
 * Tests the induction that a worker fills in after leave, together with the history and the record
 * of each induction. `fillForm` enters the health values and `answer` presses send and replies to
 * the question that follows. Since only 'Ok' leads to a request, the tests can tell a cancelled
 * attempt from a sent one. Replies are switched between failing, held back and normal to see that
 * a report is stored once and that the dialog shows the right record.
 */
import type { Page } from '@playwright/test';
import {
  button,
  confirmAlert,
  expect,
  expectPage,
  heldBack,
  localApi,
  openPage,
  pickMoment,
  pressBack,
  publicApi,
  test,
} from '../journey.ts';

const detail = (page: Page) => page.getByRole('dialog', { name: 'Detail History Induksi' });

async function fillForm(page: Page) {
  await pickMoment(page, 'Tanggal Induksi', '2026-03-01');
  for (const [field, value] of Object.entries({
    'Tekanan Darah atas': '118',
    'Tekanan Darah bawah': '79',
    Nadi: '71',
    'Suhu Tubuh': '36,5',
    'Saturasi Oksigen': '99',
  }))
    await page.getByRole('textbox', { name: field }).fill(value);
  // The second choice replaces the first. Even then the send button stays hidden until the box
  // below is ticked.
  await page.getByRole('radio', { name: 'Tidak' }).click();
  await page.getByRole('radio', { name: 'Ya' }).click();
  await expect(button(page, 'Kirim Induksi')).toBeHidden();
  await page.getByRole('checkbox', { name: 'SHE' }).click();
}

async function answer(page: Page, name: 'Ok' | 'Cancel') {
  const question = page.getByRole('dialog', { name: 'Data induksi anda sudah benar?' });
  await button(page, 'Kirim Induksi').click();
  await question.getByRole('button', { name }).click();
  // Waiting for the question to close keeps the next step from acting on the page behind it.
  await expect(question).toBeHidden();
}

test('somebody back from leave is inducted once, whatever the server does, and finds the record', async ({
  page,
  sandbox,
  open,
}) => {
  const sending = `${localApi}/induksi`;
  // A function, so that each call reads the requests received up to that moment.
  const sent = () => sandbox.received.filter(({ url }) => url === sending).map(({ body }) => body);
  await open({ nrp: '12345', isPublicNetwork: false });
  await openPage(page, 'InduksiHistory');
  await expect(page.getByText('Tgl Induksi : ')).toHaveCount(3);

  // The answer succeeds but holds no person, which the form treats as an error that Retry can
  // clear.
  sandbox.reply(`GET ${localApi}/induksiForm/12345`, (c) => c.json({ personal: [] }));
  await button(page, 'Buat induksi').click();
  await expect(page.getByText('Something went wrong!')).toBeVisible();
  sandbox.reply(`GET ${localApi}/induksiForm/12345`, (_, next) => next());
  await button(page, 'Retry').click();
  await expect(page.getByText('Budi Santoso')).toBeVisible();
  await fillForm(page);
  await answer(page, 'Cancel');
  expect(sent()).toEqual([]);

  sandbox.reply(`POST ${sending}`, (c) => c.json({ message: 'Server sibuk' }, 500));
  await answer(page, 'Ok');
  await confirmAlert(page, 'errorServer sibuk');
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${sending}`, handler);
  await answer(page, 'Ok');
  // While the answer is held back the send button is gone, so the same induction can't be sent
  // again.
  await expect(button(page, 'Kirim Induksi')).toBeHidden();
  release();
  await confirmAlert(page, 'Info !', 'Data induksi tersimpan');
  await expectPage(page, 'HomeTab');
  // The refused and the accepted attempt carry the same body, and nothing else was sent.
  expect(sent()).toEqual([sent()[0], sent()[0]]);
  // The two blood pressure fields are joined with a slash: 118 and 79 become 118/79.
  expect(sent()[0]).toContain('"p_tkn_darah":"118/79","p_nadi":"71","p_sh_tubuh":"36,5"');

  await openPage(page, 'InduksiHistory');
  await expect(page.getByText('Tgl Induksi : ')).toHaveCount(4);
  // The new record is expected at the top of the list. In the dialog's text labels and values run
  // together, so 'Sisa Cuti BesarSisa' means that this field is empty.
  await button(page, 'Detail').first().click();
  await expect(detail(page)).toContainText(
    /Tanggal Induksi2026-03-01Nrp12345.*Tekanan Darah118\/79.*Sisa Cuti BesarSisa/,
  );
  await pressBack(page);
  await expect(detail(page)).toBeHidden();

  const asked = sandbox.received.map(({ url }) => url).filter((url) => /induksi(History|Detail)/.test(url));
  // History and details are read from the public address although the local network is chosen; the
  // form and the sending use the local one.
  expect(asked.filter((url) => !url.startsWith(publicApi))).toEqual([]);
});

test('the record is that of the induction chosen last, or empty', async ({ page, sandbox, open }) => {
  const request = `GET ${publicApi}/induksiDetail`;
  await open({ nrp: '12345' });
  await openPage(page, 'InduksiHistory');
  // The first record is held back, its dialog closed and another one opened. The late answer must
  // not overwrite the record of 2025-09-28.
  const { handler, release } = heldBack();
  sandbox.reply(request, handler);
  await button(page, 'Detail').first().click();
  await button(page, 'Close').click();
  await expect(detail(page)).toBeHidden();

  sandbox.reply(request, (c) => c.json({ personal: { tgl_induksi: '2025-09-28', nrp: 12345 } }));
  await button(page, 'Detail').nth(1).click();
  await expect(detail(page)).toContainText('Tanggal Induksi2025-09-28Nrp12345JabatanTekanan DarahNadi');
  const late = page.waitForResponse('**/induksiDetail**');
  release();
  await late;
  await expect(detail(page)).toContainText('2025-09-28');
  await button(page, 'Close').click();
  await expect(detail(page)).toBeHidden();

  sandbox.reply(request, (c) => c.json({}, 500));
  await button(page, 'Detail').nth(1).click();
  await confirmAlert(page, 'something went wrong');
  // After a failure the dialog shows labels without values, not the record seen before.
  await expect(detail(page)).toContainText('Tanggal InduksiNrpJabatan');
});

test('a history that fails can be loaded again, and may be empty', async ({ page, sandbox, open }) => {
  const request = `GET ${publicApi}/induksiHistory/12345`;
  sandbox.reply(request, (c) => c.json({}, 500));
  await open({ nrp: '12345' });
  await openPage(page, 'InduksiHistory');
  await confirmAlert(page, 'something went wrong');
  // A success without any list counts as an empty history, not as an error.
  sandbox.reply(request, (c) => c.json({ message: 'Tidak ada data' }));
  await button(page, 'Retry').click();
  await expect(page.getByText('Belum ada riwayat')).toBeVisible();

  await button(page, 'Buat induksi').click();
  await expectPage(page, 'Induksi');
  sandbox.reply(request, (_, next) => next());
  // Coming back from the form loads the history again, so the three records appear without Retry.
  await pressBack(page);
  await expect(page.getByText('Tgl Induksi : ')).toHaveCount(3);
  await button(page, 'Kembali').click();
  await expectPage(page, 'HomeTab');
});

/*
 * Tests how a medical claim comes about: receipts are entered on MedicalEntry, gathered on
 * MedicalStaging, removed there or sent. What counts is checked on both sides, on the page and in
 * the requests or filed claims of the sandbox. Many tests hold an answer back and meanwhile press
 * twice, change a choice or leave the page, because the claim may then neither be sent twice nor
 * mix old data with new. Replies stay in force until they are replaced, and one that only calls
 * next brings back the usual answer.
 */
import type { Page } from '@playwright/test';
import {
  askedOf,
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
 * The name is matched in part, so the field is also found once its label has the maximum behind
 * it.
 */
const amount = (page: Page) => page.getByRole('textbox', { name: 'Nilai Claim' });
const patient = (page: Page) => page.getByRole('textbox', { name: 'Nama Pasien' });

async function takeReceipt(page: Page) {
  // The wait for the file chooser starts before the click and is awaited after it. Awaited first,
  // it would hang, as nothing opens the chooser.
  const camera = page.waitForEvent('filechooser');
  await button(page, 'Foto Nota/Kwitansi').click();
  await (await camera).setFiles('src/assets/image/logo.png');
}

/** The receipts of the open claim can be read, and nothing can be done to them. */
async function expectLocked(page: Page, count: number) {
  // The rows are still drawn but hidden from role lookups: all of them are counted here, and none
  // may be found in the ordinary way below.
  await expect(page.getByRole('checkbox', { includeHidden: true })).toHaveCount(count);
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await expect(button(page, 'Tambah kwitansi')).toBeHidden();
  await expect(button(page, 'SEND')).toBeDisabled();
}

test('receipts are added, one is removed, and the claim is sent', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'MedicalEntry');
  await choose(page, 'Jenis Claim', 'Rawat Jalan');
  await choose(page, 'Hub Keluarga', 'Karyawan');
  await expect(patient(page)).toHaveValue('Budi Santoso');
  // For the employee the name comes from the service and is fixed.
  await expect(patient(page)).not.toBeEditable();
  await pickMoment(page, 'Tgl Kwitansi', '2026-03-09');
  // The picker is asked for 9 March and the field ends on 2 March, the day that is also sent
  // below.
  await expect(button(page, 'Tgl Kwitansi 02 Mar 2026')).toBeVisible();
  await takeReceipt(page);
  // The amount is still missing, and the button shows only when the form is complete.
  await expect(button(page, 'Tambah')).toBeHidden();
  await amount(page).fill('4.500.001');
  // An amount above the limit does not hide the button; it is refused when pressed.
  await button(page, 'Tambah').click();
  await confirmAlert(page, 'Oops!', 'Nilai claim melebihi batas maks.');

  await amount(page).fill('');
  // An emptied field falls back to "0", which counts as no amount.
  await expect(amount(page)).toHaveValue('0');
  await expect(button(page, 'Tambah')).toBeHidden();
  await amount(page).fill('150000');
  await expect(amount(page)).toHaveValue('150.000');

  const adding = `${publicApi}/claimItem`;
  sandbox.reply(`POST ${adding}`, (c) => c.json({ message: 'Server sibuk' }, 500));
  await button(page, 'Tambah').click();
  await confirmAlert(page, 'Oops!', 'Server sibuk');
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${adding}`, handler);
  // The form survived the failure and can be sent again as it is. The second click of the pair
  // falls into the held request and must not add the receipt twice.
  await button(page, 'Tambah').dblclick();
  await expect(page.getByRole('dialog', { name: 'Loading...' })).toBeVisible();
  await page.evaluate('app.getState().setLoading(false)'); // as a refresh of the home page does
  // The dialog has to stay while the receipt is under way, even when other code clears the shared
  // loading flag.
  await expect(page.getByRole('dialog', { name: 'Loading...' })).toBeVisible();
  release();
  await confirmAlert(page, 'Success', 'Kwitansi tersimpan');
  await expectPage(page, 'HomeTab');
  const sent = sandbox.received.filter(({ url }) => url === adding).map(({ body }) => partsOf(body));
  // Exactly two requests, the failed one and the saved one, with the same content. A third from
  // the double click would make the array too long.
  expect(sent).toEqual([sent[0], sent[0]]);
  expect(sent[0]).toMatch(
    /^id_claim=\d+ nama=Budi Santoso kode_hub=KRY kode_claim=RJL amount=150000 tgl_kwitansi=2026-03-02 is_public=true receipt=image.jpg image\/png sub_claim=na$/,
  );

  await openPage(page, 'MedicalStaging');
  await button(page, 'Tambah kwitansi').click();
  await choose(page, 'Jenis Claim', 'Lensa Kacamata');
  await choose(page, 'Sub Claim', 'Bifokus');
  await choose(page, 'Hub Keluarga', 'Istri');
  await takeReceipt(page);
  // No amount was typed: it came with the chosen lens, and the list below shows it as 700.000.
  await button(page, 'Tambah').click();
  await confirmAlert(page, 'Success');

  const rows = page.getByRole('checkbox');
  await expect(rows).toHaveText([/Budi Santoso\d+Rp. 150.000/, /Dewi Lestari\d+Rp. 700.000/]);
  // A long press selects a row, which brings up the button for removal.
  await rows.first().click({ delay: 500 });
  await button(page, 'Hapus').click();
  await confirmAlert(page, 'Deleting ....');
  await expect(rows).toHaveText([/Dewi Lestari/]);
  await button(page, 'SEND').click();
  await confirmAlert(page, 'Success', 'Claim berhasil diajukan');
  await expectPage(page, 'HomeTab');
  // The total holds the second receipt only, so the removed one was not filed.
  expect(sandbox.site.filedClaims[0]).toMatchObject({ nrp: '12345', nama: 'Lensa Kacamata', total: '700000' });
});

test('choices that change on a slow network never mix', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  const { handler, release } = heldBack();
  // For each request only the answer to the choice that is given up is held, told by its code in
  // the body. The later choices are answered at once and overtake it.
  for (const [request, late] of [
    ['claimSubClaimNew', '"PER"'],
    ['claimHub', '"PER"'],
    ['claimPasien', '"IST"'],
  ])
    sandbox.reply(`POST ${publicApi}/${request}`, async (c, next) =>
      (await c.req.text()).includes(String(late)) ? handler(c, next) : next(),
    );
  await openPage(page, 'MedicalEntry');
  await choose(page, 'Jenis Claim', 'Perangkat Medis');
  await choose(page, 'Jenis Claim', 'Bersalin');
  // The answer for the first type is still out, and the new type has no sub claims to show.
  await expect(button(page, /^Sub Claim/)).toBeHidden();
  // The maximum of this type is filled in as the amount and named in the label.
  await expect(amount(page)).toHaveValue('7.500.000');
  await expect(amount(page)).toHaveAccessibleName('Nilai Claim ( Maximal Claim : Rp. 7.500.000 )');

  await choose(page, 'Jenis Claim', 'Vaksinasi');
  // A type without a maximum takes back both the amount that was filled in and the label.
  await expect(amount(page)).toHaveValue('0');
  await expect(amount(page)).toHaveAccessibleName('Nilai Claim');
  await amount(page).fill('9000000');
  await takeReceipt(page);
  await choose(page, 'Hub Keluarga', 'Istri');
  await expect(button(page, 'Tambah')).toBeHidden(); // the name is on its way
  await choose(page, 'Hub Keluarga', 'Anak');
  await expect(patient(page)).toHaveValue('Rizky Santoso');
  // All three waits are set up before the release, or an answer could be missed.
  const late = ['claimSubClaimNew', 'claimHub', 'claimPasien'].map((request) => page.waitForResponse(`**/${request}`));
  release();
  await Promise.all(late);
  // Gives the page time to do something wrong with the late answers before the fields are read.
  await page.waitForTimeout(100);
  await expect(patient(page)).toHaveValue('Rizky Santoso');
  // The late answers belong to earlier choices and may change neither the name nor the typed
  // amount.
  await expect(amount(page)).toHaveValue('9.000.000');
  await button(page, 'Tambah').click();
  await confirmAlert(page, 'Success');
  expect(partsOf(sandbox.received.find(({ url }) => url.endsWith('/claimItem'))?.body ?? '')).toMatch(
    /nama=Rizky Santoso kode_hub=ANA kode_claim=VAK amount=9000000 /,
  );
});

test('an amount is corrected where the caret stands', async ({ page, open }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'MedicalEntry');
  // Dots come and go while typing, so the caret has to keep its place among the digits. In the
  // first case it stands behind the 5 of 1.500.000; Backspace leaves 100.000, 2 makes 1.200.000
  // and 7 makes 12.700.000. In the second, the next Backspace takes the 1, leaving 500.000, and 2
  // and 3 go in front of it.
  for (const [from, keys, to] of [
    ['1500000', 'ArrowRight ArrowRight ArrowRight Backspace 2 7', '12.700.000'],
    ['1500000', 'ArrowRight ArrowRight Backspace Backspace 2 3', '23.500.000'], // the first only passes the dot
    ['15', 'Delete Delete 7 8', '78'], // typed into the "0" of an empty field
  ] as const) {
    await amount(page).fill(from);
    for (const key of ['Home', ...keys.split(' ')]) await amount(page).press(key);
    await expect(amount(page)).toHaveValue(to);
  }
  // The field still holds 78, so the text becomes "1.500,0078". All from the comma on is dropped,
  // which leaves 1.500, and the 3 typed behind it makes 15.003.
  await amount(page).press('Home');
  await page.keyboard.insertText('1.500,00'); // as a paste does
  await amount(page).press('3');
  await expect(amount(page)).toHaveValue('15.003');
});

test('only the page that asks again tells that choices are missing', async ({ page, open, sandbox }) => {
  const { handler, release } = heldBack((c) => c.text('oops', 500));
  sandbox.reply(`POST ${publicApi}/claimHub`, (c) => c.text('oops', 500));
  await open({ nrp: '12345' });
  await openPage(page, 'MedicalEntry');
  await choose(page, 'Jenis Claim', 'Vaksinasi');
  const relation = button(page, /^Hub Keluarga/);
  // The first load failed without an alert. Pressing the field asks again, and this time the
  // failure is told.
  await relation.click();
  await confirmAlert(page, 'Pilihan belum dapat dimuat');
  sandbox.reply(`POST ${publicApi}/claimHub`, handler);
  await relation.click();
  // The second attempt is held, so the page can be left while it runs.
  await expect(relation).toContainText('Loading...');
  await pressBack(page);
  await expectPage(page, 'HomeTab');
  const answer = page.waitForResponse('**/claimHub');
  release();
  await answer;
  // No alert is there at first either, so the check has to wait until the failed answer could have
  // raised one.
  await page.waitForTimeout(100);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('what could not be loaded is asked for again, and a missing name is typed', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  const form = `GET ${publicApi}/claimFormNew/12345`;
  sandbox.reply(form, (c) => c.json({ message: 'Periode claim ditutup' }, 403));
  await openPage(page, 'MedicalEntry');
  await expect(page.getByText('Periode claim ditutup')).toBeVisible();
  // Brings back the usual answer, so that the retry can succeed.
  sandbox.reply(form, (_, next) => next());
  await button(page, 'Retry').click();

  sandbox.reply(`POST ${publicApi}/claimPasien`, (c) => c.text('oops', 500));
  await choose(page, 'Jenis Claim', 'Vaksinasi');
  await choose(page, 'Hub Keluarga', 'Karyawan');
  // With the name lookup failing, the field that is otherwise fixed for the employee can be filled
  // by hand.
  await patient(page).fill('Budi S.');
  await expect(patient(page)).toHaveValue('Budi S.');
  await choose(page, 'Hub Keluarga', 'Anak');
  // A typed name belongs to the relation it was typed for and goes when another is chosen.
  await expect(patient(page)).toHaveValue('');

  sandbox.reply(`POST ${publicApi}/claimSubClaimNew`, (c) => c.text('oops', 500));
  await choose(page, 'Jenis Claim', 'Bersalin');
  await choose(page, 'Hub Keluarga', 'Istri');
  await takeReceipt(page);
  await amount(page).fill('150000');
  await expect(button(page, 'Tambah')).toBeVisible(); // the site knows the limit that could not be loaded
});

test('waiting receipts are selected, and stay when the server fails', async ({ page, open, sandbox }) => {
  await open({ nrp: '18230' });
  const [loading, removing, finishing] = [
    `GET ${publicApi}/claimForm/18230`,
    `POST ${publicApi}/claimItemRemove`,
    `POST ${publicApi}/claimFinish`,
  ];
  // Loading, removing and sending all fail at first; each is restored or replaced when its turn
  // comes.
  for (const call of [loading, removing, finishing])
    sandbox.reply(call, (c) => c.json({ message: 'Server sibuk' }, 500));
  await openPage(page, 'MedicalStaging');
  await confirmAlert(page, 'terjadi kesalahan: Server sibuk');
  // A claim that could not be loaded cannot be sent.
  await expect(button(page, 'SEND')).toBeDisabled();
  sandbox.reply(loading, (_, next) => next());
  await button(page, 'Retry').click();

  const rows = page.getByRole('checkbox');
  const title = page.getByRole('heading').last();
  // A short press selects nothing as long as no selection has been started.
  await rows.first().click();
  await expect(title).toHaveText('Pengajuan Sementara');
  await rows.first().click({ delay: 500 });
  await expect(title).toHaveText('1 Item');
  expect(await askedOf(page)).toContain('vibration: 30 ms');
  // Once a long press has started the selection, short presses add to it.
  await rows.nth(1).click();
  await expect(title).toHaveText('2 Items');
  // Removal is offered for a single receipt only.
  await expect(button(page, 'Hapus')).toBeHidden();
  await button(page, 'Menu').click();
  await button(page, 'Select all').click();
  await expect(title).toHaveText('3 Items');
  await expect(page.getByRole('dialog', { name: 'Menu' })).toBeHidden();
  // Back ends the selection first and stays on the page.
  await pressBack(page);
  await expect(title).toHaveText('Pengajuan Sementara');

  await rows.first().click({ delay: 500 });
  await button(page, 'Hapus').click();
  await confirmAlert(page, 'terjadi kesalahan: Server sibuk');
  // The failed removal ends the selection but keeps all three receipts.
  await expect(title).toHaveText('Pengajuan Sementara');
  await expect(rows).toHaveCount(3);

  await button(page, 'SEND').dblclick();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  // Found by CSS and not by its role, so it does not matter whether the open alert hides the page
  // from role lookups.
  await expect(page.locator('[role=button][aria-disabled=true]', { hasText: 'SEND' })).toBeAttached();
  await confirmAlert(page, 'Oops!', '{"message":"Server sibuk","status":500}');
  await expect(button(page, 'SEND')).toBeEnabled();
  await expect(rows).toHaveCount(3);
  // The double click sent the claim once, though the request failed.
  expect(sandbox.received.filter(({ url }) => url.endsWith('/claimFinish'))).toHaveLength(1);

  const { handler, release } = heldBack();
  sandbox.reply(finishing, handler);
  await button(page, 'SEND').click();
  await pressBack(page);
  await expectPage(page, 'HomeTab');
  // The page is new, yet the claim must still count as being sent, so that state cannot live in
  // the page alone.
  await openPage(page, 'MedicalStaging');
  await expectLocked(page, 3);
  release();
  await confirmAlert(page, 'Success', 'Claim berhasil diajukan');
  // The success empties the list of the page that was opened while the claim was under way.
  await expect(rows).toHaveCount(0);
});

test('while a receipt is removed or added, the claim can neither be sent nor changed, whatever page is opened', async ({
  page,
  open,
  sandbox,
}) => {
  // The end of the address is matched, so claimItem and claimItemRemove are told apart; other
  // requests give an empty array and drop out.
  const sent = () => sandbox.received.flatMap(({ url }) => /claim(Item|ItemRemove|Finish)$/.exec(url)?.[0] ?? []);
  await open({ nrp: '18230' });
  const removal = heldBack();
  sandbox.reply(`POST ${publicApi}/claimItemRemove`, removal.handler);
  await openPage(page, 'MedicalStaging');
  const rows = page.getByRole('checkbox');
  await rows.first().click({ delay: 500 });
  await button(page, 'Hapus').click();
  await pressBack(page);
  await openPage(page, 'MedicalStaging');
  // Three rows, since the removal is unanswered, and all of them locked although the page was left
  // and opened anew.
  await expectLocked(page, 3);
  removal.release();
  await confirmAlert(page, 'Deleting ....');
  await expect(rows).toHaveCount(2);

  const addition = heldBack();
  sandbox.reply(`POST ${publicApi}/claimItem`, addition.handler);
  // Fills in a complete form, once for the receipt that is sent and once for a second that has to
  // be refused.
  async function fillIn() {
    await choose(page, 'Jenis Claim', 'Vaksinasi');
    await choose(page, 'Hub Keluarga', 'Karyawan');
    await amount(page).fill('150000');
    await takeReceipt(page);
  }
  await button(page, 'Tambah kwitansi').click();
  await fillIn();
  await button(page, 'Tambah').click();
  await expect(page.getByRole('dialog', { name: 'Loading...' })).toBeVisible();
  await pressBack(page);
  // The addition is still under way and locks the two remaining receipts just as the removal did.
  await expectLocked(page, 2);
  // The button that leads to the form is hidden while the claim is locked, so the page is opened
  // from outside.
  await page.evaluate("navigation.navigate('MedicalEntry')"); // as the history does
  await fillIn();
  // The form is complete, so the button shows, but it waits for the receipt that is being added.
  await expect(button(page, 'Tambah')).toBeDisabled();
  await pressBack(page);
  addition.release();
  await confirmAlert(page, 'Success', 'Kwitansi tersimpan');
  // Two were left and one was added; the second form was never sent.
  await expect(rows).toHaveCount(3);
  await expect(button(page, 'SEND')).toBeEnabled();
  // One removal and one addition, and no attempt to send the claim in between.
  expect(sent()).toEqual(['claimItemRemove', 'claimItem']);
});

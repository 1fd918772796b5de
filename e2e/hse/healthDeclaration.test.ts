/*
 * Tests the daily health declaration: a roster is chosen, its questions are shown and answered,
 * and the result is sent. Every test starts on the form, opened by `beforeEach` for user 12345.
 * `chooseRoster`, `fillIn` and `answer` work the form in the order a user would, with 'Tampilkan'
 * pressed in between to bring up the questions. The sandbox supplies or delays the questions per
 * roster and records what is posted.
 */
import type { Page } from '@playwright/test';
import { button, confirmAlert, expect, expectPage, heldBack, openPage, publicApi, test } from '../journey.ts';

const notice = (page: Page, text: string) => expect(page.getByRole('alert').getByText(text)).toBeVisible();

const rosters = (page: Page) => page.getByRole('dialog', { name: 'Pilih Kegiatan' });

async function chooseRoster(page: Page, roster: string) {
  await button(page, /^Roster kerja/).click();
  const dialog = rosters(page);
  // `isVisible` below answers at once without waiting. This line first waits until the dialog
  // shows either the CHANGE button or the list, so the check doesn't run on a dialog that is still
  // empty.
  await expect(dialog.getByRole('button', { name: /CHANGE|Shift Siang/ })).toBeVisible();
  // With a roster already chosen, CHANGE has to be pressed before the list can be used.
  if (await dialog.getByRole('button', { name: 'CHANGE' }).isVisible())
    await dialog.getByRole('button', { name: 'CHANGE' }).click();
  await dialog.getByRole('button', { name: roster }).click();
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  await expect(dialog).toBeHidden();
}

async function fillIn(page: Page) {
  for (const [field, text] of [
    ['Aktivitas', 'Hauling OB'],
    ['Lokasi', 'Pit Selatan'],
    ['Rekan yang berkontak erat', 'Agus, Joko'],
    ['Suhu badan', '36,5'],
  ] as const)
    await page.getByRole('textbox', { name: field }).fill(text);
}

/**
 * The question is matched by part of its text, so a word such as 'demam' is enough as long as only
 * one question contains it.
 */
const answer = (page: Page, question: string, answer: string) =>
  page.getByRole('radiogroup', { name: question }).getByRole('radio', { name: answer }).click();

test.beforeEach(async ({ page, open }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'SayaPeduli');
});

test('a declaration goes up with the answers, and tells the home page when the next one is due', async ({
  page,
  sandbox,
}) => {
  await button(page, 'Tampilkan').click();
  await notice(page, 'Silakan pilih kegiatan terlebih dahulu!');
  await chooseRoster(page, 'Shift Siang');
  await fillIn(page);
  await button(page, 'Tampilkan').click();
  await answer(page, 'demam', 'Ya');
  // The second answer replaces the first, which is why question 101 is sent as false. The other
  // question is still open, so the first attempt to send is refused.
  await answer(page, 'demam', 'Tidak');
  await button(page, 'Setuju & Kirim').click();
  await notice(page, 'Lengkapi isian!');
  await button(page, 'Setuju & Kirim').click({ trial: true, timeout: 1000 }); // nothing lies over it
  await answer(page, 'berkontak erat', 'Ya');
  // A temperature of 50 is rejected, while 36,5 with a decimal comma is accepted and sent as
  // typed.
  await page.getByRole('textbox', { name: 'Suhu badan' }).fill('50');
  await button(page, 'Setuju & Kirim').dispatchEvent('click'); // as on a phone, where a press leaves the focus in the field
  await notice(page, 'Suhu badan tidak valid');
  await page.getByRole('textbox', { name: 'Suhu badan' }).fill('36,5');

  const sending = `POST ${publicApi}/activity`;
  sandbox.reply(sending, (c) => c.json({ message: 'Server sibuk' }, 500));
  const refused = page.waitForResponse('**/activity');
  await button(page, 'Setuju & Kirim').click();
  await refused;
  // This failure is expected to open neither a dialog nor an alert dialog. The form keeps its
  // contents, and the next press sends the same body again.
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  sandbox.reply(sending, (_, next) => next());
  await button(page, 'Setuju & Kirim').click();
  await confirmAlert(page, 'Terima kasih, pernyataan Anda tersimpan');
  await expectPage(page, 'HomeTab');
  const sent = sandbox.received.filter(({ url }) => url.endsWith('/activity')).map(({ body }) => body);
  expect(sent).toEqual([sent[0], sent[0]]);
  expect(sent[0]).toBe(
    '{"roster":1,"lokasi":"Pit Selatan","kegiatan":"Hauling OB","rekan":"Agus, Joko","suhu_badan":"36,5",' +
      '"kesehatan":"","keterangan":"","nrp":"12345","response":"{\\"101\\":false,\\"102\\":true}"}',
  );
  // The stored time is compared to the second, so this depends on the page running on a controlled
  // clock and in the GMT+0700 zone.
  expect(await page.evaluate('localStorage.getItem("lastActivityReport")')).toBe(
    '{"time":"Mon Mar 02 2026 05:30:00 GMT+0700","interval":4}',
  );
});

test('only questions of the chosen roster are answered', async ({ page, sandbox }) => {
  await chooseRoster(page, 'Shift Siang');
  await fillIn(page);
  await button(page, 'Tampilkan').click();
  for (const question of ['demam', 'berkontak erat']) await answer(page, question, 'Tidak');

  // The questions of roster 2 are held back and those of roster 3 fail. When the answer for roster
  // 2 finally arrives, roster 3 is the chosen one, so no questions may appear.
  const { handler, release } = heldBack();
  sandbox.reply(`GET ${publicApi}/questionByRoster/2`, handler);
  sandbox.reply(`GET ${publicApi}/questionByRoster/3`, (c) => c.json({ message: 'Server sibuk' }, 500));
  await chooseRoster(page, 'Shift Malam');
  await button(page, 'Tampilkan').click();
  await expect(page.getByText('Loading', { exact: true })).toBeVisible();
  await chooseRoster(page, 'Non Shift');
  const late = page.waitForResponse('**/questionByRoster/2');
  release();
  await late;
  await button(page, 'Tampilkan').click();
  await expect(page.getByText('Demikian surat pernyataan')).toBeVisible();
  await expect(page.getByRole('radiogroup')).toHaveCount(0);
  // Without loaded questions the declaration text is visible, but sending must be refused even
  // though the text fields are filled.
  await button(page, 'Setuju & Kirim').click();
  await notice(page, 'Lengkapi isian!');

  sandbox.reply(`GET ${publicApi}/questionByRoster/3`, (_, next) => next());
  // Choosing the same roster again loads its questions anew, this time with success.
  await chooseRoster(page, 'Non Shift');
  await button(page, 'Tampilkan').click();
  await expect(page.getByRole('radiogroup')).toHaveCount(3);

  await button(page, /^Roster kerja/).click();
  await rosters(page).getByRole('button', { name: 'Cancel' }).click();
  await expect(rosters(page)).toBeHidden();
  // Cancel takes the roster's name off the button, yet the three questions already shown stay.
  await expect(button(page, /^Roster kerja/)).toHaveAccessibleName('Roster kerja');
  await expect(page.getByRole('radiogroup')).toHaveCount(3);
  await button(page, 'Home').click();
  await expectPage(page, 'HomeTab');
});

test('the hidden way out leaves nothing of the user', async ({ page }) => {
  await button(page, /^Roster kerja/).click();
  // The button for leaving the account is reached by typing this word into the roster search.
  await page.getByPlaceholder('Search roster').fill('Logout');
  await rosters(page).getByRole('button', { name: 'Keluar dari akun' }).click();
  await expectPage(page, 'Login');
  // Logging out is checked in three places: the navigation history, the stored token and the user
  // data in the app's state.
  expect(await page.evaluate('navigation.canGoBack()')).toBe(false);
  expect(await page.evaluate('localStorage.getItem("userToken")')).toBeNull();
  expect(await page.evaluate('app.getState().userData.nrp')).toBe('');
});

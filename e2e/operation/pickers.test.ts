/*
 * Opens the record pickers on their kit pages and checks how each searches, keeps a choice and
 * lets it be changed. They differ on purpose in these tests: the roster is loaded once and reused,
 * the list of persons can be pulled down to load again, and the available units are asked for anew
 * on each change. The helper returns locators, which look the dialog up at each use and so still
 * work after it has closed and opened again.
 */
import type { Page } from '@playwright/test';
import { confirmAlert, expect, heldBack, pressBack, publicApi, test } from '../journey.ts';

async function openPicker(page: Page, title: string) {
  await page.getByRole('button', { name: title }).click();
  const dialog = page.getByRole('dialog', { name: title });
  // The exact name keeps a row apart from longer names that contain it. Rows with further text in
  // their name are looked up without it.
  const row = (name: string) => dialog.getByRole('button', { name, exact: true });
  return { dialog, row, search: dialog.getByRole('searchbox') };
}

test.beforeEach(({ page, sandbox }) => page.goto(`${sandbox.address}/kit/recordpickers`));

test('a roster is searched, chosen, and changed without loading again', async ({ page, sandbox }) => {
  const { dialog, row, search } = await openPicker(page, 'Pilih Kegiatan');
  await search.fill('MALAM x');
  await expect(dialog).toContainText('No data');
  await search.fill('MALAM');
  await expect(row('Non Shift')).toBeHidden();
  // With the keyboard up, one tap must still choose the row, while CHANGE stays hidden until the
  // keyboard has gone.
  await page.evaluate('phone.showKeyboard(280)');
  await row('Shift Malam').click();
  await expect(dialog).toContainText('RosterShift Malam');
  await expect(row('CHANGE')).toBeHidden();
  await dialog.getByRole('button', { name: 'Shift Malam' }).click(); // closes the keyboard
  await row('CHANGE').click();
  await expect(search).toHaveValue('MALAM'); // over the whole list
  await row('Non Shift').click();
  await row('CHANGE').click();
  // The picker went back to its list twice, yet the roster was requested once.
  expect(sandbox.received.filter(({ url }) => url === `${publicApi}/roster`)).toHaveLength(1);

  // This entry needs its exact case: 'logout' finds nothing, 'Logout' does, although the rows
  // themselves are found in either case.
  await search.fill('logout');
  await expect(dialog).toContainText('No data');
  await search.fill('Logout');
  await dialog.getByRole('button', { name: 'Logout Keluar dari akun' }).click();
  await expect(page.getByRole('status')).toHaveText('onLogout');
});

test('a person is told by number and position, and the list stays in view while it is loaded again', async ({
  page,
  sandbox,
}) => {
  const { dialog, row, search } = await openPicker(page, 'PIC');
  const person = dialog.getByRole('button', { name: 'Joko Susilo' });
  // The raw inner text is compared because toContainText folds white space and would not notice
  // the two spaces.
  expect(await person.innerText()).toContain('NRP: 52066  Jabatan : Mekanik Pelumasan');
  await search.fill('Logout');
  await dialog.getByRole('button', { name: 'Logout' }).click(); // nobody signs out here
  await search.fill('joko');
  await expect(dialog.getByRole('button', { name: 'Budi Santoso' })).toBeHidden();

  const { handler, release } = heldBack((c) => c.json({ message: 'Server sibuk' }, 500));
  sandbox.reply(`GET ${publicApi}/ttaForm/18230`, handler);
  // A drag downwards from the row asks for the list again. The move is made in steps so that the
  // page sees the pointer travel.
  await person.hover();
  await page.mouse.down();
  await page.mouse.move(200, 600, { steps: 4 });
  await page.mouse.up();
  await expect(dialog.getByRole('progressbar')).toBeVisible();
  // The search for 'joko' had hidden this row. It is back while the request is still held, so the
  // old list shows unfiltered during loading.
  await expect(dialog.getByRole('button', { name: 'Budi Santoso' })).toBeVisible();
  release();
  await confirmAlert(page, 'Server sibuk');
  sandbox.reply(`GET ${publicApi}/ttaForm/18230`, (_, next) => next());
  await row('Retry').click();
  await person.click();
  await expect(dialog).toContainText('NAMAJoko Susilo');
});

test('units are taken by others: whoever changes the choice gets a new list', async ({ page, sandbox }) => {
  await page.evaluate("localStorage.setItem('userToken', 'practice')");
  let free = ['LOG01', 'DT4003'];
  // The reply reads the variable at each request, so assigning a new list below changes what the
  // next request gets.
  sandbox.reply(`GET ${publicApi}/unitAvailable`, (c) =>
    c.json({ unitAvailable: free.map((code_number) => ({ code_number })) }),
  );
  const { dialog, row, search } = await openPicker(page, 'Pilih Alat');
  await search.fill('log');
  await expect(row('DT4003')).toBeHidden();
  await search.fill('log9');
  await expect(row('LOG01')).toBeHidden();
  // Unlike the roster, this list stays silent when nothing matches.
  await expect(dialog).not.toContainText('No data');
  await search.fill('4');
  await page.evaluate('phone.showKeyboard(250)');
  await row('DT4003').click();
  await expect(dialog).toContainText('CODE NUMBERDT4003');
  await expect(row('CHANGE')).toBeHidden();
  await dialog.getByText('DT4003').click(); // closes the keyboard
  free = ['DT4004'];
  await row('CHANGE').click();
  await expect(row('DT4004')).toBeVisible();
  await pressBack(page);
  await openPicker(page, 'Pilih Alat'); // before it has faded away
  await expect(search).toHaveValue('');
});

test('the unit page shows a choice, and offers another', async ({ page, sandbox }) => {
  await page.goto(`${sandbox.address}/kit/selectunit`);
  await page.getByPlaceholder('Cari').fill('ex2033');
  await page.getByRole('button', { name: 'EX2033' }).click();
  await expect(page.getByRole('main')).toContainText('UNITEX2033');
  await page.getByRole('button', { name: 'CHECK IN' }).click();
  await page.getByRole('button', { name: 'CHANGE' }).click();
  // The earlier search for 'ex2033' would hide this unit, so its presence shows that the list is
  // whole again.
  await expect(page.getByRole('button', { name: 'EX2031' })).toBeVisible();
});

/*
 * Registers a new account from the signed-out app and checks the form before, during and after its
 * request. A shared helper types fixed entries and picks a site from the grid, and the site's
 * domain decides which address is called. The tests cover success, missing entries, repeated taps
 * with an early departure, and three kinds of failure. Success clears the form, whereas a failure
 * must keep what was typed.
 */
import type { Page } from '@playwright/test';
import { confirmAlert, expect, heldBack, test } from '../journey.ts';

const registrationAt = (domain: string) => `https://registration.${domain}/register-user/new`;

const registerButton = (page: Page) => page.getByRole('button', { name: 'REGISTER' });
const field = (page: Page, name: string) => page.getByRole('textbox', { name });

/**
 * The address 'andi' has no @ and is accepted as it is. The helper ends only when the grid has
 * closed, since the form beneath is used next.
 */
async function fill(page: Page, site: string) {
  await field(page, 'NRP').fill('41777');
  await field(page, 'EMAIL').fill('andi');
  await field(page, 'PASSWORD').fill('Rahasia1');
  await page.getByRole('button', { name: 'SITE' }).click();
  const grid = page.getByRole('dialog', { name: 'PILIH LOKASI KERJA' });
  // An exact match keeps a short name such as 'HO' from also finding sites that merely contain it.
  await grid.getByRole('button', { name: site, exact: true }).click();
  await expect(grid).toBeHidden();
}

test.beforeEach(async ({ page, open }) => {
  await open();
  await expect(page.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  await page.evaluate('navigation.navigate("Register")');
});

test('an employee opens an account at the chosen site', async ({ page, sandbox }) => {
  await fill(page, 'HO');
  await expect(page.getByRole('button', { name: 'HO', exact: true })).toBeVisible();
  await registerButton(page).click();
  await expect(page.getByRole('alert')).toHaveText('Berhasil Register,silahkan Login');
  // The employee registers in person, so createdBy repeats the NRP, and the domain in the address
  // is that of the chosen site.
  expect(sandbox.received.find(({ url }) => url.includes('register-user'))).toMatchObject({
    method: 'POST',
    url: registrationAt('tvo-ho.alt'),
    body: '{"nrp":"41777","deviceId":"practice-phone","password":"Rahasia1","email":"andi","createdBy":"41777"}',
  });
  for (const name of ['NRP', 'EMAIL', 'PASSWORD']) await expect(field(page, name)).toHaveValue('');
  await expect(page.getByRole('button', { name: 'SITE' })).toBeVisible();
  // The site chosen here serves the registration only; the app's own site stays unset.
  expect(await page.evaluate('app.getState().siteId')).toBeNull();

  await page.getByRole('link', { name: 'Login' }).click();
  await expect(page.getByRole('button', { name: 'LOGIN' })).toBeVisible();
});

test('the first gap is named, and nobody is asked', async ({ page, sandbox }) => {
  // The order matters: each turn fills the gap just named, so the next press must name the
  // following one. After three turns only the site is missing.
  for (const [gap, name] of [
    ['NRP empty', 'NRP'],
    ['Email empty', 'EMAIL'],
    ['Password empty', 'PASSWORD'],
  ] as const) {
    await registerButton(page).click();
    await expect(page.getByRole('alert')).toHaveText(gap);
    await field(page, name).fill('1');
  }
  await page.getByRole('button', { name: 'SITE' }).click();
  await page.getByRole('heading', { name: 'PILIH LOKASI KERJA' }).click(); // closes the grid without a choice
  await registerButton(page).click();
  await expect(page.getByRole('alert')).toHaveText('Site empty');
  expect(sandbox.received.filter(({ url }) => url.includes('register'))).toEqual([]);
});

test('two quick taps register once, and whoever has gone to sign in is told', async ({ page, sandbox }) => {
  // While the answer is held, the second tap meets a registration still under way and the user can
  // leave before it ends.
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${registrationAt('tvo-ho.alt')}`, handler);
  await fill(page, 'HO');
  for (const _ of ['tap', 'tap']) await registerButton(page).click();
  await page.getByRole('link', { name: 'Login' }).click();
  release();
  // The form is no longer in front, so success comes as a dialog to confirm instead of the message
  // on the page.
  await confirmAlert(page, 'Berhasil Register,silahkan Login');
  expect(sandbox.received.filter(({ url }) => url.includes('register-user'))).toHaveLength(1);
});

// Status 0 stands for no connection at all, and an empty message means that no alert is expected.
for (const [what, status, message] of [
  ['a refusal', 400, 'NRP sudah memiliki akun'],
  ['a fault of the service', 500, ''],
  ['a missing connection', 0, 'Tidak dapat terhubung ke server. Periksa jaringan Anda.'],
] as const)
  test(`${what} keeps what was typed`, async ({ page, sandbox }) => {
    const url = registrationAt('kantor.alt');
    // 0 is no status to answer with, so 500 fills in; that reply is not reached, because the
    // request is then aborted inside the browser.
    sandbox.reply(`POST ${url}`, (c) => c.json({ message: 'NRP sudah memiliki akun' }, status || 500));
    if (!status) await page.route('**/register-user/new', (route) => route.abort());
    // Adds a site whose domain gives exactly the address prepared above.
    await page.evaluate('app.getState().setSites([{ name: "Kantor", apiUrl: { publicName: "kantor.alt" } }])');
    await fill(page, 'Kantor');
    await expect(page.getByRole('button', { name: 'SITE' })).toBeVisible(); // its domain holds no site code
    await registerButton(page).click();
    // Without this wait the checks below could pass before the request was even sent. An aborted
    // request does not reach the sandbox, so there it is skipped.
    if (status) await expect.poll(() => sandbox.received.map((request) => request.url)).toContain(url);
    await expect(registerButton(page)).toHaveText('REGISTER'); // no spinner
    // The body carries the same text at 400 and 500, but only the refusal may show it; after a 500
    // the page shows no message of its own.
    if (message) await expect(page.getByRole('alert')).toHaveText(message);
    else await expect(page.getByRole('alert')).toBeHidden();
    await expect(field(page, 'PASSWORD')).toHaveValue('Rahasia1');
  });

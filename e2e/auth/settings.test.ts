/*
 * Enrols and removes a fingerprint through the sheet on the settings page, in a browser with a
 * simulated phone. The step before each test opens the application as a remembered user and
 * presses the switch, so a test begins with the sheet open. Results are read from three sides: the
 * page itself, the prompts that the phone was asked to show, and the biometric keys in
 * localStorage.
 */
import type { Page } from '@playwright/test';
import { askedOf, expect, test } from '../journey.ts';

/**
 * Differs from the 12345 that is signed in, so a stored biometric_nrp of 20871 can only come from
 * the form.
 */
const typed = { nrp: '20871', password: 'Rahasia-77' };
const prompt = 'fingerprint: Verifikasi Fingerprint untuk mengaktifkan login biometric';

const toggleOf = (page: Page) => page.getByRole('switch', { name: 'Login dengan Fingerprint' });
const sheetOf = (page: Page) => page.getByRole('dialog', { name: 'Aktifkan Fingerprint' });
const storedBy = (page: Page): Promise<Record<string, string>> => page.evaluate('({ ...localStorage })');

async function fillIn(page: Page) {
  await sheetOf(page).getByPlaceholder('NRP').fill(typed.nrp);
  await sheetOf(page).getByPlaceholder('Password').fill(typed.password);
}

test.beforeEach(async ({ page, open }) => {
  await open({ nrp: '12345' });
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.evaluate('navigation.navigate("SettingsScreen")');
  await toggleOf(page).click();
});

test('a fingerprint is enrolled and removed; the password lies nowhere in clear', async ({ page }) => {
  const toggle = toggleOf(page);
  const sheet = sheetOf(page);
  const lines: string[] = [];
  // Collects what is printed from here on; messages from the opening of the page have already
  // passed.
  page.on('console', (line) => lines.push(line.text()));

  await sheet.getByPlaceholder('NRP').fill(typed.nrp);
  await sheet.getByRole('button', { name: 'Aktifkan' }).click(); // without a password
  expect(await askedOf(page)).not.toContain(prompt);
  await fillIn(page);
  await sheet.getByRole('button', { name: 'VUK' }).click();
  await sheet.getByRole('radio', { name: 'NAK' }).click();
  await expect(toggle).not.toBeChecked();
  // Both presses run in one go inside the page, so no waiting by Playwright comes between them.
  // Two ordinary clicks would wait for a usable button, and the second might find the sheet gone.
  // The prompt must still appear once.
  await sheet.getByRole('button', { name: 'Aktifkan' }).evaluate((button) => {
    for (let press = 0; press < 2; press++) (button as HTMLElement).click();
  });
  await expect(sheet).toBeHidden();
  await expect(toggle).toBeChecked();
  expect((await askedOf(page)).filter((asked) => asked === prompt)).toHaveLength(1);
  const stored = await storedBy(page);
  // 17 belongs to NAK, picked in the sheet above, not to the VUK it had proposed.
  expect(stored).toMatchObject({ biometric_enabled: 'true', biometric_nrp: typed.nrp, biometric_site_id: '17' });
  expect(JSON.stringify(stored)).not.toContain(typed.password);
  expect(lines.join()).toContain('Biometric sign-in has been enabled');
  expect(lines.join()).not.toMatch(new RegExp(`${typed.nrp}|${typed.password}`));

  await toggle.click();
  await expect(toggle).not.toBeChecked();
  expect(Object.keys(await storedBy(page)).filter((key) => key.startsWith('biometric'))).toEqual([]);

  await page.getByRole('button', { name: 'Ubah Password' }).click();
  await page.evaluate('phone.fingerprint = "missing"; navigation.goBack()');
  await expect(toggle).toBeHidden();
  await expect(page.getByRole('button', { name: 'Hapus Akun' })).toBeVisible();
});

/**
 * Scripts that run in the page before the form is sent. The failing store throws for biometric_nrp
 * alone and passes other keys on, so an enrolment written halfway would show.
 */
const obstacles = {
  'a refused prompt': 'phone.fingerprint = "cancelled"',
  'a failing store': `{
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (key, text) {
      if (key === 'biometric_nrp') throw new Error('full');
      setItem.call(this, key, text);
    };
  }`,
};
for (const [obstacle, script] of Object.entries(obstacles))
  test(`${obstacle} enrols nothing and leaves the form as it was`, async ({ page }) => {
    await page.evaluate(script);
    await fillIn(page);
    await sheetOf(page).getByRole('button', { name: 'Aktifkan' }).click();
    // Waits until the attempt has reached the prompt; the checks below would otherwise pass at
    // once on a form that nothing had happened to.
    await expect.poll(() => askedOf(page)).toContain(prompt);
    await expect(sheetOf(page).getByPlaceholder('Password')).toHaveValue(typed.password);
    await expect(toggleOf(page)).not.toBeChecked();
    expect(await storedBy(page)).not.toHaveProperty('biometric_enabled');
  });

test('"Batal" keeps the chosen site, a tap beside the sheet returns to the own one; neither keeps what was typed', async ({
  page,
}) => {
  const sheet = sheetOf(page);
  await fillIn(page);
  await sheet.getByRole('button', { name: 'VUK' }).click();
  await sheet.getByRole('radio', { name: 'NAK' }).click();
  await sheet.getByRole('button', { name: 'Batal' }).click();
  await toggleOf(page).click();
  await expect(sheet.getByPlaceholder('NRP')).toHaveValue('');
  await expect(sheet.getByPlaceholder('Password')).toHaveValue('');

  // The button bears the name of the chosen site, so finding NAK here proves that "Batal" has kept
  // it.
  await sheet.getByRole('button', { name: 'NAK' }).click();
  await page.mouse.click(10, 400);
  await expect(sheet).toBeHidden();
  await toggleOf(page).click();
  await expect(sheet.getByRole('radio', { name: 'VUK' })).toBeChecked();
});

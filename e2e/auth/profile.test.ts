/*
 * Exercises the profile, its logout and the pages that mask personal data until the password is
 * given again. Each test starts signed in on the home page and moves by calling the app's
 * navigation directly. Answers are often held back so that a test can act while a request is under
 * way: read the token, leave the page or close the dialog. After the release it checks the page,
 * the stored texts, the app's state and the requests received. The masked pages share helpers that
 * count the masks and submit the password.
 */
import type { Page } from '@playwright/test';
import type { Handler } from 'hono';
import { PRACTICE_PASSWORD } from '../../sandbox/people.ts';
import type { Received } from '../../sandbox/server.ts';
import { settings } from '../../src/config/settings.ts';
import { expect, heldBack, settle, test } from '../journey.ts';

const recheck = 'https://employee.tvo-vuk.alt/tarvo-employee-api/api/cico/integratedLogin';
const logoutRecord = `https://${settings.siteHostLabels.logoutRecord}.tvo-vuk.alt/auth/mobile`;

/** What the page in front says, without its glyphs. */
const textOf = async (page: Page) =>
  (await page.getByRole('main').last().innerText()).replace(/[^ -~]+/g, ' ').replace(/ +/g, ' ');

/** A registration for push messages may come in between. */
const received = (sandbox: { received: Received[] }, url: string) =>
  sandbox.received.find((request) => request.url === url);

// Waiting for the Home tab makes sure the sign-in is finished before a test navigates elsewhere.
test.beforeEach(async ({ page, open }) => {
  await open({ nrp: '12345' });
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('the profile leads to its pages, and back home', async ({ page }) => {
  await page.evaluate('navigation.navigate("PersonalData")');
  // Bound to the main region with this heading, so the entries are sought on the profile and not
  // on another page in the stack.
  const profile = page.getByRole('main').filter({ has: page.getByRole('heading', { name: 'My Profile' }) });
  // The text is read once, without waiting, so it has to be polled until the page is filled.
  await expect.poll(() => textOf(page)).toContain('Budi Santoso 12345 budi.santoso@tarvo.example');
  for (const [entry, heading] of [
    ['My identity', 'My Identity'],
    ['Family Info', 'Family Info'],
    ['Settings', 'Settings'],
  ] as const) {
    await profile.getByRole('button', { name: entry }).click();
    await expect(page.getByRole('heading', { name: heading, exact: true })).toBeVisible();
    await page.getByRole('button', { name: 'Kembali' }).click();
  }
  // With the user info emptied, two values fall back to '-', and the way back must still work.
  await page.evaluate('app.setState({ userInfo: "" })');
  await expect(profile.getByText('-', { exact: true })).toHaveCount(2);
  await profile.getByRole('button', { name: 'Kembali' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // A length of 1 shows that going back removed the profile instead of putting a second Home on
  // top of it.
  expect(await page.evaluate('navigation.getRootState().routes.length')).toBe(1);
});

test.describe('a logout', () => {
  // Both cases start with the same enrolment. Only biometric_enabled differs: 'true' keeps all
  // three texts, 'false' removes the enrolment too.
  const enrolment = { biometric_nrp: '12345', biometric_site_id: '18' };
  const cases: [what: string, stored: object, left: object, reply: Handler][] = [
    [
      'keeps an enabled biometric sign-in, and nothing else',
      { biometric_enabled: 'true', ...enrolment },
      { biometric_enabled: 'true', ...enrolment },
      (c) => c.json({ message: 'OK' }),
    ],
    [
      'leaves nothing behind, even when the site takes no note of it',
      { biometric_enabled: 'false', ...enrolment },
      {},
      (c) => c.json({ message: 'Token kedaluwarsa' }, 401),
    ],
  ];
  for (const [what, stored, left, reply] of cases)
    test(what, async ({ page, sandbox }) => {
      // Holding the answer keeps the logout half done, so that 'Loading...' can be seen and the
      // token can still be read from storage.
      const { handler, release } = heldBack(reply);
      sandbox.reply(`DELETE ${logoutRecord}`, handler);
      const pins = page.getByRole('region', { name: 'Quick Access' });
      await expect(pins).toBeVisible(); // the last block of the home page that stores anything
      await page.evaluate((texts) => Object.assign(localStorage, texts), stored);
      await page.evaluate('navigation.navigate("PersonalData")');
      await page.getByRole('button', { name: 'Logout' }).click();
      await expect(page.getByText('Loading...')).toBeVisible();
      await expect.poll(() => received(sandbox, logoutRecord)).toBeDefined();
      // This must be read before the release, because the finished logout clears it. The same
      // token is expected in the header and in the body.
      const token = await page.evaluate('localStorage.getItem("userToken")');
      expect(received(sandbox, logoutRecord)).toMatchObject({
        headers: { authorization: `Bearer ${token}` },
        body: `{"token":"${token}","appVersion":"V.11.06","deviceId":"practice-phone","appModule":"Tarvo Team"}`,
      });

      release();
      await expect(page.getByRole('button', { name: 'LOGIN', exact: true })).toBeVisible();
      // Spreading turns the storage into a plain object that can be passed out of the page. The
      // comparison is complete, so a leftover token or any other key fails it, even when the site
      // answered 401.
      expect(await page.evaluate('({ ...localStorage })')).toEqual(left);
      expect(await page.evaluate('navigation.getRootState().routes.length')).toBe(1);
      expect(await page.evaluate('app.getState()')).toMatchObject({
        isLoggedIn: false,
        userData: { nrp: '', keluarga: [] },
        oprData: { isCheckedIn: 0, unit: null },
      });
    });
});

test('a logout whose record was slow leaves the next user signed in', async ({ page, sandbox }) => {
  const { handler, release } = heldBack();
  let records = 0;
  // The counter is 0 at the first DELETE, which is held; later ones find it above 0 and get the
  // sandbox's own answer.
  sandbox.reply(`DELETE ${logoutRecord}`, (c, next) => (records++ ? next() : handler(c, next)));
  for (const isLeft of [true, false]) {
    await page.evaluate('navigation.navigate("PersonalData")');
    await page.getByRole('button', { name: 'Logout' }).click();
    // The first logout is abandoned by leaving the page, so the user is still signed in. The
    // second pass logs out for real while the first answer is still pending.
    if (isLeft) await page.evaluate('navigation.goBack()');
  }
  await page.getByRole('textbox', { name: 'NRP' }).fill('20871');
  await page.getByRole('textbox', { name: 'Password' }).fill(PRACTICE_PASSWORD);
  await page.getByRole('button', { name: 'LOGIN', exact: true }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // The wait is set up before the release, so the answer cannot arrive unnoticed.
  const answer = page.waitForResponse((response) => response.request().method() === 'DELETE');
  release();
  await answer;
  // That nothing happens cannot be waited for, so the late answer gets a moment in which it could
  // wrongly sign out the new user.
  await page.waitForTimeout(200);
  expect(await page.evaluate('app.getState().userData.nrp')).toBe('20871');
  expect(await page.evaluate('localStorage.getItem("userToken")')).not.toBeNull();
});

/**
 * A masked value is exactly 15 asterisks, whatever the length of the real one, so counting these
 * texts counts the hidden fields.
 */
const masked = (page: Page) => page.getByText('*'.repeat(15), { exact: true });
const dialog = (page: Page) => page.getByRole('dialog', { name: 'Verify Your Identity' });

/**
 * Checks on the way that Continue is disabled while the field is empty and that the field has the
 * focus. It returns without waiting for an answer, which lets callers act in between.
 */
async function submitPassword(page: Page, password: string) {
  await page.getByRole('button', { name: 'Tampilkan data' }).click();
  await expect(dialog(page).getByRole('button', { name: 'Continue' })).toBeDisabled();
  const field = dialog(page).getByRole('textbox', { name: 'Enter password' });
  await expect(field).toBeFocused();
  await field.fill(password);
  await dialog(page).getByRole('button', { name: 'Continue' }).click();
}

test('identity data shows after the password, until it is hidden again', async ({ page, sandbox }) => {
  const printed: string[] = [];
  // Listening starts before the page opens, so that the later check covers all that was printed
  // while the password was handled.
  page.on('console', (line) => printed.push(line.text()));
  await page.evaluate('navigation.navigate("MyIdentity")');
  // The page shows 18 values and the name stays readable, which leaves 17 masks.
  await expect(masked(page)).toHaveCount(17);
  await expect(page.getByText('Budi Santoso')).toBeVisible();
  // Searches the whole markup, so values that are merely covered or styled away would be found
  // too.
  expect(await page.content()).not.toMatch(/budi\.santoso|0812555|640712345678|1988-05-17/);

  // The recheck goes through the login service. The token is kept here to prove afterwards that
  // the running session was not replaced.
  const token = await page.evaluate('localStorage.getItem("userToken")');
  await submitPassword(page, PRACTICE_PASSWORD);
  await expect(dialog(page)).toBeHidden();
  expect(received(sandbox, recheck)?.body).toBe(
    `{"nrp":"12345","password":"${PRACTICE_PASSWORD}","app_version":"11.06","device_id":"practice-phone","app_module":"Tarvo Team"}`,
  );
  expect(printed.join()).not.toContain(PRACTICE_PASSWORD);
  expect(await page.evaluate('localStorage.getItem("userToken")')).toBe(token);
  expect(await textOf(page)).toContain(
    [
      'PERSONAL INFORMATION Nama Budi Santoso NRP 12345 Jabatan OPERATOR Departemen PRD Posisi OPERATOR PC 2000',
      'Tanggal Lahir 1988-05-17 Status Pernikahan Menikah',
      'CONTACT INFORMATION Email budi.santoso@tarvo.example Nomor HP 081255500123',
      'OFFICIAL DOCUMENTS NPWP 12.345.678.9-721.000 Golongan Darah O',
      'BPJS Kesehatan 0001894455021 BPJS Ketenagakerjaan 17029384756',
      'VALIDITY & PERMITS Valid MCU 2026-11-30 SIMPOL B2 Umum 640712345678 Valid SIMPOL 2028-04-12',
      'Valid SIMPER 2026-09-30 Valid Permit 2026-12-31',
    ].join(' '),
  );

  await page.getByRole('button', { name: 'Sembunyikan data' }).click();
  await expect(masked(page)).toHaveCount(17);
  await page.getByRole('button', { name: 'Tampilkan data' }).click();
  // The password accepted before must not be waiting in the field when the dialog opens again.
  await expect(dialog(page).getByRole('textbox')).toHaveValue('');
});

/**
 * Undefined leaves the sandbox's own answer to the wrong password in place; the others stand for a
 * failing service and for a network that answers with a web page.
 */
const refusals: [reply: Handler | undefined, title: string][] = [
  [undefined, 'NRP atau password salah'],
  [(c) => c.json({}, 500), 'Terjadi kesalahan'],
  [(c) => c.html('<h1>Hotspot</h1>'), 'Jaringan ini menjawab dengan halaman web'],
];
for (const [reply, title] of refusals)
  test(`data stays hidden: ${title}`, async ({ page, sandbox }) => {
    if (reply) sandbox.reply(`POST ${recheck}`, reply);
    await page.evaluate('navigation.navigate("MyIdentity")');
    await submitPassword(page, 'salah');
    await page.getByRole('alertdialog', { name: title }).getByRole('button', { name: 'OK', exact: true }).click();
    await expect(dialog(page).getByRole('textbox')).toHaveValue('salah');
    // A click at coordinates does not wait for the page as a click on a located element does, so
    // the page has to settle first.
    await settle(page);
    await page.mouse.click(195, 20); // beside the card
    await expect(dialog(page)).toBeHidden();
    await expect(masked(page)).toHaveCount(17);
  });

test('family data shows even when the dialog was closed before the answer', async ({ page, sandbox }) => {
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${recheck}`, handler);
  // The list gets a null member, a number as NIK and an empty insurance, to cover gaps in family
  // data.
  await page.evaluate(`app.setState(({ userInfo }) => ({
    userInfo: { ...userInfo, keluarga: [userInfo.keluarga[0], null, { nama_keluarga: 'Rizky', nik_fam: 6407, asuransi: '' }] },
  }))`);
  await page.evaluate('navigation.navigate("FamilyInfo")');
  // The null member is skipped, so two members with six values each give 12 masks.
  await expect(masked(page)).toHaveCount(12);
  await submitPassword(page, PRACTICE_PASSWORD);
  await expect(dialog(page).getByRole('button', { name: 'Continue' })).toBeDisabled();
  // Closing the dialog does not withdraw the password: the accepted answer still uncovers the data
  // and must not bring the dialog back.
  await page.keyboard.press('Escape');
  await expect(dialog(page)).toBeHidden();
  release();
  await expect(masked(page)).toHaveCount(0);
  expect(await textOf(page)).toContain(
    [
      'DATA KELUARGA KARYAWAN Nama Dewi Lestari NIK 64070510880001 Tanggal Lahir 1990-02-11',
      'No BPJS 000189155021 Asuransi Mandiri Inhealth Nomor Asuransi MI-7711',
      'DATA KELUARGA KARYAWAN Nama Rizky NIK 6407 Tanggal Lahir - No BPJS - Asuransi - Nomor Asuransi -',
    ].join(' '),
  );
  await expect(dialog(page)).toBeHidden();
});

test('a refusal says nothing once its page is closed', async ({ page, sandbox }) => {
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${recheck}`, handler);
  await page.evaluate('navigation.navigate("FamilyInfo")');
  await submitPassword(page, 'salah');
  await page.evaluate('navigation.goBack()');
  await expect(dialog(page)).toBeHidden();
  // Set up before the release for the held answer; the pause after it gives a wrongly shown alert
  // time to appear.
  const answer = page.waitForResponse(/integratedLogin/);
  release();
  await answer;
  await page.waitForTimeout(300);
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

/*
 * Signs in by password over either network and by fingerprint, and tries the ways in which that
 * can fail, be cancelled or be overtaken. The sandbox plays the servers: a test sets the reply to
 * a call before the press that sends it, and looks in sandbox.received for what arrived. Held
 * replies keep a request open while the test does something else, and are then released as late
 * answers. Refused, unanswered and cancelled sign-ins must leave localStorage with the same keys
 * as a start without a user.
 */
import type { Page } from '@playwright/test';
import type { Handler } from 'hono';
import { PRACTICE_PASSWORD } from '../../sandbox/people.ts';
import { confirmAlert, expect, heldBack, localApi, openPage, pressBack, publicApi, test } from '../journey.ts';

const signInCall = `POST ${publicApi}/integratedLogin`;

/**
 * Without exact, a name also matches as part of a longer one and in any case.
 */
const loginButton = (page: Page) => page.getByRole('button', { name: 'LOGIN', exact: true });
const storedKeys = (page: Page) => page.evaluate('Object.keys(localStorage).sort()');
/**
 * Kept in sorted order like the result of storedKeys, because toEqual compares arrays position by
 * position.
 */
const KEYS_OF_A_START = ['featureDomains', 'logs_encrypted_migrated', 'sites'];

async function chooseSite(page: Page, name: string) {
  // The button bears the name of the current site, or Select Site before there is one. A test that
  // starts from another site has to add its name to this pattern.
  await page.getByRole('button', { name: /^(Select Site|VUK|LOV)$/ }).click();
  const dialog = page.getByRole('dialog', { name: 'Pilih Lokasi Kerja' });
  // Typing in lower case shows that the search ignores case. The count of one is awaited so that
  // the list has been narrowed before the press.
  await dialog.getByRole('searchbox').fill(name.toLowerCase());
  await expect(dialog).toContainText('1 lokasi tersedia');
  await dialog.getByRole('button', { name }).click();
  await expect(dialog).toBeHidden();
}

/**
 * Defaults stand in for undefined alone, so an empty string as password really leaves that field
 * empty.
 */
async function fill(page: Page, nrp = '12345', password = PRACTICE_PASSWORD) {
  await page.getByRole('textbox', { name: 'NRP' }).fill(nrp);
  await page.getByRole('textbox', { name: 'Password' }).fill(password);
}

async function signOut(page: Page) {
  await page.evaluate('navigation.navigate("PersonalData")');
  await page.getByRole('button', { name: 'Logout' }).click();
  await expect(loginButton(page)).toBeVisible();
}

for (const [network, api] of [
  ['public', publicApi],
  ['local', localApi],
] as const)
  test(`a password signs in over the ${network} network, once for all starts`, async ({ page, open, sandbox }) => {
    const printed: string[] = [];
    page.on('console', (line) => printed.push(line.text()));
    await open();
    await chooseSite(page, 'VUK');
    await fill(page);
    // The form starts on the public network, so just the local run has to press the switch.
    if (network === 'local') await page.getByRole('switch').click();
    await loginButton(page).click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

    const call = sandbox.received.find(({ url }) => url.endsWith('/integratedLogin'));
    expect(call?.url).toBe(`${api}/integratedLogin`);
    // Compared as text, so the order of the fields counts and an additional one would fail the
    // test.
    expect(call?.body).toBe(
      `{"nrp":"12345","password":"${PRACTICE_PASSWORD}","app_version":"11.06","device_id":"practice-phone","app_module":"Tarvo Team"}`,
    );
    expect(sandbox.received.find(({ url }) => url.endsWith('/users/versions'))?.body).toBe(
      '{"nrp":"12345","app":"Tarvo Team","version":"1.3.0"}',
    );
    const stored = await page.evaluate<Record<string, string>>('({ ...localStorage })');
    expect(stored).toMatchObject({
      deviceId: 'practice-phone',
      siteId: '18',
      isPublicNetwork: String(network === 'public'),
    });
    for (const text of [printed.join('\n'), JSON.stringify(stored)]) expect(text).not.toContain(PRACTICE_PASSWORD);
    // The token has to be stored for the next start, but it must not be printed.
    expect(printed.join('\n')).not.toContain(stored.userToken);

    // A reload starts the application anew with the same localStorage; reaching Home without the
    // form shows that the stored session is enough.
    await page.reload();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  });

test('a form with gaps says what is missing, and asks nobody', async ({ page, open, sandbox }) => {
  await open();
  await loginButton(page).click();
  await expect(page.getByRole('alert')).toHaveText('NRP empty');
  // The password stays empty to the end of this test, yet the messages name the site and later the
  // network, so both are checked ahead of it.
  await fill(page, '12345', '');
  await loginButton(page).click();
  await expect(page.getByRole('alert')).toHaveText('Site empty');
  await page.evaluate('app.getState().setSite(99)'); // remembered from a longer list
  await loginButton(page).click();
  await expect(page.getByRole('alert')).toHaveText('Site empty');
  // Site 0 is a real choice although 0 counts as false: with it the complaint moves on from the
  // site to the network. A plain truth test on the site would break this.
  await page.evaluate('app.getState().setSite(0); app.getState().setNetwork(null)');
  await loginButton(page).click();
  await expect(page.getByRole('alert')).toHaveText('Network type empty');
  expect(sandbox.received.filter(({ url }) => url.includes('integratedLogin'))).toEqual([]);
});

/**
 * The replies 400 and 401 empty both fields, while 500, 502 and an unusable answer with status 200
 * keep them, so that the user can try again without typing. A message given as a string must match
 * in full, the pattern just at its beginning.
 */
const refusals: [what: string, reply: Handler, message: string | RegExp, keepsFields: boolean][] = [
  ['a wrong password', (c) => c.json({ status: 401, message: 'Password salah' }, 400), 'Password salah', false],
  ['a 401 without a body', (c) => c.body(null, 401), 'Permintaan ditolak server (401). Silakan masuk kembali.', false],
  ['a fault of the server', (c) => c.json({ message: 'Basis data mati' }, 500), 'Basis data mati', true],
  ['a proxy that gives up', (c) => c.html('<h1>Bad gateway</h1>', 502), 'Jawaban server tidak lengkap', true],
  ["a hotspot's page", (c) => c.html('<h1>Login Wi-Fi</h1>'), /^Jaringan ini menjawab dengan halaman web/, true],
  ['a yes without a token', (c) => c.json({ token: null }), 'Jawaban server tidak lengkap', true],
];
for (const [what, reply, message, keepsFields] of refusals)
  test(`${what} ends in a message, and nothing is stored`, async ({ page, open, sandbox }) => {
    sandbox.reply(signInCall, reply);
    await open();
    await page.evaluate('app.getState().setSite(18)');
    await fill(page, '12345', 'salah');
    await loginButton(page).click();
    await expect(page.getByRole('alert')).toHaveText(message);
    await expect(loginButton(page)).toBeEnabled();
    await expect(page.getByRole('textbox', { name: 'NRP' })).toHaveValue(keepsFields ? '12345' : '');
    await expect(page.getByRole('textbox', { name: 'Password' })).toHaveValue(keepsFields ? 'salah' : '');
    expect(await storedKeys(page)).toEqual(KEYS_OF_A_START);
  });

test('a silent site ends in a message after 30 seconds', async ({ page, open, sandbox }) => {
  // The release function is not taken, so this request stays unanswered.
  sandbox.reply(signInCall, heldBack().handler);
  await open();
  // A handle refers to the array inside the page, so numbers pushed later are still there when
  // jsonValue reads it. Plain evaluate would return a copy of the array while it is empty.
  const timeouts = await page.evaluateHandle(() => {
    const timeouts: number[] = [];
    // Replaces the browser's own timeout property, so the real limit is not set. Assigning 30,000
    // records that number and sends the request a timeout event after 100 ms. The arrow function
    // keeps this as the request whose timeout was assigned.
    Object.defineProperty(XMLHttpRequest.prototype, 'timeout', {
      set(ms) {
        timeouts.push(ms);
        setTimeout(() => this.dispatchEvent(new Event('timeout')), 100); // nobody waits that long here
      },
    });
    return timeouts;
  });
  await page.evaluate('app.getState().setSite(18)');
  await fill(page);
  await loginButton(page).click();
  await expect(page.getByRole('alert')).toHaveText('Server tidak menjawab. Coba lagi.');
  expect(await timeouts.jsonValue()).toContain(30_000); // beside those of the start
  await expect(loginButton(page)).toBeEnabled();
  expect(await storedKeys(page)).toEqual(KEYS_OF_A_START);
});

const cancellations: [what: string, cancel: (page: Page) => Promise<void>][] = [
  ['Cancel', (page) => page.getByRole('button', { name: 'Cancel' }).click()],
  ['another site', (page) => chooseSite(page, 'LOV')],
  ['the other network', (page) => page.getByRole('switch').click()],
];
for (const [what, cancel] of cancellations)
  test(`${what} cancels a running sign-in for good`, async ({ page, open, sandbox }) => {
    const { handler, release } = heldBack();
    sandbox.reply(signInCall, handler);
    await open();
    await page.evaluate('app.getState().setSite(18)');
    await fill(page);
    await loginButton(page).click();
    // A disabled button shows that the sign-in is under way; a cancellation before that would have
    // nothing to cancel.
    await expect(loginButton(page)).toBeDisabled();
    await cancel(page);
    await expect(loginButton(page)).toBeEnabled();
    release();
    // An ignored answer leaves no visible sign to wait for. The pause gives it time to do harm,
    // without which the checks below could pass too early.
    await page.waitForTimeout(200);
    await expect(page.getByRole('alert')).toBeHidden();
    expect(await storedKeys(page)).toEqual(KEYS_OF_A_START);
  });

test('a late answer of a site that was chosen by mistake changes nothing at the right one', async ({
  page,
  open,
  sandbox,
}) => {
  // Lets the sandbox build its usual answer and swaps just the list of places, so that "Pit of
  // VUK" betrays the late answer wherever it turns up.
  const { handler, release } = heldBack(async (c, next) => {
    await next();
    c.res = c.json({ ...(await c.res.json()), lokasi: [{ id: 91, lokasi: 'Pit of VUK' }] });
  });
  sandbox.reply(`GET ${publicApi}/ftwFormV4/12345`, handler);
  await open({ nrp: '12345' });
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await signOut(page);
  await chooseSite(page, 'LOV');
  await fill(page);
  await loginButton(page).click();
  await openPage(page, 'FitToWork');
  const places = page.getByRole('dialog', { name: 'Pilih Lokasi Kerja' });
  await expect(places).toContainText('Pit Selatan');
  // Set up before the release, because an answer that came earlier would be missed, and awaited
  // after it, because nothing arrives until then. The pattern names the host, as the request to
  // LOV has the same path.
  const late = page.waitForResponse(/tvo-vuk.*ftwFormV4/);
  release();
  await (await late).finished();
  await pressBack(page);
  // The page is left and opened again, since an answer that was wrongly kept might show only on
  // the next visit.
  await page.evaluate('navigation.goBack()');
  await openPage(page, 'FitToWork');
  await expect(places).toContainText('Pit Selatan');
  await expect(places).not.toContainText('Pit of VUK');
});

test('after a resume that has failed, the next user finds nothing of the last one', async ({ page, open, sandbox }) => {
  await open({ nrp: '20871', isPublicNetwork: false });
  await expect(page.getByRole('button', { name: 'Absen Keluar' })).toBeVisible();
  // This refusal of the earlier user's token is held until the next user has signed in.
  const first = heldBack((c) => c.json({ message: 'Sesi berakhir' }, 401));
  const validations = () => sandbox.received.filter(({ url }) => url.endsWith('/validate')).length;
  sandbox.reply(`POST ${localApi}/validate`, first.handler);
  const beginAnew = () => page.evaluate("navigation.resetRoot({ routes: [{ name: 'AuthLoading' }] })");
  await beginAnew(); // as Android does after a change of the display
  // The opening made the first validation and the new start the second. Waiting for it ensures
  // that the held reply goes to the second start and the plain 401 below to the third.
  await expect.poll(validations).toBe(2);
  sandbox.reply(`POST ${localApi}/validate`, (c) => c.json({ message: 'Sesi berakhir' }, 401));
  await beginAnew();
  await expect(page.getByRole('alert')).toHaveText('Sesi berakhir');
  expect(await page.evaluate('app.getState().ftwData')).toBe(''); // the hours that he has slept

  sandbox.reply(`POST ${localApi}/validate`, (_, next) => next());
  // With the home screen failing, no fresh data can cover up what the last user left behind.
  sandbox.reply(`GET ${localApi}/homeScreen`, (c) => c.text('oops', 500));
  await fill(page);
  await loginButton(page).click();
  await confirmAlert(page, 'Error');
  // The last user was offered "Absen Keluar"; the next one must not inherit that state.
  await expect(page.getByRole('button', { name: 'Absen Masuk' })).toBeEnabled();

  const late = page.waitForResponse(/validate/);
  first.release();
  await (await late).finished();
  await page.waitForTimeout(100);
  // A refused token normally ends the session and is removed. This refusal concerns the previous
  // user's, so the new user and the new token have to stay.
  expect(await page.evaluate('app.getState().userData.nrp')).toBe('12345');
  expect(await page.evaluate('localStorage.getItem("userToken")')).not.toBeNull();
});

test.describe('a fingerprint', () => {
  /** Enrols Siti on Budi's phone, which was at VUK, and signs Budi out. */
  async function enrol(page: Page, site: string) {
    await page.evaluate('navigation.navigate("SettingsScreen")');
    await page.getByRole('switch').click();
    const sheet = page.getByRole('dialog', { name: 'Aktifkan Fingerprint' });
    await sheet.getByRole('button', { name: 'VUK' }).click();
    await sheet.getByRole('radio', { name: site }).click();
    await sheet.getByRole('textbox', { name: 'NRP' }).fill('30412');
    await sheet.getByRole('textbox', { name: 'Password' }).fill(PRACTICE_PASSWORD);
    await sheet.getByRole('button', { name: 'Aktifkan' }).click();
    await expect(sheet).toBeHidden();
    await signOut(page);
  }
  // Matches part of the name, so it fits whatever else the button says.
  const fingerprint = (page: Page) => page.getByRole('button', { name: /Fingerprint/ });

  test('signs in after a logout, at the site of its enrolment', async ({ page, open, sandbox }) => {
    await open({ nrp: '12345' });
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
    await enrol(page, 'LOV');
    // A refused prompt must end in a message and leave the enrolment usable, as the next press
    // succeeds without enrolling again.
    await page.evaluate('phone.fingerprint = "cancelled"');
    await fingerprint(page).click();
    await expect(page.getByRole('alert')).toHaveText('Biometric authentication failed');
    await page.evaluate('phone.fingerprint = "matches"');
    await fingerprint(page).click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
    // find returns the earliest sign-in call, so neither the opening nor the enrolment may have
    // sent one to another site before.
    expect(sandbox.received.find(({ url }) => url.endsWith('/integratedLogin'))?.url).toContain('tvo-lov.alt');
    expect(await page.evaluate('localStorage.getItem("siteId")')).toBe('2');
    expect(await page.evaluate('app.getState().userData.nrp')).toBe('30412');

    await signOut(page);
    await chooseSite(page, 'VUK');
    await fill(page); // whoever signs in by password is whom the fingerprint signs in from then on
    await loginButton(page).click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
    await signOut(page);
    await fingerprint(page).click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
    // The password was used at VUK, which is 18, yet the fingerprint still leads to 2, the site of
    // the enrolment. A password sign-in replaces the person, not the place.
    expect(await page.evaluate('localStorage.getItem("siteId")')).toBe('2');
    expect(await page.evaluate('app.getState().userData.nrp')).toBe('12345');
  });

  test('takes the place of a running sign-in, which then stores nothing', async ({ page, open, sandbox }) => {
    const { handler, release } = heldBack();
    await open({ nrp: '12345' });
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
    await enrol(page, 'VUK');
    // Both sign-ins post to the same address, so the body has to tell them apart: the one with
    // 12345 is held back, the one with 30412 gets the usual answer.
    sandbox.reply(signInCall, async (c, next) => ((await c.req.text()).includes('12345') ? handler(c, next) : next()));
    await fill(page);
    await loginButton(page).click();
    await fingerprint(page).click();
    // The abandoned answer is let go after the fingerprint has taken over, so it competes with the
    // new sign-in for the stored user.
    release();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
    expect(await page.evaluate('app.getState().userData.nrp')).toBe('30412');
  });

  test('that is not enrolled says how to enrol it', async ({ page, open }) => {
    await open();
    await page.getByRole('button', { name: 'Setup Fingerprint' }).click();
    await expect(page.getByRole('alert')).toContainText('Biometric not set up.');
  });
});

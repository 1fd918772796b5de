/*
 * These tests cover what lies over the pages or comes from outside them: the update banner, the
 * device card, dialogs and sheets, push messages, the log export and the chat button. The tests
 * play the phone's part through the page's `phone` object, while `sandbox` answers requests and
 * keeps those received. What the app asks of the phone, such as links, haptics and permissions, is
 * read back with `askedOf`. Listeners for a download or a sound are set up before the action that
 * causes it.
 */
import { readFileSync } from 'node:fs';
import { openLog } from '../../sandbox/openLog.ts';
import { settings } from '../../src/config/settings.ts';
import { askedOf, button, expect, expectPage, openPage, test } from '../journey.ts';

const signIn = { nrp: '12345' };

test.describe('the banner', () => {
  // The replies differ in `action` alone, so it must be what decides whether the banner can be
  // closed.
  const answerWith = (action: string) => (c: import('hono').Context) =>
    c.json({
      status: 'success',
      message: 'Versi baru tersedia',
      data: { action, downloadUrl: 'https://get.example/app' },
    });
  const versionCheck = `POST ${settings.centralHost}/notify-service/users/check-version`;

  test('offers an optional update, moves by a swipe or a press, and can be closed', async ({ page, open, sandbox }) => {
    sandbox.reply(versionCheck, answerWith('OPTIONAL_UPDATE'));
    await open();
    const message = page.getByText('Versi baru tersedia');
    // Without a box the place is -1, which matches neither end, so the polls below go on until the
    // banner is laid out and has come to rest.
    const place = async () => Math.round((await message.boundingBox())?.y ?? -1);
    await expect.poll(place).toBe(29);
    await message.hover();
    await page.mouse.down();
    // A long pull downwards sends the banner from the top, at 29, to the lower end of the screen,
    // beyond 750. The press further down brings it back to 29.
    await page.mouse.move(200, 160, { steps: 20 });
    await page.mouse.up();
    await expect.poll(place).toBeGreaterThan(750);
    await message.hover();
    await page.mouse.down();
    await page.mouse.move(200, 790, { steps: 20 }); // too short for a swipe, and no press either
    await page.mouse.up();
    await message.click();
    await expect.poll(place).toBe(29);
    await page.getByRole('button', { name: 'Update' }).click();
    expect(await askedOf(page)).toContain('link: https://get.example/app');
    await page.getByRole('button', { name: 'Tutup' }).click();
    await expect(message).toBeHidden();
  });

  test('of a forced update can not be closed', async ({ page, open, sandbox }) => {
    sandbox.reply(versionCheck, answerWith('FORCE_UPDATE'));
    await open();
    await expect(page.getByRole('button', { name: 'Update' })).toBeVisible();
    await expect(page.getByRole('button', { name: 'Tutup' })).toBeHidden();
  });
});

test('a screenshot shows the device, the next one hides it again', async ({ page, open }) => {
  await open();
  await expect(page.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  const card = page.getByRole('dialog', { name: 'Informasi Perangkat' });
  await page.evaluate('phone.takeScreenshot()');
  await expect(card).toContainText('API Level35');
  await expect(card).toContainText('App Versionv11.06');
  // Escape must not close this card; a second screenshot does.
  await page.keyboard.press('Escape');
  await expect(card).toBeVisible();
  await page.evaluate('phone.takeScreenshot()');
  await expect(card).toBeHidden();
});

for (const { what, route, opener, closer } of [
  { what: 'a dialog', route: 'ActivityAgenda', opener: 'Lihat Detail', closer: 'Tutup' },
  { what: 'a sheet', route: 'LeaveSiteHistory', opener: 'Confirmed', closer: 'Close' },
])
  test(`${what} says the same until it has gone`, async ({ page, open }) => {
    // With motion allowed, the card takes time to leave, and in that time a text cleared too early
    // would show.
    await page.emulateMedia({ reducedMotion: 'no-preference' });
    await open(signIn);
    await openPage(page, route);
    await button(page, opener).first().click();
    const card = page.getByRole('dialog');
    // The set lives in the page, and the test holds a handle to it, so it goes on collecting while
    // the closer is pressed. It starts with the label and text of the open card; a title or body
    // that changes on the way out adds a second entry, and the length is no longer 1.
    const said = await card.evaluateHandle((card) => {
      const read = () => `${card.ariaLabel}: ${card.textContent}`;
      const said = new Set([read()]);
      // The whole body is watched, as changes around the card count too. Once the card is out of
      // the document, nothing more is recorded.
      const watch = new MutationObserver(() => card.isConnected && said.add(read()));
      watch.observe(document.body, { subtree: true, childList: true, characterData: true, attributes: true });
      return said;
    });
    await button(page, closer).click();
    await expect(card).toBeHidden();
    expect(await said.evaluate((said) => [...said])).toHaveLength(1);
  });

test.describe('a push message', () => {
  test('plays its sound, and its text stands in an alert', async ({ page, open, sandbox }) => {
    await open(signIn);
    // The body is compared as a string, so the order of its keys matters as well. Waiting for it
    // also makes sure that the push token is registered before a message arrives.
    await expect
      .poll(() => sandbox.received.find(({ url }) => url.endsWith('/notify'))?.body)
      .toBe('{"userId":"12345","fullName":"Budi Santoso","fcmToken":"practice-push-token","deviceType":"android"}');
    // A message with data but no notification raises no alert.
    await page.evaluate('phone.receiveMessage({ data: {} })');
    await expect(page.getByRole('alertdialog')).toBeHidden();
    // The wait begins before the message is received, or a quick request for the sound could be
    // missed. The message names the sound with a hyphen, the file has an underscore.
    const sound = page.waitForRequest(/transfer_berhasil.*\.wav/);
    await page.evaluate(
      'phone.receiveMessage({ notification: { body: "Rp 50.000 dari Siti", android: { sound: "transfer-berhasil" } } })',
    );
    // The message has no title, so the alert goes by "Notification".
    await expect(page.getByRole('alertdialog', { name: 'Notification' })).toContainText('Rp 50.000 dari Siti');
    await sound;
  });

  test('reaches nobody who has refused notifications', async ({ page, open }) => {
    await open({ phone: { permissions: { POST_NOTIFICATIONS: 'denied' } } });
    await expect(page.getByRole('button', { name: 'LOGIN' })).toBeVisible();
    // An alert that is absent proves little if the app is not ready yet, so the app gets time to
    // ask for the permission and take in the refusal.
    await page.waitForTimeout(1200);
    await page.evaluate('phone.receiveMessage({ notification: { title: "Halo" } })');
    await expect(page.getByRole('alertdialog')).toBeHidden();
    // The exact list also shows that nothing else was asked of the phone.
    expect(await askedOf(page)).toEqual(['permission: POST_NOTIFICATIONS']);
  });
});

test('seven taps on the logo export a log that holds no secret', async ({ page, open }) => {
  await open(signIn);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // The real token is kept to search the log for it later.
  const token = await page.evaluate<string>('localStorage.getItem("userToken")');
  // This refresh makes the `/homeScreen` request whose masked address is expected in the log.
  await page.evaluate('app.getState().getOprData()');
  await page.waitForTimeout(1500); // the push token's registration
  await page.evaluate('navigation.navigate("Login")');
  const saved = page.waitForEvent('download');
  for (let tap = 0; tap < 7; tap++) await page.getByRole('img', { name: 'Brantel' }).click();
  await expect(page.getByRole('alertdialog', { name: 'Log Exported' })).toContainText('Check Downloads');
  const entries = await openLog(readFileSync(await (await saved).path(), 'utf8'));
  // Other entries may stand between these, and the order is free.
  expect(entries.map(({ message }) => message)).toEqual(
    expect.arrayContaining(['GET /homeScreen?token=***', '200 /homeScreen?token=***', 'App Context State Snapshot']),
  );
  // The entries are searched whole, not just their messages, since a token could also sit in the
  // details, such as the state snapshot.
  const text = JSON.stringify(entries);
  expect(text).not.toContain(token);
  expect(text).not.toContain('practice-push-token');
});

test('seven taps on the version show the system version for 3 seconds', async ({ page, open }) => {
  await open();
  const version = page.getByText('11.06');
  await expect(page.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  for (let tap = 0; tap < 7; tap++) await version.click();
  await expect(page.getByText('1.3.0')).toBeVisible();
  await expect(version).toBeVisible();
});

test.describe('the chat button', () => {
  test.beforeEach(async ({ page, open }) => {
    await open(signIn);
    await expect(page.getByRole('button', { name: 'Asisten chat' })).toBeVisible();
  });

  test('opens the assistant, and is back on the way back', async ({ page }) => {
    const button = page.getByRole('button', { name: 'Asisten chat' });
    await button.click();
    await expectPage(page, 'ChatbotSupport');
    await expect(button).toBeHidden();
    await page.getByRole('button', { name: 'Tutup chat' }).click();
    await expect(button).toBeVisible();
    // The position counts from the button's own top left corner.
    await button.click({ position: { x: 50, y: 10 } }); // its cross
    await expect(button).toBeHidden();
    expect(await askedOf(page)).toContain('haptic: impactLight');
  });

  test('snaps to the side to which it is flung, and hides on the drop target after a long drag', async ({ page }) => {
    const button = page.getByRole('button', { name: 'Asisten chat' });
    // This is the button's left edge, not the pointer. The drag ends with the pointer at x 100,
    // and the button then moves on by itself until its edge rests at 8.
    const left = async () => Math.round((await button.boundingBox())?.x ?? -1);
    await button.hover();
    await page.mouse.down();
    await page.mouse.move(100, 500, { steps: 30 });
    await page.mouse.up();
    await expect.poll(left).toBe(8);
    await button.hover();
    await page.mouse.down();
    await page.mouse.move(195, 300, { steps: 30 });
    // The mouse is still down here. The drag goes on to the target after the haptic has told that
    // it is shown, and letting go over it hides the button.
    await expect.poll(() => askedOf(page)).toContain('haptic: impactMedium'); // the drop target is there
    await page.mouse.move(195, 76, { steps: 30 });
    await page.mouse.up();
    await expect(button).toBeHidden();
    expect(await askedOf(page)).toEqual(expect.arrayContaining(['haptic: notificationSuccess']));
  });
});

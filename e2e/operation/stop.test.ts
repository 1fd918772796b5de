/*
 * Drives the page on which an operator stops a unit, in its newer and its older form, and checks
 * the alerts, the page that follows and the requests that went out. The tests script the sandbox's
 * answers, fill in the form through the labels a user sees, and read sandbox.received afterwards.
 * Whether the home data load again is counted in a page global that openStop sets to zero and its
 * goHome callback raises. A scripted reply has to be in place before the press that needs it, and
 * a held one is let go with release().
 */
import type { Page } from '@playwright/test';
import { confirmAlert, expect, expectPage, heldBack, localApi, openPage, publicApi, test } from '../journey.ts';

const send = (page: Page) => page.getByRole('button', { name: 'Kirim' });

async function fillIn(page: Page, reading: string, place: string) {
  await page.getByRole('textbox', { name: 'Hourmeter' }).fill(reading);
  await page.getByRole('textbox', { name: 'Lokasi Parkir' }).fill(place);
}

/** Opens the page as the home page does, and counts how often it loads the home data again. */
async function openStop(page: Page) {
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // Passed as a string, the script runs in the browser, so TypeScript checks none of its names.
  // The undeclared reloads becomes a global there that outlives this call, which is how
  // countReloads can read it later. Opening the page again through this helper starts the count
  // from 0.
  await page.evaluate('reloads = 0; navigation.navigate("StopOpr", { goHome: () => reloads++ })');
  await expect(page.getByText('DT4021')).toBeVisible();
}
const countReloads = (page: Page) => page.evaluate('reloads');

test('a unit is stopped within its reach, once, and the home data follow', async ({ page, open, sandbox }) => {
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${localApi}/stopOpr`, handler);
  await open({ nrp: '18230', isPublicNetwork: false });
  await openStop(page);
  await expect(page.getByRole('main').last()).toContainText(
    'OPERATOR:Agus WijayaMasa BerlakuSIMPER :2026-12-31Countdown304 hariMCU:30 Nov 2026Countdown273 hari' +
      'CODE NUMBER : DT4021ACTIVITY CODE LH11HOURMETER START : 18250.4',
  );
  await expect(send(page)).toBeHidden();
  await page.evaluate('phone.showKeyboard(300)');
  await page.getByRole('textbox', { name: 'Hourmeter' }).fill('1');
  // boundingBox() gives null while the button is not shown, so the optional chaining lets the poll
  // go on until it appears. An x of 0 means that it starts at the left edge of the window.
  await expect.poll(async () => (await send(page).boundingBox())?.x, 'rests on the keyboard').toBe(0);
  // Each pair breaks one rule. The reading may run from 18250.4 to 18264.4, so 18250,3 is a tenth
  // too low and 18264.5 a tenth too high; the third pair lacks the reading and the fourth the
  // place.
  for (const [reading, place] of [
    ['18250,3', 'Pit Stop 2'],
    ['18264.5', 'Pit Stop 2'],
    ['', 'Pit Stop 2'],
    ['18264,4', ''],
  ] as const) {
    await fillIn(page, reading, place);
    await send(page).click();
    await confirmAlert(page, 'Oops!', 'Kesalahan Input Data !!');
    // The range is announced as an alert just for the two readings outside it. For the empty
    // reading and the empty place the expected list is [], which matches when there is no alert
    // element at all.
    const limits = reading.startsWith('18250') || reading === '18264.5' ? ['HM STOP : 18250.4 – 18264.4'] : [];
    await expect(page.getByRole('alert')).toHaveText(limits);
  }
  await expect(page.getByText('HM STOP : ')).toBeVisible();

  await fillIn(page, '18264,4', 'Pit Stop 2');
  // Both clicks are dispatched in one run of script, with no pause between them. Two Playwright
  // clicks would each wait for the button to be ready, and so would not show that a double press
  // sends one request.
  await send(page).evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(page.getByRole('progressbar', { name: 'Memuat' })).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Hourmeter' })).toBeHidden();
  release();
  const success = page.getByRole('alertdialog', { name: 'Success' });
  await expect(success).toContainText('Stop operasi tersimpan');
  // The stop is already stored here, but goHome has not run: it waits until the alert is
  // confirmed, after which the count is 1.
  expect(await countReloads(page)).toBe(0);
  await confirmAlert(page, 'Success');
  await expectPage(page, 'HomeTab');
  expect(await countReloads(page)).toBe(1);
  const stops = sandbox.received.filter(({ url }) => url === `${localApi}/stopOpr`).map(({ body }) => body);
  // The reading was typed with a comma and leaves with a point, as text, while idHm stays a
  // number. The token differs between runs, so the pattern accepts any that is not empty.
  expect(stops).toEqual([
    expect.stringMatching(/^{"token":".+","unit":"DT4021","hmStop":"18264.4","lokasi":"Pit Stop 2","idHm":90411}$/),
  ]);
});

test('a stop that fails keeps the entries, and whoever has left hears of the next', async ({ page, open, sandbox }) => {
  await open({ nrp: '18230' });
  await openStop(page);
  sandbox.reply(`POST ${publicApi}/stopOpr`, (c) => c.json({ message: 'Unit belum dioperasikan' }, 400));
  await fillIn(page, '18260', ' ');
  await send(page).click();
  await confirmAlert(page, 'Unit belum dioperasikan');
  await expect(page.getByRole('textbox', { name: 'Hourmeter' })).toHaveValue('18260');

  const { handler, release } = heldBack((c) => c.body(null, 204)); // says nothing, and has accepted
  sandbox.reply(`POST ${publicApi}/stopOpr`, handler);
  await send(page).click();
  await page.getByRole('button', { name: 'Kembali' }).click();
  await page.evaluate('navigation.navigate("SettingsScreen")');
  // Going back with Kembali has called goHome once, before any answer came. The accepted stop adds
  // the second call later, although the user is on SettingsScreen by then and stays there.
  expect(await countReloads(page)).toBe(1);
  release();
  await confirmAlert(page, 'Success');
  await expectPage(page, 'SettingsScreen');
  expect(await countReloads(page)).toBe(2);
});

test('a stop that waits for its answer is not sent again, and once accepted it closes the page that was opened anew', async ({
  page,
  open,
  sandbox,
}) => {
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${publicApi}/stopOpr`, handler);
  await open({ nrp: '18230' });
  await openStop(page);
  await fillIn(page, '18260', 'Workshop');
  await send(page).click();
  await page.getByRole('button', { name: 'Kembali' }).click();
  await openStop(page);
  await fillIn(page, '18261', 'Workshop');
  // The entries are valid, so what blocks the button is the first request, still unanswered. That
  // state must outlive the page that sent it, or the reopened form could send a second stop.
  await expect(send(page)).toBeDisabled();
  release();
  await confirmAlert(page, 'Success');
  await expectPage(page, 'HomeTab');
  expect(sandbox.received.filter(({ url }) => url.endsWith('/stopOpr'))).toHaveLength(1);
});

test('what the site does not tell is shown as a dash', async ({ page, open, sandbox }) => {
  await open({ nrp: '30412' });
  // hmStart is not a number, and the code and the activity are absent, so all three are expected
  // as dashes. The MCU date is no part of this answer and still shows.
  sandbox.reply(`GET ${publicApi}/homeScreen`, (c) => c.json({ oprData: { hmStart: 'rusak', max_running: 300 } }));
  await openPage(page, 'StopOpr');
  await expect(page.getByRole('main').last()).toContainText(
    'SIMPER :-Countdown-MCU:30 Nov 2026Countdown273 hariCODE NUMBER : -ACTIVITY CODE -KILOMETER START :-',
  );
});

test('the older stop asks where the client points, and goes home without loading again', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ nrp: '18230', isPublicNetwork: false });
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  const openOlder = async () => {
    await page.goto(`${sandbox.address}/kit`);
    await page.getByRole('button', { name: 'OlderStopOperation' }).click();
    await expect(page.getByText('DT4021')).toBeVisible();
  };
  await openOlder();
  await expect(page.getByRole('main').last()).toContainText('SIMPER :31 Dec 2026Countdown304 hariMCU:30 Nov 2026');
  await page.getByRole('button', { name: 'Kembali' }).last().click();
  await expect(page.getByRole('heading', { name: 'Component kit' })).toBeVisible();
  // The kit's status element names the callback that was called. It stays hidden after Kembali, so
  // going back calls none here, and it reads goHome once a stop has been accepted.
  await expect(page.getByRole('status')).toBeHidden();

  await openOlder();
  await fillIn(page, '18260', 'Workshop');
  await send(page).click();
  await confirmAlert(page, 'Success', 'Stop operasi tersimpan');
  await expect(page.getByRole('heading', { name: 'Component kit' })).toBeVisible();
  await expect(page.getByRole('status')).toHaveText('goHome');
  expect(sandbox.received.some(({ url }) => url === `${localApi}/stopOpr`)).toBe(true);
});

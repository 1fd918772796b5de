/*
 * Tests what the home page does over time: sending a check-out, loading a new day, restarting
 * after a change of time zone, and reloading on a pull. The page is steered from outside through
 * its globals `app`, `navigation` and `phone`, while `sandbox.received` tells which requests
 * really went out. Several tests prove that something does not happen, so they wait a short fixed
 * time and then compare the counts. Replies are swapped between steps, which makes the order of
 * the steps essential.
 */
import type { Page } from '@playwright/test';
import { settings } from '../../src/config/settings.ts';
import { askedOf, expect, expectPage, heldBack, localApi, settle, test } from '../journey.ts';

const hris = `${settings.hris.root}/external/attendance/check-out`;

/**
 * Compares by a part of the URL, so it serves for addresses that end in a user's number and for
 * any host.
 */
const countOf = ({ received }: { received: { url: string }[] }, path: string) =>
  received.filter(({ url }) => url.includes(path)).length;

/**
 * Sends the event that a browser fires when a page is shown again; the application takes it as the
 * user's return.
 */
const comeBack = (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

/** The group leader, who has come in already. */
const leader = { nrp: '20871', isPublicNetwork: false };

test.describe('a check-out', () => {
  test('asks first, sends once, and is reported', async ({ page, open, sandbox }) => {
    const { handler, release } = heldBack();
    sandbox.reply(`POST ${localApi}/ckOut`, handler);
    const sent = (url: string) => sandbox.received.filter((request) => request.url === url);
    await open(leader);
    await page.getByRole('button', { name: 'Absen Keluar' }).click();
    const question = page.getByRole('alertdialog', { name: 'Check Out Confirmation' });
    await expect(question).toContainText("You want to check out for today's activity?");
    await question.getByRole('button', { name: 'Cancel' }).click();
    await page.getByRole('button', { name: 'Absen Keluar' }).click();
    // By now the question has been cancelled once and opened again, and still nothing may have
    // been sent.
    expect(sent(`${localApi}/ckOut`)).toEqual([]);
    await question.getByRole('button', { name: 'Confirm' }).click();
    await expect(page.getByRole('button', { name: 'Memuat' })).toBeDisabled();
    await page.evaluate('navigation.reset({ index: 0, routes: [{ name: "Home" }] })'); // as a pull does
    const waiting = page.getByRole('button', { name: 'Memuat' });
    await expect(waiting).toBeDisabled();
    // Assigning to an undeclared `leader` keeps the user's data as a global of the page, so that
    // the later call can put the same user back while the check-out is still unanswered.
    await page.evaluate("leader = app.getState().userData; app.setState({ userData: { nrp: '17052' } })");
    await expect(waiting).toBeHidden(); // it doesn't hold up the next user of the phone
    await page.evaluate('app.setState({ userData: leader })');
    release();

    await expect(page.getByRole('button', { name: 'Kamu telah Absen' })).toBeDisabled();
    const token = await page.evaluate(() => localStorage.getItem('userToken'));
    // Comparing the whole list proves that one check-out went out, despite the rebuilt page and
    // the change of user in between.
    expect(sent(`${localApi}/ckOut`).map(({ body }) => body)).toEqual([
      JSON.stringify({ token, deviceid: 'practice-phone' }),
    ]);
    // The time is reported in UTC: 22:30 on 1 March is 05:30 on 2 March in the site's zone of
    // +07:00. The array must also match in length, so a second report would fail the test.
    expect(sent(hris)).toMatchObject([
      {
        headers: { 'x-app-key': settings.hris.appKey },
        body: '{"nrp":"20871","organizationId":"org-vuk","checkOutTime":"2026-03-01T22:30:00.000Z"}',
      },
    ]);
  });

  // A refusal with a message shows that message as the title. An answer without `checkOutProcess`
  // is no success either, even if it says 'OK', and gets the general title and text.
  for (const [reply, title, text] of [
    [{ checkOutProcess: { status: '0', message: 'Belum waktunya pulang' } }, 'Belum waktunya pulang', ''],
    [{ message: 'OK' }, 'Checkout Failed', 'An error occurred'],
  ] as const)
    test(`that did not happen says "${title}" and changes nothing`, async ({ page, open, sandbox }) => {
      sandbox.reply(`POST ${localApi}/ckOut`, (c) => c.json(reply));
      await open(leader);
      await page.getByRole('button', { name: 'Absen Keluar' }).click();
      await page.getByRole('button', { name: 'Confirm' }).click();
      const alert = page.getByRole('alertdialog', { name: title });
      await expect(alert).toContainText(text);
      await alert.getByRole('button', { name: 'OK', exact: true }).click();
      await expect(page.getByRole('button', { name: 'Absen Keluar' })).toBeEnabled();
      // The second system may hear of a check-out after the first has accepted it, so a refused
      // one must leave no request there.
      expect(sandbox.received.filter(({ url }) => url === hris)).toEqual([]);
      expect(await page.evaluate('app.getState().isLoading')).toBe(false);
    });
});

test('the card leads on: to the fit-to-work statement, or to another activity of the unit', async ({ page, open }) => {
  await open({ nrp: '12345', isPublicNetwork: false });
  await page.getByRole('button', { name: 'Absen Masuk' }).click();
  await expect(page.getByRole('heading', { name: 'Fit Statement' })).toBeVisible();
  // Replacing `oprData` makes the user one who operates a unit, which turns the card's button from
  // the check-in to the change of activity.
  await page.evaluate(`navigation.goBack(); app.setState({ oprData: { isOperatingUnit: 1 } })`);
  await page.getByRole('button', { name: 'Change Activity' }).click();
  await expectPage(page, 'ChangeAct');
});

test('an application left open overnight loads the new day, and tries again when the user comes back', async ({
  page,
  open,
  sandbox,
}) => {
  const loads = () => countOf(sandbox, '/ftwFormV4/');
  const form = 'GET https://employee.tvo-vuk.alt/tarvo-employee-api/api/cico/ftwFormV4/12345';
  await open({ nrp: '12345' });
  // The first day's form must have been asked for before the reply is spoiled, or the failure
  // would hit the wrong day.
  await expect.poll(loads).toBe(1);
  sandbox.reply(form, (c) => c.text('oops', 500));
  await page.clock.setFixedTime(new Date('2026-03-03T05:30:00+07:00'));
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK', exact: true }).click();
  expect(await page.evaluate('app.getState().ftwData')).toBe(''); // and not yesterday's
  await page.waitForTimeout(1500); // no second try by itself
  expect(loads()).toBe(2);
  // `next` passes the request on to the sandbox's usual answer, which ends the failure set above.
  sandbox.reply(form, (_, next) => next());
  await comeBack(page);
  await expect.poll(loads).toBe(3);
  await expect.poll(() => page.evaluate('app.getState().ftwData')).not.toBe('');
  // With the day's form at hand, a further return must not load again; the count stays at 3.
  await comeBack(page);
  await page.waitForTimeout(300);
  expect(loads()).toBe(3);

  sandbox.reply(form, (c) => c.text('oops', 500));
  await page.evaluate('app.getState().getFtwData()');
  // A failure on the same day keeps the form, whereas the failure after the change of day left it
  // empty.
  expect(await page.evaluate('app.getState().ftwData')).not.toBe(''); // the day's own form still serves
});

test('in another time zone the application begins anew, if the site answers and nothing sent is unanswered', async ({
  page,
  open,
  sandbox,
}) => {
  // `askedOf` lists what the application has asked of the phone, where a restart appears as an
  // entry of its own.
  const restarts = async () => (await askedOf(page)).filter((what) => what === 'restart').length;
  const validate = `POST ${localApi}/validate`;
  const checkOut = heldBack();
  sandbox.reply(`POST ${localApi}/ckOut`, checkOut.handler);
  await open(leader);
  await expect(page.getByRole('button', { name: 'Asisten chat' })).toBeVisible(); // the start is over
  await page.evaluate('phone.timeZone = "Asia/Jayapura"');

  sandbox.reply(validate, (c) => c.text('oops', 500));
  await comeBack(page);
  // The start made the first `/validate` request, so the second is the one caused by the return.
  // It fails, and a site that does not answer must prevent the restart.
  await expect.poll(() => countOf(sandbox, '/validate')).toBe(2);
  sandbox.reply(validate, (_, next) => next());

  await page.getByRole('button', { name: 'Absen Keluar' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect.poll(() => countOf(sandbox, '/ckOut')).toBe(1);
  // The site answers again, but the check-out is still open. A restart now would lose its answer,
  // so the count must still be 0 after the wait.
  await comeBack(page);
  await page.waitForTimeout(300);
  expect(await restarts()).toBe(0);

  checkOut.release();
  // Fires two returns in a row, so that two checks can overlap and still must lead to a single
  // restart. The poll repeats this until the restart comes, and the last check shows that no
  // further one follows.
  const comeBackAgain = async () => {
    await comeBack(page);
    await comeBack(page);
    return restarts();
  };
  await expect.poll(comeBackAgain).toBe(1);
  await page.waitForTimeout(300);
  expect(await comeBackAgain()).toBe(1);
});

test('a pull down builds the home page anew; without a token it leads to the sign-in', async ({
  page,
  open,
  sandbox,
}) => {
  const loads = () => countOf(sandbox, '/ftwFormV4/');
  await open({ nrp: '12345' });
  await expect.poll(loads).toBe(1);
  await expect(page.getByRole('region', { name: 'Quick Access' })).toBeVisible();
  // Draws the mouse down by 200 pixels in four steps, because a pull is recognised by its
  // movement. The page must have finished loading and settled first, or the gesture could meet a
  // page that is still changing.
  const pull = async () => {
    await expect.poll(() => page.evaluate('app.getState().isLoading')).toBe(false); // the page has come up
    await settle(page);
    await page.mouse.move(200, 100);
    await page.mouse.down();
    await page.mouse.move(200, 300, { steps: 4 });
    await page.mouse.up();
  };
  await pull();
  await expect.poll(loads).toBe(2);
  // One route means that the new home page has replaced the old one instead of lying on top of it.
  expect(await page.evaluate('navigation.getRootState().routes.length')).toBe(1);
  await page.getByRole('tab', { name: 'ESS' }).click();
  await expect(page.getByRole('heading', { name: 'ESS' })).toBeVisible();
  await page.evaluate(() => localStorage.removeItem('userToken'));
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByRole('button', { name: 'LOGIN' })).toBeVisible();
});

test('while a health declaration is due the site is asked, a while after the badge and the grid have', async ({
  open,
  sandbox,
}) => {
  await open(leader);
  // Has to catch the count at exactly 2, so the third request must come noticeably later; if all
  // three went out together, this poll would never see its value.
  await expect.poll(() => countOf(sandbox, '/outstandingApproval/')).toBe(2);
  await expect.poll(() => countOf(sandbox, '/outstandingApproval/')).toBe(3);
});

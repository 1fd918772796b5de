/*
 * The store's refresh operations are called directly on the page's `app` object, and the tests
 * check which requests go out, in what order, and what the state holds afterwards. Before each
 * test the app signs in, finishes the home page's own loading and moves to the settings page, so
 * that `asked` counts what the test itself has set off. Replies held back with `heldBack` let a
 * test choose the order in which answers arrive.
 */
import { settings } from '../../src/config/settings.ts';
import { expect, heldBack, publicApi, test } from '../journey.ts';

/** What the site was asked by the record's own operations. */
let asked: () => { url: string; body: string }[];

/** Others ask these, at their own time. */
const isElsewhere = ({ url }: { url: string }) =>
  /outstandingApproval|prodByHourly|\/rkb\/|\/lists/.test(url) || url.startsWith(settings.centralHost);

test.beforeEach(async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // The home page loads everything once by itself.
  await page.waitForFunction(
    `['atrMtd', 'checkInHistory', 'dividen'].every((member) => String(app.getState()[member]))`,
  );
  // Away from the home page, nothing there adds requests of its own. `atrMtd` is emptied so that a
  // later 97.5 must come from the test's refresh and not from the first loading.
  await page.evaluate(`navigation.resetRoot({ routes: [{ name: 'SettingsScreen' }] }); app.setState({ atrMtd: '' })`);
  // Requests up to here are cut off by position. `asked` reads the list anew at each call, so it
  // can be polled.
  const before = sandbox.received.length;
  asked = () => sandbox.received.slice(before).filter((request) => !isElsewhere(request));
});

test('one refresh loads everything, one reply starting the next request', async ({ page }) => {
  await page.evaluate('app.getState().getOprData()');
  await expect.poll(() => asked().length).toBe(7);
  // The token differs from run to run, so the address is cut after `token=`. A GET has an empty
  // body, which leaves the space at the end.
  const calls = asked().map(({ url, body }) => `${url.replace(publicApi, '').replace(/token=.*/, 'token=')} ${body}`);
  // The first two run one after the other, so their order is fixed; the other five can arrive in
  // any order and are sorted before they are compared.
  expect(calls.slice(0, 2)).toEqual(['/homeScreen?token= ', '/status/12345 ']);
  // These run side by side.
  expect(calls.slice(2).sort()).toEqual([
    '/actSap {"tgl1":"2026-01-01","tgl2":"2026-03-02","nrp":"12345"}',
    '/atrSetManualDate {"nrp":"12345","date_start":"2026-01-01","date_end":"2026-03-01"}',
    '/atrSetManualDate {"nrp":"12345","date_start":"2026-03-01","date_end":"2026-03-01"}',
    '/history/12345 ',
    'https://safety.tvo-vuk.alt/safety/sap/personal/achievement?nrp=12345&date=2026-03-02 ',
  ]);
  // Seven requests sent does not mean seven answered. The rate is awaited before the state is
  // compared.
  await expect.poll(() => page.evaluate('app.getState().atrMtd')).toBe(97.5);
  expect(await page.evaluate('app.getState()')).toMatchObject({
    oprData: { isCheckedIn: 0, lastParkingLocation: 'Parkir Utara' },
    status: { isCheckedIn: false, unit: null, isNonOpr: null },
    sapWtd: { tta: '4', pKritis: '0' },
    sapYtd: { tta: 36, pKritis: 0 },
    isLoading: false,
  });
});

test('a failure says what the server said and ends its chain', async ({ page, sandbox }) => {
  sandbox.reply(`GET ${publicApi}/status/12345`, (c) => c.json({ message: 'Data karyawan tidak ditemukan' }, 404));
  await page.evaluate('app.getState().getOprData()');
  const alert = page.getByRole('alertdialog', { name: 'Error' });
  await expect(alert).toContainText('Data karyawan tidak ditemukan');
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(alert).toBeHidden();
  // These are `/homeScreen` and the failed `/status`; none of the five that follow a good status
  // has gone out.
  expect(asked()).toHaveLength(2);
});

test('a failed yearly figure still brings the attendance rates', async ({ page, sandbox }) => {
  // The reply succeeds but holds no figures. The chain must still go on to the attendance rates,
  // and without an alert.
  sandbox.reply(`POST ${publicApi}/actSap`, (c) => c.json({}));
  await page.evaluate('app.getState().getSapYtd()');
  await expect.poll(() => page.evaluate('app.getState().atrMtd')).toBe(97.5);
  expect(await page.evaluate('app.getState().isLoading')).toBe(false);
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('nobody who has just signed out is refreshed', async ({ page }) => {
  // Both happen in one call, so the refresh starts with the stored sign-in already gone.
  await page.evaluate('localStorage.clear(); app.getState().getOprData()');
  expect(await page.evaluate('app.getState().siteId')).toBe(18);
  expect(asked()).toEqual([]);
});

test('an older answer does not undo a newer one', async ({ page, sandbox }) => {
  await page.route(/homeScreen/, (route) => route.continue()); // without it the browser asks one after the other
  const { handler, release } = heldBack((c) => c.json({ oprData: { isCheckedIn: 1 } }));
  sandbox.reply(`GET ${publicApi}/homeScreen`, handler);
  // `evaluate` waits for a promise that it is given. The closing `undefined` keeps it from waiting
  // for a reply that is released further down; the promise itself is kept in `older`.
  await page.evaluate('globalThis.older = app.getState().getOprData(); undefined');
  await expect.poll(() => asked().length).toBe(1);
  sandbox.reply(`GET ${publicApi}/homeScreen`, (c) => c.json({ oprData: { isCheckedIn: 0 } }));
  await page.evaluate('app.getState().getOprData()');
  // By now the newer refresh has stored 0. The older reply arrives last with 1 and must be
  // dropped.
  release();
  await page.evaluate('older');
  expect(await page.evaluate('app.getState().oprData.isCheckedIn')).toBe(0);
});

test('an answer is read though a newer one is on its way', async ({ page, sandbox }) => {
  const older = heldBack((c) => c.json({ oprData: { id_hm: 90412 } }));
  const newer = heldBack();
  sandbox.reply(`GET ${publicApi}/homeScreen`, older.handler);
  await page.evaluate('globalThis.older = app.getState().getOprData(); undefined');
  await expect.poll(() => asked().length).toBe(1);
  sandbox.reply(`GET ${publicApi}/homeScreen`, newer.handler);
  // The newer request is sent but not answered. An answer is out of date once a newer one has been
  // read, not as soon as a newer one is asked for; otherwise frequent refreshes could keep the
  // state from ever being filled.
  await page.evaluate('app.getState().getOprData(); undefined');
  older.release();
  await page.evaluate('older');
  expect(await page.evaluate('app.getState().id_hm')).toBe(90412);
  newer.release();
});

test('the figures of somebody who has signed out go, and a late reply brings none', async ({ page, sandbox }) => {
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${publicApi}/actSap`, handler);
  await page.evaluate('app.getState().getSapYtd()');
  await expect.poll(() => asked().length).toBe(1);
  await page.evaluate('app.getState().clearUserData()');
  // The reply arrives after the data was cleared. It may end the loading, but must not put figures
  // back.
  release();
  await expect.poll(() => page.evaluate('app.getState().isLoading')).toBe(false);
  expect(await page.evaluate('app.getState().sapYtd.tta')).toBe('');
  // For somebody signed in, the attendance rates would be asked for next, as the test of the
  // failed yearly figure shows. Here the chain stops after the first request.
  expect(asked()).toHaveLength(1);
});

test('requests go to the chosen site and network', async ({ page }) => {
  // The first argument is the site, as text or number, and the second chooses the public address
  // when true; `null` and `false` both give the local one. The optional third is a list of sites
  // to use.
  for (const [choice, base] of [
    [`'3', true`, 'https://employee.tvo-ho.alt/tarvo-employee-api'],
    ['18, null', 'http://vuk.lan.example:8001'],
    ['99, false', 'http://qrn.lan.example/api/tarvo-employee-api'], // an unknown site is the first one
    [
      `0, false, [{ name: 'NEW', apiUrl: { public: 'https://new.example' } }]`,
      'http://qrn.lan.example/api/tarvo-employee-api',
    ], // without such a root nothing changes
  ]) {
    // The position of the next request: it is undefined until that request arrives, and the poll
    // waits for it.
    const before = asked().length;
    await page.evaluate(`app.getState().setBaseUrl(${choice}); app.getState().updateCheckInHistory()`);
    await expect.poll(() => asked()[before]?.url).toBe(`${base}/api/cico/history/12345`);
  }
});

/*
 * Covers the older menu and the older widgets for a signed-in operator. The first test changes the
 * status at the simulated site, lets the app read it again, and then checks which page or
 * complaint a menu entry leads to. The second opens a page of widgets while one of their requests
 * fails, and compares the alert with the token in local storage.
 */
import { expect, expectPage, test } from '../journey.ts';

test('the older menu opens its pages, and starts or stops a unit by what the day has brought', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ nrp: '18230' });
  // The menu decides by the status, so the test waits until the app has loaded it.
  await expect.poll(() => page.evaluate('app.getState().status.hmStart')).toBe(18250.4);
  const press = async (entry: string) => {
    // An earlier press may have led to another page, so each one starts from the menu again.
    await page.evaluate('navigation.navigate("Menu")');
    await page.getByRole('button', { name: 'OPEN BOTTOM SHEET' }).click();
    await page.getByRole('dialog', { name: 'Menu' }).getByRole('button', { name: entry }).click();
    await expect(page.getByRole('dialog', { name: 'Menu' })).toBeHidden();
  };
  await page.evaluate("app.getState().setActivityData('DT4021', '', '')");
  await press('Formulir P2H');
  await expectPage(page, 'PreUse');
  await press('Stop Operasi');
  await expectPage(page, 'StopOpr');

  // At the site: the pages that have been opened may still be reading it.
  const setStatus = async (change: Parameters<typeof sandbox.site.changeStatus>[1]) => {
    sandbox.site.changeStatus('18230', change);
    // The wait is set up before the request goes out, or a quick answer could slip by unnoticed.
    const isKnown = page.waitForResponse(/\/status\/18230$/);
    await page.evaluate('app.getState().getStatus()');
    // A response is reported as soon as its headers are in; finished() waits for the body as well,
    // which holds the new status.
    await (await isKnown).finished();
  };
  // Either state blocks the start with a complaint of its own: a stop reading asks for the parking
  // location, a missing check-in asks for that first.
  for (const [change, complaint] of [
    [{ hmStop: 18262.5 }, 'isi parking location terlebih dahulu'],
    [{ isCheckedIn: 0 }, 'check in terlebih dahulu'],
  ] as const) {
    await setStatus(change);
    await press('Mulai Operasi');
    await page.getByRole('alertdialog', { name: complaint }).getByRole('button', { name: 'OK', exact: true }).click();
  }
  // Checked in and without any reading, the operator gets through to the start page.
  await setStatus({ isCheckedIn: 1, hmStart: null, hmStop: null });
  await press('Mulai Operasi');
  await expectPage(page, 'StartOpr');

  await setStatus({ unit: 'Non Opr' });
  await page.evaluate('navigation.navigate("Menu")');
  await page.getByRole('button', { name: 'OPEN BOTTOM SHEET' }).click();
  await expect(page.getByRole('dialog', { name: 'Menu' }).getByRole('button')).toHaveCount(9);
});

test('the older widgets show what they have, and no secret when a server fails', async ({ page, open, sandbox }) => {
  const root = 'GET https://employee.tvo-vuk.alt/tarvo-employee-api/api/cico';
  // The message repeats the whole address of the request, query included, so a token sent in it
  // would show up in the alert unless the app takes it out.
  sandbox.reply(`${root}/hm2`, (c) => c.json({ message: `Gagal: ${c.req.url}` }, 500));
  await open({ nrp: '18230' });
  await page.goto(`${sandbox.address}/kit/olderwidgets`);
  const part = (name: string) => page.getByRole('region', { name });
  await expect(part('BarChart')).toContainText('3/7');
  await expect(part('PersonalData')).toContainText('Status Pernikahan');

  await page.getByRole('button', { name: 'Riwayat' }).click();
  const alert = page.getByRole('alertdialog');
  // This waits for the message. The next check reads the text just once, and on an alert still
  // empty it would pass without proving anything.
  await expect(alert).toContainText('Gagal: ');
  expect(await alert.textContent()).not.toContain(await page.evaluate<string>('localStorage.getItem("userToken")'));
  await alert.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(part('History')).toContainText('"1"');

  await part('Bounce').getByRole('button', { name: 'Press Me' }).click();
  await page.getByRole('alertdialog', { name: 'pushed !!' }).getByRole('button', { name: 'OK', exact: true }).click();
  await part('MindBlow').getByRole('button', { name: 'Berikutnya' }).click();
  // Being in the document is not enough here: the next slide has to have moved into view.
  await expect(part('MindBlow').getByText('Soekarno')).toBeInViewport();

  await page.getByRole('button', { name: 'User', exact: true }).click();
  await expect(page.getByRole('dialog', { name: 'User' })).toContainText('Agus Wijaya');
});

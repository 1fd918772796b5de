/*
 * Checks the profile tab: the user's details, the ways to the pages behind it, and the logout. The
 * set-up before each test signs in and opens the tab, so both tests begin there.
 */
import { settings } from '../../src/config/settings.ts';
import { askedOf, expect, heldBack, test } from '../journey.ts';

test.beforeEach(async ({ page, open }) => {
  await open({ nrp: '12345' });
  await page.getByRole('tab', { name: 'Profile' }).click();
});

test('the profile tab knows its user, and leads to the profile pages', async ({ page }) => {
  // Picks the main area by its own heading, since other tabs may remain in the document with a
  // main area of their own.
  const tab = page.getByRole('main').filter({ has: page.getByRole('heading', { name: 'Profile', exact: true }) });
  await expect(tab).toContainText('Budi SantosoOPERATOR PC 2000NRP: 12345');
  for (const [entry, heading] of [
    ['My Identity', 'My Identity'],
    ['Family Info', 'Family Info'],
    ['Settings', 'Settings'],
  ] as const) {
    await tab.getByRole('button', { name: entry }).click();
    await expect(page.getByRole('heading', { name: heading, exact: true })).toBeVisible();
    await page.getByRole('button', { name: 'Kembali' }).click();
  }
});

test('a logout shows that it runs, and ends at the sign-in', async ({ page, sandbox }) => {
  // Keeps the logout running for as long as the test needs to look at its disabled button and to
  // let a message arrive.
  const { handler, release } = heldBack();
  sandbox.reply(`DELETE https://${settings.siteHostLabels.logoutRecord}.tvo-vuk.alt/auth/mobile`, handler);
  await page.getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByRole('button', { name: 'Logging out...' })).toBeDisabled();
  await expect.poll(() => askedOf(page)).toContain('subscribe: all'); // it listens from then on
  // The message opens an alert in the middle of the logout. That alert belongs to the user who is
  // leaving and must not remain over the sign-in page.
  await page.evaluate("phone.receiveMessage({ notification: { title: 'Klaim Anda disetujui' } })");
  await expect(page.getByRole('alertdialog')).toBeVisible();
  release();
  await expect(page.getByRole('button', { name: 'LOGIN', exact: true })).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  // Nothing may stay in the storage, neither the token nor any setting of the former user.
  expect(await page.evaluate('localStorage.length')).toBe(0);
  expect(await askedOf(page)).toContain('remove traces');
});

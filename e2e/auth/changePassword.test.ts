/*
 * Changes a password through the form and checks the single PUT request it should cause. The setup
 * signs in and puts Documents beneath the form, so the tests can tell closing one page from going
 * home. Success closes the form, while a refusal or failure keeps it with its entries. The last
 * test cancels while the answer is held back, to show that a late success leaves the page now in
 * front alone.
 */
import type { Page } from '@playwright/test';
import { PRACTICE_PASSWORD } from '../../sandbox/people.ts';
import { expect, expectPage, heldBack, test } from '../journey.ts';

const call = 'PUT https://employee.tvo-vuk.alt/tarvo-employee-api/api/cico/changePassword';

const form = (page: Page) => page.getByRole('heading', { name: 'Ubah Password' });
const alert = (page: Page, name: string) => page.getByRole('alertdialog', { name });

async function submit(page: Page, [old, fresh, confirmation]: [string, string, string]) {
  await page.getByRole('textbox', { name: 'Old Password' }).fill(old);
  // The match must be exact, since 'New Password' is also part of 'Confirm New Password' and would
  // find two fields.
  await page.getByRole('textbox', { name: 'New Password', exact: true }).fill(fresh);
  await page.getByRole('textbox', { name: 'Confirm New Password' }).fill(confirmation);
  await page.getByRole('button', { name: 'Submit' }).click();
}

test.beforeEach(async ({ page, open }) => {
  await open({ nrp: '12345' });
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.evaluate('navigation.navigate("Documents"); navigation.navigate("ChangePassword")');
});

test('a new password is confirmed over the page before', async ({ page, sandbox }) => {
  await submit(page, [PRACTICE_PASSWORD, 'Baru#2026', 'Baru#2026']);
  await expect(alert(page, 'Password berhasil diubah')).toBeVisible();
  await expect(form(page)).toBeHidden();
  await expectPage(page, 'Documents');
  // The confirmation is compared on the page only and is not part of the body.
  expect(sandbox.received.find(({ method }) => method === 'PUT')?.body).toBe(
    `{"nrp":"12345","old_password":"${PRACTICE_PASSWORD}","new_password":"Baru#2026"}`,
  );
});

test('nothing is sent before all fields are filled and agree', async ({ page, sandbox }) => {
  // An empty field stops the form silently; the alert is for filled fields that differ, if only in
  // case, as 'b' and 'B' do.
  await submit(page, ['a', 'b', '']);
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await submit(page, ['a', 'b', 'B']);
  await expect(alert(page, 'Konfirmasi password tidak sesuai')).toBeVisible();
  expect(sandbox.received.filter(({ method }) => method === 'PUT')).toEqual([]);
});

test('a refusal and a failure leave the form as it is', async ({ page, sandbox }) => {
  await submit(page, ['salah', 'b', 'b']);
  // The alert has to be closed before Submit can be pressed again. The second press reuses the
  // entries, which shows that the refusal kept them.
  await alert(page, 'Password lama salah').getByRole('button').click();
  sandbox.reply(call, (c) => c.json({ message: 'Basis data mati' }, 500));
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(alert(page, 'Oops!')).toContainText('Basis data mati');
  await expect(page.getByRole('textbox', { name: 'Old Password' })).toHaveValue('salah');
  // A failure must also release the shared loading flag, which could otherwise stay set after this
  // page.
  expect(await page.evaluate('app.getState().isLoading')).toBe(false);
});

test('Cancel leads home, where a late answer closes no other page', async ({ page, sandbox }) => {
  const { handler, release } = heldBack((c) => c.json({ status: '1', message: 'Sudah diubah' }));
  sandbox.reply(call, handler);
  await submit(page, ['a', 'b', 'b']);
  // The first answer is still outstanding, so this second press must not send anything; the count
  // of one PUT at the end depends on it.
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  // Cancel removes Documents as well as the form, unlike success, which returns to the page
  // beneath.
  expect(await page.evaluate('navigation.getState().routes.map(({ name }) => name)')).toEqual(['Home']);
  // Opening another page gives the late answer something it could close by mistake.
  await page.evaluate('navigation.navigate("Documents")');
  release();
  await expect(alert(page, 'Sudah diubah')).toBeVisible();
  await expectPage(page, 'Documents');
  expect(sandbox.received.filter(({ method }) => method === 'PUT')).toHaveLength(1);
});

/*
 * Tests the older stop dialog: which readings and parking places it accepts, what it sends, and
 * what it keeps afterwards. Each test begins with the status loaded and the dialog open. The
 * answer to the stop request is held back or made to fail, which shows that the values are dropped
 * after a success and kept after a failure.
 */
import type { Page } from '@playwright/test';
import { confirmAlert, expect, heldBack, test } from '../journey.ts';

const hmStop = 'https://employee.tvo-vuk.alt/tarvo-employee-api/api/cico/hmStop';

const dialog = (page: Page) => page.getByRole('dialog', { name: 'STOP OPERASI' });
const confirm = (page: Page) => dialog(page).getByRole('button', { name: 'CONFIRM' }).click();

async function fillIn(page: Page, reading: string, location: string) {
  await dialog(page).getByRole('textbox', { name: 'HM/KM Stop' }).fill(reading);
  await dialog(page).getByRole('textbox', { name: 'Lokasi Parkir' }).fill(location);
}

test.beforeEach(async ({ page, sandbox }) => {
  await page.goto(`${sandbox.address}/kit/operation`);
  // Readings are judged against this start reading, so the dialog is opened once the app has it.
  await expect.poll(() => page.evaluate('app.getState().status.hmStart')).toBe(18250.4);
  await page.getByRole('button', { name: 'Stop operasi' }).click();
});

test('a unit stops at a later reading and a parking place, and the status is read again', async ({ page, sandbox }) => {
  const { handler, release } = heldBack((c) => c.json({}));
  sandbox.reply(`PUT ${hmStop}`, handler);
  // The cases go from no reading, to one a tenth below the start of 18250.4, to one equal to it.
  // The last gets past the reading check and is stopped by its location.
  for (const [reading, location, complaint] of [
    ['', 'Parkir Utara', 'Input tidak valid'],
    ['18250,3', 'Parkir Utara', 'Input tidak valid'],
    ['18250,4', 'Pit', 'Isikan lokasi parkir'],
  ] as const) {
    await fillIn(page, reading, location);
    await confirm(page);
    await expect(page.getByText(complaint)).toBeVisible();
  }
  const sent = () => sandbox.received.filter(({ url }) => url === hmStop).map(({ body }) => body);
  // None of the refused inputs may have reached the site.
  expect(sent()).toEqual([]);

  await fillIn(page, '18262,5', 'Parkir Utara');
  // The field keeps the comma as typed; the request further down carries a point.
  await expect(dialog(page).getByRole('textbox', { name: 'HM/KM Stop' })).toHaveValue('18262,5');
  await confirm(page);
  // The dialog closes while the answer is still held back, so it does not wait for the site.
  await expect(dialog(page)).toBeHidden();
  await expect.poll(sent).toEqual(['{"nrp":"18230","unit":"DT4021","hm":"18262.5","lokasi":"Parkir Utara"}']);
  // The listener is set between sending and answering, so it takes a status read that follows the
  // stop. Set after release(), it might miss that read.
  const status = page.waitForResponse(/\/status\/18230$/);
  release();
  await status;

  await page.getByRole('button', { name: 'Stop operasi' }).click();
  await confirm(page); // the last values have gone with their fields
  await expect(page.getByText('Input tidak valid')).toBeVisible();
  // Still the one request from before: the empty form was not sent.
  expect(sent()).toHaveLength(1);
});

test('a stop that failed says why, and is sent again as it was', async ({ page, sandbox }) => {
  sandbox.reply(`PUT ${hmStop}`, (c) => c.json({ message: 'Unit sudah berhenti' }, 400));
  // A trailing comma is accepted and dropped: 18262, is sent as 18262.
  await fillIn(page, '18262,', 'Parkir Utara');
  await confirm(page);
  await confirmAlert(page, 'Update HM Stop Gagal', 'Terjadi kesalahan:Unit sudah berhenti');
  await expect(dialog(page)).toBeHidden();

  await page.getByRole('button', { name: 'Stop operasi' }).click();
  // Confirmed without filling anything in, because a failed stop leaves its values in the form.
  // Both requests must have the same body.
  await confirm(page);
  await confirmAlert(page, 'Update HM Stop Gagal');
  const stop = '{"nrp":"18230","unit":"DT4021","hm":"18262","lokasi":"Parkir Utara"}';
  expect(sandbox.received.filter(({ url }) => url === hmStop).map(({ body }) => body)).toEqual([stop, stop]);
});

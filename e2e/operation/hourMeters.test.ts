/*
 * Checks the list of an operator's hour meter readings and the download of the inspection document
 * for each. The app runs outside the public network here: the list comes from the local server,
 * while the documents are still fetched from the public one. Downloads are observed from three
 * sides: the browser's download event, the requests the sandbox received, and what the page asked
 * of the phone.
 */
import type { Page } from '@playwright/test';
import {
  askedOf,
  confirmAlert,
  expect,
  expectPage,
  heldBack,
  localApi,
  openPage,
  publicApi,
  test,
} from '../journey.ts';

const records = `GET ${localApi}/hm2`;

const documentOf = (page: Page, day: string) => page.getByRole('button', { name: `Unduh P2H ${day}` });
/**
 * Keeps only notifications and shares from all that was asked of the phone, so other requests
 * don't disturb the comparison.
 */
const toldByPhone = async (page: Page) => (await askedOf(page)).filter((text) => /^(notification|share):/.test(text));
const downloadView = (page: Page) => page.getByRole('dialog', { name: 'Downloading...' });

test.beforeEach(({ open }) => open({ nrp: '18230', isPublicNetwork: false }));

test('an operator sees the hours on each unit, and fetches the checks from the public site', async ({
  page,
  sandbox,
}) => {
  await openPage(page, 'Hourmeter');
  const rows = page.getByRole('row');
  await expect(rows.nth(0)).toHaveText('DateCNHM StartHM StopHM TotalP2H');
  // Started at 18,250.4 and not stopped yet, so stop and total are zero and the document can't be
  // fetched.
  await expect(rows.nth(1)).toHaveText(/^02 MarDT402118,250.40.00/);
  // The total is the difference: 18,250.4 − 18,238.1 = 12.3.
  await expect(rows.nth(2)).toHaveText(/^01 MarDT402118,238.118,250.412.3/);
  await expect(documentOf(page, '02 Mar')).toBeDisabled();

  // The same document is fetched twice; the second must get a name of its own instead of replacing
  // the first.
  for (const name of ['operating-hours.pdf', 'operating-hours(1).pdf']) {
    // Waiting starts before the click, or a quick download could be missed.
    const saved = page.waitForEvent('download');
    await documentOf(page, '01 Mar').click();
    await expect(downloadView(page)).toContainText('%');
    expect((await saved).suggestedFilename()).toBe(name);
    await expect(downloadView(page)).toBeHidden();
  }
  expect(sandbox.received.map(({ url }) => url)).toContain(`${publicApi}/dokumen/p2h/DT4021_2026-03-01.pdf`);
  expect(await toldByPhone(page)).toEqual([
    'notification: Downloading operating hours file, /storage/emulated/0/Download/operating-hours.pdf',
    'notification: Downloading operating hours file, /storage/emulated/0/Download/operating-hours(1).pdf',
  ]);
  await page.getByRole('button', { name: 'Kembali' }).click();
  await expectPage(page, 'HomeTab');
});

test('a download can only be waited for, and a failed one just ends', async ({ page, sandbox }) => {
  const { handler, release } = heldBack((c) => c.text('Not found', 404));
  sandbox.reply(`GET ${publicApi}/dokumen/p2h/DT4021_2026-03-01.pdf`, handler);
  await openPage(page, 'Hourmeter');
  await documentOf(page, '01 Mar').click();
  // Escape is pressed again until the message appears, with 100 ms for each try.
  await expect(async () => {
    await page.keyboard.press('Escape'); // counts once the card has faded in
    await expect(page.getByRole('alertdialog')).toBeVisible({ timeout: 100 });
  }).toPass();
  await confirmAlert(page, 'Modal has been closed.');
  // Confirming the message doesn't close the view, because the download is still running.
  await expect(downloadView(page)).toBeVisible();

  const complaint = page.waitForEvent('console', (line) => line.text().startsWith('File download error:'));
  release();
  await complaint;
  // The failure reaches only the console: the view closes, with no message and no notification.
  await expect(downloadView(page)).toBeHidden();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  expect(await toldByPhone(page)).toEqual([]);
});

test('without the permission to save files, nothing is downloaded', async ({ page, open, sandbox }) => {
  // Opens the app anew in place of the one from beforeEach. API level 28 matters, since later
  // Android versions no longer rely on this permission for saving downloads.
  await open({
    nrp: '18230',
    phone: { device: { apiLevel: 28 }, permissions: { WRITE_EXTERNAL_STORAGE: 'denied' } },
  });
  await openPage(page, 'Hourmeter');
  const complaint = page.waitForEvent('console', (line) => line.text() === 'Storage permission denied');
  await documentOf(page, '01 Mar').click();
  await confirmAlert(page, 'Permission Required');
  await complaint;
  await expect(page.getByRole('alertdialog')).toBeHidden();
  expect(sandbox.received.some(({ url }) => url.includes('/dokumen/'))).toBe(false);
});

test('a failed list can be loaded again, and none is told from an empty one', async ({ page, sandbox }) => {
  sandbox.reply(records, (c) => c.json({ message: 'Server penuh' }, 503));
  await openPage(page, 'Hourmeter');
  await confirmAlert(page, 'Server penuh');
  // A list of null shows "No Data", while an empty array below shows the table with its header row
  // alone.
  sandbox.reply(records, (c) => c.json({ hm: null }));
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('No Data')).toBeVisible();

  await page.getByRole('button', { name: 'Kembali' }).click();
  sandbox.reply(records, (c) => c.json({ hm: [] }));
  await openPage(page, 'Hourmeter');
  await expect(page.getByRole('columnheader')).toHaveCount(6);
  await expect(page.getByRole('row')).toHaveCount(1);
  await expect(page.getByText('No Data')).toBeHidden();
});

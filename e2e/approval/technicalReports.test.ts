/*
 * Follows technical reports from the group leader's decision to the section head's, and what
 * becomes of a decision whose answer is slow or a refusal. Choices are made by the place of a
 * report in the list and sent together in one PATCH, whose address depends on the role. Held-back
 * replies let the tests leave the page, look at a report or choose again while a send is under
 * way.
 */
import type { Page } from '@playwright/test';
import { settings } from '../../src/config/settings.ts';
import { button, confirmAlert, expect, expectPage, heldBack, openPage, pressBack, test } from '../journey.ts';

const service = `https://${settings.siteHostLabels.technicalReports}.tvo-vuk.alt/reports`;
/**
 * Counts the radios of one name down the page, so the place is that of the report, from 0: "Ya" at
 * 1 belongs to the second report.
 */
const choice = (page: Page, name: string, place: number) => page.getByRole('radio', { name }).nth(place);
const thanks = (page: Page) => page.getByRole('dialog', { name: 'Terima kasih!' });

test('what the group leader accepts waits with the section head, and what he postpones stays', async ({
  page,
  open,
  sandbox,
}) => {
  // Reads the log afresh at each call, and parses the bodies so that values are compared and not
  // their text.
  const sent = () =>
    sandbox.received.filter(({ method }) => method === 'PATCH').map(({ url, body }) => [url, JSON.parse(body)]);
  await open({ nrp: '20871' });
  await button(page, 'TAR, 3 menunggu').click();
  await choice(page, 'Ya', 1).click();
  await choice(page, 'Tidak', 2).click();
  await button(page, /TAR-072-03-2026/).click();
  await expectPage(page, 'TarDetail');
  expect(await page.evaluate('navigation.getCurrentRoute().params')).toEqual({ id: 72, no: 'TAR-072-03-2026' });
  await pressBack(page);
  // Two clicks, yet the log below must hold a single PATCH.
  await button(page, 'Kirim Approval').dblclick();
  await expect(thanks(page)).toContainText('Approval telah berhasil terkirim ke sistem');
  // Report 71 was never touched and goes out as postponed; 72 and 73 carry the choices made at
  // places 1 and 2.
  const decisions = [
    { id: 71, status: 'POSTPONED' },
    { id: 72, status: 'YES' },
    { id: 73, status: 'NO' },
  ];
  expect(sent()).toEqual([[`${service}/gl/bulk`, { taReports: decisions }]]);

  await pressBack(page);
  await expect(button(page, /TAR-072-03-2026/)).toBeHidden();
  await expect(button(page, /TAR-071-03-2026/)).toBeVisible();
  await expect(page.getByRole('radio', { checked: true })).toHaveText(['Ditunda']);
  // Sending the postponed report once more leaves it waiting, so the tile says 1 afterwards.
  await button(page, 'Kirim Approval').click();
  await button(page, 'Kembali ke Beranda').click();
  await expect(button(page, 'TAR, 1 menunggu')).toBeVisible();

  await open({ nrp: '17052' });
  await button(page, 'TAR, 3 menunggu').click();
  await expect(button(page, /TAR-072-03-2026/)).toContainText('EX2041');
  // Place 0 is left as it is, which is why one of the three still waits at the end.
  await choice(page, 'Ya', 1).click();
  await choice(page, 'Ya', 2).click();
  await button(page, 'Kirim Approval').click();
  await button(page, 'Kembali ke Beranda').click();
  await expect(button(page, 'TAR, 1 menunggu')).toBeVisible();
  // The same button sends to another address for the section head.
  expect(sent().at(-1)?.[0]).toBe(`${service}/sh/bulk`);

  await open({ nrp: '52066' });
  await openPage(page, 'TechnicalAnalysisReport');
  await expect(button(page, /TAR-070-03-2026/)).toContainText('APPROVED');
});

test('a failed send keeps all choices, and a late success thanks nobody on another page', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ nrp: '20871' });
  await openPage(page, 'ApprovalTar');
  await choice(page, 'Tidak', 0).click();
  const call = `PATCH ${service}/gl/bulk`;
  const refusal = heldBack((c) => c.json({ message: 'Server sibuk' }, 500));
  sandbox.reply(call, refusal.handler);
  await button(page, 'Kirim Approval').click();
  await expect(button(page, 'Mengirim...')).toBeDisabled();
  refusal.release();
  await expect(button(page, 'Kirim Approval')).toBeEnabled();
  // The refused choice stands, and the two untouched reports are still postponed.
  await expect(page.getByRole('radio', { checked: true })).toHaveText(['Tidak', 'Ditunda', 'Ditunda']);

  const success = heldBack();
  sandbox.reply(call, success.handler);
  await button(page, 'Kirim Approval').click();
  await button(page, /TAR-071-03-2026/).click();
  await expectPage(page, 'TarDetail');
  // Waiting for the response first gives the check below its worth: before the answer there would
  // be no thanks to see anyway.
  const answer = page.waitForResponse('**/gl/bulk');
  success.release();
  await answer;
  await expect(thanks(page)).toBeHidden();
  await pressBack(page);
  // The thanks have been kept for the page that sent, and show on the return to it.
  await expect(thanks(page)).toBeVisible();
  const [first, second] = sandbox.received.filter(({ method }) => method === 'PATCH');
  // Equal as text: the refusal has changed nothing in what is sent.
  expect(second?.body).toBe(first?.body);
});

test('whoever has left is told how it went, and decides nothing a second time', async ({ page, open, sandbox }) => {
  const call = `PATCH ${service}/gl/bulk`;
  const refusal = heldBack((c) => c.json({ message: 'Server sibuk' }, 500));
  sandbox.reply(call, refusal.handler);
  await open({ nrp: '20871' });
  await button(page, 'TAR, 3 menunggu').click();
  await choice(page, 'Ya', 0).click();
  await button(page, 'Kirim Approval').click();
  await pressBack(page);
  refusal.release();
  await confirmAlert(page, 'Oops!', 'Server sibuk');

  const success = heldBack();
  sandbox.reply(call, success.handler);
  // Still 3, because a refused send decides nothing.
  await button(page, 'TAR, 3 menunggu').click();
  await choice(page, 'Ya', 0).click();
  await button(page, 'Kirim Approval').click();
  await pressBack(page);
  await button(page, 'TAR, 3 menunggu').click();
  // A new visit to the page knows of the send begun in the earlier one.
  await expect(button(page, 'Mengirim...')).toBeDisabled();
  // Chosen while the first send is under way; it must outlast the removal of what that send
  // decides.
  await choice(page, 'Tidak', 2).click();
  await button(page, /TAR-072-03-2026/).click();
  await expectPage(page, 'TarDetail');
  success.release();
  await confirmAlert(page, 'Terima kasih!', 'Approval telah berhasil terkirim ke sistem');
  await pressBack(page);
  // Report 71 is gone with its "Ya", 72 is still postponed, and 73 keeps the "Tidak" chosen
  // meanwhile.
  await expect(page.getByRole('radio', { checked: true })).toHaveText(['Ditunda', 'Tidak']);
  await expect(button(page, /TAR-071-03-2026/)).toBeHidden();

  const last = heldBack();
  sandbox.reply(call, last.handler);
  await button(page, 'Kirim Approval').click();
  await pressBack(page);
  // Two wait until the answer is in. Then 73 is decided and the postponed 72 remains, which makes
  // 1.
  await expect(button(page, 'TAR, 2 menunggu')).toBeVisible();
  last.release();
  await confirmAlert(page, 'Terima kasih!');
  await expect(button(page, 'TAR, 1 menunggu')).toBeVisible();
});

/*
 * Opens the page of one technical report and checks what it shows. The first test arrives through
 * the approvals that wait for a group leader and ends with the attachment requests that the
 * sandbox recorded. The second navigates straight to a report whose reply it has replaced, first
 * with a sparse one and then with a failure, so each reply has to be set before the page is
 * opened.
 */
import type { Page } from '@playwright/test';
import { settings } from '../../src/config/settings.ts';
import { button, expect, expectPage, pressBack, test } from '../journey.ts';

const service = `https://${settings.siteHostLabels.technicalReports}.tvo-vuk.alt`;
const detail = (page: Page) => page.getByRole('main').filter({ hasText: 'TAR Detail' });

test('whoever decides on a report reads it first, with its photos', async ({ page, open, sandbox }) => {
  await open({ nrp: '20871' });
  await button(page, 'TAR, 3 menunggu').click();
  await button(page, /TAR-071-03-2026/).click();
  for (const text of [
    'TAR-071-03-2026',
    'Code UnitDT4021',
    'MechanicJoko Susilo',
    'Date01 MAR 2026',
    'Group Leader-Approved by-Section Head-Approved by-',
    /Problem 1Part Name.+Problem 2Part Name/,
    'TIME CORRECTION MADE6 Hours',
  ])
    await expect(detail(page)).toContainText(text);

  const photo = page.getByRole('dialog', { name: 'Foto lampiran' });
  await button(page, 'Buka foto').first().click();
  await expect(photo.getByRole('img')).toBeVisible();
  await photo.getByRole('button', { name: 'Tutup' }).click();
  await expect(photo).toBeHidden();
  await button(page, 'Buka foto').last().click();
  await expect(photo.getByRole('img')).toBeVisible();
  await pressBack(page);
  await expect(photo).toBeHidden();
  await expectPage(page, 'TarDetail');
  const asked = sandbox.received.filter(({ url }) => url.startsWith(`${service}/attachments/`));
  // Photos are asked for with the user's number in a header and without an authorization header,
  // which comes out as undefined here.
  expect(asked.map(({ headers }) => [headers['x-user-nrp'], headers.authorization])).toEqual(
    Array(4).fill(['20871', undefined]), // two tiles, and each opened once
  );
});

test('what a report lacks stays empty, and every kind of file has its tile', async ({ page, open, sandbox }) => {
  const call = `GET ${service}/reports/7`;
  const openReport = () => page.evaluate("navigation.navigate('TarDetail', { id: 7, no: 'TAR-007-08-2025' })");
  // Of these four the JPG alone counts as a photo, hence one "Buka foto" button below; the entry
  // without an extension must not break the page.
  const attachments = ['JPG', 'pdf', 'docx', null].map((extension) => ({ fileUrl: `${service}/lost`, extension }));
  // 23:30 UTC on 4 August is already 5 August in Indonesia, yet the page is to show 04 AGU, so the
  // day must not be shifted to local time.
  const dataUnit = { hourMeter: 875, odoMeter: null, date: '2025-08-04T23:30:00Z' };
  sandbox.reply(call, (c) => c.json({ data: { dataUnit, approvals: null, attachments } }));
  await open({ nrp: '52066' });
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await openReport();
  const rest = 'Mechanic-NRP Mechanic-Date';
  await expect(detail(page)).toContainText(`Hour Meter875 HODO Meter${rest}04 AGU 2025Problem`);
  await expect(detail(page)).toContainText('TIME CORRECTION MADENAMA PENGAWASATTACHMENT');
  await expect(detail(page)).toContainText(/PDF.*DOCX/);
  await expect(button(page, 'Buka foto')).toHaveCount(1);

  await pressBack(page);
  sandbox.reply(call, (c) => c.json({ message: 'Server sibuk' }, 500));
  // Listening starts before the page opens, since a quick reply could be missed otherwise. Its end
  // is awaited so that the checks below describe the page after the failure.
  const failure = page.waitForResponse('**/reports/7');
  await openReport();
  await (await failure).finished();
  // The number was handed over by the navigation, so it is there even when the load fails.
  await expect(detail(page)).toContainText(`TAR-007-08-2025`);
  await expect(detail(page)).toContainText(`Hour MeterODO Meter${rest}Problem Information`);
  await expect(detail(page)).toContainText('No attachments available');
});

/*
 * Puts codes before the scanner and checks what the app makes of them. The first code is a
 * screenshot of the one that the app draws for another employee, so drawing and reading are tested
 * against each other; the rest are made from plain text. In each case holdCode comes before the
 * tap on "Scan". The last test covers a refused camera, where no code matters.
 */
import { askedOf, button, confirmAlert, expect, expectPage, holdCode, pressBack, test } from '../journey.ts';
import { openWallet } from './openWallet.ts';

test('the scanner reads the code that a colleague shows, with what he asks for', async ({ page, open }) => {
  await open({ nrp: '18230' });
  await openWallet(page);
  await button(page, 'QR Saya').click();
  const own = page.getByRole('dialog', { name: 'QR Saya' });
  await expect(own).toContainText('NRP: 18230');
  await own.getByRole('textbox').pressSequentially('25000');
  await expect(own).toContainText('untuk meminta pembayaran Rp25.000');
  // Taken once the text names Rp25.000, so the picture is not of a code drawn for fewer digits.
  const code = await own.getByRole('img', { name: 'Kode QR' }).screenshot();
  await pressBack(page);
  await button(page, 'QR Saya').click();
  await expect(own.getByRole('textbox')).toHaveValue('');

  // The same page now belongs to another employee, who scans what the first one showed.
  await open({ nrp: '12345' });
  await openWallet(page);
  await holdCode(page, code);
  await button(page, 'Scan').dblclick();
  await expect(page.getByText('Agus Wijaya')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Nominal Transfer' })).toHaveValue('25.000');
  // The double tap on "Scan" may ask for the camera just once.
  expect((await askedOf(page)).filter((asked) => asked.includes('CAMERA'))).toHaveLength(1);
});

test('each opened scanner reads one code, and none by which the employee would pay himself', async ({ page, open }) => {
  const scanner = page.getByRole('dialog', { name: 'Scan QR Murvex' });
  await open({ nrp: '12345' });
  await openWallet(page);
  await holdCode(page, 'https://tarvo.example/menu');
  await button(page, 'Scan').click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  // Long enough for a scanner that went on reading to raise a second alert, which would still be
  // open after the first is confirmed.
  await page.waitForTimeout(700); // the code is still in view
  await confirmAlert(page, 'QR Tidak Valid', 'QR code ini bukan QR Murvex.');
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(scanner).toBeHidden();

  await holdCode(page, 'murvex:nrp:12345:amt:5000');
  await button(page, 'Scan').click();
  await confirmAlert(page, 'Tidak Bisa', 'Tidak bisa transfer ke diri sendiri.');

  // Without a code the scanner finds nothing and stays open, so the back button can be tried on
  // it.
  await holdCode(page);
  await button(page, 'Scan').click();
  await expect(page.locator('video')).toBeVisible();
  await pressBack(page);
  await expect(scanner).toBeHidden();
  await expect(page.locator('video')).toHaveCount(0);
  await expectPage(page, 'Murvex');
});

test('whoever refuses the camera reads why it is needed, and finds the settings', async ({ page, open }) => {
  await open({ nrp: '12345', phone: { permissions: { CAMERA: 'denied' } } });
  await openWallet(page);
  await button(page, 'Scan').click();
  await confirmAlert(page, 'Izin Kamera', 'Izin kamera diperlukan untuk memindai QR Murvex.');
  // Changed while the app runs: the next tap has to look at the permission anew and offer the
  // settings instead of the plain explanation.
  await page.evaluate("phone.permissions.CAMERA = 'never_ask_again'");
  await button(page, 'Scan').click();
  await button(page, 'Buka Pengaturan').click();
  expect(await askedOf(page)).toContain('settings');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

/*
 * Walks through asking for a car: the four-step application, and the simulation that can lead into
 * it. The first test goes on past each missing choice to meet its alert, then completes the
 * request. The second edits the price by keyboard, enters the application from there and returns,
 * checking what each page keeps.
 */
import type { Page } from '@playwright/test';
import { button, choose, confirmAlert, expect, expectPage, openPage, pressBack, test } from '../journey.ts';

/**
 * The pattern /./ matches any car with a name, so it stands for the whole visible list.
 */
const car = (page: Page, name: string | RegExp) =>
  page.getByRole('radiogroup', { name: 'Mobil' }).getByRole('radio', { name });
const step = (page: Page, number: number) => expect(page.getByText(`Langkah ${number} dari 4`)).toBeVisible();

test('a car is asked for in four steps, each of which says what is missing', async ({ page, open }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'COPHome');
  await button(page, 'Ajukan COP').click();
  const next = button(page, 'Lanjut');
  await next.click();
  await confirmAlert(page, 'Perhatian', 'Pilih mobil terlebih dahulu');

  await page.getByRole('searchbox').fill(' INNOVA ');
  // Search ignores case and outer blanks. The list form of toHaveText also demands that exactly
  // one car is left. 480 less 302 million gives a budget of 178 million, the price of the Calya in
  // the next test.
  await expect(car(page, /./)).toHaveText([/Innova Zenix 2.0 GMPV · Rp480.000.000upgrade \+302jt/]);
  await car(page, /Innova/).click();
  await page.getByRole('radio', { name: 'SUV' }).click();
  await expect(car(page, /./)).toHaveCount(0);
  await next.click(); // with the car that is out of sight
  await expect(page.getByText('Selisih upgradeRp302.000.000')).toBeVisible();
  await choose(page, 'Warna', 'Merah');

  await next.click();
  const documents = page.getByRole('checkbox');
  // SIM is clicked twice and so ends unticked. The alert names both required documents even so;
  // ticking SIM alone is then enough.
  for (const name of ['KTP', 'SIM', 'Brosur', 'SIM']) await documents.filter({ hasText: name }).click();
  await next.click();
  await confirmAlert(page, 'Perhatian', 'Unggah Brosur Kendaraan & SIM (wajib)');
  await documents.filter({ hasText: 'SIM' }).click();
  await button(page, 'Kembali').first().click();
  await expect(button(page, /^Warna/)).toContainText('Merah');
  // Back led from step 3 to step 2, so two steps forward reach the last one.
  await next.click();
  await next.click();

  await button(page, 'Ajukan Sekarang').click();
  await confirmAlert(page, 'Perhatian', 'Setujui Syarat & Ketentuan terlebih dahulu');
  await page.getByRole('checkbox', { name: 'Saya menyetujui' }).click();
  await button(page, 'Ajukan Sekarang').click();
  await confirmAlert(page, 'Pengajuan Terkirim', 'Pantau status di Beranda COP.');
  await expectPage(page, 'COPHome');
  await expect(page.getByText(/^COP-2026-/)).toHaveCount(2);
});

test('an instalment follows the typed price, and the application begins without it', async ({ page, open }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'COPSimulation');
  const price = page.getByRole('textbox', { name: 'Harga OTR' });
  const employeePays = (amount: string) => expect(page.getByText(`Upgrade kamu/bln± ${amount}`)).toBeVisible();
  await employeePays('Rp1.083.333');

  // Puts the caret behind the 4. Typing 2 and 5 gives 4-25-80000000, which holds only if the caret
  // stays behind the typed digit while the dots are set anew.
  await price.press('Home');
  await price.press('ArrowRight');
  await price.pressSequentially('25'); // between the digits of 480 million
  await expect(price).toHaveValue('42.580.000.000');
  // One Backspace for each of the two characters.
  for (const _ of '25') await price.press('Backspace');
  await expect(price).toHaveValue('480.000.000');
  await price.fill('');
  await employeePays('Rp0');
  // Digits are kept wherever they stand, so the 775 in the words joins the 775000000 behind it.
  await price.fill('Rp 775 juta: 775.000.000');
  await expect(price).toHaveValue('775.775.000.000');
  await price.fill('775000000');
  await choose(page, 'Tenor', '36 bulan (3 thn)');
  await employeePays('Rp10.000.000');
  await expect(button(page, /^Pilih kendaraan/)).toContainText('Innova');

  await button(page, 'Ajukan dengan Simulasi Ini').click();
  await step(page, 1);
  // The car of the simulation is not chosen beforehand in the application.
  await expect(car(page, /./).and(page.locator('[aria-checked=true]'))).toHaveCount(0);
  await car(page, /Calya/).click();
  await button(page, 'Lanjut').click();
  await expect(page.getByText('Rp 0 (dalam budget)')).toBeVisible();
  // From step 2 this leaves the application altogether, whereas the page's own "Kembali" goes back
  // one step.
  await pressBack(page);
  await expectPage(page, 'COPSimulation');
  await expect(price).toHaveValue('775.000.000');
  // Choosing a vehicle replaces a typed price, while typing a price left the vehicle chosen.
  await choose(page, 'Pilih kendaraan', 'Toyota Calya G A/T');
  await expect(price).toHaveValue('178.000.000');
});

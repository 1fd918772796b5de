/*
 * Shows that the SahamHistory page fills in by itself when answers arrive after it was opened.
 * Both replies are held back before the application opens, because the home page is what sends the
 * requests. Shares and dividends are then released one at a time, so each section has to update
 * without the other. Texts are compared with labels and values run together, as the page puts
 * nothing between them.
 */
import { expect, heldBack, openPage, publicApi, test } from '../journey.ts';

test('shares and their dividends show as soon as the home page has loaded them', async ({ page, open, sandbox }) => {
  const shares = heldBack((c) =>
    c.json({
      saham: [
        { nrp: '12345', company: 'PT Tarvo Mitra Karya', jumlah_kepemilikan: 250 },
        { nrp: '12345', company: 'PT Tarvo Energi', jumlah_kepemilikan: 40 },
      ],
    }),
  );
  // Without a reply of its own, heldBack lets the sandbox's usual answer through after the
  // release.
  const dividends = heldBack();
  sandbox.reply(`GET ${publicApi}/saham/12345`, shares.handler);
  sandbox.reply(`GET ${publicApi}/dividen/12345`, dividends.handler);
  await open({ nrp: '12345' });
  await openPage(page, 'SahamHistory');
  const holdings = page.getByRole('region', { name: 'Data Saham' });
  const payments = page.getByRole('region', { name: 'Histori Dividen' });
  await expect(holdings).toHaveText('Data SahamNo data');

  shares.release();
  await expect(holdings).toHaveText(
    [
      'Data SahamNamaBudi SantosoNRP12345PerusahaanPT Tarvo Mitra KaryaJumlah Saham250 lembar',
      'NamaBudi SantosoNRP12345PerusahaanPT Tarvo EnergiJumlah Saham40 lembar',
    ].join(''),
  );
  await expect(payments).toHaveText('Histori DividenNo data');

  dividends.release();
  await expect(payments).toHaveText('Histori DividenTanggal2025-07-15Nilai DividenRp.1.250.000');

  await page.getByRole('button', { name: 'Home', exact: true }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

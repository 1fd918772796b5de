/*
 * Checks that the older inspection history loads over the local network, recovers from a failure
 * through Retry and reloads on return from the form. Each reply is set before the step that asks
 * for it.
 */
import { confirmAlert, expect, expectPage, heldBack, localApi, openPage, test } from '../journey.ts';

test('the older inspection history reads over the chosen network, and again after each visit to the form', async ({
  page,
  sandbox,
  open,
}) => {
  const request = `GET ${localApi}/inspeksiHistory`;
  sandbox.reply(request, (c) => c.json({ message: 'Server sibuk' }, 500));
  await open({ nrp: '12345', isPublicNetwork: false });
  await openPage(page, 'InspeksiK3History');
  await confirmAlert(page, 'terjadi kesalahan: Server sibuk');
  // While the retry is pending the error text stays, and the empty answer then shows as no
  // history.
  const { handler, release } = heldBack((c) => c.json({}));
  sandbox.reply(request, handler);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Something went wrong!')).toBeVisible();
  release();
  await expect(page.getByText('Belum ada riwayat')).toBeVisible();

  await page.getByRole('button', { name: 'Buat laporan' }).click();
  await expectPage(page, 'InspeksiK3');
  sandbox.reply(request, (_, next) => next());
  // Added while the form is open, so it can appear only if going back loads the list again.
  sandbox.site.addSafetyReport({ kind: 'inspeksi', nrp: '12345', row: { inspeksi_date: '2026-03-02' } });
  await page.evaluate('navigation.goBack()');
  await expect(page.getByText('Tgl : 2026-03-02')).toBeVisible();
  await page.getByRole('button', { name: 'Home' }).click();
  await expectPage(page, 'HomeTab');
});

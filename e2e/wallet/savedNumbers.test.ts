/*
 * Works through the sheet of saved numbers on the product list: adding, choosing and removing. The
 * sheet's rows are compared as a whole and in order, so a doubled, lost or misplaced number shows
 * at once.
 */
import { button, confirmAlert, expect, pressBack, test } from '../journey.ts';
import { openWallet } from './openWallet.ts';

test('a number is added by hand, picked and removed', async ({ page, open }) => {
  await open({ nrp: '12345' });
  await openWallet(page, 'PPOBProductList', { productType: { id: 'type-pulsa', name: 'pulsa' } });
  const opener = button(page, 'Nomor tersimpan');
  const sheet = page.getByRole('dialog', { name: 'Nomor Tersimpan' });
  const field = sheet.getByLabel('Tambah nomor telepon');
  const add = sheet.getByRole('button', { name: 'Tambah' });
  const remove = (number: string) => sheet.getByRole('button', { name: `Hapus ${number}` });
  // Matches texts of digits alone, which leaves the sheet's labels and buttons out.
  const numbers = sheet.getByText(/^\d+$/);

  await opener.click();
  await expect(sheet.getByText('Belum ada nomor tersimpan')).toBeVisible();
  await expect(add).toBeDisabled();
  // The field drops the dash, and a refused number stays there to be corrected: 0811-234 becomes
  // 0811234.
  await field.fill('0811-234');
  await add.click();
  await confirmAlert(page, 'Error', 'Nomor telepon tidak valid');
  await expect(field).toHaveValue('0811234');
  for (const number of ['081122223333', '0817 2222 4444']) {
    await field.fill(number);
    // The second tap must neither add the number again nor choose the new row, which would close
    // the sheet.
    await add.dblclick({ delay: 50 }); // a new row comes under the finger
    await expect(field).toHaveValue('');
  }
  await expect(numbers).toHaveText(['081722224444', '081122223333']);

  await numbers.last().click();
  await expect(sheet).toBeHidden();
  await expect(page.getByPlaceholder('Masukkan nomor pelanggan / HP')).toHaveValue('081122223333');

  await page.evaluate("navigation.navigate('PPOBTransactionHistory')");
  // The product list stays open beneath, so the sheet has to read the storage each time it opens.
  await page.evaluate(() => localStorage.setItem('ppob:savedPhones:12345', '["1","2","3"]')); // as a purchase there does
  await pressBack(page);
  await opener.click();
  await expect(numbers).toHaveText(['1', '2', '3']);
  await remove('1').dblclick({ delay: 50 }); // the next row moves under the finger
  await expect(numbers).toHaveText(['2', '3']);
});

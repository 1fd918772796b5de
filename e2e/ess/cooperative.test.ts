/*
 * Runs the cooperative page in a browser against a sandbox server that records what it receives
 * and whose replies a test can replace. One test compares the requests, then opens the dialog
 * behind each total; the other feeds the page broken lists. Replies are replaced before `open`,
 * because the page asks for its lists while it loads.
 */
import { settings } from '@/config/settings';
import { button, expect, expectPage, heldBack, openPage, pressBack, test } from '../journey.ts';

const service = `${settings.cooperativeRoot}/apps/index.php/restapi_employee`;

test('totals open their entries, which only "CLOSE" ends', async ({ page, open, sandbox }) => {
  await open({ nrp: '17052' });
  await openPage(page, 'Koperasi');
  await expect(page.getByRole('heading', { name: 'Hendra Gunawan' })).toBeVisible();
  const account = 'db=108_tarvo&employee_code=17052';
  // Compares in order and in full: a repeated request or another sequence of the three lists
  // fails.
  expect(sandbox.received.map(({ url }) => url).filter((url) => url.startsWith(service))).toEqual(
    ['get_trnkoperasi_shu', 'get_trnloan_summary_active', 'get_trnkoperasi_detail'].map(
      (list) => `${service}/${list}?${account}`,
    ),
  );

  for (const [label, total, firstEntry] of [
    ['SALDO', 'Rp 34.375.000', '12026-02-27Rp 125.000'],
    ['SHU', 'Rp 2.585.250', '12025Rp 412.350'],
    ['LOAN', 'Rp 24.500.000', 'PJM-2024-0188Pinjaman renovasi rumahRp 24.500.000'],
  ] as const) {
    await button(page, `${label}, ${total}`).click();
    const detail = page.getByRole('dialog', { name: label });
    await expect(detail).toContainText(label + firstEntry);
    // Neither going back nor a click in the page's corner may close the dialog; if one did,
    // "CLOSE" would not be found below.
    await pressBack(page);
    await page.mouse.click(5, 5);
    await detail.getByRole('button', { name: 'CLOSE' }).click();
    await expect(detail).toBeHidden();
  }
  await button(page, 'Kembali').click();
  await expectPage(page, 'HomeTab');
});

test('a list that is empty or fails leaves out its total, and an odd entry spoils no other', async ({
  page,
  open,
  sandbox,
}) => {
  // Held until the loan list has failed, so the balance must still appear after that failure.
  // 1500.9 is cut to Rp 1.500, not rounded to 1.501.
  const { handler, release } = heldBack((c) => c.json([{ trndate: 'Januari', amount: 'x' }, { amount: 1500.9 }]));
  sandbox.reply(`GET ${service}/get_trnkoperasi_detail`, handler);
  sandbox.reply(`GET ${service}/get_trnkoperasi_shu`, (c) => c.json({ message: 'Tidak ada' }));
  sandbox.reply(`GET ${service}/get_trnloan_summary_active`, (c) => c.json({ message: 'Tutup' }, 503));
  const failure = page.waitForEvent('console', (line) => line.type() === 'error' && line.text().includes('Tutup'));
  await open({ nrp: '12345' });
  await openPage(page, 'Koperasi');
  await failure;
  release();

  await button(page, 'SALDO, Rp 1.500').click();
  // Entry 1 keeps its odd date and shows "-" for the amount "x"; entry 2 has an amount but no
  // date.
  await expect(page.getByRole('dialog', { name: 'SALDO' })).toContainText('1Januari-2Rp 1.500');
  await expect(page.getByText('Budi Santoso')).toBeHidden();
  await expect(page.getByText(/^(SHU|LOAN)$/)).toBeHidden();
});

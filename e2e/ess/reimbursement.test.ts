/*
 * Checks reimbursements from the form to the list. The first test builds up items, receipts and
 * approvers, removes and reorders some, and compares the body that is finally sent with what
 * remains. The second looks at how the list treats odd rows and a failed reload after sending.
 * List and sending share one address and differ by method, which is why `sentOf` filters by both.
 */
import type { Page } from '@playwright/test';
import { settings } from '@/config/settings';
import type { Received } from '../../sandbox/server.ts';
import {
  button,
  choose,
  confirmAlert,
  expect,
  expectPage,
  heldBack,
  openPage,
  partsOf,
  pickMoment,
  test,
} from '../journey.ts';

const service = `${settings.reimbursement.root}/reimbursement-service/reimbursements`;
const entry = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
/**
 * Exact, or "Item #1" would also match "Item #10".
 */
const item = (page: Page, n: number) => page.getByRole('group', { name: `Item #${n}`, exact: true });

const sentOf = ({ received }: { received: Received[] }) =>
  received.filter(({ method, url }) => method === 'POST' && url === service);

async function fillItem(page: Page, n: number, name: string, amount: string) {
  await item(page, n).getByRole('textbox', { name: 'Nama Item' }).fill(name);
  await item(page, n).getByRole('textbox', { name: 'Jumlah (Rp)' }).fill(amount);
}

async function attach(page: Page, n: number, source: string, file: { name: string; mimeType: string }) {
  await item(page, n).getByRole('button', { name: 'Lampiran (opsional)' }).click();
  // Waiting starts before the click that opens the chooser. The file is handed over only after the
  // description is typed, so its arrival must not wipe that text.
  const chooser = page.waitForEvent('filechooser');
  await button(page, source).click();
  await item(page, n).getByRole('textbox', { name: 'Keterangan' }).fill('Terlampir'); // while the file is on its way
  await (await chooser).setFiles({ ...file, buffer: Buffer.from('isi') });
  await expect(item(page, n)).toContainText(file.name);
}

test('expenses go up with their receipts, as a draft first', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'Reimbursement');
  await button(page, 'Request Baru').click();
  await expect(button(page, 'Submit')).toBeDisabled();
  await entry(page, 'Judul Reimbursement').fill(' Pelatihan di Balikpapan ');

  // The dots are accepted and the amount is sent as 1350000.
  await fillItem(page, 1, 'Hotel', '1.350.000');
  // Picked while there is one item, so the label is not ambiguous.
  await pickMoment(page, 'Tanggal (opsional)', '2026-02-25');
  await attach(page, 1, 'Dokumen', { name: 'hotel.pdf', mimeType: 'application/pdf' });
  await button(page, '+ Tambah Item').click();
  await fillItem(page, 2, 'Parkir', '5000');
  await button(page, '+ Tambah Item').click();
  await fillItem(page, 3, 'Makan', '');
  await button(page, '+ Tambah Item').click();
  await fillItem(page, 4, 'Taksi', '75000');
  await attach(page, 4, 'Galeri', { name: 'taksi.png', mimeType: 'image/png' });
  // The rest move up: Makan becomes item 2 and Taksi item 3. That is why the alert below names
  // item 2.
  await item(page, 2).getByRole('button', { name: 'Hapus' }).dblclick(); // takes no second item along
  await button(page, 'Simpan Draft').click();
  await confirmAlert(page, 'Lengkapi Data', 'Jumlah item #2 harus lebih dari 0');
  const amount = item(page, 2).getByRole('textbox', { name: 'Jumlah (Rp)' });
  await expect(amount).toBeInViewport({ ratio: 1 });
  await expect(amount).toHaveAttribute('aria-invalid', 'true');
  await fillItem(page, 2, 'Makan', '120000');
  // 1.350.000 + 120.000 + 75.000; the removed 5.000 no longer counts.
  await expect(page.getByText('Rp 1.545.000')).toBeVisible();

  await button(page, 'Submit').click();
  await confirmAlert(page, 'Lengkapi Data', 'Minimal 1 PIC approval');
  // Uses up the choices, which disables the button. Raising Finance gives Hendra, Finance, Rahmat;
  // removing Hendra leaves Finance before Rahmat, sent as [3,2].
  for (const name of ['Hendra Gunawan', 'Rahmat Hidayat', 'Finance VUK']) await choose(page, '+ Tambah PIC', name);
  await expect(button(page, 'Tidak ada PIC tersedia')).toBeDisabled();
  await button(page, 'Naikkan Finance VUK').click();
  await button(page, 'Hapus Hendra Gunawan').click();

  sandbox.reply(`POST ${service}`, (c) => c.json({ error: { message: 'Anggaran belum dibuka' } }, 422));
  await button(page, 'Simpan Draft').click();
  await confirmAlert(page, 'Error', 'Anggaran belum dibuka');
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${service}`, handler);
  // The double click may send only once, and the page is left before the reply; the success alert
  // has to appear over the list all the same.
  await button(page, 'Simpan Draft').dblclick();
  await expect(button(page, 'Submit')).toBeDisabled();
  await button(page, 'Kembali').last().click();
  await expectPage(page, 'Reimbursement');
  release();
  await confirmAlert(page, 'Success', 'Reimbursement tersimpan sebagai draft');

  const rows = page.getByRole('main').filter({ hasText: 'Pelatihan di Balikpapan' });
  await expect(rows).toContainText('DraftPelatihan di BalikpapanTotalRp 1.545.000Items3Tanggal02 Mar 2026');
  const sent = sentOf(sandbox);
  // The refused try and the held one.
  expect(sent).toHaveLength(2);
  expect(sent[1]?.headers).toMatchObject({ 'x-user-id': '12345', 'x-organization-id': 'org-vuk' });
  // Fields left empty are omitted from an item. The map gives each file the position of its item
  // counted from 0: the hotel receipt belongs to item 0, the taxi's to item 2.
  expect(partsOf(sent[1]?.body ?? '')).toBe(
    'nrp=12345 fullName=Budi Santoso title=Pelatihan di Balikpapan ' +
      'items=[{"itemName":"Hotel","amount":1350000,"description":"Terlampir","date":"2026-02-25"},' +
      '{"itemName":"Makan","amount":120000},{"itemName":"Taksi","amount":75000,"description":"Terlampir"}] approvalConfigIds=[3,2] isDraft=true ' +
      'attachments=hotel.pdf application/pdf attachments=taksi.png image/png ' +
      'attachmentLabels=["Hotel","Taksi"] attachmentMap=[0,2]',
  );
});

test('a request that is sent stands in the list, whose failure is never an empty list', async ({
  page,
  open,
  sandbox,
}) => {
  // The unknown status reads as a draft, the empty title gives way to the name, and absent values
  // become Rp 0, 0 and "-".
  const row = { id: 1, nrp: '12345', fullName: 'Budi', title: '', status: 'ARCHIVED' };
  sandbox.reply(`GET ${service}`, (c) => c.json({ data: [row, { ...row, nrp: 12345 }, { ...row, nrp: '18230' }] }));
  await open({ nrp: '12345' });
  await openPage(page, 'Reimbursement');
  await expect(page.getByRole('main').last()).toContainText('BudiNRP 12345DraftTotalRp 0Items0Tanggal-');
  // The row whose number is not a string adds no second entry.
  await expect(page.getByText('NRP 12345')).toHaveCount(1);

  await button(page, 'Request Baru').click();
  await entry(page, 'Judul Reimbursement').fill('Taksi');
  await choose(page, 'Informasi Bank', 'BNI');
  // The blank is dropped before sending.
  await entry(page, 'Nomor Rekening').fill('0123 456');
  await fillItem(page, 1, 'Taksi', '75000');
  await choose(page, '+ Tambah PIC', 'Finance VUK');
  await button(page, 'Submit').click();
  // Replaced while the success alert is still open, so that the reload of the list meets the
  // failure.
  sandbox.reply(`GET ${service}`, (c) => c.json({}, 503));
  await confirmAlert(page, 'Success', 'Reimbursement berhasil dikirim');
  expect(partsOf(sentOf(sandbox)[0]?.body ?? '')).toContain(
    'approvalConfigIds=[3] isDraft=false bankName=BNI accountNumber=0123456',
  );

  await expect(page.getByText('Gagal memuat data reimbursement')).toBeVisible();
  await expect(page.getByText('No Data')).toBeHidden();
});

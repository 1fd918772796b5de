/*
 * Checks a technical report from the choice of a unit to the list in which it ends up. Saving
 * takes two calls in order: the photos are uploaded first, and the report is created only if that
 * succeeds. The helpers fill in the steps, `chooseUnit` before `fill`, and `sentTo` gives the
 * bodies that arrived for one call. The tests cover a full report, a failure at each stage, and a
 * writer who steps back or leaves while the upload is held.
 */
import type { Page } from '@playwright/test';
import type { Received } from '../../sandbox/server.ts';
import { settings } from '../../src/config/settings.ts';
import { button, choose, confirmAlert, expect, expectPage, heldBack, openPage, partsOf, test } from '../journey.ts';

/**
 * Ends before '/reports', because the supervisors are found under another path of the same host.
 */
const service = `https://${settings.siteHostLabels.technicalReports}.tvo-vuk.alt`;
const upload = `POST ${service}/reports/upload-attachment`;
const creation = `POST ${service}/reports/create`;

const entry = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const sentTo = ({ received }: { received: Received[] }, call: string) =>
  received.filter(({ method, url }) => `${method} ${url}` === call).map(({ body }) => body);

/** Finds the unit's breakdown by half its number, and goes on to the second step with the lowest hour meter. */
async function chooseUnit(page: Page) {
  await button(page, 'Tambah TAR').click();
  await button(page, 'Cari ID Breakdown/Nomor Unit').click();
  await page.getByRole('searchbox', { name: 'Cari ID Breakdown/Nomor Unit' }).fill('4104');
  await button(page, /BD-4104/).click();
  await entry(page, 'Hour Meter').fill('18236');
  await entry(page, 'ODO Meter').fill('80,5');
  await button(page, 'Lanjutkan').click();
}

/**
 * Gives all parts the same number, which the first test relies on when one deletion takes two of
 * them.
 */
async function addPart(page: Page, name: string) {
  await button(page, 'Add New Part Problem').click();
  await entry(page, 'Part Name').fill(name);
  await entry(page, 'Part Number').fill('706-7K');
  await entry(page, 'Quantity').fill('2');
  // The remark is still empty, and 'Save' isn't offered until it is there.
  await expect(button(page, 'Save')).toBeHidden();
  await entry(page, 'Remark Problem').fill('Bocor');
  // The second press must not add the part again; the report below is expected to hold each one
  // once.
  await button(page, 'Save').dblclick();
  await expect(page.getByRole('dialog')).toBeHidden();
}

async function addPhoto(page: Page) {
  // The button goes by one of two names, and the helper must find it for a first photo as well as
  // for a later one.
  await button(page, /^(Click to upload Image|Tambah Gambar)/).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Galeri').click();
  await (await chooser).setFiles('src/assets/image/logo.png');
}

async function describe(page: Page) {
  await entry(page, 'ISSUE').fill('Swing lambat');
  await entry(page, 'FAILURE ANALYSIS').fill('Seal aus');
  await entry(page, 'RECOMENDED PREVENTIVE ACTION').fill('Periksa seal');
  await entry(page, 'CORRECTION MADE').fill('Ganti seal');
  await entry(page, 'TIME CORRECTION MADE').fill('1,5');
}

/**
 * Needs the second step to be open and the supervisors loaded. The first test adds parts
 * beforehand and photos afterwards, so it doesn't start the form anew.
 */
async function fill(page: Page) {
  await addPart(page, 'Swing motor');
  await describe(page);
  await addPhoto(page);
  await choose(page, 'Pilih Pengawas', 'Rahmat Hidayat');
}

test('a report with two parts and two photos stands in the history, and counts for the month', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ nrp: '52066' });
  await openPage(page, 'TechnicalAnalysisReport');
  await expect(page.getByText('2 dari 4 TAR.')).toBeVisible();
  await chooseUnit(page);
  await addPart(page, 'Seal');
  await addPart(page, 'Pompa');
  await button(page, 'Delete').first().click(); // takes both, which share a number
  await expect(page.getByRole('group', { name: 'Pompa' })).toBeHidden();
  // After the deletion no part is left. This 'Seal' and the 'Swing motor' from `fill` make the two
  // in the report.
  await addPart(page, 'Seal');
  await fill(page);
  await addPhoto(page);
  await addPhoto(page);
  // `fill` has added one photo and the two calls another two; with one removed, two remain.
  await button(page, 'Hapus gambar 2').click();
  await button(page, 'Simpan').dblclick();
  await confirmAlert(page, 'Sukses', 'Berhasil menambahkan TAR');
  await expect(page.getByText('Laporan Anda telah terkirim.')).toBeVisible();

  const photo = expect.stringMatching(/^file=[\w-]+ image\/png file=[\w-]+ image\/png$/);
  // One element: both photos go up in a single request, and the double press doesn't repeat it.
  expect(sentTo(sandbox, upload).map(partsOf)).toEqual([photo]);
  const [report, ...others] = sentTo(sandbox, creation).map((body) => JSON.parse(body));
  expect(others).toEqual([]);
  // Other fields may be present, but the arrays must have exactly these lengths. '1,5' and '80,5'
  // were typed with a comma and have become numbers.
  expect(report).toMatchObject({
    timeCorrectionMade: 1.5,
    odoMeter: 80.5,
    date: '2026-03-02T05:00:00.000Z', // written at half past five in the morning
    idBreakdown: 'BD-4104',
    mainParts: [{ partName: 'Seal' }, { partName: 'Swing motor', qty: 2 }],
    attachments: [{ extension: 'png' }, { extension: 'png' }],
  });
  // The field carries the digits that stand for the supervisor, not the name that was chosen.
  expect(report.supervisorName).toMatch(/^\d+$/);

  await expectPage(page, 'TechnicalAnalysisReport');
  await expect(page.getByText('3 dari 4 TAR.')).toBeVisible();
  await expect(button(page, /BD-4104/)).toContainText('WAITING GL');
});

test('whatever fails, the user reads it and all entries stay', async ({ page, open, sandbox }) => {
  const supervisors = `GET ${service}/master-option/gl`;
  // Must be set before the unit is chosen, as the supervisors are asked for when the second step
  // opens.
  sandbox.reply(supervisors, (c) => c.text('oops', 500));
  await open({ nrp: '52066' });
  await openPage(page, 'TechnicalAnalysisReport');
  await chooseUnit(page);
  await confirmAlert(page, 'Pesan', 'Ada kendala waktu mengambil data, mohon ulangi atau coba lain kali');
  await describe(page);
  sandbox.reply(supervisors, (_, next) => next());
  await button(page, 'Coba lagi').click();
  await expect(button(page, 'Coba lagi')).toBeHidden();
  // The texts are in, but the part, the photo and the supervisor are still lacking.
  await expect(button(page, 'Simpan')).toBeHidden();
  await fill(page);

  // Both messages are there on purpose: the one inside `error` comes before the general 'Gagal'.
  sandbox.reply(upload, (c) => c.json({ error: { message: 'Foto terlalu besar' }, message: 'Gagal' }, 413));
  await button(page, 'Simpan').click();
  await confirmAlert(page, 'Error', 'Foto terlalu besar');
  // Broken off in the browser, so the sandbox never sees it. This stands for a lost connection,
  // where there is no answer to read a message from.
  await page.route('**/upload-attachment', (route) => route.abort());
  await button(page, 'Simpan').click();
  await confirmAlert(page, 'Error', 'Tidak ada respons dari server. Periksa koneksi Anda.');
  // Neither failed upload may be followed by a report without its photos.
  expect(sentTo(sandbox, creation)).toEqual([]);

  await page.unroute('**/upload-attachment');
  sandbox.reply(upload, (_, next) => next());
  sandbox.reply(creation, (c) => c.text('oops', 500));
  await button(page, 'Simpan').click();
  await confirmAlert(page, 'Error', 'Gagal menambahkan TAR. Silakan coba lagi.');
  sandbox.reply(creation, (_, next) => next());
  await button(page, 'Simpan').click();
  await confirmAlert(page, 'Sukses');
  // The attachments are left out of the comparison. All else must be the same in the failed and
  // the repeated creation, which shows that no entry was lost.
  const [first, second] = sentTo(sandbox, creation).map((body) => ({ ...JSON.parse(body), attachments: [] }));
  expect(second).toEqual(first);
});

test('a report goes on its way though its writer steps back or leaves, and no second one beside it', async ({
  page,
  open,
  sandbox,
}) => {
  const first = heldBack();
  sandbox.reply(upload, first.handler);
  await open({ nrp: '52066' });
  await openPage(page, 'TechnicalAnalysisReport');
  await chooseUnit(page);
  await fill(page);
  await button(page, 'Simpan').click();
  await expect(button(page, 'Simpan')).toBeDisabled();
  // Back to the first step and on again while the upload is held: the second step must show that
  // it is waiting, not a form that could be sent again.
  await button(page, 'Batal').click();
  await button(page, 'Lanjutkan').click();
  await expect(page.getByText('Mohon Tunggu...')).toBeVisible();
  await expect(entry(page, 'ISSUE')).toBeHidden();
  first.release();
  await confirmAlert(page, 'Sukses');
  await expect(page.getByText('Terima kasih!')).toBeVisible();
  await expectPage(page, 'TechnicalAnalysisReport');

  const second = heldBack();
  sandbox.reply(upload, second.handler);
  await chooseUnit(page);
  await fill(page);
  await button(page, 'Simpan').click();
  // This time the page itself is left. A new report can be filled in meanwhile, but not saved
  // until the earlier one is through.
  await button(page, 'Kembali').last().click();
  await chooseUnit(page);
  await fill(page);
  await expect(button(page, 'Simpan')).toBeDisabled();
  second.release();
  await confirmAlert(page, 'Sukses', 'Berhasil menambahkan TAR');
  await expect(button(page, 'Simpan')).toBeEnabled();
  // One from each half of the test; the third report was filled in but never sent. Together with
  // the two that were there at the start, that makes the four below.
  expect(sentTo(sandbox, creation)).toHaveLength(2);
  await button(page, 'Kembali').last().click();
  await expect(page.getByText('4 dari 4 TAR.')).toBeVisible();
});

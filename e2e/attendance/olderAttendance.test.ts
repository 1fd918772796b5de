/*
 * Drives the attendance pages in a browser against a sandbox whose answers each test can replace.
 * A replacement is set before the step that triggers its request, then the page is opened and its
 * texts, row colours and alerts are compared. The first two groups feed odd data and failures into
 * the read-only pages. The last test goes the other way: it fills in the revision dialog, sends it
 * against changing answers, and checks both what the sandbox received and what the dialog still
 * holds.
 */
import { choose, confirmAlert, expect, localApi, openPage, test } from '../journey.ts';

/**
 * With isPublicNetwork false the pages ask localApi, so the replies in these tests are set under
 * that address.
 */
const leader = { nrp: '20871', isPublicNetwork: false };

test.describe('the attendance record in detail', () => {
  test('shows the figures and the index of the chosen site as they come', async ({ page, open, sandbox }) => {
    // One answer mixes a number, a numeric string, plain text and null in the summary, and a null
    // entry and an object in place of a date in the index, so a single load covers how each is
    // shown.
    sandbox.reply(`GET ${localApi}/kehadiranV3`, (c) =>
      c.json({
        data: {
          summary: { total_hadir: 20, rata_rata_jam: '11.5', predikat: 'Baik', catatan: null },
          data_info: [{ nama: 'Rahmat Hidayat', dept: 'PRD', nrp: 20871, jabatan: 'GROUP LEADER' }],
          attenden_index: [{ tanggal: '2026-03-01', jam_masuk: '05:41' }, null, { tanggal: { hari: 1 } }],
        },
      }),
    );
    await open(leader);
    await openPage(page, 'AttendanceRecordDetail');
    // Figures get two decimals whether they come as number or string: 20 becomes 20.00 and '11.5'
    // becomes 11.50. Text stays as it is and null becomes '-'. Posisi stays blank because
    // data_info has no such value.
    await expect(page.getByRole('main')).toContainText(
      'Nama:Rahmat Hidayat / PRD ( 20871 )Jabatan:GROUP LEADERPosisi:' +
        'Summary :total hadir: 20.00rata rata jam: 11.50predikat: Baikcatatan: -',
    );
    const rows = page.getByRole('row');
    // Three index entries give two rows below the header: null is dropped, while the entry with an
    // object as date and no jam_masuk shows a dash for both.
    await expect(rows).toHaveText(['TANGGALJAM MASUK', '2026-03-0105:41', '--']);
    await expect(rows.nth(1)).toHaveCSS('background-color', 'rgb(219, 234, 254)');
  });

  test('stays empty after a failure, and leads home', async ({ page, open, sandbox }) => {
    // The status is 200 here, so it is the absence of data in the body that must count as the
    // failure.
    sandbox.reply(`GET ${localApi}/kehadiranV3`, (c) => c.json({ message: 'kosong' }));
    await open(leader);
    // Listening starts before the page opens; a line printed during loading would otherwise be
    // missed and the wait would never end well.
    const complaint = page.waitForEvent('console', (message) => message.text().startsWith('error '));
    await openPage(page, 'AttendanceRecordDetail');
    await complaint;
    await expect(page.getByRole('main')).toHaveText(/Nama:Jabatan:Posisi:Summary :$/);
    await page.getByRole('button', { name: 'Back to ESS Menu' }).click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  });
});

test.describe('the older attendance list', () => {
  test('colours the days by their revisions', async ({ page, open, sandbox }) => {
    // When rev_status is left out it is undefined, which JSON drops, so the last day arrives
    // without that key.
    const day = (tanggal: string, rev_status?: unknown) => ({ tanggal, kode: 'H', masuk: '05:41:20', rev_status });
    const days = [day('2026-03-01', '0'), day('2026-02-28', 1), day('2026-02-27', '2'), null, day('2026-02-26')];
    sandbox.reply(`GET ${localApi}/absensi/20871`, (c) => c.json(days));
    await open(leader);
    await openPage(page, 'Absen');
    const rows = page.getByRole('row');
    // Five entries less the null one make four days, plus the header row.
    await expect(rows).toHaveCount(5);
    await expect(rows.nth(1)).toHaveText('01 MarH05:41:20--');
    // Positions count from the header at 0. They stand for status '0', the number 1, '2' and no
    // status, so strings and numbers must be coloured alike.
    for (const [position, color] of [
      [1, 'rgb(254, 249, 195)'],
      [2, 'rgb(229, 231, 235)'],
      [3, 'rgb(253, 232, 232)'],
      [4, 'rgb(243, 244, 246)'],
    ] as const)
      await expect(rows.nth(position)).toHaveCSS('background-color', color);
  });

  test('tells a failure from a site without data', async ({ page, open, sandbox }) => {
    sandbox.reply(`GET ${localApi}/absensi/20871`, (c) => c.text('oops', 502));
    await open(leader);
    await openPage(page, 'Absen');
    await confirmAlert(page, 'Server sedang bermasalah (502). Coba lagi nanti.');
    // This replaces the 502 for the same address before Retry asks again; a null body is an empty
    // result, not an error.
    sandbox.reply(`GET ${localApi}/absensi/20871`, (c) => c.json(null));
    await page.getByRole('button', { name: 'Retry' }).click();
    await expect(page.getByText('No Data')).toBeVisible();
  });
});

test('the older revision dialog keeps its entries, whatever becomes of them', async ({ page, open, sandbox }) => {
  await open(leader);
  await openPage(page, 'Absen');
  await page.getByRole('button', { name: 'Ajukan revisi' }).click();
  const dialog = page.getByRole('dialog', { name: 'Pengajuan Revisi Kehadiran' });
  // Without a value the picker is left through Batal, which tests a cancelled choice. The opening
  // button is sought in the dialog, the picker's own controls on the whole page.
  const pick = async (button: string, picker: string, value?: string) => {
    await dialog.getByRole('button', { name: button }).click();
    if (value) await page.getByLabel(picker).fill(value);
    await page.getByRole('button', { name: value ? 'OK' : 'Batal', exact: true }).click();
  };
  const send = () => dialog.getByRole('button', { name: 'Kirim' }).click();
  await expect(dialog).toContainText('20871 - Rahmat Hidayat');

  await pick('Tanggal Kehadiran', 'Pilih tanggal', '2026-02-28');
  await expect(dialog).toContainText('2026-02-28Waktu Masuk:05:38Waktu Keluar :05:30'); // no check-out: it is 05:30
  await pick('Waktu Masuk', 'Pilih jam', '04:00');
  // Cancelling the date picker still puts the recorded check-in back: 04:00, chosen just before,
  // gives way to 05:38. The check-out is therefore picked only afterwards.
  await pick('Tanggal Kehadiran', 'Pilih tanggal');
  await expect(dialog).toContainText('Waktu Masuk:05:38');
  await pick('Waktu Keluar', 'Pilih jam', '17:10');
  // Reason and remark are still empty, so this attempt must stop at the alert without a request.
  await send();
  await confirmAlert(page, 'Oops!', 'Lengkapi isian.');

  await choose(page, 'Reason', 'Mesin absen rusak');
  await dialog.getByLabel('Remark').fill('Mesin di gerbang mati');
  sandbox.reply(`POST ${localApi}/revisiAbsen`, (c) => c.json({ message: 'Periode sudah ditutup' }, 400));
  await send();
  await confirmAlert(page, 'Oops!', '{"message":"Periode sudah ditutup","status":400}');
  // Passing on to next() restores the sandbox's own answer. Nothing is typed again before the
  // second attempt, so it succeeds only if the refusal left the entries alone.
  sandbox.reply(`POST ${localApi}/revisiAbsen`, (_, next) => next());
  await send();
  await confirmAlert(page, 'Success', 'Revisi menunggu persetujuan atasan');
  await expect(dialog).toBeHidden();

  const sent = sandbox.received.filter(({ url }) => url === `${localApi}/revisiAbsen`).map(({ body }) => body);
  const request =
    '{"nrp":"20871","tanggal":"2026-02-28","in":"05:38","out":"17:10","reason":4,"remark":"Mesin di gerbang mati"}';
  // Three presses of Kirim, two requests: the incomplete one is absent, and the refused one equals
  // the accepted one. The chosen reason travels as the number 4, not as its text.
  expect(sent).toEqual([request, request]);
  await page.getByRole('button', { name: 'Ajukan revisi' }).click();
  await expect(dialog).toContainText('2026-02-28Waktu Masuk:05:38Waktu Keluar :17:10Reason:Mesin absen rusak');
  await expect(dialog.getByLabel('Remark')).toHaveValue('Mesin di gerbang mati');
});

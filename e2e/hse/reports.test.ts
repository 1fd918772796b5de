/*
 * Fills in the safety report forms as a user would, sends them to the sandbox and checks what was
 * received, what the history lists and what the home page counts. The table of kinds feeds one
 * shared journey for the eight forms; the tests after it take up failures, late answers, photos,
 * changed questions and the choice of network. Each test gets fresh data from the sandbox fixture,
 * so they don't depend on one another. Replies set with sandbox.reply hold from then on, until the
 * same call is given another.
 */
import type { Page } from '@playwright/test';
import {
  addPhoto,
  choose,
  confirmAlert,
  expect,
  expectPage,
  heldBack,
  localApi,
  openPage,
  partsOf,
  publicApi,
  test,
} from '../journey.ts';

/**
 * The name is matched as a part, without regard to case, so "KTA:" finds the figure whatever count
 * follows, and a field is found with or without its value.
 */
const box = (page: Page, name: string) => page.getByRole('button', { name });
const write = (page: Page, field: string, text: string) => page.getByRole('textbox', { name: field }).fill(text);
/**
 * Questions repeat the same answers, so the first match is taken; the other questions stay as they
 * are.
 */
const tick = (page: Page, role: 'radio' | 'checkbox', name: string) =>
  page.getByRole(role, { name, exact: true }).first().click();

const [lokasi, person] = ['Jalan Hauling KM 12 - KM 18', 'Slamet Riyadi'];

/** Card on the home page, where it is sent, what is entered, and what the history then says. */
const kinds: [card: string, path: string, send: string, enter: (page: Page) => Promise<void>, texts: string[]][] = [
  [
    'KTA',
    'kta',
    'Kirim Data KTA',
    async (page) => {
      await choose(page, 'Lokasi', lokasi);
      await choose(page, 'Ketidaksesuaian', 'Housekeeping dan penataan area kerja');
      await write(page, 'Deskripsi KTA', 'Lubang di jalan');
      // choose goes by the whole text of an option, so the separator counts: this list joins name
      // and position with two underscores, the TTA list with a hyphen.
      await choose(page, 'Penanggugjawab', `${person}__Group Leader Hauling`);
      await page.getByRole('radio', { name: 'Progress' }).dblclick(); // the second tap is not meant for the button that comes
      // A ratio of 1 asks for the whole radio button to be in view, so the form must still be open
      // at this place after the second tap.
      await expect(page.getByRole('radio', { name: 'Progress', checked: true })).toBeInViewport({ ratio: 1 });
    },
    ['Lubang di jalan', 'Jalan Hauling KM 12 - KM 182026-03-02Slamet Riyadi - PRD'],
  ],
  [
    'TTA',
    'tta',
    'Kirim Data TTA',
    async (page) => {
      await choose(page, 'Lokasi', lokasi);
      // The detail comes back in the history behind the location, as "KM 12 - KM 18 - KM 14".
      await write(page, 'Detail Lokasi', 'KM 14');
      await choose(page, 'Ketidaksesuaian', 'Kecepatan');
      await write(page, 'Deskripsi TTA', 'Menyalip di tikungan');
      await choose(page, 'Select PIC', `${person}-Group Leader Hauling`);
      await tick(page, 'radio', 'Open');
    },
    ['Menyalip di tikungan', 'Jalan Hauling KM 12 - KM 18 - KM 142026-03-02Slamet Riyadi'],
  ],
  [
    'WU Call',
    'wakeupcall',
    'Kirim Data Wake Up Call',
    async (page) => {
      await choose(page, 'Operator', person);
      await choose(page, 'CODE NUMBER UNIT', 'EX2033');
      await choose(page, 'KONDISI', 'Fatigue');
      await write(page, 'Catatan Temuan', 'Mengantuk');
      await choose(page, 'Lokasi', lokasi);
      await choose(page, 'HASIL', 'Diganti operator lain');
    },
    ['Diganti operator lain', 'Jalan Hauling KM 12 - KM 18 - 2026-03-02Slamet Riyadi - EX2033'],
  ],
  [
    'P_Kritis',
    'pkritis',
    'Kirim Data Critical Task',
    async (page) => {
      await write(page, 'Nama Pekerjaan', 'Angkat engine');
      await choose(page, 'LOKASI', lokasi);
      await write(page, 'Catatan Temuan', 'Aman');
    },
    ['Angkat engine', 'Jalan Hauling KM 12 - KM 182026-03-02Rahmat Hidayat'],
  ],
  [
    'Meeting',
    'meeting',
    'Kirim Data Safety Meeting',
    async (page) => {
      await choose(page, 'DEPARTEMEN/PERUSAHAAN', 'PLANT');
      await choose(page, 'KATEGORI MEETING', 'P5M');
      await choose(page, 'LOKASI MEETING', lokasi);
      await write(page, 'Topik', 'Jarak aman');
      await write(page, 'JUMLAH PESERTA', '24');
    },
    ['Jarak aman', 'Jalan Hauling KM 12 - KM 182026-03-02PLANT - VUK'],
  ],
  [
    'Counseling',
    'coaching',
    'Kirim Hasil Coaching',
    async (page) => {
      await choose(page, 'Lokasi', lokasi);
      // The coachee is chosen by name, but the history is expected to show the number 20455
      // instead.
      await choose(page, 'Coachee', person);
      await tick(page, 'checkbox', 'Keluarga');
      await write(page, 'Penjelasan materi', 'Kurang tidur');
    },
    ['Kurang tidur', 'Jalan Hauling KM 12 - KM 18 - 2026-03-0220455 - PRD'],
  ],
  [
    'Observasi',
    'observasi',
    'Kirim Hasil Observasi',
    async (page) => {
      await choose(page, 'FORM OBSERVASI', 'Observasi Pengisian Bahan Bakar');
      await choose(page, 'Karyawan yg diobservasi', person);
      await choose(page, 'Unit Code Number', 'EX2033');
      // all() doesn't wait: it takes the groups that are there at this moment, so the form has to
      // be chosen well before, and questions that came later would be left unanswered.
      for (const question of await page.getByRole('radiogroup').all()) await question.getByText('Ya').click();
      await write(page, 'Catatan', 'Baik');
    },
    ['Observasi Pengisian Bahan Bakar', 'EX2033 - Rahmat Hidayat - Slamet Riyadi'],
  ],
  [
    'Inspeksi',
    'inspeksi',
    'Kirim Hasil Inspeksi',
    async (page) => {
      await choose(page, 'FORM INSPEKSI', 'Inspeksi Jalan Hauling');
      await choose(page, 'AREA INSPEKSI', lokasi);
      // One answer is given here, to the first question that offers it, unlike the observation
      // above, where each group gets one.
      await tick(page, 'radio', 'NA');
      await choose(page, 'Kode Bahaya', 'Medium');
      await write(page, 'Catatan', 'Tanggul diperbaiki');
    },
    ['Tanggul diperbaiki', 'Jalan Hauling KM 12 - KM 182026-03-02'],
  ],
];

// The loop runs while the tests are being collected, so each kind becomes a test of its own and
// one failing form doesn't stop the others.
for (const [card, path, send, enter, texts] of kinds)
  test(`${card}: reported with a photo, read back, and counted`, async ({ page, open, sandbox }) => {
    await open({ nrp: '20871' });
    const figure = box(page, `${card}:`);
    // The count is read before the report is made, as the first number of the label: "KTA: 2 / 5"
    // would give 2, and the end of the test would look for "KTA: 3 /". A label without a number
    // counts as 0.
    const done = Number(/\d+/.exec((await figure.getAttribute('aria-label')) ?? ''));
    await figure.click();
    await box(page, 'Buat laporan').click();
    // The photo goes in ahead of the fields, so that the last field entered is what completes the
    // form and brings the send button.
    await addPhoto(page, 'Unggah Bukti');
    await enter(page);
    await box(page, send).click();
    await confirmAlert(page, 'berhasil disimpan !', 'Sukses !');
    const sent = sandbox.received.filter(({ url }) => url === `${publicApi}/${path}`);
    // Comparing with a list of one also proves that the report went up once; the part for the
    // photo must carry a file name and type, not just text.
    expect(sent.map(({ body }) => partsOf(body))).toEqual([expect.stringContaining('receipt=image.jpg image/png')]);

    const history = page.getByRole('main').last();
    if (card === 'TTA') {
      // An entry from before shows that the list has been drawn, so the reload doesn't come too
      // early.
      await expect(history).toContainText('Turun unit tanpa helm');
      await page.reload(); // its list and the figures are those of the last visit
      await figure.click();
    }
    // Neighbouring elements are read without a space between them, which is why "KM 18" and the
    // date 2026-03-02 appear in the table as "KM 182026-03-02".
    for (const text of texts) await expect(history).toContainText(text);
    await box(page, 'Kembali').click();
    // The slash closes off the number, so an expected 3 isn't satisfied by 30.
    await expect(box(page, `${card}: ${done + 1} /`)).toBeVisible();
  });

test('nothing is lost, sent twice or called a success when the site refuses, breaks or has gone', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ nrp: '12345' });
  await openPage(page, 'CriticalTask');
  const send = box(page, 'Kirim Data Critical Task');
  await choose(page, 'LOKASI', lokasi);
  // The form opens up step by step: the notes are still hidden after the location, and the send
  // button waits for the notes.
  await expect(page.getByRole('textbox', { name: 'Catatan Temuan' })).toBeHidden();
  await addPhoto(page, 'Unggah Bukti');
  // Written and then cleared, this field goes up as empty text, while the name of the work, which
  // is not touched, goes up as "null".
  await write(page, 'Detail Lokasi', 'KM 13');
  await write(page, 'Detail Lokasi', '');
  await expect(send).toBeHidden();
  await write(page, 'Catatan Temuan', 'Aman');

  const call = `POST ${publicApi}/pkritis`;
  // Holding the answer back leaves time to see the form while its report is under way; the 500
  // arrives only on release.
  const { handler, release } = heldBack((c) => c.text('', 500));
  sandbox.reply(call, handler);
  // The second tap must not send a second report. It would show up as a fourth entry in the list
  // at the end.
  await send.dblclick();
  await expect(send).toBeHidden();
  release();
  await confirmAlert(page, 'Server sedang bermasalah (500). Coba lagi nanti.');
  // A refusal with a message of its own is shown in the server's words, unlike the bare 500 before
  // it.
  sandbox.reply(call, (c) => c.json({ message: 'Lokasi sudah ditutup' }, 422));
  await send.click();
  await confirmAlert(page, 'Lokasi sudah ditutup');
  // The browser drops this request itself, so it doesn't reach the sandbox and is missing from
  // what was received.
  await page.route('**/pkritis', (route) => route.abort());
  await send.click();
  await confirmAlert(page, 'Tidak dapat terhubung ke server. Periksa jaringan Anda.');
  await page.unroute('**/pkritis');
  // A successful status is enough: the body isn't JSON, and the report still counts as saved and
  // the form closes.
  sandbox.reply(call, (c) => c.text('bukan JSON'));
  await send.click();
  await confirmAlert(page, 'Data pekerjaan kritis berhasil disimpan !');
  await expectPage(page, 'HomeTab');

  const sent = sandbox.received.filter(({ url }) => url === `${publicApi}/pkritis`).map(({ body }) => partsOf(body));
  const report =
    'tanggal=2026-03-02 jam=5:30 pekerjaan=null lokasi=16 nrp=12345 receipt=image.jpg image/png detail= catatan=Aman';
  // Four attempts leave three reports: the 500, the 422 and the success. That they are equal shows
  // that a failed attempt costs neither the photo nor a field.
  expect(sent).toEqual([report, report, report]);
});

test('a report that arrives after its form was left is in the list as well', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'CriticalTaskHistory');
  await box(page, 'Buat laporan').click();
  await choose(page, 'LOKASI', lokasi);
  await addPhoto(page, 'Unggah Bukti');
  await write(page, 'Nama Pekerjaan', 'Angkat engine');
  await write(page, 'Catatan Temuan', 'Aman');
  // Without a reply of its own, heldBack passes the request on to the sandbox once released, so
  // the report is really stored.
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${publicApi}/pkritis`, handler);
  await box(page, 'Kirim Data Critical Task').click();
  await box(page, 'Back').click();
  // Seeing the empty list first proves that it had loaded without the report; the entry below must
  // then come from the late answer, as nobody opens the page again.
  await expect(page.getByText('No data')).toBeVisible();
  release();
  await confirmAlert(page, 'Data pekerjaan kritis berhasil disimpan !');
  await expect(page.getByText('Angkat engine')).toBeVisible();
});

test('a new report never shows the photo of the one before', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'UnsafeCondHistory');
  const photos = page.getByRole('img', { name: 'Foto bukti' });
  // Waits for both photos, because evaluateAll reads whatever is there at once and could take down
  // too few addresses.
  await expect(photos).toHaveCount(2);
  const addresses = () => photos.evaluateAll((all) => all.map((photo) => (photo as HTMLImageElement).src));
  const before = await addresses();

  const photo = `${publicApi}/evidence/baru.jpg`;
  // The new photo is first kept waiting and then fails, so both states can be checked for a
  // picture left over from another entry.
  const { handler, release } = heldBack((c) => c.text('', 500));
  sandbox.reply(`GET ${photo}`, handler);
  sandbox.reply(`GET ${publicApi}/ktaHistory/12345`, async (c, next) => {
    // The sandbox's own answer has to be complete before it can be read and replaced by one with
    // the new entry on top.
    await next();
    const { history } = await c.res.json();
    c.res = c.json({ history: [{ deskripsi: 'Lubang di jalan', foto_evidance: photo }, ...history] });
  });
  // Going to the form and back makes the list load again, with no report sent.
  await box(page, 'Buat laporan').click();
  await box(page, 'Back').click();
  await expect(page.getByText('Lubang di jalan')).toBeVisible();
  await expect.poll(addresses).toEqual([expect.stringContaining('baru.jpg'), ...before]);
  release();
  // Once its photo has failed, the new entry shows none, and the older entries keep theirs.
  await expect.poll(addresses).toEqual(before);
});

test('the answers belong to the form that was chosen last', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'InspeksiK3');
  await choose(page, 'AREA INSPEKSI', lokasi);
  await choose(page, 'FORM INSPEKSI', 'Inspeksi Jalan Hauling');
  await addPhoto(page, 'Unggah Bukti');
  await tick(page, 'radio', 'Ya');
  await choose(page, 'Kode Bahaya', 'High');
  await write(page, 'Catatan', 'Baik');
  const send = box(page, 'Kirim Hasil Inspeksi');
  // The form is complete at this point, so the button's later absence is due to the change of
  // form.
  await expect(send).toBeVisible();

  const questions = `GET ${publicApi}/inspeksiSoal`;
  // An answer without questions is a success by its status, but the page has to offer another try.
  sandbox.reply(questions, (c) => c.json({}));
  await choose(page, 'FORM INSPEKSI', 'Inspeksi Workshop');
  await expect(box(page, 'Retry')).toBeVisible();
  await expect(send).toBeHidden();
  await box(page, 'Retry').click();
  // The whole name is compared, so a chosen form would show as a suffix, as it does for the area
  // in the next line. Retry empties this choice and keeps the area and the photo.
  await expect(box(page, 'FORM INSPEKSI')).toHaveAccessibleName('FORM INSPEKSI');
  await expect(box(page, `AREA INSPEKSI, ${lokasi}`)).toBeVisible();
  await expect(box(page, 'ganti gambar')).toBeVisible();
  await choose(page, 'FORM INSPEKSI', 'Inspeksi Workshop');
  await expect(box(page, 'Retry')).toBeVisible();
  // Hands the call back to the sandbox's own handler, so that the next Retry gets real questions.
  sandbox.reply(questions, (_, next) => next());
  await box(page, 'Retry').click();
  await expect(page.getByText('Alat angkat')).toBeVisible();
  await expect(page.getByText('Tanggul')).toBeHidden();
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await expect(send).toBeHidden();

  await choose(page, 'FORM INSPEKSI', 'Inspeksi Jalan Hauling');
  await tick(page, 'radio', 'Tidak');
  await choose(page, 'Kode Bahaya', 'Low');
  // The notes outlast a change of form, while the ticked answers don't.
  await expect(page.getByRole('textbox', { name: 'Catatan' })).toHaveValue('Baik');
  await tick(page, 'radio', 'Ya');
  // Choosing the same form once more also clears its answers.
  await choose(page, 'FORM INSPEKSI', 'Inspeksi Jalan Hauling');
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
});

test("on the site's own network reports go over the internet, and the rest stays there", async ({
  page,
  open,
  sandbox,
}) => {
  await open({ nrp: '12345', isPublicNetwork: false });
  const history = `${publicApi}/ktaHistory/12345`;
  sandbox.reply(`GET ${history}`, (c) => c.json({ message: 'Server sibuk' }, 500));
  await openPage(page, 'UnsafeCondHistory');
  await confirmAlert(page, 'Failed to connect to server !!');
  await expect(page.getByText('No data')).toBeVisible();
  // One request means that the failure was reported without silent further tries.
  expect(sandbox.received.filter(({ url }) => url === history)).toHaveLength(1);
  sandbox.reply(`GET ${history}`, (_, next) => next());
  await box(page, 'Buat laporan').click();
  await box(page, 'Back').click();
  await expect(page.getByText('Anak tangga retak')).toBeVisible();
  // This time the list was loaded before, so the failure must bring the alert and still leave the
  // old entries standing.
  sandbox.reply(`GET ${history}`, (c) => c.text('', 500));
  await box(page, 'Buat laporan').click();
  await box(page, 'Back').click();
  await confirmAlert(page, 'Failed to connect to server !!');
  await expect(page.getByText('Anak tangga retak')).toBeVisible();
  await box(page, 'Kembali').click();
  await openPage(page, 'UnsafeAct');
  await expect(box(page, 'Select PIC')).toBeVisible();
  const asked = sandbox.received.map(({ url }) => url).filter((url) => /Form\/|actSap/.test(url));
  // Other requests are filtered out, and the last three are the form of the last KTA visit and the
  // two that UnsafeAct makes: the first goes to the public address, the others to the local one.
  expect(asked.slice(-3)).toEqual([`${publicApi}/ktaForm/12345`, `${localApi}/actSap`, `${localApi}/ttaForm/12345`]);
});

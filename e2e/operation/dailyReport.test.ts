/*
 * Plays a mechanic's daily activity report through the app, from filling in the form to finding
 * the report in the history and the status list. Small helpers fill in the parts the tests have in
 * common, and each test then changes one thing: the order of choices, the server's answer, the
 * screen size or the form itself. The sandbox plays the server: a handler given to sandbox.reply
 * answers one method and address, and sandbox.received keeps the requests for checks on what was
 * sent. The sandbox's today is 2026-03-02, so the days in the tests only make sense relative to
 * that.
 */
import type { Page } from '@playwright/test';
import {
  choose,
  confirmAlert,
  expect,
  expectPage,
  heldBack,
  openPage,
  partsOf,
  pickMoment,
  pressBack,
  publicApi,
  test,
} from '../journey.ts';

/**
 * Serves both as the address to compare with received requests and, with "POST " before it, as the
 * key under which a test replaces the answer.
 */
const sending = `${publicApi}/darInsert`;
/**
 * The form shows this button only when it is complete, so the tests use its visibility to tell
 * whether a value was accepted or a required one is missing.
 */
const send = (page: Page) => page.getByRole('button', { name: 'Simpan & Kirim' });
/**
 * A plain string matches part of the accessible name, so a field is found by its label whether or
 * not a chosen value follows, as in "Pengawas, Rahmat Hidayat   20871".
 */
const box = (page: Page, name: string) => page.getByRole('button', { name });

/**
 * Jenis Wo has to come first, because changing it later empties the date again. The default day is
 * yesterday in the sandbox.
 */
async function begin(page: Page, jenisWo: string, tanggal = '2026-03-01') {
  await choose(page, 'Jenis Wo', jenisWo);
  await choose(page, 'Section', 'Track');
  await pickMoment(page, 'Tanggal Aktivitas', tanggal);
}

/**
 * The stop time is earlier than the start, so the work runs past midnight: 07:05 to 06:30 is 23 h
 * 25 min, which the status list shows as 23.4 jam.
 */
async function describe(page: Page, activity: string) {
  await choose(page, 'Activity', activity);
  await pickMoment(page, 'Jam Mulai Aktivitas', '07:05');
  await pickMoment(page, 'Jam Stop Aktivitas', '06:30');
  await page.getByRole('textbox', { name: 'Keterangan' }).fill('Sudah dipasang');
}

test.describe('a mechanic', () => {
  test.beforeEach(({ open }) => open({ nrp: '52066' }));

  test('reports a repair and other work, and finds both with their status', async ({ page, sandbox }) => {
    await openPage(page, 'DarHistory');
    // Row 0 is the header. The cells' texts run together without a separator: the day, then 2
    // reports, then 8.3 jam. The later tests count on from these 2 reports.
    await expect(page.getByRole('row').nth(1)).toHaveText('01/Mar/202628.3 jam');
    await box(page, 'Buat DAR').click();
    await expect(page.getByText('Joko Susilo')).toBeVisible();
    await begin(page, 'Breakdown');

    await box(page, 'ID Breakdown').click();
    const list = page.getByRole('dialog', { name: 'ID Breakdown' });
    // Work without a unit is offered for General, but not for a Breakdown.
    await expect(list.getByRole('button', { name: 'Non Unit' })).toBeHidden();
    // Typed in lower case although the unit is DZ1104, so the search has to ignore case.
    await list.getByPlaceholder('Search ID Breakdown').fill('dz11');
    await list.getByRole('button', { name: '2026-02-28 - BD-4102 - DZ1104' }).click();
    await expect(list).toBeHidden();
    await expect(page.getByText('2026-02-28 22:30')).toBeVisible();
    // The times can be entered only after the breakdown's own data has appeared.
    await expect(box(page, 'Jam Mulai Aktivitas')).toBeHidden();
    await expect(page.getByText('Code Number')).toBeHidden();
    await describe(page, 'Remove & install component');
    await choose(page, 'Component', 'Undercarriage');
    await choose(page, 'Damage', 'Lepas');
    await choose(page, 'Status Perbaikan', 'Selesai');
    // Both ends of the range 13021.8 – 13121.7 are allowed, and 0.1 beyond either is refused. The
    // second reading also shows that a decimal comma is accepted. The valid 13121.7 must stay
    // last, because it remains in the field and is expected as hm_bd_stop below.
    for (const [reading, isOffered] of [
      ['13021.7', false],
      ['13021,8', true],
      ['13121.8', false],
      ['13121.7', true],
    ] as const) {
      await page.getByRole('textbox', { name: 'Hour Meter RFU' }).fill(reading);
      await expect(send(page), reading).toBeVisible({ visible: isOffered });
      // An empty array demands that there is no alert at all, while the other case demands exactly
      // one with this text.
      await expect(page.getByRole('alert')).toHaveText(isOffered ? [] : ['Hourmeter RFU: 13021.8 – 13121.7']);
    }

    // The answer is held back so that the form can be observed while sending. Without that, the
    // disabled button might be gone before it is checked.
    const { handler, release } = heldBack();
    sandbox.reply(`POST ${sending}`, handler);
    // The second click must not send the report again; the comparison of all received bodies below
    // would show an extra one.
    await send(page).dblclick();
    await expect(send(page)).toBeDisabled();
    release();
    await confirmAlert(page, 'Information !', 'DAR berhasil disimpan');
    await expectPage(page, 'HomeTab');

    await openPage(page, 'AktivitasHarian');
    await begin(page, 'General');
    await choose(page, 'ID Breakdown', /Non Unit/);
    await describe(page, 'Training');
    await expect(box(page, 'Component')).toBeHidden();
    await send(page).click();
    await confirmAlert(page, 'Information !');
    await expectPage(page, 'HomeTab');
    const common = 'nrp=52066 tanggal=2026-03-01 roster=A1 time_start=07:05 time_stop=06:30';
    // Compares the whole list, so a duplicate, a missing report or another order fails. The
    // General report carries no unit, breakdown, hour meter, damage or component, since none of
    // these was asked for.
    expect(sandbox.received.filter(({ url }) => url === sending).map(({ body }) => partsOf(body))).toEqual([
      `${common} jenis_wo=Breakdown keterangan=Sudah dipasang id_section=31 nrp_pengawas=20871 id_activity=202 ` +
        'status_pekerja=1 code_unit=DZ1104 id_bd=BD-4102 hm_bd_start=13021.8 hm_bd_stop=13121.7 id_damage=85 id_component=63',
      `${common} jenis_wo=General keterangan=Sudah dipasang id_section=31 nrp_pengawas=20871 id_activity=203`,
    ]);

    await openPage(page, 'DarHistory');
    // The 2 reports from the start and the 2 just sent make 4, which follows directly on the year
    // 2026.
    await expect(page.getByRole('row').nth(1)).toContainText('01/Mar/20264');
    await box(page, 'Kembali').click();
    await openPage(page, 'DarStatus');
    // Again cells without separators: after the number 52066 comes entry 8, the General report
    // sent last, and then entry 7, so the newest stands first. The dash before 23.4 jam stands
    // where this report has no unit.
    await expect(page.getByRole('main').last()).toContainText(
      'Joko Susilo5206682026-03-0107:0506:30WaitingGeneral-23.4 jamTraining. Sudah dipasang72026-03-0107:0506:30Waiting',
    );
    await expect(page.getByText('Approved').first()).toBeVisible();
  });

  // Holds back the answers to the first choices, makes other choices meanwhile, and then lets the
  // old answers in. The second half changes earlier choices and checks which later ones are
  // emptied with them.
  test('nothing of an earlier choice is shown or sent, however late it arrives', async ({ page, sandbox }) => {
    /** Lets the next request of a kind wait, and those after it pass. */
    function holdNext(name: string) {
      const { handler, release } = heldBack();
      sandbox.reply(`POST ${publicApi}/${name}`, (c, next) => {
        // Replaces itself before waiting, so a second request of the same kind reaches the
        // ordinary answer even while the first is still held.
        sandbox.reply(`POST ${publicApi}/${name}`, (_, next) => next());
        return handler(c, next);
      });
      return release;
    }
    await openPage(page, 'AktivitasHarian');
    const releases = ['darDataCNnRoster', 'showOpenbyCN'].map(holdNext);
    // This day is replaced at once by 2026-03-02, and EX2038 below by DT4021, so the held answers
    // belong to choices that no longer stand.
    await begin(page, 'Periodical Service', '2026-02-28');
    await pickMoment(page, 'Tanggal Aktivitas', '2026-03-02');
    await choose(page, 'ID Breakdown', /EX2038/);
    await choose(page, 'ID Breakdown', /DT4021/);
    await choose(page, 'Pengawas', 'Rahmat Hidayat');
    await expect(box(page, 'Pengawas, Rahmat Hidayat   20871')).toBeVisible();
    await describe(page, 'Greasing');
    // The waiting starts before the release, or a quick response could pass unnoticed and the test
    // would hang until its timeout.
    const arrived = Promise.all(['showOpenbyCN', 'darDataCNnRoster'].map((path) => page.waitForResponse(`**/${path}`)));
    for (const release of releases) release();
    await arrived;
    // Checked only after both late answers are in: the time shown must still be the one for
    // DT4021, the unit chosen last.
    await expect(page.getByText('2026-03-01 03:30')).toBeVisible();

    // Another unit empties Pengawas and Activity. The accessible name is compared as a whole, so
    // the bare label means that no value follows it. Choosing an activity is then enough to send,
    // so the times and the remark have been kept.
    await choose(page, 'ID Breakdown', /EX2038/);
    await expect(send(page)).toBeHidden();
    await expect(box(page, 'Pengawas')).toHaveAccessibleName('Pengawas');
    await expect(box(page, 'Activity')).toHaveAccessibleName('Activity');
    await choose(page, 'Activity', 'Service 250 jam');
    await expect(send(page)).toBeVisible();

    // Another kind of work empties the date, and the fields that depend on it disappear until a
    // day is picked again.
    await choose(page, 'Jenis Wo', 'Breakdown');
    await expect(box(page, 'Tanggal Aktivitas')).toHaveAccessibleName('Tanggal Aktivitas / Perbaikan');
    await expect(box(page, 'ID Breakdown')).toBeHidden();
    await expect(send(page)).toBeHidden();

    await pickMoment(page, 'Tanggal Aktivitas', '2026-03-02');
    await choose(page, 'ID Breakdown', /EX2038/);
    const reading = page.getByRole('textbox', { name: 'Hour Meter RFU' });
    // A reading is valid only for its unit, so it must not stay when DT4021 takes the place of
    // EX2038.
    await reading.fill('18300');
    await choose(page, 'ID Breakdown', /DT4021/);
    await expect(reading).toHaveValue('');
  });

  test('a day to come is today, and a day off has no breakdowns', async ({ page, sandbox }) => {
    await openPage(page, 'AktivitasHarian');
    // Tomorrow in the sandbox. The form puts 2026-03-02 in its place, but asks for no roster and
    // so has no breakdowns to offer.
    await begin(page, 'Breakdown', '2026-03-03');
    await expect(box(page, 'Tanggal Aktivitas / Perbaikan, 2026-03-02')).toBeVisible();
    await box(page, 'ID Breakdown').click();
    await expect(page.getByText('No Option')).toBeVisible();
    await pressBack(page);
    expect(sandbox.received.some(({ url }) => url.endsWith('/darDataCNnRoster'))).toBe(false);

    await pickMoment(page, 'Tanggal Aktivitas', '2026-02-26'); // off
    const message = page.getByRole('alertdialog', { name: 'DATA AKTIVITAS TIDAK DITEMUKAN' });
    await message.getByRole('button', { name: 'OK , Mengerti' }).click();
    await expect(message).toBeHidden();
    // Picked outright, the same 2026-03-02 that offered nothing above now has its breakdowns.
    await pickMoment(page, 'Tanggal Aktivitas', '2026-03-02');
    await choose(page, 'ID Breakdown', /EX2038/);
  });

  test('loses nothing by a refusal or a lost connection', async ({ page, sandbox }) => {
    await openPage(page, 'AktivitasHarian');
    await begin(page, 'General');
    await choose(page, 'ID Breakdown', /Non Unit/);
    await describe(page, 'Training');
    // A refusal can come with HTTP status 200, marked only by status 0 in the body. The next
    // answer fails with 500, and the last accepts with status "1" as a string. The form has to
    // tell all three apart.
    sandbox.reply(`POST ${sending}`, (c) => c.json({ status: 0, message: 'Jam kerja bentrok' }));
    await send(page).click();
    await confirmAlert(page, 'Information !', 'Jam kerja bentrok');
    sandbox.reply(`POST ${sending}`, (c) => c.json({ message: 'Server sibuk' }, 500));
    await send(page).click();
    await confirmAlert(page, 'errorServer sibuk');
    sandbox.reply(`POST ${sending}`, (c) => c.json({ status: '1', message: 'Tersimpan' }));
    await send(page).click();
    await confirmAlert(page, 'Information !', 'Tersimpan');
    await expectPage(page, 'HomeTab');
    const sent = sandbox.received.filter(({ url }) => url === sending).map(({ body }) => partsOf(body));
    // Three equal bodies prove that neither failure changed the form, and that each click sent
    // exactly one request.
    expect(sent).toEqual([sent[0], sent[0], sent[0]]);
  });

  test('sees what is typed on a small phone, and finds a report whose answer was lost', async ({ page, sandbox }) => {
    await page.setViewportSize({ width: 360, height: 640 });
    await openPage(page, 'DarHistory');
    await box(page, 'Buat DAR').click();
    await begin(page, 'General');
    await choose(page, 'ID Breakdown', /Non Unit/);
    await describe(page, 'Training');
    const remark = page.getByRole('textbox', { name: 'Keterangan' });
    // Emptying the required remark hides the button, and leaves the focus in the field for the
    // typing that follows.
    await remark.fill('');
    await expect(send(page)).toBeHidden();
    // Of the 640 pixels in height, 340 remain above the keyboard.
    await page.evaluate('phone.showKeyboard(300)');
    // First a single line, then a text of four lines, so the field has to grow while the button
    // stays below it.
    for (const text of ['S', 'udah\ndipasang,\ndicoba,\ndan dibersihkan']) {
      await page.keyboard.type(text);
      await expect.poll(async () => (await send(page).boundingBox())?.x, 'rests on the keyboard').toBe(0);
      await expect(async () => {
        // A missing box must not pass: without the field the sum is 640, and without the button
        // the limit is 0. The outer block repeats the measurement while the layout is still
        // moving.
        const [field, button] = await Promise.all([remark.boundingBox(), send(page).boundingBox()]);
        expect((field?.y ?? 0) + (field?.height ?? 640)).toBeLessThan(button?.y ?? 0);
      }).toPass({ timeout: 5000 });
    }

    sandbox.reply(`POST ${sending}`, async (c, next) => {
      // The sandbox records the report first, and only then is its answer replaced by an empty
      // 504, as when a gateway gives up waiting.
      await next();
      c.res = new Response(null, { status: 504 });
    });
    await send(page).click();
    await confirmAlert(page, 'errorServer sedang bermasalah (504). Permintaan ini mungkin sudah tercatat.');
    await expect(remark).toHaveValue(/^Sudah/);
    await pressBack(page);
    // The 2 reports from the start have become 3, so the report was recorded although the form
    // showed an error.
    await expect(page.getByRole('row').nth(1)).toContainText('01/Mar/20263');
  });

  test('is told when the reports cannot be shown', async ({ page, sandbox }) => {
    const history = `GET ${publicApi}/darHistory/52066`;
    sandbox.reply(history, (c) => c.json({ message: 'Server sibuk' }, 500));
    await openPage(page, 'DarHistory');
    await confirmAlert(page, 'Server sibuk');
    // No reports and an empty duration are shown as dashes, and so is each field missing from the
    // empty record. The array also fixes the number of rows: the header and two more.
    sandbox.reply(history, (c) => c.json([{ date: '2024-07-05', jumlah_dar: 0, durasi: '' }, {}]));
    await box(page, 'Retry').click();
    await expect(page.getByRole('row')).toHaveText(['DateJumlah DARDurasi', '05/Jul/2024--', '---']);
    await box(page, 'Kembali').click();
    // An answer without a body counts as no data, not as a failure.
    sandbox.reply(history, (c) => c.body(null, 204));
    await openPage(page, 'DarHistory');
    await expect(page.getByText('No Data')).toBeVisible();
    await box(page, 'Kembali').click();

    // Without a data list there is a message; with a list holding one empty record, the page shows
    // 52066, entry 1 and dashes.
    sandbox.reply(`GET ${publicApi}/listDarbyMonth`, (c) => c.json({}));
    await openPage(page, 'DarStatus');
    await confirmAlert(page, 'NO DATA!!');
    await box(page, 'Home').click();
    sandbox.reply(`GET ${publicApi}/listDarbyMonth`, (c) => c.json({ data: [{}] }));
    await openPage(page, 'DarStatus');
    await expect(page.getByRole('main').last()).toContainText('520661---');
    await box(page, 'Home').click();
    await expectPage(page, 'HomeTab');
  });
});

// This form is opened by its address and accepts values in an order the other one doesn't allow: a
// date before the kind of work, and a component and a reading before the unit. Choosing Jenis Wo
// still empties the date, which is therefore picked twice.
test('the older form waits for less', async ({ page, sandbox }) => {
  await page.goto(`${sandbox.address}/kit/olderdar`);
  await pickMoment(page, 'Tanggal Aktivitas', '2026-03-01');
  await expect(box(page, 'Tanggal Aktivitas / Perbaikan, 2026-03-01')).toBeVisible();
  expect(sandbox.received.some(({ url }) => url.endsWith('/darDataCNnRoster'))).toBe(false);
  await choose(page, 'Jenis Wo', 'Breakdown');
  await expect(box(page, 'Tanggal Aktivitas')).toHaveAccessibleName('Tanggal Aktivitas / Perbaikan');
  await pickMoment(page, 'Jam Mulai Aktivitas', '07:05');
  await choose(page, 'Component', 'Undercarriage');
  // Typed before the unit is known and never again, so it has to survive the choice of DZ1104,
  // whose range 13021.8 – 13121.7 contains it.
  await page.getByRole('textbox', { name: 'Hour Meter RFU' }).fill('13025');
  await expect(box(page, 'Jam Stop Aktivitas')).toBeHidden();
  await choose(page, 'Section', 'Track');
  await pickMoment(page, 'Tanggal Aktivitas', '2026-03-01');
  await choose(page, 'ID Breakdown', /DZ1104/);
  await describe(page, 'Welding');
  await choose(page, 'Damage', 'Lepas');
  await expect(send(page)).toBeHidden();
  await choose(page, 'Status Perbaikan', 'Selesai');
  await expect(send(page)).toBeVisible();
});

/*
 * Covers the attendance list, the form that asks for a day to be corrected, and the download of
 * the overtime report. A day pressed long in the list opens the form; a successful send leads back
 * to the list, which loads again and marks the day. Replies that fail, wait or arrive out of order
 * show what is kept, what is told to somebody who has left, and that nothing is sent twice. The
 * app is opened as the same employee before each test, and the form tests go on from there.
 */
import type { Page } from '@playwright/test';
import {
  choose,
  confirmAlert,
  expect,
  expectPage,
  heldBack,
  localApi,
  openPage,
  pickMoment,
  pressBack,
  settle,
  test,
} from '../journey.ts';

/**
 * Fills in the reason and its explanation but no times, so that a test can leave those out or
 * choose its own.
 */
async function explain(page: Page, reason = 'Lupa absen') {
  await choose(page, 'Alasan', reason);
  await page.getByRole('textbox', { name: 'Penjelasan Alasan' }).fill('Unit rusak di jalan');
}

const message = (page: Page) => page.getByRole('alert');

test.beforeEach(({ open }) => open({ nrp: '12345', isPublicNetwork: false }));

test('a forgotten check-out is asked to be corrected, and the list tells what became of it', async ({
  page,
  sandbox,
}) => {
  await openPage(page, 'Absensi');
  await expect(page.getByText('37 catatan kehadiran')).toBeVisible();
  const forgotten = page.getByRole('row', { name: "Sen 16 Feb '26" });
  // The cells run together without blanks: the day, in at 05:38, no check-out, no hours, and the
  // state.
  await expect(forgotten).toHaveText("Sen 16 Feb '2605:38-H00:00Normal");
  // A night shift: in at 18:52 and out at 06:10 the next morning, yet the hours come out positive.
  await expect(page.getByRole('row', { name: "Jum 27 Feb '26" })).toContainText('18:5206:10H11:17');
  // Held for a second, as a long press is what opens the form for that day.
  await forgotten.click({ delay: 1000 });

  await expect(page.getByRole('button', { name: 'Tanggal Kehadiran Senin, 16 Feb 2026' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Checkin 05:38' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'KIRIM' })).toBeDisabled();
  await explain(page);
  // Reason and explanation are enough to enable the button; the missing check-out is found on
  // pressing it.
  await page.getByRole('button', { name: 'KIRIM' }).click();
  await expect(message(page)).toHaveText('Isian tidak lengkap!');
  await pickMoment(page, 'Checkout', '17:31');
  await page.getByRole('button', { name: 'KIRIM' }).click();

  await expect(message(page)).toHaveText('Success, Revisi menunggu persetujuan atasan');
  // Compared as text, so the names and the order of the fields count too. "Lupa absen" goes out as
  // reason 3.
  expect(sandbox.received.find(({ url }) => url === `${localApi}/revisiAbsen`)?.body).toBe(
    '{"nrp":"12345","tanggal":"2026-02-16","in":"05:38","out":"17:31","reason":3,"remark":"Unit rusak di jalan"}',
  );
  await expect(forgotten).toContainText('Revisi');
  // The highlight sits on the element around the row. It must run at first and have ended within
  // seven seconds.
  await expect(forgotten.locator('..')).not.toHaveCSS('animation-name', 'none');
  await expect(forgotten.locator('..')).toHaveCSS('animation-name', 'none', { timeout: 7000 });
  // The form has gone and the list that was there before is used again, with no second one on top.
  expect(await page.evaluate('navigation.getRootState().routes.map(({ name }) => name)')).toEqual(['Home', 'Absensi']);

  // Decided in the sandbox behind the app's back, so the page can learn of it only by loading
  // again.
  sandbox.site.decideRevision('12345', '2026-02-16', true);
  await page.getByRole('row').nth(2).scrollIntoViewIfNeeded();
  // Pulls the list down by 200 pixels to refresh it; the steps give the page a movement to follow
  // and not one jump.
  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(200, 500, { steps: 4 });
  await page.mouse.up();
  // From 05:38 to 17:31 makes 11:53, now that the correction counts.
  await expect(forgotten).toContainText('05:3817:31H11:53Revisi');
  await page.getByRole('button', { name: 'Tampilkan kartu' }).click();
  await expect(page.getByText('Total 11:17 Jam')).toBeVisible();
});

test.describe('the revision form', () => {
  test.beforeEach(({ page }) => openPage(page, 'AttendanceRevision'));

  test('refuses a day off, and takes the times of another day from there', async ({ page }) => {
    await explain(page);
    // "Pilih" stands for a time not yet chosen: the day off brings none, the day after it brings
    // its own.
    for (const [day, checkin] of [
      ['2026-02-26', 'Pilih'],
      ['2026-02-27', '18:52'],
    ] as const) {
      await pickMoment(page, 'Tanggal Kehadiran', day);
      await expect(page.getByRole('button', { name: `Checkin ${checkin}` })).toBeVisible();
      // The second day ends its round here. Its 18:52 has by then replaced the 06:00 entered by
      // hand for the day off.
      if (checkin !== 'Pilih') continue;
      await pickMoment(page, 'Checkin', '06:00');
      await pickMoment(page, 'Checkout', '18:00');
      await page.getByRole('button', { name: 'KIRIM' }).click();
      await expect(message(page)).toHaveText('Tidak dapat revisi pada tanggal tersebut (Roster)');
    }
  });

  test('makes up for a failed load, and keeps the entries when sending fails', async ({ page, sandbox }) => {
    const day = `GET ${localApi}/absInOut/12345/2026-03-01`;
    sandbox.reply(day, (c) => c.text('oops', 500));
    await pickMoment(page, 'Tanggal Kehadiran', '2026-03-01');
    await pickMoment(page, 'Checkin', '06:00');
    await pickMoment(page, 'Checkout', '18:00');
    await explain(page, 'Mesin absen rusak');
    // The day failed to load when it was picked, so sending asks for it again first. That fails
    // too, and the revision must not go out.
    await page.getByRole('button', { name: 'KIRIM' }).click();
    await expect(message(page)).toHaveText('Terjadi Kesalahan!');
    await page.getByRole('button', { name: 'Tutup' }).first().click();
    expect(sandbox.received.some(({ url }) => url.endsWith('/revisiAbsen'))).toBe(false);

    sandbox.reply(day, (_, next) => next());
    // Now the day loads and the revision itself fails, after a wait in which the button must be
    // disabled.
    const { handler, release } = heldBack((c) => c.text('oops', 502));
    sandbox.reply(`POST ${localApi}/revisiAbsen`, handler);
    await page.getByRole('button', { name: 'KIRIM' }).click();
    await expect(page.getByRole('button', { name: 'KIRIM' })).toBeDisabled();
    release();
    await expect(message(page)).toHaveText('Terjadi Kesalahan!');
    await expect(page.getByRole('button', { name: 'Checkin 06:00' })).toBeVisible();
    await expect(page.getByRole('button', { name: 'KIRIM' })).toBeEnabled();
  });

  test('is sent once by two quick taps, and tells whoever has left what became of it', async ({ page, sandbox }) => {
    const { handler, release } = heldBack();
    sandbox.reply(`POST ${localApi}/revisiAbsen`, handler);
    await pickMoment(page, 'Checkin', '06:00');
    await pickMoment(page, 'Checkout', '18:00');
    await explain(page);
    // Both clicks happen within one call in the page. Two clicks by Playwright would each wait for
    // an enabled button, and the second would not come quickly enough.
    await page.getByRole('button', { name: 'KIRIM' }).evaluate((button: HTMLElement) => {
      button.click();
      button.click();
    });
    await page.getByRole('button', { name: 'Kembali' }).click();
    release();
    // With the form gone the outcome comes as an alert that has to be confirmed.
    await confirmAlert(page, 'Success, Revisi menunggu persetujuan atasan');
    expect(sandbox.received.filter(({ url }) => url.endsWith('/revisiAbsen'))).toHaveLength(1);
  });

  test('tells whoever has left while it asked for the times of the day that nothing was sent', async ({
    page,
    sandbox,
  }) => {
    const day = `GET ${localApi}/absInOut/12345/2026-03-01`;
    sandbox.reply(day, (c) => c.text('oops', 500));
    await pickMoment(page, 'Tanggal Kehadiran', '2026-03-01');
    await pickMoment(page, 'Checkin', '06:00');
    await pickMoment(page, 'Checkout', '18:00');
    await explain(page);
    const { handler, release } = heldBack();
    // Picking the day has failed already, so this holds the second request for it, the one that
    // sending makes.
    sandbox.reply(day, handler);
    await page.getByRole('button', { name: 'KIRIM' }).click();
    await page.getByRole('button', { name: 'Kembali' }).click();
    release();
    await confirmAlert(page, 'Terjadi Kesalahan!');
    // The day is answered after the form was left, and the send ends there without a revision.
    expect(sandbox.received.some(({ url }) => url.endsWith('/revisiAbsen'))).toBe(false);
  });

  test('opens no other by the second tap of a double one', async ({ page }) => {
    await pickMoment(page, 'Checkin', '06:00');
    await pickMoment(page, 'Checkout', '18:00');
    await explain(page);
    // The position is measured once and used for both taps, so the page must have stopped moving.
    await settle(page);
    const {
      x = 0,
      y = 0,
      width = 0,
      height = 0,
    } = (await page.getByRole('button', { name: 'KIRIM' }).boundingBox()) ?? {};
    // Taps a point on the screen and not the button, since the second tap has to hit whatever lies
    // there by then.
    const tap = () => page.mouse.click(x + width / 2, y + height / 2);
    // Stops the page's clock, so that the time between the two taps is the 100 ms given below,
    // however slow the machine.
    await page.clock.pauseAt(await page.evaluate(() => Date.now()));
    await tap();
    // Looked for in the text alone: whatever waits for an element ends the shield.
    await expect.poll(() => page.evaluate('document.body.innerText')).toContain('REVISI KEHADIRAN');
    await page.clock.runFor(100); // the message has slid out of the way
    await tap();
    await page.clock.resume();
    // Leaves time for a page wrongly opened by the second tap to appear before the check.
    await page.waitForTimeout(200);
    await expectPage(page, 'Absensi');
    await expect(message(page)).toHaveText('Success, Revisi menunggu persetujuan atasan');
  });
});

test('the list tells a failure from an empty answer', async ({ page, sandbox }) => {
  const days = `GET ${localApi}/kehadiran2`;
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // A good status without the list of days counts as a failure, whereas "attendance: false" below
  // counts as no days at all.
  sandbox.reply(days, (c) => c.json({ message: 'Sesi berakhir' }));
  await openPage(page, 'Absensi');
  await confirmAlert(page, 'Jawaban server tidak lengkap');
  sandbox.reply(days, (c) => c.json({ attendance: false }));
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('No Data')).toBeVisible();
  await expect(page.getByText('0 catatan kehadiran')).toBeVisible();
});

test('an older answer never takes the place of a newer one', async ({ page, sandbox }) => {
  await expect(page.getByRole('group', { name: 'Last 7 Attendance' })).toBeVisible(); // asked for the same days
  await page.route(/kehadiran2/, (route) => route.continue()); // without it the browser asks one after the other
  const { handler, release } = heldBack((c) => c.json({ attendance: [] }));
  let requests = 0;
  // Holds the first request, whose answer is an empty list, and lets the later one through.
  sandbox.reply(`GET ${localApi}/kehadiran2`, (c, next) => (++requests === 1 ? handler(c, next) : next()));
  // Opened with this parameter the page asks for the days twice, which gives an older and a newer
  // answer.
  await page.evaluate("navigation.navigate('Absensi', { revisionSuccess: true })");
  await expect(message(page)).toHaveText('Revision successful');
  await page.getByRole('button', { name: 'REVISI KEHADIRAN' }).click();
  await page.getByRole('button', { name: 'Kembali' }).last().click(); // without a revision nothing loads again
  await expect(page.getByText('37 catatan kehadiran')).toBeVisible();
  const late = page.waitForResponse(/kehadiran2/);
  release();
  await (await late).finished();
  // Gives the page time to draw the late answer; had it been taken, the count would have dropped
  // to 0.
  await page.waitForTimeout(200);
  await expect(page.getByText('37 catatan kehadiran')).toBeVisible();
  expect(requests).toBe(2);
});

test('reasons that could not be loaded are asked for again when they are wanted', async ({ page, sandbox }) => {
  sandbox.reply(`GET ${localApi}/revisiAbsenForm`, (c) => c.text('oops', 502));
  await openPage(page, 'AttendanceRevision');
  const field = page.getByRole('button', { name: 'Alasan Pilih' });
  await field.click();
  await expect(page.getByText('Alasan tidak ditemukan')).toBeVisible();
  await pressBack(page);
  sandbox.reply(`GET ${localApi}/revisiAbsenForm`, (_, next) => next());
  // Opening the field again is what repeats the failed request.
  await field.click();
  // Found in the middle of "Lupa absen", and without regard to case.
  await page.getByRole('searchbox', { name: 'Cari alasan...' }).fill('SEN');
  await page.getByRole('button', { name: 'Lupa absen' }).click();
  await expect(page.getByRole('button', { name: 'Alasan Lupa absen' })).toBeVisible();
});

test("the overtime report lands in the downloads under the employee's name", async ({ page, sandbox }) => {
  await openPage(page, 'Absensi');
  // The slash and the tab in the name cannot stay in a file name. Each becomes an underscore
  // below, while the plain blank is kept.
  await page.evaluate('app.setState(({ userData }) => ({ userData: { ...userData, nama: "Budi S/O\\tSantoso" } }))');
  const saved = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Unduh laporan lembur' }).click();
  await expect(page.getByRole('dialog', { name: 'Downloading...' })).toContainText('%');
  expect((await saved).suggestedFilename()).toBe('KW7-INDEX-12345_Budi S_O_Santoso-1772404200000.pdf');
  expect(sandbox.received.map(({ url }) => url)).toContain(
    'https://masterdata.tvo-vuk.alt/download-overtime/personal?nrp=12345',
  );
});

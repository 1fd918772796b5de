/*
 * Follows today's attendance card and the list of the last seven days through check-in, check-out,
 * midnight and failing servers. Time is set by hand with `page.clock`, so that working times can
 * be compared to the second. Where a state between request and answer matters, `heldBack` supplies
 * a handler that keeps the answer until `release` is called. The expected texts run together
 * without spaces because they join the contents of neighbouring elements.
 */
import type { Page } from '@playwright/test';
import { confirmAlert, expect, expectPage, heldBack, localApi, test } from '../journey.ts';

const attendance = `GET ${localApi}/kehadiran2`;

/** The group leader, who came in at 05:05. */
const leader = { nrp: '20871', isPublicNetwork: false };

const cardOf = (page: Page) => page.getByRole('region', { name: 'Kehadiran hari ini' });

/**
 * The times are `unknown` so that a test can also pass values a server should not send, such as an
 * array.
 */
const day = (tanggal: string, masuk: unknown, keluar: unknown) => ({ tanggal, kode: 'H', masuk, keluar });

test.describe('the check-in card', () => {
  test('counts the working time, and shows the clock once it is time to go home', async ({ page, open }) => {
    await open(leader);
    const card = cardOf(page);
    // The check-in at 05:05 and a clock at 05:30 give 00:25:00. At 17:41:07 the same sum gives
    // 12:36:07, and the time to go home is no longer the planned 17:00 but the running clock.
    await expect(card).toContainText('Local Network00:25:00Masuk05:05Pulang17:00Absen Keluar');
    await page.clock.setFixedTime(new Date('2026-03-02T17:41:07+07:00'));
    await expect(card).toContainText('12:36:07Masuk05:05Pulang17:41');
  });

  test('keeps the shift until the times of a check-out are there', async ({ page, open, sandbox }) => {
    await open(leader);
    // The first load must be through before the handler is replaced, or the held answer would
    // block the card from the start.
    await expect(cardOf(page)).toContainText('05:05');
    const { handler, release } = heldBack();
    sandbox.reply(attendance, handler);
    await page.getByRole('button', { name: 'Absen Keluar' }).click();
    await page.getByRole('button', { name: 'Confirm' }).click();
    // The state already says that the user is out while the new times are still held back. In this
    // gap the button has to show loading rather than a finished day without its times.
    await page.waitForFunction('app.getState().oprData.isCheckedIn === 0');
    await expect(page.getByRole('button', { name: 'Memuat' })).toBeDisabled();
    release();
    await expect(page.getByRole('button', { name: 'Kamu telah Absen' })).toBeDisabled();
    await expect(cardOf(page)).toContainText('00:25:00Masuk05:05Pulang05:30');
  });

  test('lets whoever is in check out, though the home data fail to load', async ({ page, open, sandbox }) => {
    const { handler, release } = heldBack();
    sandbox.reply(attendance, handler);
    sandbox.reply(`GET ${localApi}/homeScreen`, (c) => c.text('oops', 502));
    await open(leader);
    await confirmAlert(page, 'Error');
    await expect(page.getByRole('button', { name: 'Memuat' })).toBeDisabled(); // the days are still to come
    release();
    await page.getByRole('button', { name: 'Absen Keluar' }).click();
    await page.getByRole('button', { name: 'Confirm' }).click();
    // The home data still answer 502 after the check-out, so a second alert has to be confirmed.
    // The check-out counts nevertheless.
    await confirmAlert(page, 'Error');
    await expect(page.getByRole('button', { name: 'Kamu telah Absen' })).toBeDisabled();
  });

  // The card cuts the seconds off the check-in and check-out: 07:00:10 to 17:30:20 gives 10:30:00,
  // and 18:52:40 gives 01:08:00 at 20:00 and 07:08:00 at 02:00. After midnight the finished shift
  // yields to the new day, while the night shift counts on.
  for (const [shift, masuk, keluar, before, after] of [
    ['a shift that is over', '07:00:10', '17:30:20', '10:30:00Masuk07:00', 'Selasa, 3 Mar 2026Masuk08:00'],
    ['a night shift', '18:52:40', '-', '01:08:00Masuk18:52', '07:08:00Masuk18:52'],
  ] as const)
    test(`at midnight, without a connection, treats ${shift} as it should`, async ({ page, open, sandbox }) => {
      sandbox.reply(attendance, (c) => c.json({ attendance: [day('2026-03-02', masuk, keluar)] }));
      // A row without a check-out is not enough: the sandbox must also hold the user as checked in
      // for the shift to be still running.
      if (keluar === '-') sandbox.site.checkIn('12345');
      await page.clock.setFixedTime(new Date('2026-03-02T20:00:00+07:00'));
      await open({ nrp: '12345', isPublicNetwork: false });
      await expect(cardOf(page)).toContainText(before);
      // Set before the clock jumps, so whatever the card shows after midnight has to come from the
      // data it already holds.
      sandbox.reply(attendance, (c) => c.text('oops', 502));
      await page.clock.setFixedTime(new Date('2026-03-03T02:00:00+07:00'));
      await expect(cardOf(page)).toContainText(after);
    });

  test('needs the local network, except to change the activity of a unit', async ({ page, open, sandbox }) => {
    // Hides the outer constant of the same name on purpose of the address: without
    // `isPublicNetwork: false` the application asks the public host.
    const attendance = 'GET https://employee.tvo-vuk.alt/tarvo-employee-api/api/cico/kehadiran2';
    sandbox.reply(attendance, (c) => c.json({ attendance: [day('2026-03-02', '04:00', '05:00')] }));
    await open({ nrp: '18230' });
    await page.getByRole('button', { name: 'Kamu telah Absen' }).click();
    await expectPage(page, 'ChangeAct');
    // Emptying `oprData` takes the unit away from the user. The same button, pressable a moment
    // ago despite the finished shift, must then be disabled on the public network.
    await page.evaluate('navigation.goBack(); app.setState({ oprData: {} })');
    await expect(cardOf(page)).toContainText('Public Network');
    await expect(page.getByRole('button', { name: 'Kamu telah Absen' })).toBeDisabled();
  });
});

test.describe('the last attendance', () => {
  test('leads from a forgotten check-out to its revision', async ({ page, open }) => {
    await open(leader);
    await expect(page.getByRole('group', { name: /20\d\d$/ })).toHaveCount(7);
    // Here the seconds count, unlike on the card: 18:52:40 to 06:10:02 on the next day is
    // 11:17:22, hence 17 minutes and not the 18 that the bare minutes would give.
    await expect(page.getByRole('group', { name: "Jum'at, 27 Feb 2026" })).toContainText(
      '11 jam 17 menitMasuk18:52:40Pulang (+1 hari)06:10:02Status KehadiranHadir',
    );
    const forgotten = page.getByRole('group', { name: 'Sabtu, 28 Feb 2026' });
    await expect(forgotten).toContainText('Anda belum melakukan absen keluar');
    await forgotten.getByRole('link', { name: 'Revisi' }).click();
    await expect(page.getByRole('heading', { name: 'Revisi Kehadiran' })).toBeVisible();
    expect(await page.evaluate('navigation.getCurrentRoute().params')).toEqual({
      initialDate: '2026-02-28',
      initialTimeIn: '05:38:11',
    });
  });

  // The first list mixes a null, a day with unusable times and an entry whose date is a number;
  // the one real date must still appear. The second has a text in place of the list and must read
  // as empty.
  for (const [title, reply, text] of [
    ['days', { attendance: [null, day('2026-03-01', ['?'], null), { tanggal: 7 }] }, 'Minggu, 1 Mar 2026'],
    ['no list', { attendance: 'kosong' }, 'No attendance data available'],
  ] as const)
    test(`has one height, whether it loads or has ${title}`, async ({ page, open, sandbox }) => {
      const { handler, release } = heldBack((c) => c.json(reply));
      sandbox.reply(attendance, handler);
      await open(leader);
      const place = async (name: string) => (await page.getByRole('heading', { name }).boundingBox())?.y ?? Number.NaN;
      // Measures between two headings, so a shift of what lies above them does not matter. Fonts
      // have to be loaded first, because a late font changes the height of the text.
      const height = async () => {
        await expect(page.getByRole('heading', { name: 'Achievement' })).toBeVisible();
        await page.waitForFunction(() => document.fonts.status === 'loaded');
        return (await place('Achievement')) - (await place('Last 7 Attendance'));
      };
      const atFirst = await height();
      release();
      await expect(page.getByText(text)).toBeVisible();
      expect(await height()).toBe(atFirst);
    });
});

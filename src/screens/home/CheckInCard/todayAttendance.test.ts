/*
 * Checks how today's times are picked from the records, and how they read as a status and as a
 * time to go home. The cases are tables, and each row becomes a test of its own with its data in
 * the title.
 */
import { expect, test } from '@playwright/test';
import type { AttendanceRecord } from '@/services/attendance/records';
import { getPulangTime, getStatusText, getTodayAttendance } from './todayAttendance';

const day = (tanggal: string, masuk: string, keluar: string) => ({ tanggal, masuk, keluar }) as AttendanceRecord;

/**
 * Stands before the records of each case, so a lookup that simply took the first entry would fail.
 */
const tomorrow = day('2026-03-03', '-', '-');
/**
 * Both '-' and an empty text count as not recorded.
 */
const nothingYet = day('2026-03-02', '-', '');
const running = { masuk: '18:52', keluar: undefined };
const none = { masuk: undefined, keluar: undefined };

for (const [title, records, isCheckedIn, expected] of [
  ['a day shift', [day('2026-03-02', '07:02:45', '17:30:10')], false, { masuk: '07:02', keluar: '17:30' }],
  ['a night shift that runs on', [nothingYet, day('2026-03-01', '18:52:40', '-')], true, running],
  ['a night shift that has ended', [nothingYet, day('2026-03-01', '18:52:40', '06:10:02')], false, none],
  ['a check-out forgotten last night', [nothingYet, day('2026-03-01', '18:52:40', '-')], false, none],
  ['a check-out forgotten yesterday', [nothingYet, day('2026-03-01', '05:38:11', '-')], true, none],
  ['no record of today', [day('2026-03-01', '05:38:11', '17:36:05')], false, none],
] as const)
  test(`the times of ${title}`, () =>
    expect(getTodayAttendance([tomorrow, ...records], '2026-03-02', isCheckedIn)).toEqual(expected));

/**
 * Without a zone in the text the date is read as local time, so the results don't depend on where
 * the tests run.
 */
const at = (time: string) => new Date(`2026-03-02T${time}`);

// Once both times are there, `now` no longer counts: 18:52 to 06:10 is 5:08 before midnight and
// 6:10 after it, together 11:18:00. In the lagging case, 05:31 to 05:30:10 would come to 23:59:10,
// which is over 23 hours and so reads as zero.
for (const [attendance, isCheckedIn, now, text] of [
  [{ masuk: '07:00', keluar: '17:30' }, false, '18:00:00', '10:30:00'],
  [{ masuk: '18:52', keluar: '06:10' }, false, '06:11:00', '11:18:00'],
  [{ masuk: '07:02' }, true, '09:03:04', '02:01:04'],
  [{ masuk: '18:52' }, true, '02:00:00', '07:08:00'],
  [{ masuk: '05:31' }, true, '05:30:10', '00:00:00'], // the phone's clock lags
  [{}, true, '05:30:00', '00:00:00'],
  [{ masuk: '07:00' }, false, '09:00:00', 'Senin, 2 Mar 2026'],
] as const)
  test(`at ${now} ${JSON.stringify(attendance)} reads ${text}`, () =>
    expect(getStatusText(attendance, isCheckedIn, at(now))).toBe(text));

test('the time to go home is 17:00, then the clock, then the check-out', () => {
  expect(['16:59', '17:00', '17:01'].map((time) => getPulangTime({}, time))).toEqual(['17:00', '17:00', '17:01']);
  expect(getPulangTime({ keluar: '16:30' }, '17:01')).toBe('16:30');
});

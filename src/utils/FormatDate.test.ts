/*
 * Checks the three date formatters with server dates that have a time zone, have none, or are no
 * dates at all.
 */
import { expect, test } from '@playwright/test';
import { FormatDate, toTanggal, toUtcTanggal } from './FormatDate';
import { readDatesAsPhones } from './phoneDates';

readDatesAsPhones();

for (const [date, text] of [
  ['2025-03-07', '07 Mar 2025'],
  ['2025-03-07 23:30:00', '07 Mar 2025'],
  ['2025-03-06T17:00:00.000Z', '07 Mar 2025'], // midnight in Jakarta
  ['0000-00-00', ''],
  ['belum ada', ''],
  ['', ''],
  [null, ''],
] as const)
  test(`${date} reads "${text}"`, () => expect(FormatDate.textDate(date)).toBe(text));

// Lima is five hours behind: midnight of 7 March in universal time is still 19:00 on the 6th
// there.
test('a day stays the same day in every time zone', () => {
  const { TZ } = process.env;
  process.env.TZ = 'America/Lima';
  const text = FormatDate.textDate('2025-03-07');
  // Put back before the assertion, so that a failing one can't leave Lima to later tests.
  process.env.TZ = TZ;
  expect(text).toBe('07 Mar 2025');
});

// Here the day has no leading zero, and a text that is no date comes back unchanged.
for (const [date, text] of [
  ['2026-03-02', '2 Mar 2026'],
  ['2025-08-17 23:30:00', '17 Agu 2025'],
  ['2026-04-30T17:00:00.000Z', '1 Mei 2026'], // midnight in Jakarta
  ['belum ada', 'belum ada'],
  ['', ''],
] as const)
  test(`the date "${date}" reads "${text}"`, () => expect(toTanggal(date)).toBe(text));

test('a date fills its column', () => expect(toTanggal('2026-05-02', 2)).toBe('02 Mei 2026'));

// 2026-13-01 looks like a day, but has no such month, hence the empty text.
for (const [date, text] of [
  ['2025-08-04T23:30:00.000Z', '04 Agu 2025'], // already the 5th in Indonesia
  ['2025-08-05 00:30:00', '05 Agu 2025'],
  ['2025-05-07', '07 Mei 2025'],
  ['2026-13-01', ''],
  ['belum ada', ''],
  ['', ''],
] as const)
  test(`the date "${date}" reads "${text}" in universal time`, () => expect(toUtcTanggal(date)).toBe(text));

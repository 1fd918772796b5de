/*
 * Checks attendance times and days without a page. A table sends each pair of times through both
 * the plain difference and the worked time, and the day tests set dates around today against the
 * real clock.
 */
import { expect, test } from '@playwright/test';
import {
  calculateTimeDifference,
  formatDuration,
  formatTime,
  getWorkedSeconds,
  isFutureDate,
  isPastDate,
  isRecorded,
  isToday,
  toTime,
} from './attendanceTime';
import { _getTanggal } from './date';

// The third row parts the two results: 20:00 and 06:00 lie 14 hours apart, but the end is earlier
// on the clock, so a day is added to -14 hours and 10 remain. "pagi" gives NaN, which
// `secondsFrom` turns into 0.
for (const [masuk, keluar, difference, worked] of [
  ['07:00:00', '17:30:00', '10:30:00', '10:30:00'],
  ['07:00', '07:00:05', '00:00:05', '00:00:05'],
  ['20:00:00', '06:00:00', '14:00:00', '10:00:00'],
  ['06:00:00', '06:00:00', '00:00:00', '00:00:00'],
  ['pagi', '06:00:00', '00:00:00', '00:00:00'],
] as const)
  test(`from ${masuk} to ${keluar} it is ${worked}, on one clock ${difference}`, () => {
    expect(calculateTimeDifference(keluar, masuk)).toBe(difference);
    expect(calculateTimeDifference(masuk, keluar)).toBe(difference);
    expect(formatDuration(getWorkedSeconds(masuk, keluar))).toBe(worked);
  });

test('days are local, and today is neither past nor future', () => {
  const readings = [-1, 0, 1].map((daysAway) => {
    const date = new Date();
    // `setDate` rolls over the ends of months: day 0 is the last of the month before.
    date.setDate(date.getDate() + daysAway);
    const tanggal = _getTanggal(date);
    return [isPastDate(tanggal), isToday(tanggal), isFutureDate(tanggal)];
  });
  expect(readings).toEqual([
    [true, false, false],
    [false, true, false],
    [false, false, true],
  ]);
  // An empty day makes an invalid date, and comparing with one is false both ways.
  expect([isPastDate(''), isToday(''), isFutureDate('')]).toEqual([false, false, false]);
});

test('times read as in the attendance lists', () => {
  expect(formatTime('07:05:09')).toBe('07:05');
  expect(['7:05:30', '07:05', '-', null].map(toTime)).toEqual(['07:05', '07:05', '', '']);
  expect(['07:05', '-', '', undefined].map(isRecorded)).toEqual([true, false, false, false]);
});

/*
 * Checks how a day's times and total are worded and which colour its revision badge gets. Each
 * table row becomes a test of its own, built on a default record in which the row's fields are
 * replaced.
 */
import { expect, test } from '@playwright/test';
import type { AttendanceRecord } from '@/services/attendance/records';
import { describeDay, getRevisionBackgroundColor } from './attendanceDay';

const record = (change: Partial<AttendanceRecord>): AttendanceRecord => ({
  tanggal: '2026-03-01',
  kode: 'H',
  masuk: '-',
  keluar: '-',
  sp: '1',
  is_rev: '',
  rev_status: '',
  ...change,
});

// Seconds are cut, not rounded: 16:30:59 shows as 16:30. A shift from 20:00 to 06:00 runs past
// midnight and counts 10 hours.
for (const [masuk, keluar, timeIn, timeOut, total] of [
  ['07:00:00', '16:30:59', '07:00', '16:30', '09:30'],
  ['20:00:00', '06:00:00', '20:00', '06:00', '10:00'],
  ['05:38', '-', '05:38', '-', '00:00'],
  ['', '-', '-', '-', '00:00'],
] as const)
  test(`from "${masuk}" to "${keluar}" are ${total}`, () =>
    expect(describeDay(record({ masuk, keluar }))).toEqual({ timeIn, timeOut, total, roster: 'H' }));

// An approved state counts for nothing while is_rev is '' or '0'; a revision with an unlisted
// state turns grey.
for (const [is_rev, rev_status, color] of [
  ['', '1', 'transparent'],
  ['0', '1', 'transparent'],
  ['1', '0', '#eab308'],
  ['1', '1', '#61C153'],
  ['1', '2', '#f05252'],
  ['1', '', '#9ca3af'],
] as const)
  test(`the badge of revision "${is_rev}" in state "${rev_status}" is ${color}`, () =>
    expect(getRevisionBackgroundColor(record({ is_rev, rev_status }))).toBe(color));

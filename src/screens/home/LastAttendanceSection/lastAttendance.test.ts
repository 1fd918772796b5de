/*
 * Checks how attendance records turn into the rows of the last days. A table of single records
 * goes through `toLastAttendanceDay` with the whole expected row spelled out, so an added field
 * fails here too. The other tests pass lists to `toLastAttendance`, which compares with the
 * present day, so their dates are counted from today at run time.
 */
import { expect, test } from '@playwright/test';
import type { AttendanceRecord } from '@/services/attendance/records';
import { _getTanggal } from '@/utils/date';
import { toLastAttendance, toLastAttendanceDay } from './lastAttendance';

/**
 * Without a change this is a day with no times: '-' and '' both count as not recorded.
 */
const record = (change: Partial<AttendanceRecord>): AttendanceRecord => ({
  tanggal: '2026-03-01',
  kode: 'H',
  masuk: '-',
  keluar: '',
  sp: '1',
  is_rev: '0',
  rev_status: '',
  ...change,
});

// A row without flags expects both booleans to be false. 19:00 to 07:15 passes midnight: 5 hours
// before it and 7:15 after it make 12 jam 15 menit.
for (const [kode, masuk, keluar, total_hours, status_text, status_color, flags = ''] of [
  ['H', '07:00', '16:30:00', '9 jam 30 menit', 'Hadir', '#4CAF50'],
  ['L', '07:00:00', '16:59:45', '10 jam 0 menit', 'Terlambat', '#FF9800'],
  ['H', '19:00', '07:15', '12 jam 15 menit', 'Hadir', '#4CAF50', 'next day'],
  ['H', '07:00', '07:00', '0 jam 0 menit', 'Hadir', '#4CAF50'],
  ['DR', '05:38:11', '-', '-', 'Hadir', '#4CAF50', 'revision'],
  ['H', '', '17:00', '-', 'Hadir', '#4CAF50'],
  ['', '', '', '-', '-', '#9E9E9E'],
  ['OR', '-', '-', '-', 'Libur', '#9E9E9E'],
  ['A', '-', '-', '-', 'Alpha', '#F44336'],
  ['I', '-', '-', '-', 'Izin', '#2196F3'],
  ['C', '-', '-', '-', 'Cuti', '#9C27B0'],
] as const)
  test(`${kode || 'no code'} from ${masuk || 'nothing'} to ${keluar || 'nothing'}`, () =>
    expect(toLastAttendanceDay(record({ kode, masuk, keluar }))).toEqual({
      tanggal: '2026-03-01',
      kode,
      masuk: masuk || '-',
      keluar: keluar || '-',
      total_hours,
      status_text,
      status_color,
      needs_revision: flags === 'revision',
      is_next_day: flags === 'next day',
    }));

/**
 * `setDate` carries over the ends of months, so one day before the first is the last day of the
 * month before.
 */
const dayAway = (days: number) => {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return _getTanggal(date);
};

test('the first seven days before today are kept in their order', () => {
  // -5 stands before -4 on purpose: the list is cut and filtered, not sorted. Tomorrow, today and
  // the empty date drop out, and -8 and -9 come after the seventh.
  const records = [1, 0, -1, -2, -3, -5, -4, -6, -7, -8, -9].map((days) => record({ tanggal: dayAway(days) }));
  const days = toLastAttendance([record({ tanggal: '' }), ...records], false);
  expect(days.map(({ tanggal }) => tanggal)).toEqual([-1, -2, -3, -5, -4, -6, -7].map(dayAway));
});

test('a night shift that still runs needs no revision', () => {
  // 18 is past noon, so this counts as a night shift while the user is checked in.
  const lastNight = record({ tanggal: dayAway(-1), masuk: '18:52:40' });
  for (const isCheckedIn of [true, false])
    expect(toLastAttendance([lastNight], isCheckedIn)).toMatchObject([{ needs_revision: !isCheckedIn }]);
});

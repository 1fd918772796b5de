/*
 * Turns attendance records into rows that are ready to draw. `toLastAttendance` first looks for
 * the night shift that still runs, then keeps up to seven past days and passes each to
 * `toLastAttendanceDay`, which works out the status, the hours and the two marks. The running
 * shift is the one row that may lack a clock-out without needing a revision.
 */
import type { AttendanceRecord } from '@/services/attendance/records';
import { getWorkedSeconds, isNextDay, isPastDate, isRecorded } from '@/utils/attendanceTime';
import { _getTanggal } from '@/utils/date';
import { findNightShift } from '../nightShift';

export type LastAttendanceDay = Pick<AttendanceRecord, 'tanggal' | 'kode' | 'masuk' | 'keluar'> & {
  total_hours: string;
  status_text: string;
  status_color: string;
  needs_revision: boolean;
  is_next_day: boolean;
};

type Status = readonly [text: string, color: string];

const present: Status = ['Hadir', '#4CAF50'];

/**
 * 'H' is not listed, so it gets its status from the recorded times.
 */
const statuses = new Map<string, Status>([
  ['OR', ['Libur', '#9E9E9E']],
  ['L', ['Terlambat', '#FF9800']],
  ['A', ['Alpha', '#F44336']],
  ['I', ['Izin', '#2196F3']],
  ['C', ['Cuti', '#9C27B0']],
  ['DR', present],
]);

/** Rounded as a whole: 9 hours, 59 minutes and 45 seconds are 10 jam 0 menit. */
function toHours(seconds: number) {
  const minutes = Math.round(seconds / 60);
  return `${Math.floor(minutes / 60)} jam ${minutes % 60} menit`;
}

export function toLastAttendanceDay(record: AttendanceRecord, isRunning = false): LastAttendanceDay {
  const { tanggal, kode, masuk, keluar } = record;
  const hasMasuk = isRecorded(masuk);
  const hasKeluar = isRecorded(keluar);
  const hasBoth = hasMasuk && hasKeluar;
  // A known code wins over the times. With 'H', a single recorded time is enough for Hadir, and
  // none gives '-' in grey.
  const [status_text, status_color] = statuses.get(kode) ?? (hasMasuk || hasKeluar ? present : ['-', '#9E9E9E']);
  return {
    tanggal,
    kode,
    masuk: masuk || '-',
    keluar: keluar || '-',
    total_hours: hasBoth ? toHours(getWorkedSeconds(masuk, keluar)) : '-',
    status_text,
    status_color,
    needs_revision: hasMasuk && !hasKeluar && !isRunning,
    is_next_day: hasBoth && isNextDay(masuk, keluar),
  };
}

/** The records come newest first. */
export function toLastAttendance(records: AttendanceRecord[], isCheckedIn: boolean) {
  // This needs the full list: today's record can rule out a night shift, and the filter below
  // drops it. The filter keeps the same objects, so `===` finds the running one again.
  const running = findNightShift(records, _getTanggal(new Date()), isCheckedIn);
  return records
    .filter(({ tanggal }) => isPastDate(tanggal))
    .slice(0, 7)
    .map((record) => toLastAttendanceDay(record, record === running));
}

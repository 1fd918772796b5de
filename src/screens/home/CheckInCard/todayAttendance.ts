import type { AttendanceRecord } from '@/services/attendance/records';
import { formatDuration, formatTime, getWorkedSeconds, isRecorded } from '@/utils/attendanceTime';
import { _getTanggal, formatTanggal, getWaktu } from '@/utils/date';
import { findNightShift } from '../nightShift';

/** Times like 07:02, or none. */
export type TodayAttendance = { masuk?: string; keluar?: string };

const LONGEST_SHIFT = 23 * 60 * 60;

export function getTodayAttendance(records: AttendanceRecord[], today: string, isCheckedIn: boolean): TodayAttendance {
  const record = findNightShift(records, today, isCheckedIn) ?? records.find(({ tanggal }) => tanggal === today);
  const { masuk, keluar } = record ?? {};
  return {
    masuk: isRecorded(masuk) ? formatTime(masuk) : undefined,
    keluar: isRecorded(keluar) ? formatTime(keluar) : undefined,
  };
}

/** The working time of a shift that has begun, else the date. */
export function getStatusText({ masuk, keluar }: TodayAttendance, isCheckedIn: boolean, now: Date) {
  if (masuk && keluar) return formatDuration(getWorkedSeconds(masuk, keluar));
  if (!isCheckedIn) return formatTanggal(_getTanggal(now));
  const seconds = masuk ? getWorkedSeconds(masuk, `${getWaktu(now)}:${now.getSeconds()}`) : 0;
  // Whoever seems to have worked a whole day has just come in: the phone's clock lags behind the site's.
  return formatDuration(seconds > LONGEST_SHIFT ? 0 : seconds);
}

/** Shifts end at 17:00. From then on the clock runs until the check-out. */
export function getPulangTime({ keluar }: TodayAttendance, currentTime: string) {
  return keluar ?? (currentTime > '17:00' ? currentTime : '17:00');
}

import type { AttendanceRecord } from '@/services/attendance/records';
import { isRecorded } from '@/utils/attendanceTime';
import { dayBefore } from '@/utils/date';

/** Whether a shift of this day or of last night has begun and not ended. */
export function hasOpenShift(records: AttendanceRecord[], today: string) {
  const { masuk, keluar } = records.find(({ tanggal }) => tanggal === today) ?? {};
  return (isRecorded(masuk) && !isRecorded(keluar)) || findNightShift(records, today, true) !== undefined;
}

/**
 * The shift that began last night and still runs. It stands in the record of the day on which it began. What began in a
 * morning and is still open is a forgotten check-out.
 */
export function findNightShift(records: AttendanceRecord[], today: string, isCheckedIn: boolean) {
  const recordOf = (day: string) => records.find(({ tanggal }) => tanggal === day);
  if (!isCheckedIn || isRecorded(recordOf(today)?.masuk)) return undefined;
  const lastNight = recordOf(dayBefore(today));
  const { masuk, keluar } = lastNight ?? {};
  return isRecorded(masuk) && !isRecorded(keluar) && Number.parseInt(masuk, 10) >= 12 ? lastNight : undefined;
}

import { storage } from '@/platform/storage';
import { recordOf } from '@/utils/reply';
import { http } from './http';

/** One day of one employee, as the site sends it. */
export type AttendanceRecord = {
  tanggal: string;
  kode: string;
  masuk: string;
  keluar: string;
  sp: string;
  is_rev: string;
  rev_status: string;
};

/** The signed-in employee's days, newest first. It may hold days to come. */
export async function fetchAttendanceRecords() {
  const token = await storage.getItem('userToken');
  const { data } = await http.get(`/kehadiran2?token=${token}`);
  return recordOf(data).attendance;
}

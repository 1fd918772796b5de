import { storage } from '@/platform/storage';
import { listOf, type Reply, recordOf } from '@/utils/reply';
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

/** The signed-in employee's days as they come, newest first: `toAttendanceRecords` reads them. It may hold days to come. */
export async function fetchAttendanceRecords() {
  const token = await storage.getItem('userToken');
  if (!token) throw new Error('Silakan login kembali');
  const { data } = await http.get(`/kehadiran2?token=${token}`);
  return recordOf(data).attendance;
}

const toText = (value: unknown) => (['string', 'number'].includes(typeof value) ? String(value) : '');

const toRecord = ({ tanggal, kode, masuk, keluar, sp, is_rev, rev_status }: Reply): AttendanceRecord => ({
  tanggal: toText(tanggal),
  kode: toText(kode),
  masuk: toText(masuk),
  keluar: toText(keluar),
  sp: toText(sp),
  is_rev: toText(is_rev),
  rev_status: toText(rev_status),
});

/** Days with nothing but texts, "" for what is missing; a failure for what is no list. */
export const toAttendanceRecords = (attendance: unknown) => listOf(attendance).map(toRecord);

/*
 * The visits to the attendance pages.
 */
import type { Visit } from '../visit.ts';

/**
 * In "Checkin: 06:00" the first colon ends the field's name; the second belongs to the entry.
 */
export const attendancePages: Visit[] = [
  { route: 'Absensi', steps: 'Unduh laporan lembur' },
  {
    route: 'AttendanceRevision',
    steps: 'Checkin: 06:00 > Checkout: 18:00 > Alasan: Lupa absen > Penjelasan Alasan: Rusak > KIRIM',
  },
  { route: 'AttendanceRecordDetail' },
  {
    route: 'Absen',
    steps: 'Ajukan revisi > Tanggal Kehadiran: 2026-02-28 > Reason: Lupa absen > Remark: Rusak > Kirim',
    excused: { 'is blank': 'a table without rows shows its titles alone' },
  },
];

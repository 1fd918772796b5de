/*
 * Describes attendance corrections, the kind whose rows bring a reason of their own.
 */
import { textOf } from '@/utils/reply';
import { type BatchKind, wholeRow } from '../batch';

/**
 * "07:30:00" becomes "07:30".
 */
const toMinutes = (time: unknown) => textOf(time).slice(0, 5);

/** Attendance that employees want to have corrected. */
export const revision: BatchKind = {
  title: 'Persetujuan Revisi Absensi',
  list: '/waitingApproval',
  send: '/doApprovement',
  cells: [
    { title: 'Pemohon', flex: 1.6, text: ({ nama, posisi }) => [textOf(nama), textOf(posisi)] },
    { title: 'Tanggal', flex: 1.58, text: ({ tanggal }) => textOf(tanggal) },
    { title: 'Checkin', text: (row) => toMinutes(row.in) },
    { title: 'Checkout', flex: 1.23, text: (row) => toMinutes(row.out) },
  ],
  // "Alasan" follows the choice, not the row, so it empties on a rejection until a reason is
  // picked.
  details: ({ roster, reason }, choice) => [
    ['Roster :', textOf(roster)],
    ['Kategori', textOf(reason)],
    ['Alasan', textOf(choice.reason)],
  ],
  decisionLabel: 'Disetujui ',
  // Without this, `wholeRow` would overwrite the employee's remark with an empty one on approval.
  ownReason: ({ remark }) => remark,
  reasonLine: (reason) => `Alasan Reject : ${reason}`,
  reasons: [['Roster cuti/off'], ['Sakit/ijin/alpa', 'Tidak hadir'], ['Jam kerja tidak sesuai']],
  toDecision: wholeRow,
};

/*
 * Describes daily reports, whose single `time` text fills two cells: "07:00 s/d 11:30" gives
 * "07:00" and "11:30".
 */
import { textOf } from '@/utils/reply';
import type { BatchKind } from '../batch';

/** What mechanics have done on a day. */
export const dailyReport: BatchKind = {
  title: 'Persetujuan DAR',
  header: 'oldest',
  list: '/waitingApprovalDar',
  send: '/doApprovementDar',
  // Positions count from 0, so the first card starts with "1. ".
  who: ({ nama, posisi }, position) => [`${position + 1}. ${textOf(nama)}`, textOf(posisi)],
  cells: [
    { flex: 1.4, text: ({ activity_date }) => textOf(activity_date) },
    { isFramed: true, text: ({ time }) => textOf(time).slice(0, 5) },
    { isFramed: true, text: ({ time }) => textOf(time).slice(10, 21) }, // "07:00 s/d 11:30"
  ],
  details: ({ code_number, activity, durasi, keterangan }) => [
    ['Unit CN', textOf(code_number)],
    ['Activity', textOf(activity)],
    ['Durasi', textOf(durasi)],
    ['Keterangan', textOf(keterangan)],
  ],
  decisionLabel: 'Disetujui',
  reasons: [['Cuti/Off/Absensi SIA'], ['Activity tidak sesuai'], ['Jam kerja tidak sesuai']],
  forgetsReason: true,
  pickFirst: 'Pilih pesan terlebih dahulu',
  success: 'alert',
  // The answer goes up as `isApprove`, not `isReject`. `pesan` is empty unless the row is
  // rejected, since `choose` keeps no reason for this kind.
  toDecision: ({ id_dar }, { code, reason }, approver) => ({ id: id_dar, isApprove: code, pesan: reason, approver }),
};

/*
 * Describes leave requests, for which a second "Ya" clears the answer and so holds back the
 * sending until the row is answered again.
 */
import { FormatDate } from '@/utils/FormatDate';
import { textOf } from '@/utils/reply';
import { type BatchKind, reasonOf } from '../batch';

/** Weeks off, with the flight home. */
export const leave: BatchKind = {
  title: 'Persetujuan Cuti',
  list: '/waitingApprovalCuti',
  send: '/doApprovementCuti',
  who: ({ nrp, nama, jabatan }) => [`${textOf(nrp)} - ${textOf(nama)}`, textOf(jabatan)],
  cells: [
    { title: 'Berangkat', flex: 2, text: ({ tanggal_berangkat }) => FormatDate.textDate(textOf(tanggal_berangkat)) },
    { flex: 0.6, text: () => 's/d' },
    { title: 'Kembali', flex: 2, text: ({ tanggal_kembali }) => FormatDate.textDate(textOf(tanggal_kembali)) },
    { title: 'Durasi', flex: 1.4, text: ({ durasi }) => `${textOf(durasi)} hr` },
  ],
  // The captions are also the keys of these lines, so they must differ.
  details: ({ id, catatan }) => [
    ['ID Doc ', textOf(id)],
    ['Catatan ', textOf(catatan)],
  ],
  decisionLabel: 'Disetujui',
  approvalToggles: true,
  reasonLine: (reason) => reason,
  reasons: [['Belum ada pengganti'], ['Belum masuk waktu cuti'], ['Melampaui batas jumlah hari']],
  okLabel: 'OK',
  questionCloses: 'never',
  success: { duration: 1400 },
  leadsHome: true,
  // `isReject` carries the code, so an approval goes up as 1. Just a rejection adds a `remark`,
  // for example "Belum ada pengganti"; otherwise that key is absent.
  toDecision: ({ id, nrp }, choice, approver) => ({
    id,
    isReject: choice.code,
    nrp,
    pesan: 'Selamat Cuti',
    approver,
    ...reasonOf(choice),
  }),
};

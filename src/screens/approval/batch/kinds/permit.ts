/*
 * Describes permits, whose question closes on "Ok" and whose success shows 1000 ms after the
 * reply.
 */
import { FormatDate } from '@/utils/FormatDate';
import { textOf } from '@/utils/reply';
import { type BatchKind, reasonOf } from '../batch';

/** Days away from the site for a reason of one's own. */
export const permit: BatchKind = {
  title: 'Persetujuan Izin',
  header: 'bar',
  list: '/waitingApprovalIzin',
  send: '/doApprovementIzin',
  who: ({ nrp, nama, jabatan }) => [`${textOf(nrp)} - ${textOf(nama)}`, textOf(jabatan)],
  cells: [
    { title: 'Berangkat', flex: 2, text: ({ tgl_berangkat }) => FormatDate.textDate(textOf(tgl_berangkat)) },
    { title: 'Kembali', flex: 2, text: ({ tgl_kembali }) => FormatDate.textDate(textOf(tgl_kembali)) },
    { title: 'Jum Hari', flex: 1.4, text: ({ jml_hari }) => textOf(jml_hari) },
  ],
  // `note` is shown here and also goes up again as `pesan`.
  details: ({ jenis_izin, note }) => [
    ['Keperluan', textOf(jenis_izin)],
    ['Keterangan', textOf(note)],
  ],
  decisionLabel: 'Disetujui ',
  approvalToggles: true,
  // The caption is for the screen; the reason is sent without it.
  reasonLine: (reason) => `Alasan Reject : ${reason}`,
  reasons: [['Izin tidak sesuai'], ['Saldo habis'], ['Belum ada pengganti']],
  question: 'Anda akan mengirim persetujuan ini ?',
  okLabel: 'OK',
  questionCloses: 'at once',
  success: { delay: 1000 },
  // The applicant's `note` goes back as it came, whatever is decided; the reason of a rejection
  // travels beside it as `remark`.
  toDecision: ({ id, note }, choice, approver) => ({
    id,
    pesan: note,
    isReject: choice.code,
    approver,
    ...reasonOf(choice),
  }),
};

/*
 * Describes pre-use checks; the "Kerusakan" cell has no `text`, which makes `WaitingRow` call
 * `drawCell` for it.
 */
import { textOf } from '@/utils/reply';
import { type BatchKind, wholeRow } from '../batch';

/** What operators have found before they started a unit. The page adds the damage to the last cell. */
export const preUseCheck: BatchKind = {
  title: 'Persetujuan P2H',
  header: 'bar',
  list: '/waitingApprovalP2h',
  send: '/doApprovementP2h',
  cells: [
    {
      title: 'CN || Opt',
      flex: 1.85,
      icon: 'bulldozer',
      // As a pair, the unit's number stands beside the icon with the operator under it.
      text: ({ code_number, opt_nama }) => [textOf(code_number), textOf(opt_nama)],
    },
    { title: ' Status Opr', flex: 1.2, text: ({ opt_status }) => textOf(opt_status) },
    { title: 'Kode Bahaya', isFramed: true, text: ({ hazard_code }) => textOf(hazard_code) },
    { title: 'Kerusakan', flex: 1.3 },
  ],
  decisionLabel: 'PERSETUJUAN :',
  approveLabel: 'Setuju',
  approvalToggles: true,
  // Shows the stored text: a pick of "Unit Tidak Sesuai" reads "Alasan Reject : P2H Salah".
  reasonLine: (reason) => `Alasan Reject : ${reason}`,
  reasons: [['Stop Operasi'], ['Unit Tidak Sesuai', 'P2H Salah']],
  questionCloses: 'never',
  success: { duration: 1400 },
  leadsHome: true,
  toDecision: wholeRow,
};

/**
 * Holds the approvals in memory, each for one approver and of one kind, with `details` that differ
 * by kind. An approval is open as long as it has no `answer`; whoever sets one on an object in
 * `linkedApprovals` thereby takes it out of `linkedWaitingFor`.
 */
type Kind = 'penilaian' | 'SK' | 'rkb';

/** The approvals that superiors give on pages outside the application. */
export function linkedApprovalBook(date: (daysAway?: number) => string) {
  const linkedApprovals: {
    id: number;
    kind: Kind;
    approver: string;
    /** Whom it is about, or who asks. */
    nrp: string;
    details: Record<string, string | number>;
    answer?: string;
  }[] = [
    {
      id: 3301,
      kind: 'penilaian',
      approver: '20871',
      nrp: '18722',
      details: { date_start: date(-350), date_end: date(14), status_kontrak: 'PKWT 1' },
    },
    {
      id: 3302,
      kind: 'penilaian',
      approver: '17052',
      nrp: '52110',
      details: { date_start: date(-715), date_end: date(15), status_kontrak: 'PKWT 2' },
    },
    {
      id: 3303,
      kind: 'SK',
      approver: '20871',
      nrp: '19004',
      details: { tgl_efektif: date(30), keterangan: 'Promosi Operator Grader 1D' },
    },
    {
      id: 3304,
      kind: 'rkb',
      approver: '20871',
      nrp: '20455',
      details: { no_document: 'RKB/VUK/PRD/2026/0388', jumlah_item: 5, status: 'Menunggu persetujuan' },
    },
  ];
  return {
    linkedApprovals,
    // Without an approver nothing matches. For `20871` and `penilaian` it gives 3301 alone, as
    // 3303 and 3304 are of other kinds.
    linkedWaitingFor: (approver: string | undefined, kind: Kind) =>
      linkedApprovals.filter(
        (approval) => approval.approver === approver && approval.kind === kind && !approval.answer,
      ),
  };
}

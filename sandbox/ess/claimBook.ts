export type ClaimItem = { id: number; nama_pasien: string; jumlah: string };

/** A claim that has been sent. */
export type FiledClaim = { id: number; nrp: string; nama: string; status: string; total: string; created_date: string };

/** The receipts that wait in each employee's open claim, and the claims before it. */
export function claimBook(date: (daysAway: number) => string) {
  const openClaims = new Map<string, { id_claim: number; item: ClaimItem[] }>();
  const filedClaims: FiledClaim[] = [];
  const openClaimOf = (nrp: string) => {
    const claim = openClaims.get(nrp) ?? { id_claim: 88101 + openClaims.size, item: [] };
    openClaims.set(nrp, claim);
    return claim;
  };
  const file = (claim: Omit<FiledClaim, 'id'>) =>
    void filedClaims.unshift({ id: 87201 + filedClaims.length, ...claim });

  file({ nrp: '12345', nama: 'Rawat Jalan', status: 'Approved', total: '385000', created_date: date(-74) });
  file({ nrp: '12345', nama: 'Kacamata', status: 'Rejected', total: '1250000', created_date: date(-31) });
  file({ nrp: '12345', nama: 'Rawat Jalan', status: 'Waiting for HR', total: '212500,50', created_date: date(-3) });
  return { openClaimOf, filedClaims };
}

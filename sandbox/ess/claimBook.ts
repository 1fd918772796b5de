/**
 * Keeps medical claims in memory in two stages: one open claim per employee, which gathers
 * receipts, and a list of filed claims, newest first. Adding a receipt opens a claim if none is
 * waiting; finishing sums up its receipts, files it under the same id and removes it from the map.
 * The counters live in the closure, so each call of claimBook starts a separate book. At the end
 * the book is filled with a few examples.
 */
export type ClaimItem = { id: number; nama_pasien: string; jumlah: string; jenis?: string; receipt?: File };

/** A claim that has been sent. */
export type FiledClaim = { id: number; nrp: string; nama: string; status: string; total: string; created_date: string };

/** The receipts that wait in each employee's open claim, and the claims before it. */
export function claimBook(date: (daysAway: number) => string) {
  const openClaims = new Map<string, { id_claim: number; item: ClaimItem[] }>();
  const filedClaims: FiledClaim[] = [];
  let [claims, items] = [88100, 5200];
  const openClaimOf = (nrp: string) => {
    // Raised before use, so the first claim opened gets 88101. The claim is stored at once, and
    // callers who push into it change the stored object.
    const claim = openClaims.get(nrp) ?? { id_claim: ++claims, item: [] };
    openClaims.set(nrp, claim);
    return claim;
  };
  const addClaimItem = (nrp: string, item: Omit<ClaimItem, 'id'>) =>
    void openClaimOf(nrp).item.push({ id: ++items, ...item });
  // The default number serves the examples below, which get 87201 to 87203. Because unshift puts
  // each in front, they have to be filed from the oldest to the newest.
  const file = (claim: Omit<FiledClaim, 'id'>, id = 87201 + filedClaims.length) =>
    void filedClaims.unshift({ id, ...claim });

  /** The next receipt begins another claim. */
  function finishClaim(nrp: string) {
    const { id_claim, item } = openClaimOf(nrp);
    // A kind is named once however many receipts it has, and a receipt without a kind counts as
    // Rawat Jalan.
    const nama = [...new Set(item.map(({ jenis = 'Rawat Jalan' }) => jenis))].join(', ');
    const total = String(item.reduce((sum, { jumlah }) => sum + Number(jumlah), 0));
    file({ nrp, nama, status: 'Waiting for HR', total, created_date: date(0) }, id_claim);
    openClaims.delete(nrp);
  }

  file({ nrp: '12345', nama: 'Rawat Jalan', status: 'Approved', total: '385000', created_date: date(-74) });
  file({ nrp: '12345', nama: 'Kacamata', status: 'Rejected', total: '1250000', created_date: date(-31) });
  file({ nrp: '12345', nama: 'Rawat Jalan', status: 'Waiting for HR', total: '212500,50', created_date: date(-3) });
  addClaimItem('18230', { nama_pasien: 'Sri Wahyuni', jumlah: '325000', jenis: 'Rawat Jalan' });
  addClaimItem('18230', { nama_pasien: 'Agus Wijaya', jumlah: '1500000', jenis: 'Perawatan Gigi' });
  addClaimItem('18230', { nama_pasien: 'Agus Wijaya', jumlah: '87500', jenis: 'Rawat Jalan' });
  return { openClaims, openClaimOf, addClaimItem, finishClaim, filedClaims };
}

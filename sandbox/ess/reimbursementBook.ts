/*
 * Keeps expense claims in memory and draws up the list of those who can approve them. One function
 * files both the earlier claims at the start and new ones later, and it works out id, count, total
 * and time itself, so callers hand over only the contents. The returned array is the one that
 * filing adds to, so its readers see new claims at once, the latest filed first.
 */
import { type Person, people } from '../people.ts';

type Item = { itemName: string; amount: number; description?: string; date?: string; attachment?: File };

/**
 * The count and the total are computed from the items once, at filing. Code that changes the items
 * afterwards has to update both.
 */
export type Reimbursement = {
  id: string;
  nrp: string;
  fullName: string;
  status: string;
  title: string;
  totalReimbursement: number;
  itemCount: number;
  createdAt: string;
  items: Item[];
  approvalConfigIds: number[];
};

/**
 * What a caller hands in. The remaining fields are derived in file, and a missing status becomes
 * SUBMITTED.
 */
type Filed = Pick<Reimbursement, 'nrp' | 'fullName' | 'title' | 'items' | 'approvalConfigIds'> & { status?: string };

/**
 * Ordered from oldest to newest, because file puts each claim in front of those before it.
 */
const earlier: [daysAgo: number, title: string, status: string, items: [itemName: string, amount: number][]][] = [
  [64, 'Medical check up di luar site', 'PAID', [['Pemeriksaan laboratorium', 875_000]]],
  [
    38,
    'Perjalanan dinas ke Balikpapan',
    'ON_PROCESSED',
    [
      ['Hotel 2 malam', 1_240_000],
      ['Taksi bandara', 185_500],
    ],
  ],
  [21, 'Sertifikasi operator', 'APPROVED', [['Biaya ujian', 650_000]]],
  [12, 'Konsumsi rapat P5M', 'REJECTED', [['Nasi kotak', 432_000]]],
  [6, 'Sepatu safety pengganti', 'REVISION', [['Sepatu safety', 589_900]]],
  [
    2,
    'Transportasi mutasi site',
    'IN_REVIEW',
    [
      ['Tiket travel', 275_000],
      ['Bagasi tambahan', 90_000],
    ],
  ],
];

/**
 * Gives 0 for no items. The trip to Balikpapan comes to 1,240,000 + 185,500 = 1,425,500.
 */
const sumOf = (items: Item[]) => items.reduce((sum, { amount }) => sum + amount, 0);

/** What employees have paid for the company, and who decides whether they get it back. */
export function reimbursementBook(now: () => Date) {
  const reimbursements: Reimbursement[] = [];
  const file = ({ status = 'SUBMITTED', items, ...request }: Filed, daysAgo = 0) => {
    const createdAt = new Date(now().getTime() - daysAgo * 86_400_000).toISOString();
    // Taken from the length before the claim is added, so ids stay unique only while nothing is
    // removed. The six earlier claims get reimb-1 to reimb-6, and the next one is reimb-7.
    const id = `reimb-${reimbursements.length + 1}`;
    reimbursements.unshift({
      ...request,
      id,
      status,
      items,
      itemCount: items.length,
      totalReimbursement: sumOf(items),
      createdAt,
    });
  };
  for (const [daysAgo, title, status, items] of earlier)
    file(
      {
        nrp: '12345',
        fullName: 'Budi Santoso',
        title,
        status,
        items: items.map(([itemName, amount]) => ({ itemName, amount })),
        approvalConfigIds: [1],
      },
      daysAgo,
    );

  const toApprover = ({ nama, posisi, email }: Person, place: number) => ({
    id: place + 1,
    approverName: nama,
    approverPosition: posisi,
    approverEmail: email,
  });
  // Filtering comes before numbering, so the ids run from 1 without gaps. The finance entry added
  // next takes the following id: after four people it is 5.
  const reimbursementApprovers = people.filter(({ level }) => ['GL', 'SH'].includes(level)).map(toApprover);
  reimbursementApprovers.push({
    id: reimbursementApprovers.length + 1,
    approverName: 'Finance VUK',
    approverPosition: '',
    approverEmail: 'finance.vuk@tarvo.example',
  });
  return { reimbursements, fileReimbursement: file, reimbursementApprovers };
}

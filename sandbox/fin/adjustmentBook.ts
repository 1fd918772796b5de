/** How an account's amount was changed. All of it comes as text. */
export type Adjustment = Record<
  | 'company'
  | 'site'
  | 'division'
  | 'chartAccount'
  | 'period'
  | 'accountName'
  | 'originalAmount'
  | 'adjustment'
  | 'userId'
  | 'costCenter'
  | 'dateInput'
  | 'ref'
  | 'userNrp',
  string
> & { id: number };

/**
 * The columns are days ago, account, account name, original amount, change, cost center and
 * division, in the order in which the loop below unpacks them. The oldest row comes first, as each
 * one is put in front of the last.
 */
const PAST = [
  [6, '510200', 'Biaya Bahan Bakar', '1250000000', '-37500000', 'CC-4100', 'Operation'],
  [3, '520110', 'Biaya Perawatan Alat', '684200000', '12750000', 'CC-4200', 'Plant'],
  [1, '610300', 'Biaya Katering', '96400000', '-1850000', 'CC-7100', 'HCGS'],
  [0, '510410', 'Biaya Sewa Alat', '412000000', '8400000', 'CC-4100', 'Operation'],
] as const;

/** The adjustments of all sites, the newest first. */
export function adjustmentBook(date: (daysAway?: number) => string) {
  const adjustments: Adjustment[] = [];
  // Ids follow from the length before adding: the four rows above get 3301 to 3304, and the next
  // adjustment 3305. This holds while none is removed.
  const addAdjustment = (adjustment: Omit<Adjustment, 'id'>) =>
    void adjustments.unshift({ id: 3301 + adjustments.length, ...adjustment });

  // The period is the first day of the month of the entry: 2025-03-14 gives 2025-03-01.
  for (const [daysAgo, chartAccount, accountName, originalAmount, adjustment, costCenter, division] of PAST)
    addAdjustment({
      company: 'PT Tarvo Mitra Karya',
      site: 'VUK',
      division,
      chartAccount,
      period: `${date(-daysAgo).slice(0, 7)}-01`,
      accountName,
      originalAmount,
      adjustment,
      userId: '7052',
      costCenter,
      dateInput: date(-daysAgo),
      ref: `ADJ-${chartAccount}`,
      userNrp: '30412',
    });
  return { adjustments, addAdjustment };
}

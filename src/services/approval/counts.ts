import { path } from '@/utils/path';
import { recordOf } from '@/utils/reply';
import { http } from '../http';

/** The kinds of approval that the site's own server counts, with its keys. */
const siteKeys = {
  absen: 'rabs',
  p2h: 'p2h',
  nilai: 'penilaian',
  cuti: 'cuti',
  izin: 'izin',
  hazard: 'hazard',
  dar: 'dar',
  sk: 'SK',
  rkb: 'rkb',
} as const;

/** How many items of each kind wait for the employee's decision. */
export type ApprovalCounts = Record<keyof typeof siteKeys | 'rkbApproval' | 'tar', number>;

export async function fetchOutstandingApprovals(nrp: string) {
  const { data } = await http.get(path`/outstandingApproval/${nrp}`);
  const reply = recordOf(data);
  const counts = Object.entries(siteKeys).map(([kind, key]) => [kind, Number(reply[key]) || 0]);
  return Object.fromEntries(counts) as Record<keyof typeof siteKeys, number>;
}

import { getApiEndpoints } from '@/config/api';
import { siteHost } from '@/config/site';
import { path } from '@/utils/path';
import { isRecord, recordOf } from '@/utils/reply';
import { http, plainHttp } from './http';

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

/** A technical analysis report that waits for its group leader's or section head's decision. */
export type TarListItem = {
  id: string | number;
  tarNumber: string;
  codeNumber: string;
  model: string;
  statusProblem: string;
  mechanic: string;
  created_by: string;
};

function toList(reply: unknown) {
  const { data } = recordOf(reply);
  return Array.isArray(data) ? data.filter(isRecord) : [];
}

/** The goods requests that wait at the service which decides them item by item. Not every network reaches it. */
export async function fetchRkbApprovals(publicName: string, nrp: string) {
  const url = getApiEndpoints([]).APPROVALS.GET_RKB_APPROVAL(publicName, nrp);
  const { data } = await plainHttp.get(url, { timeout: 10_000 });
  return toList(data);
}

export async function fetchTarList(publicName: string, token: string, isGroupLeader: boolean) {
  const url = `${siteHost('technicalReports', publicName)}/reports/${isGroupLeader ? 'gl' : 'sh'}/lists`;
  const { data } = await http.get(url, { headers: { Authorization: `Bearer ${token}` } });
  return toList(data) as TarListItem[];
}

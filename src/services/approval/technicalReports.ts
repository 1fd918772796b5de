import { siteHost } from '@/config/site';
import { http } from '../http';
import { toRows } from './rows';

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

export async function fetchTarList(publicName: string, token: string, isGroupLeader: boolean) {
  const url = `${siteHost('technicalReports', publicName)}/reports/${isGroupLeader ? 'gl' : 'sh'}/lists`;
  const { data } = await http.get(url, { headers: { Authorization: `Bearer ${token}` } });
  return toRows(data) as TarListItem[];
}

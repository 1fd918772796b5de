import { decodeJWTPayload } from '@/utils/jwt';
import { rowsOf } from '@/utils/reply';
import { openReports } from '../fin/technicalReports';
import { http } from '../http';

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

export type TarDecision = { id: TarListItem['id']; status: 'POSTPONED' | 'YES' | 'NO' };

/** Where the reports of whoever is signed in lie: group leaders have a side of their own, everybody else has the other. */
async function findSide(publicName: string) {
  const { host, token, headers } = await openReports(publicName);
  const side = decodeJWTPayload(token).level === 'GL' ? 'gl' : 'sh';
  return { url: `${host}/reports/${side}`, headers };
}

export async function fetchTarList(publicName: string) {
  const { url, headers } = await findSide(publicName);
  const { data } = await http.get(`${url}/lists`, { headers });
  return rowsOf(data) as TarListItem[];
}

/** Gives the service's reply. */
export async function decideTars(publicName: string, decisions: { taReports: TarDecision[] }): Promise<unknown> {
  const { url, headers } = await findSide(publicName);
  const { data } = await http.patch(`${url}/bulk`, decisions, { headers });
  return data;
}

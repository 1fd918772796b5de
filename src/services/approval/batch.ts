import { path } from '@/utils/path';
import { listOf, messageOf, type Reply, recordOf } from '@/utils/reply';
import { http } from '../http';

/** What waits for the employee's decision. Some lists are the whole reply, the others its `data`. */
export async function fetchWaiting(list: string, nrp: string) {
  const { data } = await http.get(list + path`/${nrp}`);
  return listOf(Array.isArray(data) ? data : recordOf(data).data);
}

/** Sends what has been decided on every row, and gives what the site says to it. */
export async function sendDecisions(to: string, decisions: Reply[]) {
  const { data } = await http.post(to, { apprdata: JSON.stringify(decisions) });
  return messageOf(data);
}

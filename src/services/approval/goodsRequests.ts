import { getApiEndpoints } from '@/config/api';
import { plainHttp } from '../http';
import { toRows } from './rows';

/** The goods requests that wait at the service which decides them item by item. Not every network reaches it. */
export async function fetchRkbApprovals(publicName: string, nrp: string) {
  const url = getApiEndpoints([]).APPROVALS.GET_RKB_APPROVAL(publicName, nrp);
  const { data } = await plainHttp.get(url, { timeout: 10_000 });
  return toRows(data);
}

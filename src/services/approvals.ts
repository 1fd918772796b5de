import { path } from '@/utils/path';
import { recordOf } from '@/utils/reply';
import { http } from './http';

/** How many items of each kind wait for the employee's decision, by the site's own keys. */
export async function fetchOutstandingApprovals(nrp: string) {
  const { data } = await http.get(path`/outstandingApproval/${nrp}`);
  return recordOf(data);
}

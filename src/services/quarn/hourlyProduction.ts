import { path } from '@/utils/path';
import { listOf, recordOf } from '@/utils/reply';
import { http } from '../http';

/** What an operator has produced in each hour of a day, beside the plan. */
export async function getHourlyProd(date: string, nrp: string) {
  const { data } = await http.get(path`/prodByHourly/${date}/${nrp}`);
  return listOf(recordOf(data).data);
}

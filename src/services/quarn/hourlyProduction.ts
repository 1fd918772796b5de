import { path } from '@/utils/path';
import { numbersOf, type Reply, recordOf, recordsOf, textsOf } from '@/utils/reply';
import { http } from '../http';

export type HourlyProdRow = ReturnType<typeof toRow>;

const toRow = (hour: Reply) => ({ ...textsOf(hour, ['time']), ...numbersOf(hour, ['plan', 'prod']) });

/** What an operator has produced in each hour of a day, beside the plan. A day without any may come without a list. */
export async function getHourlyProd(date: string, nrp: string) {
  const reply = await http.get(path`/prodByHourly/${date}/${nrp}`);
  const { data } = recordOf(reply.data);
  return recordsOf(data).map(toRow);
}

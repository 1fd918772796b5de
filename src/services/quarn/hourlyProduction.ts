import { path } from '@/utils/path';
import { listOf, numbersOf, type Reply, recordOf, recordsOf, textsOf } from '@/utils/reply';
import { http } from '../http';

export type HourlyProdRow = ReturnType<typeof toRow>;

const toRow = (hour: Reply) => ({ ...textsOf(hour, ['time']), ...numbersOf(hour, ['plan', 'prod']) });

async function ask(date: string, nrp: string) {
  const { data } = await http.get(path`/prodByHourly/${date}/${nrp}`);
  return recordOf(data);
}

/** What an operator has produced in each hour of a day, beside the plan. A day without any may come without a list. */
export async function getHourlyProd(date: string, nrp: string) {
  const { data } = await ask(date, nrp);
  return recordsOf(data).map(toRow);
}

export type ProductionRow = { time: string; prod: number; model?: string };

/** The same hours as the site sends them, with what it says of them. Here a missing list is a failure. */
export async function fetchProductionRows(date: string, nrp: string) {
  const { data, message } = await ask(date, nrp);
  return { rows: listOf(data) as ProductionRow[], message: String(message ?? '') };
}

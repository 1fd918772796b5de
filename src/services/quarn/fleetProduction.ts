import { listOf, numbersOf, type Reply, textOf, textsOf } from '@/utils/reply';
import { http } from '../http';

export type FleetShiftProduction = ReturnType<typeof toShift>;
export type LoaderHourlyProduction = ReturnType<typeof toLoader>;

const toShift = (shift: Reply) => ({
  ...numbersOf(shift, ['planProduksi']),
  data: listOf(shift.data ?? []).map((hour) => ({ ...textsOf(hour, ['label']), ...numbersOf(hour, ['actual']) })),
});

const toLoader = ({ cn, model, data }: Reply) => ({
  cn: textOf(cn),
  /** Not known of every excavator. */
  model: typeof model === 'string' ? model : undefined,
  data: listOf(data ?? []).map((hour) => ({ ...textsOf(hour, ['time']), ...numbersOf(hour, ['prod']) })),
});

/** What the whole fleet has produced in each hour of a shift. Only the first element counts; without a report there is none. */
export async function fetchFleetProduction(date: string, shift: '1' | '2') {
  const { data } = await http.get('/prodAllFleetHourly', { params: { date, shift } });
  return listOf(data).map(toShift);
}

/** What each excavator has produced in each hour of a day. */
export async function fetchLoaderProduction(tanggal: string) {
  const { data } = await http.get('/prodByHourly', { params: { tanggal, shift: 'ALL', type: 'EXCA' } });
  return listOf(data).map(toLoader);
}

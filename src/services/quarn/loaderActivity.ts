import { http } from '@/services/http';
import { path } from '@/utils/path';
import { listOf, messageOf, type Reply, recordOf, textsOf } from '@/utils/reply';

/** An excavator with the code of its activity on one day, which is "" while it has none. */
export type LoaderUnit = ReturnType<typeof toUnit>;

const toUnit = (unit: Reply) => textsOf(unit, ['model', 'cn', 'abc_id', 'abc_activity', 'abc_activity_sub']);

export async function fetchLoaderUnits(tanggal: string) {
  const { data } = await http.get(path`/unitDaily?tanggal=${tanggal}&abc=all&model=all`);
  return listOf(recordOf(data).units).map(toUnit);
}

/** Gives what the site says to the change. `abc` is the code of the new activity. */
export async function updateLoaderActivity(tanggal: string, cn: string, abc: string) {
  const { data } = await http.put('/unitDaily', { tanggal, cn, abc });
  return messageOf(data);
}

import { path } from '@/utils/path';
import { recordOf, recordsOf } from '@/utils/reply';
import { http } from '../http';

export type P2hDamageDetail = Awaited<ReturnType<typeof fetchDamage>>;

/** What a pre-use check has found to be damaged. */
export async function fetchDamage(id: unknown) {
  const { data } = await http.get(path`/apprP2hDetail?id=${String(id)}`);
  const { item_damage, ...check } = recordOf(data);
  return { ...check, item_damage: recordsOf(item_damage) };
}

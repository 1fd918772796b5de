import { readToken } from '@/services/auth/session';
import { http } from '@/services/http';
import { path } from '@/utils/path';
import { listOf, type Reply, recordOf, textOf, textsOf } from '@/utils/reply';

/** A unit that can be operated, with all that the site tells of it. */
export type AvailableUnit = Reply & { code_number: string };

export async function fetchAvailableUnits(): Promise<AvailableUnit[]> {
  const { data } = await http.get(path`/unitAvailable?token=${await readToken()}`);
  const units = listOf(recordOf(data).unitAvailable);
  return units.map((unit) => ({ ...unit, code_number: textOf(unit.code_number) }));
}

/** Where each unit of the site is parked. */
export async function fetchParkedUnits() {
  const { data } = await http.get('/parkingListUnit');
  return listOf(data).map((unit) => textsOf(unit, ['cn', 'parking']));
}

/** Where the last operator has left a unit; "" when the site doesn't know. */
export async function fetchLastParking(unit: string) {
  const { data } = await http.post('/parkingLastLocation', { unit });
  return textOf(recordOf(data).last_location);
}

/** The last reading of a unit's meter, as the site sends it: nothing when there is none. */
export async function fetchLastHm(cn: string) {
  const { data } = await http.get(path`/lastHm?cn=${cn}`);
  return recordOf(data).last_hm;
}

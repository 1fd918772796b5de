import { path } from '@/utils/path';
import { listOf, recordOf } from '@/utils/reply';
import { readToken } from './auth/session';
import { http } from './http';

type HmStop = { nrp: string; unit: string | null; hm: string; lokasi: string };

/** Tells the chosen site at which reading a unit has stopped, and where it is parked. */
export async function submitHmStop({ nrp, unit, hm, lokasi }: HmStop) {
  await http.put('/hmStop', { nrp, unit, hm, lokasi });
}

/** The hour-meter records of the signed-in employee. */
export async function fetchHourMeters() {
  const { data } = await http.get(path`/hm2?token=${await readToken()}`);
  return listOf(recordOf(data).hm);
}

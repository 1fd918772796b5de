import { readToken } from '@/services/auth/session';
import { http } from '@/services/http';
import { path } from '@/utils/path';
import { isRecord, recordOf } from '@/utils/reply';

/** One operation of a unit as the site sends it, with its day, its readings, and the path of its pre-use check. */
export type OperatingHoursRow = Partial<Record<'tanggal' | 'unit' | 'hm_start' | 'hm_stop' | 'url', unknown>>;

/** The hour-meter records of the signed-in employee; null when the site has no list of them. */
export async function fetchHourMeters(): Promise<OperatingHoursRow[] | null> {
  const { data } = await http.get(path`/hm2?token=${await readToken()}`);
  const { hm } = recordOf(data);
  return Array.isArray(hm) ? hm.filter(isRecord) : null;
}

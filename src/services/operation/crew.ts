import { http } from '@/services/http';
import { listOf, type Reply, textOf } from '@/utils/reply';

/** A shift, with all that the site tells of it. */
export type RosterRecord = Reply & { roster: string };

export async function fetchRosters(): Promise<RosterRecord[]> {
  const { data } = await http.get('/roster');
  return listOf(data).map((record) => ({ ...record, roster: textOf(record.roster) }));
}

import { http } from '@/services/http';
import { path } from '@/utils/path';
import { listOf, type Reply, recordOf, textOf } from '@/utils/reply';

/** A shift, with all that the site tells of it. */
export type RosterRecord = Reply & { roster: string };

export async function fetchRosters(): Promise<RosterRecord[]> {
  const { data } = await http.get('/roster');
  return listOf(data).map((record) => ({ ...record, roster: textOf(record.roster) }));
}

/** Somebody who works at the site. */
export type ManpowerRecord = Reply & { nama: string; nrp: string; posisi: string };

/** Who can be named in a form. `menu` is the form's own path at the site. */
export async function fetchManpower(menu: string, nrp: string): Promise<ManpowerRecord[]> {
  const { data } = await http.get(path`/${menu}/${nrp}`);
  return listOf(recordOf(data).nama).map((person) => ({
    ...person,
    nama: textOf(person.nama),
    nrp: textOf(person.nrp),
    posisi: textOf(person.posisi),
  }));
}

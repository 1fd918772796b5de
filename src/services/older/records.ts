import { path } from '@/utils/path';
import { listOf, type Reply, recordOf, textOf } from '@/utils/reply';
import { http } from '../http';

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

/** The units that an employee may check in with. */
export async function fetchOwnUnits(nrp: string): Promise<Reply[]> {
  const { data } = await http.get(path`/unit/${nrp}`);
  return listOf(data);
}

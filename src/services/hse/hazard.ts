/*
 * Loads the choices of the hazard form, looks up the people of one department and posts the filled
 * form as multipart.
 */
import { path } from '@/utils/path';
import { INCOMPLETE, messageOf, recordOf, textOf } from '@/utils/reply';
import { type ServerOption, toServerOptions } from '@/utils/serverOption';
import { http } from '../http';
import { asMultipart, toMultipart } from '../multipart';

/** Departments come as bare names. */
function toDepartments(names: unknown): ServerOption[] {
  // An empty list passes, but anything other than a list makes the whole form fail to load.
  if (!Array.isArray(names)) throw new Error(INCOMPLETE);
  // The position serves as id: ["A", "B"] gives ids 0 and 1, which hold only within this reply,
  // while `code` keeps the name as sent.
  return names.map((name, id) => ({ id, code: name, name: textOf(name), record: {} }));
}

export async function fetchHazardForm() {
  const { kta, lokasi, dept } = recordOf((await http.get('/hazardForm')).data);
  return {
    kta: toServerOptions(kta, 'id', 'kta'),
    lokasi: toServerOptions(lokasi, 'id', 'lokasi'),
    dept: toDepartments(dept),
  };
}

/** Who can be put in charge of a hazard. */
export async function fetchPeopleOf(dept: string) {
  const { data } = await http.get(path`/namaByDept/${dept}`);
  return toServerOptions(data, 'nrp', 'nama');
}

/** Gives what the site says to it. */
export async function submitHazard(parts: Record<string, unknown>) {
  const { data } = await http.post('/hazard', await toMultipart(parts), asMultipart);
  return messageOf(data);
}

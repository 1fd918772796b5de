import { http } from '@/services/http';
import { path } from '@/utils/path';
import { listOf, messageOf, type Reply, recordOf, textOf } from '@/utils/reply';

/** Who approves a check. */
export type GroupLeader = { nama: string; nrp: unknown };

/** The check that a unit asks for before it is used. */
export type P2hForm = {
  /** The server's rows, in the order in which they are asked. */
  itemCheck: Reply[];
  gl: GroupLeader[];
  doc: unknown;
  unitType: unknown;
};

type P2hSubmission = {
  id_hm: unknown;
  shift: 'D';
  type: unknown;
  nrp: string;
  cn: string;
  doc: unknown;
  remark: string;
  opr_status?: string;
  hazard?: string;
  gl: unknown;
  /** All answers as one JSON text. */
  response: string;
};

const fetchForm = async (cn: string, nrp: string) => recordOf((await http.get(path`/p2hForm/${cn}/${nrp}`)).data);

const toGroupLeaders = (list: unknown): GroupLeader[] =>
  listOf(list).map(({ nama, nrp }) => ({ nama: textOf(nama), nrp }));

/** Those who may approve a unit's check. */
export const fetchGroupLeaders = async (cn: string, nrp: string) => toGroupLeaders((await fetchForm(cn, nrp)).gl);

export async function fetchP2hForm(cn: string, nrp: string): Promise<P2hForm> {
  const { item_check, form_data, gl } = await fetchForm(cn, nrp);
  const { doc, unit_type } = recordOf(form_data);
  return { itemCheck: listOf(item_check), gl: toGroupLeaders(Array.isArray(gl) ? gl : []), doc, unitType: unit_type };
}

/** Gives what the site says to the check. */
export async function submitP2h(check: P2hSubmission) {
  const { data } = await http.post('/p2h', check);
  return messageOf(data);
}

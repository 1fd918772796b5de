import { path } from '@/utils/path';
import { listOf, messageOf, type Reply, recordOf, recordsOf, textsOf } from '@/utils/reply';
import { http } from '../http';

/** Whom the site is about to induct. It gets the first three back as it has sent them. */
export type Inductee = Record<'nrp' | 'nama' | 'posisi' | 'induksi_terakhir', unknown>;

/** The fields in the order in which the site takes them. */
export type InduksiSubmission = {
  p_nrp: unknown;
  p_nama: unknown;
  p_posisi: unknown;
  p_tgl_induksi: string;
  p_note: string | null;
  p_tkn_darah: string;
  p_nadi: string;
  p_sh_tubuh: string;
  p_pernafasan: string | null;
  p_saturasi: string;
  p_screening: 0 | 1;
  p_she: string;
  p_m_she: string;
  p_hcga: string;
  p_m_hcga: string;
  p_dept: string;
  p_m_dept: string;
};

export async function fetchInductee(user: string): Promise<Inductee> {
  const { data } = await http.get(path`/induksiForm/${user}`);
  const { nrp, nama, posisi, tanggal_induksi_terakhir } = recordOf(listOf(recordOf(data).personal)[0]);
  return { nrp, nama, posisi, induksi_terakhir: tanggal_induksi_terakhir };
}

/** Gives what the site says to it, if anything: it has arrived in any case. */
export async function submitInduction(induction: InduksiSubmission) {
  const { data } = await http.post('/induksi', induction);
  return messageOf(data);
}

export type InduksiHistoryRow = ReturnType<typeof toHistoryRow>;

const toHistoryRow = (induction: Reply) => textsOf(induction, ['id_stin', 'tgl_induksi']);

// `baseURL` is the API of the chosen site on the internet.

export async function fetchInductions(nrp: string, baseURL: string) {
  const { data } = await http.get(path`/induksiHistory/${nrp}`, { baseURL });
  const inductions = recordsOf(data); // the site has other ways to say that there are none
  return inductions.map(toHistoryRow);
}

/** One induction in three groups: who, in which health, and the leave behind it. */
export async function fetchInductionDetail(id: string, baseURL: string): Promise<Reply> {
  const { data } = await http.get(path`/induksiDetail?id=${id}`, { baseURL });
  return recordOf(data);
}

import { http } from '@/services/http';
import { asMultipart, toMultipart } from '@/services/multipart';
import { path } from '@/utils/path';
import { recordOf } from '@/utils/reply';

type Option = { value: string | number; text: string };
type Sleep = { durasi_tidur: string; tanggal: string };

/** The form as the site sends it. Any part may be missing. */
export type FtwFormData = Partial<{
  dialog: { question: string }[];
  lokasi: { id: string | number; lokasi: string }[];
  opsi_jam: Option[];
  kesehatan: Option[];
  obat: Option[];
  jenis_obat: { text: string }[];
  h_min_dua: Sleep;
  h_min_satu: Sleep;
  pesan3: string;
}>;

export async function fetchFitToWorkForm(nrp: string): Promise<FtwFormData> {
  const { data } = await http.get(path`/ftwFormV4/${nrp}`);
  return recordOf(data);
}

/** The parts of a statement, in the order in which the site takes them. */
export type FtwStatement = [part: string, text: string][];

export async function submitFitToWork(statement: FtwStatement) {
  await http.post('/ftwV4', await toMultipart(statement), asMultipart);
}

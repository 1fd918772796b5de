import { http } from '@/services/http';
import { path } from '@/utils/path';
import { messageOf, recordOf } from '@/utils/reply';
import { toServerOptions } from '@/utils/serverOption';
import { type ClockRequest, toClockReply } from './clock';

export async function fetchFtwForm(nrp: string) {
  const { data } = await http.get(path`/ftwForm/${nrp}`);
  const { lokasi, opsi_jam, kesehatan, obat } = recordOf(data);
  return {
    lokasiOptions: toServerOptions(lokasi, 'id', 'lokasi'),
    jamOptions: toServerOptions(opsi_jam, 'value', 'text'),
    sehatOptions: toServerOptions(kesehatan, 'value', 'text'),
    obatOptions: toServerOptions(obat, 'value', 'text'),
  };
}

/** The kinds of medicine are bare texts: each is its own code. */
export async function fetchJenisObat() {
  const { data } = await http.get('/jenisObat/1');
  const { list_obat } = recordOf(data);
  const kinds = Array.isArray(list_obat) ? list_obat.map((text) => ({ text })) : list_obat;
  return toServerOptions(kinds, 'text', 'text');
}

type Statement = {
  nrp: string;
  lokasi_id: unknown;
  kondisi: unknown;
  obat: unknown;
  jam_istirahat: unknown;
  /** Left out while there is none. */
  jenis_obat: unknown;
  jenis_obat_input_text: string;
};

/** Gives what the site says to the employee. */
export async function submitOlderFitToWork(statement: Statement) {
  const { data } = await http.postForm('/ftw', statement);
  return messageOf(data);
}

/** Checks in at the chosen site after it, and takes an error status for a failure. */
export async function submitCheckIn(request: ClockRequest) {
  const { data } = await http.post('/ckIn', request);
  return toClockReply(recordOf(data).checkInProcess);
}

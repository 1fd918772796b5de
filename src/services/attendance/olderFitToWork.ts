import { http } from '@/services/http';
import { path } from '@/utils/path';
import { recordOf } from '@/utils/reply';
import { toServerOptions } from '@/utils/serverOption';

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

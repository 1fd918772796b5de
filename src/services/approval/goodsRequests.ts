import { getApiEndpoints } from '@/config/api';
import { siteHost } from '@/config/site';
import { path } from '@/utils/path';
import { listOf, recordsOf, rowsOf } from '@/utils/reply';
import { http, plainHttp } from '../http';

/** A goods request whose own page, outside the application, takes the decision. The values are as the site sends them. */
export type RkbApprovalLink = Partial<
  Record<'no_document' | 'nama' | 'nrp' | 'posisi' | 'jumlah_item' | 'status' | 'url', unknown>
>;

export async function fetchRkbLinks(nrp: string): Promise<RkbApprovalLink[]> {
  const { data } = await http.get(path`/listAppvRKB?nrp=${nrp}`);
  return listOf(data);
}

/** A goods request whose items are decided here. */
export type RkbListItem = Partial<
  Record<'no' | 'status' | 'tanggal_pengajuan' | 'nrp_pengajuan' | 'nama_pengajuan' | 'posisi_pengajuan', unknown>
> & {
  id: string | number;
  /** As what the user decides this one: "SH", "SM", "DVH" or "DH". */
  level: string;
};

/** The goods requests that wait at the service which decides them item by item. Not every network reaches it. */
export async function fetchRkbApprovals(publicName: string, nrp: string) {
  const url = getApiEndpoints([]).APPROVALS.GET_RKB_APPROVAL(publicName, nrp);
  const { data } = await plainHttp.get(url, { timeout: 10_000 });
  return rowsOf(data) as RkbListItem[];
}

export type RkbItem = Partial<
  Record<
    | 'nama_barang'
    | 'ref_link'
    | 'lampiran'
    | 'ukuran'
    | 'satuan'
    | 'kisaran_harga'
    | 'kuantitas'
    | 'keterangan'
    | 'status',
    unknown
  >
> & { id: string | number };

export type RkbRequest = Partial<Record<'site' | 'nama' | 'posisi' | 'dept' | 'tanggal', unknown>> & {
  data_items: RkbItem[];
};

/** One request with all its items. The service sends it as a list. */
export async function fetchRkbRequest(publicName: string, id: string | number) {
  const { data } = await plainHttp.get(siteHost('goodsRequests', publicName) + path`/rkb/v1/form/itemDetail?id=${id}`);
  return rowsOf(data).map((request) => ({
    ...request,
    data_items: recordsOf(request.data_items),
  })) as RkbRequest[];
}

export type RkbItemDecision = {
  id: string;
  id_item: RkbItem['id'];
  kuantitas: unknown;
  alasan: string;
  status: string;
};

export type RkbApprovalUpdate = {
  id: string | number;
  level: string;
  nama_appv?: string;
  nrp_appv?: string;
  posisi_appv?: string;
  data_items: RkbItemDecision[];
};

export async function sendRkbApproval(publicName: string, update: RkbApprovalUpdate) {
  await plainHttp.put(`${siteHost('goodsRequests', publicName)}/rkb/v1/approval`, update);
}

import { path } from '@/utils/path';
import { listOf, messageOf, type Reply, recordOf, textOf, textsOf } from '@/utils/reply';
import { type ServerOption, toServerOptions } from '@/utils/serverOption';
import { http } from '../http';
import { asMultipart, toMultipart } from '../multipart';

/** A reason to leave the site, with the most days that are granted for it. */
export type PermitKind = ServerOption & { durasi: number };

export type LeavePermitForm = {
  formOptions: PermitKind[];
  /** Goes back as it came. */
  appr_group: unknown;
  /** Not while an earlier request waits for its decision. */
  isApplicable: boolean;
};

async function fetchForm(address: string): Promise<LeavePermitForm> {
  const { izin, personal, is_applicable } = recordOf(recordOf((await http.get(address)).data).data);
  return {
    formOptions: toServerOptions(izin, 'id', 'jenis').map((kind) => ({
      ...kind,
      durasi: Number(textOf(kind.record.izin_hari)) || 0,
    })),
    appr_group: recordOf(personal).appr_group,
    isApplicable: Boolean(is_applicable),
  };
}

export const fetchPermitForm = (nrp: string) => fetchForm(path`/v2/formIzin/${nrp}`);

/** The site's answer of before, which says nothing of earlier requests. */
export const fetchOlderPermitForm = async (nrp: string) => ({
  ...(await fetchForm(path`/formIzin/${nrp}`)),
  isApplicable: true,
});

/** In the order in which the parts go up, with the days as they were typed. */
export type LeavePermitRequest = {
  nrp: string;
  appr_group: unknown;
  jenis_izin: unknown;
  jml_hari: string;
  berangkat: string;
  kembali: string;
  catatan: string;
};

/** Gives what the site says to the employee. */
export async function submitPermit(request: LeavePermitRequest) {
  const { data } = await http.post('/izin', await toMultipart(request), asMultipart);
  return messageOf(data);
}

/** One request among the employee's own. */
export type LeavePermitHistoryItem = ReturnType<typeof toHistoryItem>;

const toHistoryItem = (row: Reply) => textsOf(row, ['id', 'tgl_berangkat', 'tgl_kembali', 'status']);

export async function fetchPermits(nrp: string) {
  const { data } = await http.get(path`/izin/${nrp}`);
  return listOf(data || []).map(toHistoryItem);
}

/** The values are shown as the site sends them. */
export type LeavePermitDetail = Partial<
  Record<'id' | 'jabatan' | 'tgl_berangkat' | 'tgl_kembali' | 'izin' | 'jml_hari' | 'created_date' | 'status', unknown>
>;

export async function fetchPermitDetail(id: string): Promise<LeavePermitDetail> {
  const { detail } = recordOf((await http.get(path`/izinDetail?id=${id}`)).data);
  return recordOf(listOf(detail)[0]);
}

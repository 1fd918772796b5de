import { path } from '@/utils/path';
import { INCOMPLETE, isRecord, listOf, type Reply, recordOf, textOf, textsOf } from '@/utils/reply';
import { http } from '../http';

/** What the site knows of an employee who applies for leave. */
export type LeaveForm = {
  nama: string;
  posisi: string;
  tglBergabung: string;
  penerimaan: string;
  alamat: string;
  /** Nothing when the site has none. */
  email?: string;
  no_hp?: string;
  /** Both go back as they came. */
  appr_group: unknown;
  statusPerkawinan: unknown;
  /** How many days of field leave there are. */
  max_cuti: number;
  tgl_induksi: string;
  next_cuti: string;
  /** When the last leave ended. */
  lastCuti: string;
  saldo: LeaveBalance;
};

/** The days that are left; null where the employee has no right to any. */
export type LeaveBalance = { tahunan: number | null; besar: number | null };

const toNumber = (value: unknown) => (textOf(value).trim() ? Number(value) : null);
const toText = (value: unknown) => (value === null || value === undefined ? undefined : textOf(value));

function toLeaveForm(data: Reply): LeaveForm {
  const { personal, periode_cuti, tanggal_induksi, cuti_selanjutnya, lastCuti, saldo } = data;
  const { nama, jabatan, maritalStatus, hiringDate, poh, alamat, email, no_hp, appr_group } = recordOf(personal);
  const { c_tahunan, c_besar } = recordOf(saldo);
  return {
    nama: textOf(nama),
    posisi: textOf(jabatan),
    tglBergabung: textOf(hiringDate),
    penerimaan: textOf(poh),
    alamat: textOf(alamat),
    email: toText(email),
    no_hp: toText(no_hp),
    appr_group,
    statusPerkawinan: maritalStatus,
    max_cuti: toNumber(recordOf(periode_cuti).max_cuti) ?? 0,
    tgl_induksi: textOf(recordOf(tanggal_induksi).tgl_induksi),
    next_cuti: textOf(recordOf(cuti_selanjutnya).next_cuti),
    lastCuti: textOf(recordOf(lastCuti).kembali),
    saldo: { tahunan: toNumber(c_tahunan), besar: toNumber(c_besar) },
  };
}

/** Nothing when an earlier application is still on its way. */
export async function fetchLeaveFormData(nrp: string) {
  const { is_applicable, data } = recordOf((await http.get(path`/cutiForm/${nrp}`)).data);
  if (is_applicable === undefined || is_applicable === null) throw new Error(INCOMPLETE);
  return is_applicable ? toLeaveForm(recordOf(data)) : null;
}

/** An application, with the day counts as they were typed. */
export type LeaveRequest = Record<
  | 'nrp'
  | 'email'
  | 'bawa_keluarga'
  | 'tgl_bawa_keluarga'
  | 'c_lapangan'
  | 'c_tahunan'
  | 'c_seminar'
  | 'c_besar'
  | 'c_istirahat'
  | 'berangkat'
  | 'kembali'
  | 'no_hp'
  | 'catatan',
  string
> & { appr_group: unknown; marital: unknown };

export const submitLeaveApplication = (request: LeaveRequest) => http.post('/cuti', request);

/** One application among the employee's own. */
export type LeaveHistoryItem = ReturnType<typeof toHistoryItem>;

const toHistoryItem = (row: Reply) => textsOf(row, ['id', 'tanggal_berangkat', 'tanggal_kembali', 'status']);

export async function fetchLeaveHistory(nrp: string) {
  const { data } = await http.get(path`/cuti/${nrp}`);
  return listOf(data || []).map(toHistoryItem);
}

/** The values are shown as the site sends them. */
export type LeaveDetail = Partial<
  Record<
    | 'id'
    | 'nrp'
    | 'tanggal_berangkat'
    | 'tanggal_kembali'
    | 'cuti_lapangan'
    | 'cuti_tahunan'
    | 'cuti_besar'
    | 'cuti_seminar'
    | 'cuti_istirahat'
    | 'created_date'
    | 'catatan'
    | 'status'
    | 'alasan_cancel_hc',
    unknown
  >
>;

/** One seat on one flight. */
export type FlightBooking = Partial<
  Record<
    | 'nama'
    | 'usia'
    | 'hub'
    | 'tanggal'
    | 'dari'
    | 'menuju'
    | 'jam_berangkat'
    | 'jam_datang'
    | 'maskapai'
    | 'status'
    | 'url_etiket',
    unknown
  >
>;

export async function fetchLeaveDetail(leaveId: string) {
  const { detail, flight } = recordOf((await http.get(path`/cutiDetail?id=${leaveId}`)).data);
  return {
    leaveData: isRecord(detail) ? (detail as LeaveDetail) : undefined, // some sites write [] for nothing
    flightData: listOf(flight || []) as FlightBooking[],
  };
}

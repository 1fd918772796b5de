import { siteHost } from '@/config/site';
import { readToken } from '@/services/auth/session';
import { http } from '@/services/http';
import { path } from '@/utils/path';
import { INCOMPLETE, listOf, type Reply, recordIn, recordOf, textOf, textsOf } from '@/utils/reply';

/** One day of one employee, as the site sends it. */
export type AttendanceRecord = ReturnType<typeof toRecord>;

/** The signed-in employee's days as they come, newest first: `toAttendanceRecords` reads them. It may hold days to come. */
export async function fetchAttendanceRecords() {
  const { data } = await http.get(`/kehadiran2?token=${await readToken()}`);
  return recordOf(data).attendance;
}

const toRecord = (day: Reply) => textsOf(day, ['tanggal', 'kode', 'masuk', 'keluar', 'sp', 'is_rev', 'rev_status']);

/** Days with nothing but texts, "" for what is missing; a failure for what is no list. */
export const toAttendanceRecords = (attendance: unknown) => listOf(attendance).map(toRecord);

/** The same days by the employee's number; null when the site has nothing to say. */
export async function fetchAttendanceDays(nrp: string) {
  const { data } = await http.get(path`/absensi/${nrp}`);
  return data ? toAttendanceRecords(data) : null;
}

type Texts = Record<string, string>;

/** Which figures and columns there are, and their order, is up to the site. "" stands for what is missing. */
export type AttendanceReport = { summary: Texts; employee?: Texts; index: Texts[] };

const toTexts = (record: Reply): Texts =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, textOf(value)]));

/** The signed-in employee's attendance summed up, from the site whose API root is given. */
export async function fetchAttendanceReport(siteApi: string): Promise<AttendanceReport> {
  const reply = await http.get(`${siteApi}/kehadiranV3?token=${await readToken()}`);
  const { summary, data_info, attenden_index } = recordOf(recordOf(reply.data).data);
  const [employee] = listOf(data_info || []);
  return {
    summary: toTexts(recordIn(summary)), // an empty one may come as []
    employee: employee && toTexts(employee),
    index: listOf(attenden_index || []).map(toTexts),
  };
}

/** How much of some days an employee has attended, in per cent. Null where the site keeps no rate for the employee. */
export async function fetchAttendanceRate(nrp: string, date_start: string, date_end: string) {
  const { data } = await http.post('/atrSetManualDate', { nrp, date_start, date_end });
  const { show_atr } = recordOf(data);
  if (show_atr !== null && typeof show_atr !== 'number' && typeof show_atr !== 'string') throw new Error(INCOMPLETE);
  return show_atr;
}

/** A PDF of an employee's overtime. */
export const getOvertimeReportUrl = (publicName: string, nrp: string) =>
  siteHost('masterData', publicName) + path`/download-overtime/personal?nrp=${nrp}`;

import { http } from '@/services/http';
import { asMultipart, toMultipart } from '@/services/multipart';
import { path } from '@/utils/path';
import { isRecord, listOf, messageOf, type Reply, recordOf, textOf, textsOf } from '@/utils/reply';
import { type ServerOption, toServerOptions } from '@/utils/serverOption';

/** What a report can be filed under. */
export async function fetchDarForm(nrp: string) {
  const { data } = await http.get(path`/darFormDefault/${nrp}`);
  const { jenis_wo, section, component, damage } = recordOf(data);
  return {
    jenisWo: toServerOptions(jenis_wo, 'jenis_wo', 'jenis_wo'),
    section: toServerOptions(section, 'id_section', 'name_section'),
    component: toServerOptions(component, 'id_component', 'name_component'),
    damage: toServerOptions(damage, 'id_damage', 'name_damage'),
  };
}

const toBreakdownOption = (record: Reply, id: number): ServerOption => {
  const { id_bd, tanggal, code_unit } = record;
  return { id, code: id_bd, name: [tanggal, id_bd, code_unit].map(textOf).join(' - '), record };
};

/** A worker's roster on one day, and the breakdowns that a report of that day can name. */
export type DarDay = { roster: string; breakdowns: ServerOption[] };

/** The site lists the breakdowns of all types of work when it is asked for "General". Null on a day without a roster. */
export async function fetchDarDay(nrp: string, tanggal: string): Promise<DarDay | null> {
  const { data } = await http.post('/darDataCNnRoster', { nrp, tanggal, jenis_wo: 'General' });
  const { message_roster, roster, bd } = recordOf(data);
  if (message_roster === 'Incorrect Roster..') return null;
  const breakdowns = listOf(bd).map(toBreakdownOption);
  return { roster: textOf(roster), breakdowns: breakdowns.filter(({ code }) => textOf(code)) }; // one without its id can't be named
}

type DetailRequest = { id_bd: unknown; tanggal: string; nrp: string; jenis_wo: string };

/** What the site knows of one breakdown, with the choices that a report on it has. */
export type BreakdownDetail = Awaited<ReturnType<typeof fetchBreakdownDetail>>;

export async function fetchBreakdownDetail({ id_bd, tanggal, nrp, jenis_wo }: DetailRequest) {
  const { data } = await http.post('/showOpenbyCN', { id_bd, tanggal, nrp, jenis_wo });
  const { activity, status_pekerja, pengawas_all, ...detail } = recordOf(data);
  return {
    activities: toServerOptions(activity, 'id_activity', 'name_activity'),
    statuses: toServerOptions(status_pekerja, 'id_status', 'status'),
    supervisors: toServerOptions(pengawas_all, 'nrp_gl', 'nama_gl'),
    ...textsOf(detail, ['code_unit', 'nrp_pengawas', 'nama_pengawas', 'hm_bd_start', 'bd_date', 'rfu_date']),
  };
}

/** The site has looked at a report and said why it doesn't take it. */
export class DarRefusal extends Error {}

/** The parts of a report, in the order in which the site takes them. */
export type DarSubmission = [part: string, text: string][];

/** Gives what the site says to the worker. */
export async function submitDar(report: DarSubmission) {
  const { data } = await http.post('/darInsert', await toMultipart(report), asMultipart);
  const message = messageOf(data);
  if (Number(recordOf(data).status) !== 1) throw new DarRefusal(message);
  return message;
}

/** The reports of one day as the site sums them up. */
export type DarDaySummary = Partial<Record<'date' | 'jumlah_dar' | 'durasi', unknown>>;

/** A worker's days; null when the site has no list of them. */
export async function fetchDarHistory(nrp: string): Promise<DarDaySummary[] | null> {
  const { data } = await http.get(path`/darHistory/${nrp}`);
  return Array.isArray(data) ? data.filter(isRecord) : null;
}

/** One report with its approval. */
export type DarStatusEntry = ReturnType<typeof toStatusEntry>;

const toStatusEntry = (report: Reply) =>
  textsOf(report, ['tanggal', 'awal', 'akhir', 'jenis_wo', 'unit', 'aktifitas', 'durasi', 'status']);

export async function fetchDarStatus(nrp: string) {
  const { data } = await http.get(path`/listDarbyMonth?nrp=${nrp}`);
  return listOf(recordOf(data).data).map(toStatusEntry);
}

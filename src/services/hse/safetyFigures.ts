import { siteHost } from '@/config/site';
import { isRecord, type Reply, recordOf } from '@/utils/reply';
import { http } from '../http';

/** Safety achievement, field by field with the server's key. */
export const sapServerKeys = {
  tta: 'tta_act',
  ttaPlan: 'tta_plan',
  kta: 'kta_act',
  ktaPlan: 'kta_plan',
  wakeUpCall: 'wakeUpCall_act',
  wakeUpCallPlan: 'wakeUpCall_plan',
  safeMeet: 'safetyMeeting_act',
  safeMeetPlan: 'safetyMeeting_plan',
  pKritis: 'pekerjaanKritis_act',
  pKritisPlan: 'pekerjaanKritis_plan',
  observasi: 'observasi_act',
  observasiPlan: 'observasi_plan',
  cnc: 'cnc_act',
  cncPlan: 'cnc_plan',
  inspeksi: 'inspeksi_act',
  inspeksiPlan: 'inspeksi_plan',
  sayaPeduli: 'saya_peduli',
  jumHari: 'jml_hari',
} as const;

export type SapFigures = Partial<Record<keyof typeof sapServerKeys, string | number>>;

const toFigures = (reply: Reply, read = (figure: unknown) => figure) =>
  Object.fromEntries(Object.entries(sapServerKeys).map(([field, key]) => [field, read(reply[key])])) as SapFigures;

/** What an employee has reported in the week of a day: texts, and "0" for what is missing. */
export async function fetchWeekFigures(publicName: string, nrp: string, date: string) {
  const url = `${siteHost('safetyAnalytics', publicName)}/safety/sap/personal/achievement`;
  const { data } = await http.get(url, { params: { nrp, date } });
  const { act_sap } = recordOf(data);
  return toFigures(isRecord(act_sap) ? act_sap : data, (figure) => String(figure || 0));
}

/** The same over some days, as the chosen site's own server keeps it. What is missing there stays absent. */
export async function fetchSafetyFigures(nrp: string, tgl1: string, tgl2: string) {
  const { data } = await http.post('/actSap', { tgl1, tgl2, nrp });
  return toFigures(recordOf(recordOf(data).act_sap));
}

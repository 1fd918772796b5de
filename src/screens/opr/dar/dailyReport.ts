import type { BreakdownDetail, DarDay, DarSubmission } from '@/services/operation/dailyReport';
import { advanceOf } from '@/utils/meterReading';
import { textOf } from '@/utils/reply';
import { toReading } from '@/utils/sanitizeHm';
import type { ServerOption } from '@/utils/serverOption';

/** A breakdown with what is chosen from its own lists. */
export type ReportedBreakdown = {
  option: ServerOption;
  activity?: ServerOption;
  status?: ServerOption;
  supervisor?: ServerOption;
};

/** What hangs on an earlier choice lies inside it: another type, date or breakdown takes it along. */
export type DarEntries = {
  jenisWo?: ServerOption;
  section?: ServerOption;
  /** 2026-03-02, with its breakdowns if they are to be loaded. */
  day?: { date: { tanggal: string; isAsked: boolean }; breakdown?: ReportedBreakdown };
  /** 07:05, or "" */
  timeStart: string;
  timeStop: string;
  component?: ServerOption;
  damage?: ServerOption;
  hmBdStop: string;
  keterangan: string;
};

export const nothing: DarEntries = { timeStart: '', timeStop: '', hmBdStop: '', keterangan: '' };

/** Another type, date or breakdown also ends the reading of the unit that was chosen so far. */
export const replaceDay = (entries: DarEntries, day: DarEntries['day']): DarEntries => ({
  ...entries,
  day,
  hmBdStop: entries.day?.breakdown ? '' : entries.hmBdStop,
});

/** The site knows the types of work by their place in its list: repairs first, then the work whose supervisor is picked. */
const isRepair = ({ jenisWo }: DarEntries) => jenisWo?.id === 0;
const picksSupervisor = ({ jenisWo }: DarEntries) => jenisWo?.id === 1;

/** Work on no unit is filed under a breakdown of its own, which no other type of work offers. */
export const breakdownsFor = (jenisWo: ServerOption, { breakdowns }: DarDay) =>
  breakdowns.filter(({ code }) => (code === 'Non Unit') === (jenisWo.name === 'General'));

/** Which fields show. The older form is eager: it waits for less. */
export function shownFields(entries: DarEntries, isEager: boolean) {
  const { jenisWo, section, day, timeStop } = entries;
  const { breakdown } = day ?? {};
  return {
    date: isEager || Boolean(jenisWo && section),
    breakdowns: Boolean(jenisWo && day),
    details: Boolean(breakdown),
    supervisors: picksSupervisor(entries),
    timeStart: Boolean(isEager ? jenisWo : breakdown?.activity),
    repair: isRepair(entries) && (isEager || timeStop !== ''),
  };
}

/** A repair ends before its unit has run 100 hours more. No advance is counted any finer. */
export const MOST = 99.9999;

/** From 1000, a unit is ready again at 1000 to 1099.9. */
function isNear(hmBdStop: string, hmBdStart: string) {
  const advance = advanceOf(hmBdStop, hmBdStart);
  return advance >= 0 && advance <= MOST;
}

type Known = { nrp: string; day?: DarDay; detail?: BreakdownDetail };

/** The report as it goes to the site; nothing while anything is missing. */
export function toSubmission(entries: DarEntries, { nrp, day, detail }: Known): DarSubmission | undefined {
  const { jenisWo, section, timeStart, timeStop, component, damage, hmBdStop, keterangan } = entries;
  const { date, breakdown } = entries.day ?? {};
  const { activity, status, supervisor } = breakdown ?? {};
  if (!jenisWo || !section || !date || !breakdown || !day?.roster || !detail) return;
  const nrpPengawas = picksSupervisor(entries) && supervisor ? textOf(supervisor.code) : detail.nrp_pengawas;
  if (!nrpPengawas || !activity || !timeStart || !timeStop || !keterangan) return;
  const common: DarSubmission = [
    ['nrp', nrp],
    ['tanggal', date.tanggal],
    ['roster', day.roster],
    ['time_start', timeStart],
    ['time_stop', timeStop],
    ['jenis_wo', jenisWo.name],
    ['keterangan', keterangan],
    ['id_section', textOf(section.code)],
    ['nrp_pengawas', nrpPengawas],
    ['id_activity', textOf(activity.code)],
  ];
  if (!isRepair(entries)) return common;
  if (!component || !damage || !status || !isNear(hmBdStop, detail.hm_bd_start)) return;
  return [
    ...common,
    ['status_pekerja', textOf(status.code)],
    ['code_unit', detail.code_unit],
    ['id_bd', textOf(breakdown.option.code)],
    ['hm_bd_start', detail.hm_bd_start],
    ['hm_bd_stop', toReading(hmBdStop)],
    ['id_damage', textOf(damage.code)],
    ['id_component', textOf(component.code)],
  ];
}

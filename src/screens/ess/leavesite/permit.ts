import type { LeavePermitForm, LeavePermitRequest, PermitKind } from '@/services/ess/permits';
import { _getTanggal, toDay } from '@/utils/date';

/** A text is nothing until something has been typed. */
export type PermitEntries = {
  kind?: PermitKind;
  jml_hari?: string;
  /** The day of departure: 2026-03-02. */
  awalIzin?: string;
  catatan?: string;
};

/** The whole days that were typed; nothing if the kind doesn't grant as many. "2 hari" are 2. */
export function countDays({ kind, jml_hari = '' }: PermitEntries) {
  const days = Number.parseInt(jml_hari, 10);
  return days >= 0 && days <= (kind?.durasi ?? 0) ? days : undefined;
}

/** When somebody is back at work who leaves for so many days. */
export function returnFrom(awalIzin: string, days: number) {
  const day = toDay(awalIzin);
  day.setDate(day.getDate() + days);
  return _getTanggal(day);
}

/** Nobody leaves before now: an earlier day is taken as today. */
export const departureOn = (chosen: Date, now = Date.now()) => _getTanggal(new Date(Math.max(chosen.getTime(), now)));

/** The request as it goes to the site; nothing while anything is missing. A note that was taken back is an empty one. */
export function toPermitRequest(
  entries: PermitEntries,
  { nrp, appr_group }: Pick<LeavePermitForm, 'appr_group'> & { nrp: string },
): LeavePermitRequest | undefined {
  const { kind, jml_hari, awalIzin, catatan } = entries;
  const days = countDays(entries);
  if (!kind || jml_hari === undefined || days === undefined || !awalIzin || catatan === undefined) return;
  return {
    nrp,
    appr_group,
    jenis_izin: kind.code,
    jml_hari,
    berangkat: awalIzin,
    kembali: returnFrom(awalIzin, days),
    catatan,
  };
}

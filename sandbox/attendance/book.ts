import type { CheckInStatus } from '@/context/record';
import type { AttendanceRecord } from '@/services/attendance/records';

/** The date of a day, or of some days away from it, as 2026-03-02. */
export function dateText(day: Date, daysAway = 0) {
  const date = new Date(day);
  date.setDate(date.getDate() + daysAway);
  return date.toLocaleDateString('sv-SE');
}

const timeText = (time: Date) => time.toLocaleTimeString('sv-SE');

/** The last days of everybody, yesterday first: a forgotten check-out, a night shift, a day off, a late morning, … */
const PAST: [kode: string, masuk: string, keluar: string, rev_status?: string][] = [
  ['H', '05:41:20', '17:36:05'],
  ['H', '05:38:11', '-'],
  ['H', '18:52:40', '06:10:02'],
  ['OR', '-', '-'],
  ['L', '06:24:33', '17:31:47'],
  ['H', '05:44:09', '17:40:12', '1'],
  ['C', '-', '-'],
  ['DR', '07:00:00', '16:30:00'],
  ['H', '05:39:51', '17:33:20', '2'],
  ['A', '-', '-'],
  ['I', '-', '-'],
  ['H', '05:45:00', '17:35:00'],
];

const DAYS = 35;

/** What has been asked for before the practice begins. */
const ASKED = [
  ['18230', 2, '05:38', '17:30', 'Lupa absen', 'Langsung naik bus karena hujan'],
  ['52066', 5, '05:45', '17:31', 'Mesin absen rusak', 'Mesin di workshop mati sejak pagi'],
] as const;

/** A day that somebody wants to have corrected. */
export type Revision = Record<'nrp' | 'tanggal' | 'in' | 'out' | 'reason' | 'remark', string>;

const notOperating = {
  isCheckedIn: 1,
  unit: 'Non Opr',
  roster: 'A1',
  isNonOpr: true,
  hasLoader: 0,
  hasParkingLocation: 0,
  loader: null,
  parkingLocation: null,
  hmStart: null,
  hmStop: null,
  lastHm: null,
  activity: null,
};

export type Attendance = ReturnType<typeof attendanceBook>;

/** Who came and went when. Two people have come in before the practice begins, one of them drives. */
export function attendanceBook(now: () => Date) {
  const arrival = new Date(Math.max(now().getTime() - 25 * 60_000, new Date(now()).setHours(0, 0, 0, 0)));
  const records = new Map<string, AttendanceRecord[]>();

  /** Those on which nobody has decided yet, the newest last. */
  const revisions: Revision[] = [];

  /** Everybody who is in, with what they do. */
  const attendance = new Map<string, CheckInStatus>();

  /** Newest day first, beginning with tomorrow's roster. */
  function recordsOf(nrp: string) {
    const known = records.get(nrp);
    if (known) return known;
    const toRecord = (
      daysAway: number,
      [kode, masuk, keluar, rev_status = '']: (typeof PAST)[number],
    ): AttendanceRecord => ({
      tanggal: dateText(now(), daysAway),
      kode,
      masuk,
      keluar,
      sp: '1',
      is_rev: rev_status ? '1' : '0',
      rev_status,
    });
    const past = Array.from({ length: Math.ceil(DAYS / PAST.length) }, () => PAST)
      .flat()
      .slice(0, DAYS)
      .map((day, position) => toRecord(-1 - position, day));
    const list = [toRecord(1, ['H', '-', '-']), toRecord(0, ['H', '-', '-']), ...past];
    records.set(nrp, list);
    return list;
  }

  function checkIn(nrp: string, status: Partial<CheckInStatus> = {}, time = now()) {
    const record = recordsOf(nrp).find(({ tanggal }) => tanggal === dateText(time));
    if (record) record.masuk = timeText(time);
    attendance.set(nrp, { ...notOperating, ...status });
  }

  /** What somebody who is in does now. */
  function changeStatus(nrp: string, change: Partial<CheckInStatus>) {
    const status = attendance.get(nrp);
    if (status) attendance.set(nrp, { ...status, ...change });
  }

  /** Ends the newest day that has begun: a night shift ends on the line of its first day. */
  function checkOut(nrp: string) {
    const record = recordsOf(nrp).find(({ masuk }) => masuk !== '-');
    if (!attendance.delete(nrp) || !record) return false;
    record.keluar = timeText(now());
    return true;
  }

  const recordFor = (nrp: string, day: string) => recordsOf(nrp).find(({ tanggal }) => tanggal === day);

  /** Days off have no working hours, so there is nothing to revise. */
  const hasWorkingHours = (nrp: string, day: string) => !['OR', 'C'].includes(recordFor(nrp, day)?.kode ?? 'OR');

  /** Waits for `decideRevision`, in the place of an earlier one for the same day. Refused for a day off. */
  function requestRevision(revision: Revision) {
    const { nrp, tanggal } = revision;
    const record = recordFor(nrp, tanggal);
    if (!record || !hasWorkingHours(nrp, tanggal)) return false;
    takeRevision(nrp, tanggal);
    revisions.push(revision);
    Object.assign(record, { is_rev: '1', rev_status: '0' });
    return true;
  }

  function takeRevision(nrp: string, tanggal: string) {
    const place = revisions.findIndex((revision) => revision.nrp === nrp && revision.tanggal === tanggal);
    return place < 0 ? undefined : revisions.splice(place, 1)[0];
  }

  /** What the superiors say to a revision. */
  function decideRevision(nrp: string, day: string, isApproved: boolean) {
    const revision = takeRevision(nrp, day);
    const record = recordFor(nrp, day);
    if (!revision || !record) return;
    record.rev_status = isApproved ? '1' : '2';
    if (isApproved) Object.assign(record, { masuk: `${revision.in}:00`, keluar: `${revision.out}:00` });
  }

  checkIn('20871', {}, arrival);
  checkIn('18230', {}, arrival);
  for (const [nrp, daysAgo, masuk, keluar, reason, remark] of ASKED)
    requestRevision({ nrp, tanggal: dateText(now(), -daysAgo), in: masuk, out: keluar, reason, remark });

  return {
    arrival,
    attendance,
    revisions,
    changeStatus,
    recordsOf,
    recordFor,
    hasWorkingHours,
    checkIn,
    checkOut,
    requestRevision,
    decideRevision,
  };
}

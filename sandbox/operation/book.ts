import type { Attendance } from '../attendance/book.ts';
import { dateText } from '../attendance/book.ts';

/** 2026-03-01 14:20 */
export const minuteText = (time: Date) => time.toLocaleString('sv-SE').slice(0, 16);

export type Unit = {
  cn: string;
  model: string;
  /** The last reading of its meter. */
  hm: number;
  parking: string;
  /** The most that its meter may advance in one operation. Above 24 it counts kilometres. */
  max_running: number;
};

/** What one operator has done with one unit. The reading at the stop is 0 until then. */
export type Operation = {
  id: number;
  nrp: string;
  tanggal: string;
  unit: string;
  activity: string;
  hm_start: number;
  hm_stop: number;
  /** Where the document of its pre-use check lies, once that has been sent. */
  url: string | null;
};

/** Its status is 0 while the unit waits for its repair. */
export type Breakdown = {
  id_bd: string;
  /** When it began, and when the unit was ready again: 2026-03-01 14:20. */
  bd_date: string;
  rfu_date: string | null;
  hm_bd_start: number;
  cn: string;
  lokasi: string;
  opr_remark: string;
  status: number;
};

const fleet = [
  ['EX', 2031, 14, 'PC 2000-8', 14],
  ['DT', 4001, 48, 'HD 785-7', 14],
  ['DT', 4101, 16, 'CAT 777E', 14],
  ['DZ', 1101, 12, 'D375A-6', 14],
  ['GD', 3101, 6, 'GD 825A-2', 14],
  ['LV', 7001, 16, 'Hilux 4x4', 300],
] as const;

const parkingPlaces = ['Parkir Utara', 'Parkir Selatan', 'Pit Stop 2', 'Workshop', 'View Point Pit B'];

export const newUnits = (): Unit[] =>
  fleet.flatMap(([kind, first, count, model, max_running]) =>
    Array.from({ length: count }, (_, place) => ({
      cn: `${kind}${first + place}`,
      model,
      hm: kind === 'LV' ? 86_400 + place * 731 : 12_040.5 + place * 327.1,
      parking: parkingPlaces[place % parkingPlaces.length] ?? '',
      max_running,
    })),
  );

/** The units of a site: where each stands, at which reading, and who runs it. */
export function unitBook(now: () => Date, attendance: Attendance) {
  const units = newUnits();
  const operations: Operation[] = [];
  const breakdowns: Breakdown[] = [];

  const unitOf = (cn: unknown) => units.find((unit) => unit.cn === cn);

  function breakDown(cn: string, lokasi: string, opr_remark: string, begin = now(), hoursToRepair?: number) {
    const isRepaired = hoursToRepair !== undefined;
    breakdowns.unshift({
      id_bd: `BD-${4101 + breakdowns.length}`,
      bd_date: minuteText(begin),
      rfu_date: isRepaired ? minuteText(new Date(begin.getTime() + hoursToRepair * 3_600_000)) : null,
      hm_bd_start: unitOf(cn)?.hm ?? 0,
      cn,
      lokasi,
      opr_remark,
      status: Number(isRepaired),
    });
  }

  const runningOf = (nrp: string) => operations.find((operation) => operation.nrp === nrp && !operation.hm_stop);
  const operatorOf = (cn: string) => operations.find((operation) => operation.unit === cn && !operation.hm_stop)?.nrp;

  function startUnit(nrp: string, unit: Unit, activity: string, hmStart: number, time = now()) {
    attendance.changeStatus(nrp, { unit: unit.cn, isNonOpr: false, hmStart, hmStop: null, lastHm: unit.hm, activity });
    const running = runningOf(nrp);
    if (running?.unit === unit.cn) return Object.assign(running, { activity, hm_start: hmStart });
    const operation: Operation = {
      id: 90_411 + operations.length,
      nrp,
      tanggal: dateText(time),
      unit: unit.cn,
      activity,
      hm_start: hmStart,
      hm_stop: 0,
      url: null,
    };
    operations.unshift(operation);
    return operation;
  }

  function stopUnit(nrp: string, hmStop: number, parking: string) {
    const operation = runningOf(nrp);
    const unit = unitOf(operation?.unit);
    if (!operation || !unit) return false;
    operation.hm_stop = hmStop;
    Object.assign(unit, { hm: hmStop, parking });
    attendance.changeStatus(nrp, { hmStop, parkingLocation: parking });
    return true;
  }

  /** The next activity has a record of its own. */
  function moveUnit(nrp: string, hm: number, activity: string) {
    const unit = unitOf(runningOf(nrp)?.unit);
    if (!unit) return false;
    stopUnit(nrp, hm, unit.parking);
    startUnit(nrp, unit, activity, hm);
    return true;
  }

  const truck = unitOf('DT4021');
  if (truck) {
    Object.assign(truck, { hm: 18_250.4, parking: 'Parkir Utara' });
    startUnit('18230', truck, 'LH11', truck.hm, attendance.arrival);
  }

  const hoursAgo = (hours: number) => new Date(now().getTime() - hours * 3_600_000);
  breakDown('EX2038', 'Pit Utara', 'Silinder boom bocor', hoursAgo(50));
  breakDown('DZ1104', 'Disposal Timur', 'Track shoe lepas', hoursAgo(31), 9);
  breakDown('DT4021', 'Disposal Timur', 'AC kabin tidak dingin', hoursAgo(26));
  breakDown('DT4021', 'Hauling KM 12', 'Ban kiri depan aus', hoursAgo(20), 3);

  return { units, operations, breakdowns, breakDown, unitOf, runningOf, operatorOf, startUnit, stopUnit, moveUnit };
}

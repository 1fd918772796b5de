import { isRecord, type Reply, recordIn, recordsOf, textOf, textsOf } from '@/utils/reply';

/** What a device reports: where the unit is, and what it produces. */
type Reports = Record<'live_location' | 'production', string>;

/** A unit and its device. What the site leaves out is "", or NaN. */
export type DeviceStatusRecord = {
  codeName: string;
  type: string;
  unitStatus: string;
  /** 1 with a device, 0 without. */
  installed: number;
  /** The kind of device, by one name for each. */
  module: string;
  firm: string;
  /** "online" or "offline" each. */
  dataStatus: Reports;
  /** When each came last, in the site's own time, or "N/A". */
  lastActiveDate: Reports;
};

/** The kinds of device that units without one are planned to get. */
const plannedModules = new Map([
  ['HD', 'DRAVIK PRO'],
  ['HS', 'DRAVIK PRO'],
  ['EX', 'DRAVIK PRO'],
  ['DT', 'DRAVIK LITE'],
  ['GD', 'DRAVIK AUXILIARY'],
  ['DM', 'DRAVIK AUXILIARY'],
  ['LM', 'DUMPING LIMITER'],
]);

function nameModule(installed: number, type: string, module: string) {
  const planned = installed === 0 && plannedModules.get(type);
  if (planned) return planned;
  const name = module.trim().toUpperCase();
  return name.replace(/[\s-]/g, '').startsWith('DRAVIKLITE') ? 'DRAVIK LITE' : name;
}

const readReports = (value: unknown): Reports => textsOf(recordIn(value), ['live_location', 'production'] as const);

function toDevice(reply: Reply): DeviceStatusRecord {
  const texts = textsOf(reply, ['codeName', 'type', 'unitStatus', 'firm']);
  const installed = Number.parseFloat(textOf(reply.installed));
  return {
    ...texts,
    installed,
    module: nameModule(installed, texts.type, textOf(reply.module)),
    dataStatus: readReports(reply.dataStatus),
    lastActiveDate: readReports(reply.lastActiveDate),
  };
}

/** The units of a site. A reply without a list has none. */
export function toDevices(body: unknown) {
  const data = isRecord(body) ? body.data : undefined;
  return recordsOf(data).map(toDevice);
}

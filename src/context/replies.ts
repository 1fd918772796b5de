// What the site's replies become in the shared record. What a reply lacks stays absent.
import { createElement } from 'react';
import type { ProductionRow } from '@/services/quarn/hourlyProduction';
import type { Reply } from '@/utils/reply';
import { ProductionLabel } from './ProductionLabel';
import { type AppRecord, type CheckInStatus, noStatus, type OprData } from './record';

const STATUS_FIELDS = [
  'unit',
  'roster',
  'hasLoader',
  'hasParkingLocation',
  'loader',
  'parkingLocation',
  'hmStart',
  'hmStop',
  'lastHm',
  'activity',
];
const OPR_FIELDS = ['has_simper', 'unit', 'activity', 'id_hm', 'hmStart', 'hmStop', 'lastHm', 'max_running', 'roster'];
const NON_OPERATING_UNITS = ['Non Opr', 'STB', 'Training'];

const pick = (reply: Reply, fields: string[]) => Object.fromEntries(fields.map((field) => [field, reply[field]]));

export function toStatus(reply: Reply): CheckInStatus {
  const isCheckedIn = reply.isCheckedIn as CheckInStatus['isCheckedIn'];
  if (!isCheckedIn) return { ...noStatus, isCheckedIn };
  const isNonOpr = NON_OPERATING_UNITS.includes(String(reply.unit));
  return { ...(pick(reply, STATUS_FIELDS) as CheckInStatus), isCheckedIn, isNonOpr };
}

const toNumber = (value: unknown) => (value === null || value === undefined ? null : Number(value));

export const toOprData = (reply: Reply): OprData => ({
  ...(pick(reply, OPR_FIELDS) as OprData),
  isCheckedIn: toNumber(reply.isCheckedIn),
  isOperatingUnit: toNumber(reply.isOperatingUnit),
  history: Array.isArray(reply.history) ? reply.history : [],
  lastParkingLocation: reply.lastParkingLoacation as string, // the server's own spelling
});

/** An operator record with the two members that follow it. */
export const toOprChange = (oprData: OprData, deviceId: string | null): Partial<AppRecord> => ({
  oprData,
  id_hm: oprData.id_hm,
  device: { id: deviceId },
});

export const toBar = ({ time, prod, model }: ProductionRow) => ({
  value: Number.parseInt(String(prod), 10),
  time: String(time).slice(0, 2),
  frontColor: (model === 'PC-2000-8' && prod >= 700) || (model === 'PC-1250-8R' && prod >= 450) ? '#00a8ff' : '#7f8fa6',
  topLabelComponent: () => createElement(ProductionLabel, { prod }),
});

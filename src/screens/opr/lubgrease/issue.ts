import type { OilGreaseHistoryEntry, OilGreaseTransaction } from '@/services/operation/lubrication';
import { _getTanggal } from '@/utils/date';
import { readDate } from '@/utils/FormatDate';
import { isOutOfReach, toMeter } from '@/utils/meterReading';
import type { Quantity } from '@/utils/quantity';
import { textOf } from '@/utils/reply';
import type { ServerOption } from '@/utils/serverOption';

export type Choices = Partial<Record<'unit' | 'type' | 'component' | 'position' | 'status' | 'location', ServerOption>>;

/** What the crew enters for one lubricant. */
export type IssueEntries = {
  choices: Choices;
  /** The unit's last reading, and what has been made of it. Nothing until it has been loaded. */
  reading?: { hm: unknown; lastHm: unknown };
  volume: Quantity;
};

/** A unit is looked after where it stands: its meter has hardly moved since. */
export const MOST = 10;

/** Everything that is asked for by the time of the confirmation. The position is missed only when it is to be sent. */
export const isFilled = ({ choices: { unit, type, component, status, location }, reading, volume }: IssueEntries) =>
  Boolean(unit && type && component && status && location && reading && volume);

/** The issue as it is booked; nothing while an entry is missing, or the reading is out of reach. */
export function toTransaction(entries: IssueEntries, nrp: string, storage: string): OilGreaseTransaction | undefined {
  const { choices, reading, volume } = entries;
  const { unit, type, component, position, status, location } = choices;
  if (!unit || !type || !component || !position || !status || !location || !reading || !volume || !storage.trim())
    return;
  const { hm, lastHm } = reading;
  if (Number.isNaN(toMeter(hm)) || isOutOfReach(hm, lastHm, MOST)) return;
  return {
    nrp,
    hm,
    qty: volume,
    storage,
    unit: unit.code,
    loc: location.code,
    type: type.code,
    component: component.code,
    position: position.code,
    status: status.code,
  };
}

/** 07:08:09 of "2026-03-05 07:08:09", as the site has written it. */
export const describeTime = ({ created_date }: OilGreaseHistoryEntry) => textOf(created_date).slice(11, 19) || '-';

/** 05/03 for the fifth of March. */
export function describeDay({ tanggal }: OilGreaseHistoryEntry) {
  const day = readDate(textOf(tanggal));
  return Number.isNaN(day.getTime()) ? '-' : _getTanggal(day).split('-').slice(1).reverse().join('/');
}

export function describeVolume({ qty }: OilGreaseHistoryEntry) {
  const volume = Number.parseFloat(textOf(qty));
  return Number.isNaN(volume) ? '-' : volume.toFixed(1);
}

import { readSeconds } from '@/utils/date';
import { listOf, type Reply, recordOf, textOf, textsOf } from '@/utils/reply';
import type { Box, Layer } from '../monitoring/boxes';
import { toDetails } from '../monitoring/cycleDetail';

export type HaulerCycleRecord = ReturnType<typeof toHauler>;

const toHour = (hour: Reply) => ({ ...textsOf(hour, ['hour', 'cycle']), detail: toDetails(hour.detail) });
const toHauler = ({ name, timeData }: Reply) => ({ name: textOf(name), timeData: listOf(timeData ?? []).map(toHour) });

export const toHaulers = (body: unknown) => listOf(recordOf(body).data).map(toHauler);

export const countTrips = ({ timeData }: HaulerCycleRecord) =>
  timeData.reduce((total, { cycle }) => total + (Number.parseInt(cycle, 10) || 0), 0);

/** Of a device that has weighed nothing. */
const USUAL_PAYLOAD = 90;
const LINE = 1.5;

/** Where the trips stand: so far below the top of the hours, with room above for the highest loads. */
export const BASE = 70;
export const HEADROOM = 40;

/** Both times of a trip. Where one is missing the other serves, and without any it is the beginning of the day. */
function timesOf(frontOut: number, dumping: number, start: number) {
  const known = [frontOut, dumping].find(Number.isFinite) ?? start;
  return [Number.isFinite(frontOut) ? frontOut : known, Number.isFinite(dumping) ? dumping : known] as const;
}

/**
 * The trips of a hauler across 24 hours, which are `width` points wide and begin with its first one. Each is as long as its way
 * from the loader to the dump and half as high as its payload; a line leads on to where the next one begins.
 */
export function toTrips({ timeData }: HaulerCycleRecord, date: string, width: number): Layer[] {
  const start = readSeconds(`${date} ${timeData[0]?.hour}:00:00`);
  const scale = 86_400 / width;
  const trips = timeData
    .flatMap(({ detail }) => detail)
    .map(({ payload, ...times }) => {
      const [frontOut, dumping] = timesOf(times.frontOut, times.dumping, start);
      return { frontOut, dumping, height: (payload || USUAL_PAYLOAD) / 2 };
    });
  const outlines: Box[] = [];
  const ways: Box[] = [];
  for (const [place, { frontOut, dumping, height }] of trips.entries()) {
    if (dumping < start) continue;
    const begin = Math.max(frontOut, start);
    const x = (begin - start) / scale + 1;
    const length = Math.floor((dumping - begin) / scale + 1);
    outlines.push({ x, y: HEADROOM + BASE - height, width: length, height });
    const next = trips[place + 1]?.frontOut ?? 0;
    ways.push({ x: x + length, y: HEADROOM + BASE - 1, width: (next - dumping) / scale, height: LINE });
  }
  return [
    { color: '#2980b9', line: LINE, boxes: outlines },
    { color: '#2980b9', boxes: ways.filter(({ width }) => width > 0) },
  ];
}

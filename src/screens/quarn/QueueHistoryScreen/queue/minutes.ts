import { greys } from '@/theme/greys';
import { numberFormat } from '@/utils/number';
import type { Box, Layer } from '../../monitoring/boxes';
import { matchFactor, toMatch } from './figures';
import type { FleetInBoundHour, FleetInBoundMinute } from './records';

export const statusColors = {
  clrReady: '#badc58',
  clrDelay: 'orange',
  clrIdle: 'grey',
  clrDown: 'black',
  clrShift: 'purple',
  clrNonOb: 'green',
};

export type StatusColors = typeof statusColors;

type Minutes = readonly FleetInBoundMinute[];

const READY = 'READ';

/** Statuses are told apart by their first four characters. */
const statOf = ({ status }: FleetInBoundMinute) => status.slice(0, 4);

/** The others are drawn as ready. */
const colorNames: Record<string, keyof StatusColors> = {
  DELA: 'clrDelay',
  IDLE: 'clrIdle',
  DOWN: 'clrDown',
  SHIF: 'clrShift',
  'NON ': 'clrNonOb',
};

/** The figures of one hour, or none without a minute in which the loader was ready. */
export function describeHour(minutes: Minutes) {
  const match = toMatch([{ rawData: minutes }], (minute) => statOf(minute) === READY);
  if (!match.bar) return [];
  return [`H ${numberFormat((match.hang / match.bar) * 100)}%`, `MF ${numberFormat(matchFactor(match), 1)}`];
}

function barColor(stat: string, trucks: number) {
  if (stat === 'DOWN') return 'skyblue';
  if (stat !== READY) return '#dfe6e9';
  if (trucks >= 4) return 'brown';
  return trucks === 3 ? 'red' : trucks === 2 ? 'orange' : 'green';
}

const TRUCK = 15;
const COLUMN = 60;
const GAP = 5;
const STRIP = 5;

/** No loader has more on their way, and a higher drawing would take more memory than a phone has. */
const MOST_TRUCKS = 40;
const trucksOf = ({ in_bound }: FleetInBoundMinute) => Math.min(in_bound, MOST_TRUCKS);

/** What a loader's row shows of an hour. Without a name it stays blank. */
export type HourChart = { name?: string; minutes: Minutes; isFramed?: boolean };

/** An hour that was ready as a whole has an empty frame, and one without minutes only its place. */
export function toHourChart({ hour, status, rawData }: FleetInBoundHour): HourChart {
  if (rawData.length < 2) return { minutes: [] };
  return status === 'READY' ? { name: hour, minutes: [], isFramed: true } : { name: hour, minutes: rawData };
}

/**
 * Hours side by side: a bar for the trucks of each minute, and under it the loader's status. More than four trucks make the
 * drawing higher.
 */
export function drawHours(hours: readonly HourChart[], color: StatusColors, hourWidth: number) {
  const most = Math.max(0, ...hours.flatMap(({ minutes }) => minutes.map(trucksOf)));
  const foot = Math.max(COLUMN, most * TRUCK);
  const bottom = foot + GAP + STRIP;
  const boxes = new Map<string, Box[]>();
  /** What goes on as it was stays one box. */
  const add = (color: string, box: Box) => {
    const drawn = boxes.get(color) ?? [];
    const last = drawn.at(-1);
    const goesOn =
      last && Math.abs(last.x + last.width - box.x) < 0.01 && last.y === box.y && last.height === box.height;
    if (goesOn) last.width += box.width;
    else drawn.push(box);
    boxes.set(color, drawn);
  };
  const width = hourWidth / 60;
  hours.forEach(({ minutes, isFramed }, hour) => {
    const left = hour * hourWidth;
    if (isFramed) {
      for (const y of [0, bottom - 1]) add(greys.mark, { x: left, y, width: hourWidth, height: 1 });
      for (const x of [left, left + hourWidth - 1]) add(greys.mark, { x, y: 0, width: 1, height: bottom });
    }
    minutes.forEach((minute, place) => {
      const x = left + place * width;
      const stat = statOf(minute);
      const trucks = trucksOf(minute);
      const height = trucks * TRUCK;
      if (height) add(barColor(stat, trucks), { x, y: foot - height, width, height });
      add(color[colorNames[stat] ?? 'clrReady'], { x, y: foot + GAP, width, height: STRIP });
    });
  });
  return { layers: Array.from(boxes, ([color, boxes]): Layer => ({ color, boxes })), height: bottom };
}

import { greys } from '@/theme/greys';
import type { Layer } from '../monitoring/boxes';
import type { ComparisonCycle } from './comparison';

const HOUR = 3600;
const LINE = 2;

/** Of a source's bars, and of the line that bears them. */
export const dravikColors = { bar: '#2980b9', line: '#1f5a92' };
export const compareColors = { bar: '#ff9f43', line: '#d45c47' };

/** What both drawings of a unit share. */
export type Scale = {
  /** The beginning of each hour, in seconds since 1970. */
  slots: readonly number[];
  /** That of the highest bar. */
  payload: number;
  /** The window's width: a day is twice as wide. */
  window: number;
  /** Of the highest bar. */
  height: number;
};

/** The width of an hour. */
export const columnOf = ({ window }: Scale) => window / 12;
export const widthOf = (scale: Scale) => scale.slots.length * columnOf(scale);
export const heightOf = ({ height }: Scale) => height + LINE;

/** The hours from the first cycle to the last. */
export function toSlots(cycles: readonly ComparisonCycle[]) {
  const hours = cycles.map(({ time }) => Math.floor(time / HOUR));
  const first = Math.min(...hours);
  return Array.from({ length: Math.max(...hours) - first + 1 }, (_, place) => (first + place) * HOUR);
}

export const getCountForHour = (cycles: readonly ComparisonCycle[], start: number) =>
  cycles.filter(({ time }) => start <= time && time < start + HOUR).length;

export const toPosition = (time: number, origin: number, window: number) => (time - origin) / (86_400 / (2 * window));

/** A bar for each cycle: the device's stand on their line, those of the other source hang from theirs. */
export function toBars(cycles: readonly ComparisonCycle[], scale: Scale, isCompared = false): Layer[] {
  const { slots, window, height } = scale;
  const { bar, line } = isCompared ? compareColors : dravikColors;
  const [top, lineTop] = isCompared ? [LINE, 0] : [0, height];
  const positionOf = (time: number) => toPosition(time, slots[0] ?? 0, window);
  const bars = cycles.map(({ time, payload }) => {
    const length = Math.max(2, (payload / scale.payload) * height);
    return { x: positionOf(time), y: isCompared ? top : height - length, width: 2, height: length };
  });
  return [
    { color: greys.line, boxes: slots.map((slot) => ({ x: positionOf(slot), y: top, width: 1, height })) },
    { color: bar, boxes: bars },
    { color: line, boxes: [{ x: 0, y: lineTop, width: widthOf(scale), height: LINE }] },
  ];
}

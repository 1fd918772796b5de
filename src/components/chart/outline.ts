import { nice, ticks } from 'd3-array';
import { arc, area, curveLinear, curveNatural, line, pie } from 'd3-shape';

export type Point = { x: number; y: number };

export type Tick = { at: number; text: string };

/**
 * What is drawn consists of finite numbers. On Android a single "NaN" or "Infinity" in an outline ends the application, and
 * no browser tells.
 */
const toFinite = (value: number) => (Number.isFinite(value) ? value : 0);

/** Where the values of a range lie between two places of the screen. */
export const toPlaces = ([first, last]: readonly [number, number], from: number, to: number) => {
  const span = last - first || 1;
  return (value: number) => toFinite(from + ((toFinite(value) - first) / span) * (to - from));
};

/** A given range, with ticks at round numbers. */
export const axisOver = (range: readonly [number, number], write: (value: number) => string) => ({
  range,
  ticks: ticks(...range, 5).map((at): Tick => ({ at, text: write(at) })),
});

/**
 * A range of round numbers that holds all `values`, with its ticks. Those that are no finite number are left out. `isWhole` is
 * for counts: no tick then lies between two whole numbers, where both would read alike.
 */
export function roundAxis(values: readonly number[], write: (value: number) => string, { isWhole = false } = {}) {
  const finite = values.filter(Number.isFinite);
  const low = finite.length > 0 ? Math.min(...finite) : 0;
  const high = finite.length > 0 ? Math.max(...finite) : 0;
  if (low === 0 && high === 0) return { range: [0, 1] as const, ticks: [{ at: 0, text: write(0) }] };
  const range = low === high ? ([Math.min(low, 0), Math.max(high, 1)] as [number, number]) : nice(low, high, 5);
  const { ticks } = axisOver(range, write);
  return { range, ticks: isWhole ? ticks.filter(({ at }) => Number.isInteger(at)) : ticks };
}

/** A point alone is drawn as a level over the width of ten: a line through a single point shows nothing. */
export const toLine = (points: readonly Point[]) =>
  points.length === 1 ? [...points, ...points.map(({ x, y }) => ({ x: x + 9, y }))] : points;

const curveOf = (isSmooth = false) => (isSmooth ? curveNatural : curveLinear);
const x = ({ x }: Point) => x;
const y = ({ y }: Point) => y;

export const lineThrough = (points: Point[], isSmooth?: boolean) =>
  line<Point>(x, y).curve(curveOf(isSmooth))(points) ?? '';

export const areaUnder = (points: Point[], bottom: number, isSmooth?: boolean) =>
  area<Point>(x, bottom, y).curve(curveOf(isSmooth))(points) ?? '';

/** The slices of a pie around 0, from noon on; "" for one without a size. */
export function sliceOutlines(values: readonly number[], radius: number) {
  const outline = arc();
  return pie()
    .sort(null)(values.map(toFinite))
    .map(({ startAngle, endAngle }) =>
      endAngle > startAngle ? (outline({ innerRadius: 0, outerRadius: radius, startAngle, endAngle }) ?? '') : '',
    );
}

/** A bar between two heights, its upper corners rounded. */
export function barOutline(left: number, width: number, end: number, start: number, rounding = 0) {
  const [top, bottom] = end < start ? [end, start] : [start, end];
  const radius = Math.min(rounding, width / 2, bottom - top);
  const right = left + width;
  return `M${left},${bottom}V${top + radius}Q${left},${top} ${left + radius},${top}H${right - radius}Q${right},${top} ${right},${top + radius}V${bottom}Z`;
}

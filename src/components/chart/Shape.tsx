import { Fragment, useId } from 'react';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { areaUnder, barOutline, lineThrough, type Point } from './outline';

export type Bar = {
  /** Its place on the horizontal axis. */
  at: number;
  /** How far it reaches up, or down. */
  height: number;
  /** The value from which it reaches, if not 0. */
  base?: number;
  color?: string;
  /** Stands above it. */
  label?: string;
};

type Look = {
  points: readonly Point[];
  /** Of the line; without it there is none. */
  color?: string;
  lineWidth?: number;
  opacity?: number;
  /** Flows through the points instead of breaking at each. */
  isSmooth?: boolean;
};

/** `x` is a place on the horizontal axis, `y` a value. */
export type Series =
  | { type: 'bars'; bars: readonly Bar[]; width: number; radius?: number; color?: string }
  | ({ type: 'line' } & Look)
  /** Its fill may fade from one colour with its opacity to another. */
  | ({ type: 'area'; fill: string | readonly [Shade, Shade] } & Look);

type Shade = { color: string; opacity: number };

type Plot = {
  across: (at: number) => number;
  up: (value: number) => number;
  /** The lower end of the drawing. */
  foot: number;
  range: readonly [number, number];
};

/** Where a bar ends: at the top of the axis at most, or it would run through its own label. */
export const endOf = ({ base = 0, height }: Bar, { up, range }: Plot) => up(Math.min(base + height, range[1]));

/** Where it begins: at the foot, if the axis begins above 0. */
const startOf = ({ base }: Bar, { up, foot, range }: Plot) =>
  base === undefined && range[0] > 0 ? foot : up(base ?? 0);

/** One series of a chart. */
export function Shape({ series, plot }: { series: Series; plot: Plot }) {
  const id = useId(); // or all areas of a page would take the colours of the first one
  if (series.type === 'bars') {
    const { bars, width, radius, color } = series;
    return bars.map((bar) => (
      <Path
        key={bar.at}
        d={barOutline(plot.across(bar.at) - width / 2, width, endOf(bar, plot), startOf(bar, plot), radius)}
        fill={bar.color ?? color}
      />
    ));
  }
  const { points, color, lineWidth = 2, opacity, isSmooth } = series;
  const places = points.map(({ x, y }) => ({ x: plot.across(x), y: plot.up(y) }));
  const line = { stroke: color, strokeWidth: color ? lineWidth : 0, opacity };
  if (series.type === 'line') return <Path d={lineThrough(places, isSmooth)} fill="none" {...line} />;
  const { fill } = series;
  const outline = areaUnder(places, plot.foot, isSmooth);
  if (typeof fill === 'string') return <Path d={outline} fill={fill} {...line} />;
  return (
    <Fragment>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          {fill.map(({ color, opacity }, offset) => (
            <Stop key={color} offset={offset} stopColor={color} stopOpacity={opacity} />
          ))}
        </LinearGradient>
      </Defs>
      <Path d={outline} fill={`url(#${id})`} {...line} />
    </Fragment>
  );
}

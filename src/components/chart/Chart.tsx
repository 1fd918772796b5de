import { memo } from 'react';
import { StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { greys } from '@/theme/greys';
import { Text } from '../Text';
import { FONT_LIMIT, heightOf, Label, sizeOfTexts, type Turn } from './Label';
import { type Tick, toPlaces } from './outline';
import { endOf, type Series, Shape } from './Shape';

export type Axis = {
  range: readonly [number, number];
  /** Without ticks the axis isn't drawn. */
  ticks?: readonly Tick[];
  /** Left free before the first value and after the last one, in points of the screen. */
  room?: number;
  /** Its texts stand upright, for names that are longer than their place is wide. */
  isTurned?: boolean;
  /** Its texts slope downwards. */
  isSlanted?: boolean;
  tickStyle?: TextStyle;
  /** The colour of the lines that cross the chart at its ticks. */
  grid?: string;
  /** The colour of the line along it, if there is one. */
  line?: string;
};

type Props = {
  /** Read aloud in place of the drawing: it tells the values. */
  label: string;
  /** The most that it takes. A narrower window holds it whole as well. */
  width: number;
  height: number;
  /** In the order of drawing. */
  series: readonly Series[];
  /** Along the foot. */
  x: Axis;
  /** The values. */
  y: Axis;
  /** Whenever other figures come, they grow from the foot. */
  grows?: boolean;
};

const MARGIN = 16;

const growth = { animationName: { from: { transform: [{ scaleY: 0 }] } }, animationDuration: 2000 } as const;

const sizeOf = ({ ticks = [], tickStyle }: Axis, fontScale: number) =>
  sizeOfTexts(
    ticks.map(({ text }) => text),
    fontScale,
    tickStyle,
  );

const linesAt = (toLine: (at: number) => string, ticks: readonly Tick[] = []) =>
  ticks.map(({ at }) => toLine(at)).join('');

/** Where the points of a chart stand across the page, for what belongs under them as well. */
export function useColumns(most: number, x: Axis, y: Axis, leastRoom = 0) {
  const window = useWindowDimensions();
  const fontScale = Math.min(window.fontScale, FONT_LIMIT);
  const values = sizeOf(y, fontScale);
  const names = sizeOf(x, fontScale);
  const left = values.length;
  const width = Math.min(most, window.width - 2 * MARGIN) - left;
  const slantedRoom = Math.min(names.length / 2 - MARGIN, width / 4); // the points need some as well, whatever their names
  const endRoom = x.isTurned ? names.lineHeight / 2 : x.isSlanted ? slantedRoom : 0;
  const side = Math.max(x.room ?? 0, leastRoom, endRoom);
  const across = toPlaces(x.range, side, width - side);

  const [first, second] = x.ticks ?? [];
  const slot = first && second ? across(second.at) - across(first.at) : width;
  const isUpright = x.isTurned || names.length > slot; // there is no room for them side by side
  const turn: Turn = x.isSlanted ? 15 : isUpright ? -90 : 0;
  const least = turn === -90 ? names.lineHeight / 1.5 : 0.8 * names.length; // few fill their place, they may come near
  const every = Math.ceil(least / slot); // of a long row, some are named
  return {
    fontScale,
    values,
    names: { ...names, turn, ticks: x.ticks?.filter((_, place) => place % every === 0) },
    left,
    width,
    across,
    slot,
    /** What the names of the chart's own axis take of its height. */
    namesHeight: x.ticks ? heightOf(names, turn) : 0,
  };
}

/** Bars, lines and areas over two axes. It draws again only for other figures: keep them with `useMemo`. */
export const Chart = memo(function Chart({ label, width: most, height, series, x, y, grows = false }: Props) {
  const isStill = useReducedMotion();
  const widestBar = Math.max(0, ...series.map((one) => (one.type === 'bars' ? one.width : 0)));
  const columns = useColumns(most, x, y, widestBar / 2); // a bar at the end stands there whole
  const { fontScale, values, names, left, width, across, slot, namesHeight } = columns;
  const labelled = series.flatMap((one) => (one.type === 'bars' ? one.bars.filter(({ label }) => label) : []));
  const barLabel = { fontSize: Math.min(9, slot / fontScale) }; // larger ones would run into each other upright
  const labels = sizeOfTexts(
    labelled.map(({ label = '' }) => label),
    fontScale,
    barLabel,
  );

  // Where the window is too narrow for them, labels stand upright instead of side by side, too, and bars are thinner.
  const areLabelsUpright = labels.length * 0.9 > slot; // seldom at the same height, they may come near
  const fit = (one: Series) => (one.type === 'bars' ? { ...one, width: Math.min(one.width, slot * 0.9) } : one);

  const foot = height - namesHeight;
  const labelsHeight = labelled.length ? heightOf(labels, areLabelsUpright ? -90 : 0) : 0; // above the highest bar, too
  const top = Math.max(y.room ?? 0, values.lineHeight / 2, labelsHeight);
  const up = toPlaces(y.range, foot - (y.room ?? 0), top);
  const plot = { across, up, foot, range: y.range };

  const drawing = { position: 'absolute', left, top: 0, width, height: foot } as const;
  return (
    <View accessible role="img" aria-label={label} style={[styles.chart, { width: left + width, height }]}>
      <Svg width={width} height={foot} style={drawing}>
        {y.grid && <Path d={linesAt((at) => `M0,${up(at)}H${width}`, y.ticks)} stroke={y.grid} strokeWidth={0.3} />}
        {x.grid && (
          <Path d={linesAt((at) => `M${across(at)},0V${foot}`, names.ticks)} stroke={x.grid} strokeWidth={0.3} />
        )}
        {x.line && <Path d={`M0,${foot}H${width}`} stroke={x.line} strokeWidth={2} />}
        {y.line && <Path d={`M0,0V${foot}`} stroke={y.line} strokeWidth={2} />}
      </Svg>
      {/* Keyed by what it tells, it grows anew with other figures. */}
      <Animated.View key={label} style={[drawing, styles.series, grows && !isStill && growth]}>
        <Svg width={width} height={foot}>
          {series.map((one, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: their order is that of drawing, and nothing else names them
            <Shape key={place} series={fit(one)} plot={plot} />
          ))}
        </Svg>
        {labelled.map((bar) => (
          <Label
            key={bar.at}
            text={bar.label ?? ''}
            middle={across(bar.at)}
            edge={endOf(bar, plot)}
            isAbove
            turn={areLabelsUpright ? -90 : 0}
            size={labels}
            style={barLabel}
          />
        ))}
      </Animated.View>
      {y.ticks?.map(({ at, text }) => (
        <Text
          key={at}
          maxFontSizeMultiplier={FONT_LIMIT}
          style={[styles.value, y.tickStyle, { width: left, top: up(at) - values.lineHeight / 2 }]}
        >
          {text}
        </Text>
      ))}
      {names.ticks?.map(({ at, text }) => (
        <Label
          key={at}
          text={text}
          middle={left + across(at)}
          edge={foot}
          turn={names.turn}
          size={names}
          style={x.tickStyle}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  chart: { alignSelf: 'center' },
  series: { transformOrigin: 'bottom' },
  value: { position: 'absolute', fontSize: 10, textAlign: 'right', color: greys.label },
});

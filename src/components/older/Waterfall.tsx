import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Chart } from '../chart/Chart';
import { roundAxis } from '../chart/outline';
import { toWaterfall } from '../chart/waterfallSteps';
import { toSigned, type WaterfallColumn } from './gainFigures';

type Props = {
  /** The plan, the gains that lead from there, and what came of it. Keep them with `useMemo`. */
  columns: WaterfallColumn[];
  /** Where the values begin, if not just below the lowest one. */
  minDomain?: number;
  /** Long names stand upright under it, and labels take the place of the axis. */
  isTurned?: boolean;
};

export function Waterfall({ columns, minDomain, isTurned = false }: Props) {
  const isWide = useWindowDimensions().width > 1000;
  const [width, height] = isWide ? [800, 380] : [430, 260];
  const drawing = useMemo(
    () => drawingOf(columns, isWide, minDomain, isTurned),
    [columns, isWide, minDomain, isTurned],
  );
  return (
    <View style={styles.chart}>
      <Chart width={width} height={height + (isTurned ? NAMES_HEIGHT : 0)} {...drawing} />
    </View>
  );
}

const NAMES_HEIGHT = 140;

const tickStyle = { color: '#1A5F7A' };

function drawingOf(columns: WaterfallColumn[], isWide: boolean, minDomain: number | undefined, isTurned: boolean) {
  const values = columns.map(({ value }) => value);
  const { bars, levels } = toWaterfall(values[0] ?? 0, values.slice(1, -1), values.at(-1) ?? 0);
  const { range, ticks } = roundAxis(levels, (value) => `${value / 1_000_000} M `);
  const low = minDomain ?? range[0];
  return {
    label: columns.map(({ tick, name = tick, value, label = toSigned(value) }) => `${name.trim()} ${label}`).join(', '),
    series: [
      {
        type: 'bars',
        width: isWide ? 57 : 26,
        bars: bars.map((bar, place) => ({ ...bar, label: columns[place]?.label })),
      },
    ],
    x: {
      range: [1, columns.length],
      isTurned,
      ticks: columns.map(({ tick }, place) => ({ at: place + 1, text: tick })),
      tickStyle: { fontSize: isWide ? 10 : 8 },
    },
    y: {
      range: [low, range[1]],
      ticks: isTurned ? undefined : ticks.filter(({ at }) => at >= low),
      room: 14,
      tickStyle,
    },
  } as const;
}

const styles = StyleSheet.create({ chart: { alignItems: 'center' } });

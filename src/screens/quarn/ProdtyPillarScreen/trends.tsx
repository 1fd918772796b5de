/*
 * Draws the trends of payload, speed and EST through one shared component, to which each export
 * adds its name, unit, axis and size. The values come ready rounded, a point a day, and are drawn
 * as a line with a filled area, next to a line for the target. The heading carries the average, in
 * another colour from 100 on.
 */
import { StyleSheet, View } from 'react-native';
import { axisOver, type Point, toLine } from '@/components/chart/outline';
import type { Series } from '@/components/chart/Shape';
import { Chart, Text } from '@/components/kit';
import { inFull, toFigure } from '@/utils/figures';

type Props = {
  /** A point a day. */
  data: readonly Point[];
  /**
   * The spoken label reads the first point alone, so the target has to be the same on all days.
   */
  target: readonly Point[];
  average: number;
};

type Look = {
  name: string;
  site?: string;
  unit: string;
  range: [number, number];
  /** Between the values of the axis and the drawing. */
  gap: string;
  width: number;
  height: number;
  isSmooth?: boolean;
  /**
   * Whole-number writing by inFull is replaced for EST, whose values are small enough for a
   * decimal to matter.
   */
  writeAverage?: (average: number) => string;
};

/**
 * What isn't taken out by name, the width and the height, is passed on to the chart as it is.
 */
function Trend({
  data,
  target,
  average,
  name,
  site,
  unit,
  range,
  gap,
  isSmooth,
  writeAverage = inFull,
  ...size
}: Props & Look) {
  // The last x also sets the axis: seven days end at 6, so it runs to 6.2, just where the target's
  // last point lies. A lone day becomes a level from 0 to 9 and the axis reaches 9.2.
  const days = toLine(data);
  const series: Series[] = [
    { type: 'line', points: days, isSmooth, color: '#353b48' },
    { type: 'line', points: toLine(target), isSmooth, color: 'grey' },
    { type: 'area', points: days, isSmooth, fill: '#006266', color: 'yellow', opacity: 0.8 },
  ];
  // Read from the data and not from the line, where a lone day stands twice.
  const values = data.map(({ y }) => inFull(y)).join(', ');
  return (
    <View style={styles.trend}>
      <Text role="heading" aria-level={2} style={styles.name}>
        {site && <Text style={styles.site}>{`${site} `}</Text>}
        {`${name}  `}
        <Text style={[styles.average, average >= 100 && styles.high]}>{`avg ${writeAverage(average)} ${unit}`}</Text>
      </Text>
      <Chart
        {...size}
        label={`${name}: ${values || '-'}; target ${target[0]?.y ?? '-'}`}
        series={series}
        x={{ range: [0, (days.at(-1)?.x ?? 0) + 0.2] }}
        y={{ ...axisOver(range, (value) => value + gap), tickStyle: styles.tick }}
        grows
      />
    </View>
  );
}

export const PayloadTrend = (props: Props) => (
  <Trend {...props} name="PAYLOAD" unit="tons" range={[65, 125]} gap="   " width={400} height={180} />
);

/**
 * The only one of the three that takes a site, written before its name in the heading.
 */
export const SpeedTrend = (props: Props & Pick<Look, 'site'>) => (
  <Trend {...props} name="SPEED" unit="km/hr" range={[10, 30]} gap="  " width={410} height={200} />
);

export const EstTrend = (props: Props) => (
  <Trend
    {...props}
    name="EST"
    unit="min"
    range={[0, 15]}
    gap="  "
    width={410}
    height={200}
    isSmooth
    writeAverage={(average) => toFigure(average, 1)}
  />
);

const styles = StyleSheet.create({
  trend: { alignItems: 'center', minHeight: 200 },
  name: { fontSize: 13, color: 'blue' },
  site: { color: '#32ff7e' },
  average: { fontSize: 14, fontWeight: 'bold', color: '#EE5A24' },
  high: { color: '#1289A7' },
  tick: { color: 'grey' },
});

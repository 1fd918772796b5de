/*
 * Draws the share of cycles in each payload class as three smoothed areas, with a line along the
 * actual one. toShares turns the counts of each kind into points, which serve both the chart and
 * its spoken label. One layout goes to the chart and to the names beneath it, so each name stands
 * under its point.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type Axis, useColumns } from '@/components/chart/Chart';
import type { Series } from '@/components/chart/Shape';
import { Chart, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { PointNames } from '../monitoring/PointNames';
import { inSections } from './axes';
import { Legend, legend } from './Legend';
import { type DistributionReport, toShares } from './report';

/**
 * The distance between neighbouring classes. The chart is as wide as its classes need, not as wide
 * as the window.
 */
const SPACING = 32;

const percent = inSections([0, 50], 3);

/** How the payloads of the cycles spread over their classes, before how they should. */
export function Distribution({ range, totalCycle, totalKomatsu, totalTarvo }: DistributionReport) {
  const isWide = useWindowDimensions().width > 1000;
  // The classes stand at 1, 2, 3 and so on. The end is at least 2, because with one class or none
  // the axis would otherwise have no length.
  const x: Axis = { range: [1, Math.max(2, range.length)], line: colors.black };
  // The space left of the plot has to be known first, as it is part of the width. With 8 classes
  // the plot itself takes 32 * 7 = 224.
  const { left } = useColumns(0, x, percent);
  const layout = { x, y: percent, width: left + SPACING * (x.range[1] - 1) };

  // The three lists are read by the same place as range in the label below, so toShares has to
  // keep its order.
  const actual = toShares(range, 'cycle', totalCycle);
  const handbook = toShares(range, 'komatsu', totalKomatsu);
  const target = toShares(range, 'tarvo', totalTarvo);
  // Each area fades from 0.6 to 0.1 opacity, so those drawn earlier stay visible beneath later
  // ones.
  const area = (points: typeof actual, from: string, to: string): Series => ({
    type: 'area',
    points,
    isSmooth: true,
    fill: [
      { color: from, opacity: 0.6 },
      { color: to, opacity: 0.1 },
    ],
  });
  // The spoken form of a class, such as "100 12 % (10 %, 11 %)": the actual share, then in
  // brackets the handbook's and the target's.
  const shares = range.map(
    ({ label }, place) => `${label} ${actual[place]?.y} % (${handbook[place]?.y} %, ${target[place]?.y} %)`,
  );
  return (
    <View>
      <Text role="heading" aria-level={3} style={[styles.caption, isWide && styles.large]}>
        Payload Distribution
      </Text>
      <Legend />
      <Chart
        {...layout}
        label={`Payload Distribution, Actual (Handbook, Tarvo Target): ${shares.join(', ')}`}
        height={140}
        series={[
          area(handbook, legend.Handbook, '#dfe6e9'),
          area(target, legend['Tarvo Target'], '#81ecec'),
          area(actual, legend.Actual, legend.Actual), // the others show through
          { type: 'line', points: actual, isSmooth: true, color: legend.Actual },
        ]}
        grows
      />
      <View style={styles.names}>
        <PointNames
          {...layout}
          names={range.map(({ label }) => label)}
          length={70}
          style={{ fontSize: isWide ? 12 : 10 }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { fontSize: 13, textAlign: 'center', color: colors.black },
  large: { fontSize: 16 },
  names: { marginTop: 15 },
});

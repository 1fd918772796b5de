/*
 * Draws the spread of cycles over payload classes, and apart from it the row of class names that
 * belongs beneath. Both take their width and horizontal axis from one hook, which is what puts a
 * name under its point. They are rendered separately, so the caller must hand both the same number
 * of classes. The measured shares appear as an area with bars, together with the two reference
 * curves.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Axis } from '@/components/chart/Chart';
import { axisOver, type Point } from '@/components/chart/outline';
import type { Series } from '@/components/chart/Shape';
import { Chart, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { inFull, toFigure } from '@/utils/figures';
import { PointNames } from '../monitoring/PointNames';
import { type PayloadClass, references } from './pillar';

const [first, second] = references;
/**
 * Built once, as it doesn't depend on the window; the hook adds the text size to a copy.
 */
const percent = axisOver([0, 45], (value) => `${value} %  `);

/** The names of the classes take the places of the chart's points. */
function useLayout(classes: number) {
  const isWide = useWindowDimensions().width > 1000;
  // The references have 11 points, so 9 measured classes still get an axis from 1 to 11, while 13
  // would widen it to 13. A shorter axis would leave no places for the ends of the references.
  const x: Axis = { range: [1, Math.max(first.length, classes)], room: 15 };
  const y: Axis = { ...percent, tickStyle: { fontSize: isWide ? 18 : 8, color: colors.black } };
  return { isWide, x, y, width: isWide ? 800 : 410 };
}

/** How the payloads of the cycles spread over their classes, before two references. */
export function PayloadDistribution({ curve, total }: { curve: readonly PayloadClass[]; total: number }) {
  const { isWide, ...layout } = useLayout(curve.length);
  // On a wide window the opacity passed in is ignored and each area gets 0.4.
  const area = (points: readonly Point[], fill: string, color: string, opacity: number): Series => ({
    type: 'area',
    points,
    isSmooth: true,
    fill,
    color,
    opacity: isWide ? 0.4 : opacity,
  });
  // The second reference is given twice, as a thin blue line and as an area; the first is an area
  // alone.
  const series: Series[] = [
    area(curve, '#95afc0', 'grey', 0.9),
    { type: 'bars', width: 7, radius: 3, color: 'green', bars: curve.map(({ x, y }) => ({ at: x, height: y })) },
    { type: 'line', points: second, isSmooth: true, color: 'blue', lineWidth: 1 },
    area(first, '#95afc0', 'yellow', 0.2),
    area(second, '#f6e58d', 'yellow', 0.2),
  ];
  // The chart's spoken label holds the measured shares only, to one decimal, or "-" when there are
  // no classes.
  const shares = curve.map(({ label, y }) => `${label} ${toFigure(y, 1)} %`);
  return (
    <View>
      <Text style={styles.total}>{`${inFull(total)} cycle`}</Text>
      <Chart
        {...layout}
        label={`Payload distribution: ${shares.join(', ') || '-'}`}
        height={isWide ? 300 : 180}
        series={series}
        grows
      />
    </View>
  );
}

/** The names of the classes, each upright under its point. */
export function PayloadTable({ data }: { data: readonly { label: string }[] }) {
  // Counts the classes of its own data, which has to be as long as the curve above or the names
  // drift from their points.
  const { isWide, ...layout } = useLayout(data.length);
  return (
    <PointNames
      {...layout}
      names={data.map(({ label }) => label)}
      length={isWide ? 110 : 60}
      style={{ fontSize: isWide ? 11 : 6 }}
      divider={styles.divider}
    />
  );
}

const styles = StyleSheet.create({
  total: { fontSize: 12, textAlign: 'center', color: greys.title },
  divider: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: greys.mark },
});

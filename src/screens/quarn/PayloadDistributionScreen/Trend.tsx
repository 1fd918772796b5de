/*
 * Draws one parameter's values over a period as a smooth line, with a level green line at the
 * parameter's target. The trend's payloads become points at 0, 1, 2 and on, and those points feed
 * both the lines and the length of the horizontal axis. The names under that axis are thinned out
 * by the window's width, and the height they need is added to the parameter's own. Windows over
 * 1000 wide change only the spacing and the text sizes.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type Axis, useColumns } from '@/components/chart/Chart';
import { type Point, toLine } from '@/components/chart/outline';
import { Chart, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { numberFormat } from '@/utils/number';
import { inSections } from './axes';
import type { Parameter } from './parameters';
import type { DistributionReport } from './report';

type Props = Pick<DistributionReport, 'average' | 'trend' | 'totalCycle'> & { parameter: Parameter; width: number };

/** The least that a name takes of the window, at the largest texts. */
const NAME_WIDTH = 24;

/** How a parameter has gone over the period, beside its target. */
export function Trend({ parameter, average, trend, totalCycle, width }: Props) {
  const window = useWindowDimensions();
  const isWide = window.width > 1000;
  const { label, target, height, range } = parameter;
  const values = toLine(trend.map(({ payload }, x): Point => ({ x, y: payload })));
  // 31 days in a window of 400 give 744 / 400, rounded up to 2, so every second day is named. An
  // empty trend gives 0, which does no harm since there is no tick to filter.
  const every = Math.ceil((trend.length * NAME_WIDTH) / window.width); // of a long period, some are named
  // The axis runs a tenth past the last place plus one: ten days end at x 9, so it reaches 11.
  // Without values it is 0 to 1.1, never of no length.
  const x: Axis = {
    range: [0, ((values.at(-1)?.x ?? 0) + 1) * 1.1],
    ticks: trend.map(({ label }, at) => ({ at, text: label })).filter(({ at }) => at % every === 0),
    isTurned: trend.some(({ label }) => label.length > 3), // the first one would reach below the values
    tickStyle: { marginTop: 4 },
    line: colors.black,
  };
  const y: Axis = { ...inSections(range, 2), line: colors.black };
  const { namesHeight } = useColumns(width, x, y);
  // Taken from the trend and not from the line's points, because a lone day is stretched to two
  // points there and would be read out twice.
  const points = trend.map(({ label, payload }) => `${label} ${payload}`);
  return (
    <View style={[styles.trend, isWide && styles.lower]}>
      <Text role="heading" aria-level={3} style={[styles.title, isWide && styles.large]}>
        {`${label} Trend`}
      </Text>
      <Text style={[styles.figures, isWide && styles.largeFigures]}>
        {`Cycles:${numberFormat(totalCycle)} AVG:${average}`}
      </Text>
      <Chart
        label={`${label} Trend: ${points.join(', ')}; target ${target}`}
        width={width}
        height={height + namesHeight}
        series={[
          { type: 'line', points: values, isSmooth: true, color: colors.azureBlue },
          { type: 'line', points: values.map(({ x }) => ({ x, y: target })), color: 'green' },
        ]}
        x={x}
        y={y}
        grows
      />
    </View>
  );
}

const styles = StyleSheet.create({
  trend: { alignItems: 'center', gap: 4, minHeight: 220, marginTop: 16 },
  lower: { marginTop: 40 },
  title: { fontSize: 14, fontWeight: 'bold', color: colors.black },
  large: { fontSize: 18 },
  figures: { fontSize: 12, color: greys.text },
  largeFigures: { fontSize: 15 },
});

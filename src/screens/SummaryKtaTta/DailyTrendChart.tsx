/*
 * Draws the number of reports per day as a line. The days become points, ticks and axes once per
 * list, and the chart is then fitted to the window's width.
 */
import { memo, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { roundAxis, toLine } from '@/components/chart/outline';
import type { Series } from '@/components/chart/Shape';
import { Chart } from '@/components/kit';
import { inFull } from '@/utils/figures';
import { ChartSection } from './ChartSection';
import { chartConfig } from './chartConfig';
import type { Report } from './report';

type Props = { title: string; daily: Report['daily'] };

/** How many reports came each day. */
export const DailyTrendChart = memo(function DailyTrendChart({ title, daily }: Props) {
  const { width } = useWindowDimensions();
  // Kept while `daily` is the same array, so turning the phone doesn't work the axes out again.
  const drawing = useMemo(() => drawingOf(daily), [daily]);
  const days = daily.map(({ date, frequency }) => `${date}: ${inFull(frequency)}`);
  return (
    <ChartSection title={title}>
      <Chart {...drawing} label={`${title}: ${days.join(', ') || '-'}`} width={width} height={220} />
    </ChartSection>
  );
});

const tickStyle = { color: chartConfig.color };

function drawingOf(daily: Report['daily']) {
  // A day's x is its place in the list, not its date: a date that is left out leaves no gap.
  const points = toLine(daily.map(({ frequency }, x) => ({ x, y: frequency })));
  const counts = daily.map(({ frequency }) => frequency);
  // Without days the x axis still runs from 0 to 1, and the 0 put before the counts makes the y
  // axis take in zero.
  return {
    series: [{ type: 'line', points, color: 'rgb(134, 65, 244)' }] satisfies Series[],
    x: {
      range: [0, points.at(-1)?.x ?? 1] as const,
      ticks: daily.map(({ date }, at) => ({ at, text: date })),
      isSlanted: true,
      grid: chartConfig.color,
      line: chartConfig.color,
      tickStyle,
    },
    y: {
      ...roundAxis([0, ...counts], (value) => `${value} `, { isWhole: true }),
      grid: chartConfig.color,
      tickStyle,
    },
  };
}

/*
 * Draws the accident rate of each month as a bar and the planned rate as a line across them.
 * `toDrawing` turns the months into the series, axes and spoken label that `Chart` takes, and is
 * run again when the list of months is another one.
 */
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { roundAxis } from '@/components/chart/outline';
import { Chart, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { inFull } from '@/utils/figures';
import { numberFormat } from '@/utils/number';
import type { MonthlyRates } from './incidentRates';

type Props = { sheData: MonthlyRates[]; jobsite: string };

/** Month by month, how often accidents have happened so far. The line is the plan. */
export function AfrChart({ sheData, jobsite }: Props) {
  // The chart has two fixed widths, 1000 and 420, and doesn't follow the window in between.
  const { width } = useWindowDimensions();
  // This has to stand before the early return, as hooks must run in the same order on every
  // render. `toDrawing` therefore has to cope with an empty list too.
  const drawing = useMemo(() => toDrawing(sheData), [sheData]);
  if (!sheData.length) return <Text style={styles.empty}>No chart data available</Text>;
  return (
    <View>
      <Text role="heading" aria-level={2} style={styles.title}>{`AFR ${jobsite}`}</Text>
      <Chart {...drawing} width={width > 1000 ? 1000 : 420} height={300} />
    </View>
  );
}

const grid = '#bdc3c7';

/**
 * Months sit at 1, 2, 3 and so on, which leaves 0 free for the start of the line. Plans of 0.2,
 * 0.3 and 0.4 give the points (0, 0.2), (1, 0.2), (2, 0.3) and (3, 0.4) on a range of 0 to 3.
 */
function toDrawing(sheData: MonthlyRates[]) {
  const plans = sheData.map(({ planAfr }, place) => ({ x: place + 1, y: planAfr }));
  const start = { x: 0, y: plans[0]?.y ?? 0 }; // the line begins left of the first bar
  // The label puts in words what the chart shows. A month without accidents gets no figure over
  // its bar, and the y axis takes in 0, the rates and the plans, so that neither series is cut
  // off.
  return {
    label: sheData
      .map(({ month, accAfr, planAfr }) => `${month}: ${numberFormat(accAfr, 2)} (plan ${numberFormat(planAfr, 2)})`)
      .join(', '),
    series: [
      {
        type: 'bars',
        width: 32,
        bars: sheData.map(({ accAfr, barColor }, place) => ({
          at: place + 1,
          height: accAfr,
          color: barColor,
          label: accAfr ? numberFormat(accAfr, 2) : '',
        })),
      },
      { type: 'line', points: [start, ...plans], color: '#C4E538', lineWidth: 2.5 },
    ],
    x: {
      range: [0, sheData.length],
      ticks: sheData.map(({ month }, place) => ({ at: place + 1, text: month.slice(0, 3) })),
      grid,
    },
    y: { ...roundAxis([0, ...sheData.flatMap(({ accAfr, planAfr }) => [accAfr, planAfr])], inFull), grid },
  } as const;
}

const styles = StyleSheet.create({
  title: { marginBottom: 8, fontSize: 16, fontWeight: '600', textAlign: 'center', color: greys.title },
  empty: { padding: 24, textAlign: 'center', color: greys.label },
});

/*
 * Draws one bar per month, as high as the sum of that month's incidents. Names and counts are
 * built as parallel lists, so one position serves the bar, its tick and its spoken label.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { roundAxis } from '@/components/chart/outline';
import { Chart } from '@/components/kit';
import type { SafetyPerformanceMonth } from '@/services/safetyAnalytics';
import { colors } from '@/theme/colors';
import { incidentsOf } from './performance';

/** All incidents of each month. */
export const IncidentChart = memo(function IncidentChart({ months }: { months: SafetyPerformanceMonth[] }) {
  const { width } = useWindowDimensions();
  const names = months.map(({ month, year }) => `${month} ${year}`);
  const counts = months.map(incidentsOf);
  // Bars stand at 0, 1, 2 and so on, and the range reaches half a place past both ends so that the
  // outer ones aren't cut: three months span -0.5 to 2.5. The 0 put before the counts brings the
  // baseline into the axis even when all counts are high.
  return (
    <View style={styles.panel}>
      <Chart
        label={names.map((name, place) => `${name}: ${counts[place]}`).join(', ')}
        width={width}
        height={220}
        series={[{ type: 'bars', width: 24, color: colors.black, bars: counts.map((height, at) => ({ at, height })) }]}
        x={{ range: [-0.5, months.length - 0.5], ticks: names.map((text, at) => ({ at, text })) }}
        y={{ ...roundAxis([0, ...counts], (value) => value.toFixed(1)), grid: colors.black }}
      />
    </View>
  );
});

const styles = StyleSheet.create({ panel: { paddingVertical: 12, backgroundColor: '#E4E4E4' } });

/*
 * Draws both shifts of a day as one chart under the totals for plan and actual. `describeFleet`
 * does the arithmetic and names the result as `Chart` expects it, so this component only takes the
 * two totals out and lays the parts out.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chart, EmptyData, FigureRow } from '@/components/kit';
import type { FleetShiftProduction } from '@/services/quarn/fleetProduction';
import { colors } from '@/theme/colors';
import { describeFleet } from './hourCharts';

type Props = {
  hourlyProd: readonly FleetShiftProduction[];
  /** Of the second shift. */
  hourlyProd2: readonly FleetShiftProduction[];
  /** Where the values' axis begins, if not at 0. */
  minDomain?: number;
};

/** The whole fleet's production of a day, hour by hour. */
export function HrlyProductionChart({ hourlyProd, hourlyProd2, minDomain }: Props) {
  // Computed again only when a list or `minDomain` changes. A missing `minDomain` becomes 0 in
  // `describeFleet`.
  const fleet = useMemo(() => describeFleet(hourlyProd, hourlyProd2, minDomain), [hourlyProd, hourlyProd2, minDomain]);
  // One shift without an entry is enough to get here, even if the other has its hours.
  if (!fleet) return <EmptyData text="NO DATA" />;
  // What is left in `chart` is the label, the series and both axes.
  const { plan, actual, ...chart } = fleet;
  return (
    <View style={styles.fleet}>
      <View style={styles.totals}>
        <FigureRow label="Plan" value={plan} labelStyle={styles.total} valueStyle={styles.total} />
        <FigureRow label="Actual" value={actual} labelStyle={styles.total} valueStyle={styles.total} />
      </View>
      <Chart {...chart} width={410} height={250} />
    </View>
  );
}

const styles = StyleSheet.create({
  fleet: { alignItems: 'center', gap: 8 },
  totals: { width: 160 },
  total: { fontSize: 12, fontWeight: '600', color: colors.black },
});

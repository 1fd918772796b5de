/*
 * Shows a site's production gains as a waterfall with two tables below it. One call to
 * `productionGainsOf` yields all three, so they rest on the same record.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { greys } from '@/theme/greys';
import { FigureTable } from '../kit/FigureTable';
import { Text } from '../Text';
import { type OverburdenGainLoss, productionGainsOf } from './productionGains';
import { Waterfall } from './Waterfall';

type Props = { gainLoss: OverburdenGainLoss; site: string };

/** The way from the planned to the actual production, and every figure of the record behind it. */
export function WaterFallChart({ gainLoss, site }: Props) {
  // Memoised because `Waterfall` keeps its drawing for as long as `columns` is the same array; a
  // new one would have it drawn again.
  const { columns, table, record } = useMemo(() => productionGainsOf(gainLoss), [gainLoss]);
  return (
    <View style={styles.chart}>
      {site !== '' && <Text style={styles.title}>{site}</Text>}
      <Waterfall columns={columns} />
      <FigureTable {...table} />
      <FigureTable {...record} />
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: 16 },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: greys.title },
});

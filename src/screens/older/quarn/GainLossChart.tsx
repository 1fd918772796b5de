/*
 * Draws a site's gain or loss by category as a waterfall, with the hour ratio above and the
 * figures below. All three come from a single `categoryGainsOf` result, so they cannot disagree.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FigureTable, Text } from '@/components/kit';
import { Waterfall } from '@/components/older/Waterfall';
import type { FleetGainLossRecord } from '@/services/older/gainLoss';
import { ChartTitle } from './ChartTitle';
import { categoryGainsOf } from './categoryGains';

type Props = { gainLoss: FleetGainLossRecord; site: string };

/** The older one. The route "Waterfall" draws its namesake in `gainloss`. */
export function GainLossChart({ gainLoss, site }: Props) {
  // Recalculated only for a new report object, so a report changed in place would keep its old
  // figures.
  const { columns, table, ratio } = useMemo(() => categoryGainsOf(gainLoss), [gainLoss]);
  return (
    <View style={styles.chart}>
      <ChartTitle title={site}>
        <Text>{ratio}</Text>
      </ChartTitle>
      <Waterfall columns={columns} />
      <FigureTable {...table} />
    </View>
  );
}

const styles = StyleSheet.create({ chart: { gap: 12 } });

/*
 * Shows a pit's production gain or loss as a waterfall, followed by its tables and a breakdown of
 * the idle causes. `shortedGainsOf` does the calculation once, and its `gain` and `uaGain` go on
 * to `Detail`, which turns them into the last table. The site's name comes from the store,
 * everything else from the props.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FigureTable, Text } from '@/components/kit';
import { Waterfall } from '@/components/older/Waterfall';
import { useApp } from '@/context';
import { siteNameOf } from '@/context/useSites';
import type { FleetGainLossRecord } from '@/services/older/gainLoss';
import { ChartTitle } from './ChartTitle';
import { type CauseRow, shortedGainsOf, toIdleTable } from './shortedGains';

type Props = {
  gainLoss: FleetGainLossRecord;
  mainLoaders: FleetGainLossRecord['loaders'];
  /** What the additional fleet has produced, and its effective working hours. */
  extra: number;
  extraWh: number;
  pit: string;
  start: string;
  end: string;
  /**
   * Passed to the waterfall alone, so it affects the drawing and none of the figures.
   */
  minDomain: number;
};

export function ShortedGainChart({ gainLoss, mainLoaders, extra, extraWh, pit, start, end, minDomain }: Props) {
  const site = useApp(siteNameOf);
  // Pit, days and `minDomain` are no dependencies, since they change only titles and drawing. The
  // report and the loaders are compared by identity, so a caller that builds a new `mainLoaders`
  // array on each render causes a new calculation each time.
  const { columns, tables, gain, uaGain } = useMemo(
    () => shortedGainsOf(gainLoss, mainLoaders, extra, extraWh),
    [gainLoss, mainLoaders, extra, extraWh],
  );
  return (
    <View style={styles.chart}>
      <ChartTitle title="Production Gain Loss" start={start} end={end}>
        <Text>{`${site}-${pit}`}</Text>
      </ChartTitle>
      <Waterfall columns={columns} minDomain={minDomain} />
      {tables.map((table, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: there are always the same two
        <FigureTable key={place} {...table} />
      ))}
      <Detail gain={gain} uaGain={uaGain} />
    </View>
  );
}

/**
 * Stands apart from the chart and needs only the causes and the total gain, so it can also be
 * drawn without the waterfall.
 */
export function Detail({ gain, uaGain }: { gain: CauseRow[]; uaGain: number }) {
  // Works as a cache because `gain` comes out of the chart's own memo and keeps its identity
  // between renders.
  const table = useMemo(() => toIdleTable(gain, uaGain), [gain, uaGain]);
  return (
    <View>
      <FigureTable {...table} />
      <Text style={styles.note}>* OTHERS IN YELLOW SHADE</Text>
    </View>
  );
}

const styles = StyleSheet.create({ chart: { gap: 12 }, note: { fontSize: 11 } });

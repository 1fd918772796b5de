import { useDeferredValue, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FigureTable, Text } from '@/components/kit';
import type { GainLossReport } from '@/services/quarn/gainLoss';
import { greys } from '@/theme/greys';
import { analyse } from './analysis';
import { chooseBars } from './bars';
import { toDiagnosticTables } from './diagnosticTables';
import { toBarTables, toSummaryTable } from './summaryTables';
import { Waterfall } from './Waterfall';

type Props = {
  data: GainLossReport;
  /** Whether the hour meter tells the hours that were worked. */
  hmBase: boolean;
  jobsite: string;
  /** The lowest value of the chart. Without it, the chart leaves out what no bar reaches. */
  minDomain?: number;
};

/** The way from the planned to the actual production, one step a cause, and the figures behind it. */
export function GainLossChart({ data, hmBase, jobsite, minDomain }: Props) {
  const isWide = useWindowDimensions().width > 1000;
  const analysis = useMemo(() => analyse(data, hmBase), [data, hmBase]);
  const chosen = useMemo(() => chooseBars(analysis), [analysis]);
  const tables = useMemo(
    () => [...toBarTables(analysis, chosen), ...(isWide ? toDiagnosticTables(analysis) : []), toSummaryTable(analysis)],
    [analysis, chosen, isWide],
  );
  const drawnTables = useDeferredValue(tables, []); // the chart is there at once, hundreds of figures follow
  return (
    <View style={styles.column}>
      <Text role="heading" aria-level={2} style={styles.title}>{`SITE ${jobsite}`}</Text>
      <Waterfall analysis={analysis} bars={chosen.bars} minDomain={minDomain} />
      {drawnTables.map((table) => (
        <FigureTable key={table.title} {...table} fontSize={8} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 20, width: '100%', maxWidth: 900, paddingBottom: 150 },
  title: { fontSize: 18, fontWeight: '600', textAlign: 'center', color: greys.title },
});

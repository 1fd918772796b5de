import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { roundAxis } from '@/components/chart/outline';
import { toWaterfallSteps } from '@/components/chart/waterfallSteps';
import { Chart, FigureTable, Text } from '@/components/kit';
import type { GainLossReport } from '@/services/quarn/gainLoss';
import { greys } from '@/theme/greys';
import { toFigure } from '@/utils/figures';
import { analyse, type GainAnalysis } from './analysis';
import { chooseBars, type WaterfallBar } from './bars';
import { toDiagnosticTables } from './diagnosticTables';
import { toBarTables, toSummaryTable } from './summaryTables';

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
    () => [
      ...toBarTables(analysis, chosen),
      ...(isWide ? toDiagnosticTables(analysis) : []),
      toSummaryTable(analysis),
    ],
    [analysis, chosen, isWide],
  );
  return (
    <View style={styles.column}>
      <Text role="heading" aria-level={2} style={styles.title}>{`SITE ${jobsite}`}</Text>
      <Waterfall analysis={analysis} bars={chosen.bars} minDomain={minDomain} />
      {tables.map((table) => (
        <FigureTable key={table.title} {...table} fontSize={8} />
      ))}
    </View>
  );
}

const PLAN = 1;
const ACTUAL = 14;

function Waterfall({ analysis, bars, minDomain }: Pick<Props, 'minDomain'> & { analysis: GainAnalysis; bars: WaterfallBar[] }) {
  const { width } = useWindowDimensions();
  const isWide = width > 1000;
  const chart = useMemo(() => {
    const { productionPlanTotal: plan, productionActTotal, extraProduction, tableDecimals } = analysis;
    const actual = productionActTotal + extraProduction;
    const { steps } = toWaterfallSteps(
      plan,
      bars.map(({ z }) => z),
    );
    const levels = [plan, actual, ...steps.flatMap(({ base, height }) => [base, base + height])];
    const axis = roundAxis(levels, (value) => `${value / 1_000_000}M `);
    return {};
  }, [analysis, bars, minDomain, isWide]);
}

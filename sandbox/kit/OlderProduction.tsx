/*
 * Lays out the older production charts and two whole screens over a small, fixed stretch of
 * practice data. The figures are worked out once, when the module loads: a book of the mine is
 * reported for two days, then shaped into main and extra parts for some charts and into a flat
 * form for another. The charts are handed these results as props, while the two screens and the
 * stacked bar chart are rendered without any.
 */
import { StyleSheet, View } from 'react-native';
import { WaterfallChart } from '@/components/older/ComponentHub';
import { EwhGainLossChart } from '@/screens/older/quarn/EwhGainLossChart';
import { GainLossChart } from '@/screens/older/quarn/GainLossChart';
import GainLossScreen from '@/screens/older/quarn/GainLossScreen';
import { ShortedGainChart } from '@/screens/older/quarn/ShortedGainChart';
import { StackBarChart } from '@/screens/older/quarn/StackBarChart';
import WaterfallScreen from '@/screens/older/quarn/WaterfallScreen';
import { toFleetGainLoss } from '@/services/older/gainLoss';
import { flatGainLoss, gainLossReport } from '../quarn/gainLoss';
import { mineBook } from '../quarn/mineBook';
import { Example, Examples } from './Example';
import { forOperator } from './forOperator';

/**
 * Both the report and the chart props take their range from here, so the figures and the dates
 * shown agree.
 */
const [start, end] = ['2026-03-01', '2026-03-02'] as const;
/**
 * The book's clock is pinned to a few days after the range, so it does not depend on the day the
 * kit is opened.
 */
const book = mineBook(() => new Date('2026-03-05'));
/**
 * Runs on import, so an error in here would stop every module that imports this one from loading,
 * not just this page.
 */
const { main, extra } = toFleetGainLoss({ fleet: gainLossReport(book, start, end) });
/**
 * Uses the same book and range as the report above, so the waterfall can be compared with the
 * other charts.
 */
const flat = flatGainLoss(book, start, end);

/** The older analyses of the mine's production, which no route opens. */
export const OlderProduction = forOperator(() => (
  <Examples title="OlderProduction">
    <Example title="ShortedGainChart">
      <ShortedGainChart
        gainLoss={main}
        mainLoaders={main.loaders}
        extra={extra.produksi}
        extraWh={extra.ewh}
        pit="ALL"
        start={start}
        end={end}
        minDomain={200_000}
      />
    </Example>
    <Example title="GainLossChart">
      <GainLossChart gainLoss={main} site="VUK" />
    </Example>
    <Example title="EwhGainLossChart">
      <EwhGainLossChart gainLoss={main} extra={extra} start={start} end={end} minDomain={10} big="report" />
    </Example>
    <Example title="WaterfallChart">
      <WaterfallChart gainLoss={flat} site="VUK" />
    </Example>
    <Example title="StackBarChart">
      <StackBarChart />
    </Example>
    <Example title="WaterfallScreen">
      <View style={styles.screen}>
        <WaterfallScreen />
      </View>
    </Example>
    <Example title="GainLossScreen">
      <View style={styles.screen}>
        <GainLossScreen />
      </View>
    </Example>
  </Examples>
));

/**
 * Content of a scroll view has no set height, so a screen that fills its parent needs this one to
 * have any room.
 */
const styles = StyleSheet.create({ screen: { height: 600 } });

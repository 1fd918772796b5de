/*
 * Draws one panel per loader: a bar chart of actual against plan for each site, with a two-row
 * legend of the same figures under it. `panelsOf` turns the lists into panels, and each panel
 * feeds `Chart` and `Legend` alike. Actual, plan and `siteNames` are matched by index alone, so
 * the three must keep the same order.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { Chart as BarChart } from '../chart/Chart';
import { axisOver } from '../chart/outline';
import type { Bar } from '../chart/Shape';
import { Text } from '../Text';
import { legendOf, panelsOf, siteNames } from './prodtyPanels';
import { type SiteLists, useSiteProductivity } from './siteProductivity';

/** For each loader, what seven sites have done with it beside their plans. */
export function ProdtyChart(lists: SiteLists) {
  // The dates serve only as the line of text under the loader's name; the figures come from the
  // `lists` handed in.
  const { beginDate, endDate } = useSiteProductivity();
  return panelsOf(lists).map((panel) => (
    <View key={panel.loader} style={styles.panel}>
      <Chart {...panel} period={`${beginDate} to ${endDate}`} />
      <Legend actual={panel.actual} plan={panel.plan} />
    </View>
  ));
}

/** A bar a site. */
type Pairs = { actual: Bar[]; plan: Bar[] };

/**
 * `maxDomain` is the top of the value axis, which begins at 0.
 */
type Props = Pairs & { loader: string; period: string; maxDomain: number };

/**
 * The empty first tick takes position 1, so the first site stands at 2 and keeps clear of the
 * axis. With seven sites there are eight ticks, and the x range runs from 1 to 8.5, which leaves
 * half a step after the last.
 */
const ticks = ['', ...siteNames].map((text, place) => ({ at: place + 1, text }));

/**
 * Both series go to one `BarChart`. The label spells out every pair as "site actual / plan".
 */
export function Chart({ actual, plan, loader, period, maxDomain }: Props) {
  const values = siteNames.map((site, place) => `${site} ${actual[place]?.height} / ${plan[place]?.height}`);
  return (
    <View>
      <Text role="heading" aria-level={2} style={styles.loader}>
        {loader}
      </Text>
      <Text style={styles.period}>{period}</Text>
      <BarChart
        label={`${loader}: ${values.join(', ')}`}
        width={320}
        height={200}
        series={[actual, plan].map((bars) => ({ type: 'bars', width: 7, radius: 4, bars }))}
        x={{ range: [1, ticks.length + 0.5], ticks }}
        y={axisOver([0, maxDomain], (value) => `${value} `)}
      />
    </View>
  );
}

export function Legend({ actual, plan }: Pairs) {
  // Only a missing plan becomes 1; a plan of 0 is passed on as it is.
  const cells = actual.map(({ height }, place) => legendOf(height, plan[place]?.height ?? 1));
  const rows = [
    { name: 'Site Plan', dot: '#a5b1c2', texts: cells.map(({ plan }) => plan) },
    { name: 'Actual', dot: '#00a8ff', texts: cells.map(({ actual }) => actual) },
  ];
  // Cells are keyed by site name, so there may be no more actual bars than there are sites.
  return rows.map(({ name, dot, texts }) => (
    <View key={name} style={styles.row}>
      <View style={[styles.dot, { backgroundColor: dot }]} />
      <Text style={styles.name}>{name}</Text>
      {texts.map(({ text, color }, place) => (
        <Text key={siteNames[place]} style={[styles.value, { color }]}>
          {text}
        </Text>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  panel: { width: 320, maxWidth: '100%', marginBottom: 24, alignSelf: 'center', backgroundColor: colors.white },
  loader: { fontSize: 23, fontWeight: 'bold', textAlign: 'center', color: greys.title },
  period: { fontSize: 12, textAlign: 'center', color: greys.label },
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { width: 50, fontSize: 10, color: greys.label },
  value: { flex: 1, fontSize: 10, textAlign: 'center' },
});

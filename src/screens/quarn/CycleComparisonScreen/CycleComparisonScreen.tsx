/*
 * Shows the comparison of one day: the controls for date and model, a summary over the listed
 * units, and a chart for each of them. The state comes from useComparison, and what the user picks
 * goes back to it through confirm, choose and reload. While it loads, a dark layer with the
 * indicator lies over controls and list, which are then hidden from screen readers too.
 */
import { StyleSheet, View } from 'react-native';
import { List, LoadingIndicator, PageContainer, Text } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { greys } from '@/theme/greys';
import { PeriodSelector } from '../monitoring/PeriodSelector';
import { Counts } from './Counts';
import { CycleComparisonChart } from './CycleComparisonChart';
import { type ComparisonUnit, summarize } from './comparison';
import { ModelChips } from './ModelChips';
import { useComparison } from './useComparison';

/** The cycles that the trucks' own devices have counted on one day, beside those of another source. */
export function CycleComparisonScreen() {
  const { goBack } = useStack();
  const { date, confirm, reload, isLoading, models, model, choose, units } = useComparison();
  // A unit without a code is listed as "-", and several can be, so the key needs the place as
  // well. Few charts are drawn at a time because each holds a bar for every cycle. The empty text
  // waits until loading is over, or it would deny data that is still on its way.
  return (
    <PageContainer title="Cycle Comparison" onBack={goBack}>
      <View style={styles.fill}>
        <View aria-hidden={isLoading} style={styles.fill}>
          <View style={styles.controls}>
            <PeriodSelector date={date} dateConfirm={confirm} />
            <View style={styles.divider} />
            {models.length > 0 && <ModelChips models={models} selected={model} onPress={choose} />}
          </View>
          <List
            data={units}
            search={model}
            initialNumToRender={3}
            maxToRenderPerBatch={1}
            keyExtractor={({ cn }, place) => `${place} ${cn}`}
            renderItem={({ item }) => <CycleComparisonChart {...item} />}
            ListHeaderComponent={units.length > 0 ? <Summary units={units} /> : undefined}
            ListEmptyComponent={isLoading ? undefined : Nothing}
            refreshing={isLoading}
            onRefresh={reload}
            contentContainerStyle={styles.list}
          />
        </View>
        {isLoading && (
          <View style={styles.layer}>
            <LoadingIndicator />
          </View>
        )}
      </View>
    </PageContainer>
  );
}

function Summary({ units }: { units: readonly ComparisonUnit[] }) {
  // Divides the totals instead of averaging the units, and gives a ratio, not a percentage. Its
  // colours are stricter than a chart's: 99 cycles beside 100 are 0.99 and red here, but 99.0 and
  // blue on a card.
  const summary = summarize(units);
  const { dravik, compared, compareName, verdict } = summary;
  return (
    <View
      accessible
      role="heading"
      aria-label={`All Units, DRAVIK ${dravik}, ${compareName} ${compared}, ${verdict.text}`}
      style={styles.summary}
    >
      <Text style={styles.title}>All Units</Text>
      <Counts {...summary} compareColor="#e17055" />
    </View>
  );
}

const Nothing = () => (
  <View style={styles.nothing}>
    <Text aria-hidden style={styles.box}>
      📭
    </Text>
    <Text style={styles.title}>No data available</Text>
    <Text style={styles.hint}>No cycle comparison data for this date</Text>
  </View>
);

/**
 * The list's content has to grow to the full height, or the text for an empty day could not stand
 * in the middle.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  controls: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingLeft: 12,
  },
  divider: { width: 1, height: 24, backgroundColor: greys.line },
  list: { flexGrow: 1, paddingBottom: 24 },
  summary: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginHorizontal: 12,
    marginBottom: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: greys.line,
  },
  title: { fontSize: 16, fontWeight: 'bold', color: greys.title },
  nothing: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  box: { fontSize: 48 },
  hint: { fontSize: 13, textAlign: 'center', color: greys.label },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: '#00000066' },
});

/*
 * Loads the daily figures of one site for the period asked for and shows them as one table per
 * equipment type. The loaded rows and their day count go two ways: into useTableLook, which sizes
 * the columns, and into PaUaChart, which fills them. TableLook hands that one look to the titles
 * and the tables, so their columns line up. The titles stand outside the vertical scroll view but
 * inside the horizontal one, so they stay in view and still move sideways with the figures.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow, PeriodRow, ScrollView, ShownDays, useAskedPeriod, useLoad } from '@/components/kit';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { siteNameOf } from '@/context/useSites';
import { alert } from '@/platform/alerts';
import { getPaUaData } from '@/services/quarn/machinePerformance';
import { colors } from '@/theme/colors';
import { _getTanggal, dayBefore } from '@/utils/date';
import { ColumnTitles, PaUaChart, TableLook, useTableLook } from './PaUaChart';
import { elapse } from './performance';

/**
 * The period at first is a single day, for which elapse gives 1.
 */
function twoDaysAgo() {
  const day = dayBefore(dayBefore(_getTanggal(new Date())));
  return { start: day, end: day };
}

/** What the site's equipment could have worked over some days, and what it has. */
export function PaUaScreen() {
  const { navigate } = useStack();
  const { bottom } = useSafeAreaInsets();
  const { asked, ask, picked } = useAskedPeriod(twoDaysAgo);
  const { data } = useLoad(
    async () => {
      const { start, end } = asked;
      const app = appStore.getState();
      const jobsite = siteNameOf(app);
      // The day count travels with the rows it belongs to. Taken from the picked dates instead, it
      // would change before new rows are there, and the hours per unit and day would be wrong.
      return { start, end, ewd: elapse(start, end), rows: await getPaUaData(start, end, jobsite, 'daily') };
    },
    [asked],
    { keepsInView: true, onFailure: () => alert('Failed to connect to the head office!!') },
  );
  // Before the first load both values are undefined, and the hook falls back to no rows and 0
  // days, so the titles already have columns.
  const { look, width } = useTableLook(data?.rows, data?.ewd);
  return (
    <View role="main" style={[styles.page, { paddingBottom: bottom }]}>
      <BackArrow ke="Home" title="Machine Performance" onKeyPress={(home) => navigate(home)} />
      <PeriodRow {...picked} label="Reload" onPress={() => ask()} />
      <ShownDays asked={data} picked={picked} />
      <ScrollView horizontal style={styles.fill} contentContainerStyle={styles.wide}>
        <View style={{ width }}>
          <TableLook value={look}>
            <ColumnTitles />
            <ScrollView style={styles.fill} contentContainerStyle={styles.tables}>
              {data && <PaUaChart data={data.rows} ewd={data.ewd} />}
            </ScrollView>
          </TableLook>
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  fill: { flex: 1 },
  wide: { flexGrow: 1, justifyContent: 'center' },
  tables: { paddingBottom: 32 },
});

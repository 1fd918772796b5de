/*
 * Loads the summaries of the worker's reports by `nrp` and shows them in a table, with a round
 * button over it that opens the page for a new report. The state of the loading is spread into
 * `LoadedContent`, which wraps the table, and a failure is also told through `alertFailure`.
 */
import { StyleSheet, View } from 'react-native';
import { type Column, FabButton, Icon, LoadedContent, Table, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { alertFailure } from '@/platform/alerts';
import { type DarDaySummary, fetchDarHistory } from '@/services/operation/dailyReport';
import { colors } from '@/theme/colors';
import { orDash } from '@/utils/reply';
import { describeDay } from './describeDay';

/**
 * A date that cannot be read shows as "-", and the count and the duration pass through `orDash`.
 * The three columns have equal weight.
 */
const columns: Column<DarDaySummary>[] = [
  { title: 'Date', flex: 1, cell: ({ date }) => describeDay(date) },
  { title: 'Jumlah DAR', flex: 1, cell: ({ jumlah_dar }) => orDash(jumlah_dar) },
  { title: 'Durasi', flex: 1, cell: ({ durasi }) => orDash(durasi) },
];

/** A row for each day with reports, and the way to the next one. */
export function ReportedDays() {
  const { navigate } = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  const days = useLoad(() => fetchDarHistory(nrp), [nrp], { onFailure: alertFailure, reloadsWhenLate: true });
  return (
    <View style={styles.body}>
      <LoadedContent {...days}>
        <Table data={days.data} columns={columns} contentContainerStyle={styles.rows} />
      </LoadedContent>
      <FabButton color={colors.primary} aria-label="Buat DAR" onPress={() => navigate('AktivitasHarian')}>
        <Icon name="plus" size={28} color={colors.white} />
      </FabButton>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  rows: { paddingBottom: 72 }, // the last day can be scrolled clear of the button
});

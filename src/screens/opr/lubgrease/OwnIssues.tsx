/*
 * Shows the earlier issues in a small table of fixed height. While loading or after a failure the
 * table is handed no rows, so that its empty state can show the indicator or the retry in their
 * place.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Column, ErrorData, LoadingIndicator, Table } from '@/components/kit';
import type { OilGreaseHistoryEntry } from '@/services/operation/lubrication';
import { greys } from '@/theme/greys';
import { orDash } from '@/utils/reply';
import { describeTime, describeVolume } from './issue';

const style = { fontSize: 12 };

const columns: Column<OilGreaseHistoryEntry>[] = [
  { title: 'Time', flex: 1, cell: describeTime, style },
  { title: 'Unit', flex: 1, cell: ({ unit }) => orDash(unit), style },
  { title: 'HM', flex: 1.1, cell: ({ hm }) => orDash(hm), style },
  { title: 'Qty', flex: 0.8, cell: describeVolume, style },
  { title: 'Jenis Pelumas', flex: 1.8, cell: ({ jenis_oilgrease }) => orDash(jenis_oilgrease), style },
];

/**
 * Mount it only when there are issues: a list that loaded empty would also end in `ErrorData`.
 * `LubScreen` checks the length first.
 */
type Props = {
  issues: OilGreaseHistoryEntry[];
  isLoading: boolean;
  hasFailed: boolean;
  getLubHistory: () => void;
};

/**
 * One lasting array, so the table does not get new data on each render while it has no rows.
 */
const none: OilGreaseHistoryEntry[] = [];

/** What has been issued before, under the form. */
export const OwnIssues = memo(({ issues, isLoading, hasFailed, getLubHistory }: Props) => (
  <View style={styles.area}>
    <Table
      data={isLoading || hasFailed ? none : issues}
      columns={columns}
      ListEmptyComponent={isLoading ? <LoadingIndicator /> : <ErrorData onRetry={getLubHistory} />}
      contentContainerStyle={styles.rows}
      style={styles.table}
    />
  </View>
));

/**
 * The height is fixed and the rows scroll within it. `flexGrow` lets the empty state fill the
 * whole area.
 */
const styles = StyleSheet.create({
  area: { height: 200, borderTopWidth: 1, borderTopColor: greys.line },
  table: { flex: 1, margin: 0, borderRadius: 0 },
  rows: { flexGrow: 1 },
});

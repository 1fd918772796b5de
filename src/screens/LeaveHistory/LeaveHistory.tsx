import { memo, useCallback, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import {
  FootButton,
  List,
  LoadedContent,
  MenuRow,
  menuCard,
  NoHistory,
  PageContainer,
  useLoad,
} from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { fetchLeaveHistory } from '@/services/ess/leave';
import { failureText } from '@/utils/failure';
import { type LeaveRow, toLeaveRow } from './leaveRow';

const Row = memo(MenuRow<LeaveRow>);

/** The leave for which the employee has applied, and the way to apply for more. */
export function LeaveHistory() {
  const navigation = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  const histories = useLoad(() => fetchLeaveHistory(nrp), [nrp], {
    onFailure: (failure) => alert('Error', `terjadi kesalahan: ${failureText(failure)}`),
    retriesInPlace: true,
  });
  const { data, isRefreshing, load, reload } = histories;
  const rows = useMemo(() => data?.map(toLeaveRow) ?? [], [data]);
  const open = useCallback(
    ({ leaveId }: LeaveRow) => navigation.navigate('LeaveHistoryDetail', { leaveId }),
    [navigation],
  );

  return (
    <PageContainer title="Riwayat Cuti" subtitle={`${rows.length} riwayat cuti`} onBack={navigation.goBack}>
      <LoadedContent {...histories}>
        {rows.length > 0 ? (
          <List
            data={rows}
            keyExtractor={({ leaveId }, position) => `${leaveId} ${position}`}
            renderItem={({ item, index }) => <Row item={item} isLast={index === rows.length - 1} onItemPress={open} />}
            refreshing={isRefreshing}
            onRefresh={load}
            style={styles.list}
            contentContainerStyle={styles.card}
          />
        ) : (
          <NoHistory />
        )}
        <FootButton label="AJUKAN CUTI" onPress={() => navigation.navigate('LeaveEntry', { onGoBack: reload })} />
      </LoadedContent>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  card: { ...menuCard, margin: 16 },
});

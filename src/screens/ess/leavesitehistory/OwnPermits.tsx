/*
 * Loads the employee's permits, lists them and opens the detail of one on demand. A row calls
 * `getLeaveDetailData`; `awaitedId` then marks the row that waits, and `detail` fills the sheet.
 * If the detail fails, `failDetail` hides the list as a failed load would. The button leads to a
 * new request and hands over `permits.reload`, so that the list can be renewed from there.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FabButton, Icon, List, LoadedContent, NoHistory, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { fetchPermits } from '@/services/ess/permits';
import { colors } from '@/theme/colors';
import { failureText } from '@/utils/failure';
import { PermitDetail } from './PermitDetail';
import { PermitRow } from './PermitRow';
import { useLeaveDetail } from './useLeaveDetail';

/**
 * Used for both failures, that of the list and that of a detail.
 */
const tell = (failure: unknown) => alert(`terjadi kesalahan: ${failureText(failure)}`);

/** What the employee has asked for, each with its detail, and the way to the next request. */
export function OwnPermits() {
  const { navigate } = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  /** A detail that doesn't arrive hides the list until that has been loaded again. */
  const [hasDetailFailed, setHasDetailFailed] = useState(false);

  async function getLeaveData() {
    const leaveHistories = await fetchPermits(nrp);
    // Reached only once the permits have arrived: if `fetchPermits` throws, the list stays hidden
    // after a failed detail.
    setHasDetailFailed(false);
    return leaveHistories;
  }
  const permits = useLoad(getLeaveData, [nrp], { onFailure: tell, retriesInPlace: true, reloadsWhenLate: true });

  // Stays the same function from render to render, as it needs nothing but a state setter and
  // `tell`.
  const failDetail = useCallback((failure: unknown) => {
    setHasDetailFailed(true);
    tell(failure);
  }, []);
  const { awaitedId, getLeaveDetailData, detail, hideLeaveDetail } = useLeaveDetail(failDetail);

  return (
    <View style={styles.body}>
      <LoadedContent {...permits} hasFailed={permits.hasFailed || hasDetailFailed}>
        <List
          data={permits.data}
          renderItem={({ item }) => (
            <PermitRow permit={item} isAwaited={item.id === awaitedId} onDetail={getLeaveDetailData} />
          )}
          keyExtractor={(_, position) => String(position)}
          ListEmptyComponent={NoHistory}
          refreshing={permits.isRefreshing}
          onRefresh={permits.load}
          contentContainerStyle={styles.rows}
        />
      </LoadedContent>
      <FabButton
        color={colors.primary}
        aria-label="Ajukan izin"
        onPress={() => navigate('LeaveSite', { onGoBack: permits.reload })}
      >
        <Icon name="plus" size={28} color={colors.white} />
      </FabButton>
      <PermitDetail detail={detail} onClose={hideLeaveDetail} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  rows: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 96 }, // the last row can be scrolled clear of the button
});

/*
 * Fetches the daily activity reports of the signed-in nrp and shows them below a bar that leads
 * back. The fetch belongs to this page, while numbering and order are left to DarApprovalStatus.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { fetchDarStatus } from '@/services/operation/dailyReport';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { DarApprovalStatus } from './DarApprovalStatus';

/** What the superiors have said to the worker's daily activity reports. */
export function DarApprovalStatusScreen() {
  const { navigate } = useStack();
  const { bottom } = useSafeAreaInsets();
  const nrp = useApp((app) => app.userData.nrp);
  // The nrp is the key of the load, so another worker means another fetch.
  const { data } = useLoad(() => fetchDarStatus(nrp), [nrp], { onFailure: () => alert('NO DATA!!') });
  // Without data only the bar is drawn. An empty list is still data, so the worker's name and nrp
  // appear above no cards.
  return (
    <View role="main" style={[styles.page, { paddingBottom: bottom }]}>
      <BackArrow
        ke="Home"
        title="DAR Approval Status"
        icon="book-outline"
        color={colors.deepgray}
        onKeyPress={(home) => navigate(home)}
      />
      {data && <DarApprovalStatus data={data} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: greys.page } });

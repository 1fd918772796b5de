/*
 * Puts a back arrow header above `OwnPermits`, which gets no props from here and so depends on
 * nothing this page holds. The arrow hands over the route to go to, and the page passes it on to
 * `navigate`.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { OwnPermits } from '@/screens/ess/leavesitehistory/OwnPermits';
import { colors } from '@/theme/colors';

/** The same permits under the header of before. No route opens it. */
export function OlderLeaveSiteHistoryScreen() {
  const { navigate } = useStack();
  // Added as bottom padding, so that the list ends above the system's bottom bar.
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="main" style={[styles.page, { paddingBottom: bottom }]}>
      <BackArrow title="Leave Site History" onKeyPress={(home) => navigate(home)} />
      <OwnPermits />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });

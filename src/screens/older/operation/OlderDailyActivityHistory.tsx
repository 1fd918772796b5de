/*
 * Shows `ReportedDays` below a back arrow header. The page loads and passes nothing itself, so the
 * list must fetch what it shows, and the arrow's target goes directly to `navigate`.
 */
import { StyleSheet, View } from 'react-native';
import { BackArrow } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { ReportedDays } from '@/screens/opr/darhistory/ReportedDays';
import { colors } from '@/theme/colors';

/** The same days under the header of before. No route opens it. */
export function OlderDailyActivityHistory() {
  const { navigate } = useStack();
  return (
    <View role="main" style={styles.page}>
      <BackArrow title="DAR History" onKeyPress={(home) => navigate(home)} />
      <ReportedDays />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, paddingTop: 8, backgroundColor: colors.white } });

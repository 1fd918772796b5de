/*
 * Puts the period picker above the scorecard and passes the data of useScorecard on to the chart.
 * The chart needs the summary, so months that arrive first don't show yet. Closing the loading
 * dialog leaves the screen.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow, LoadingModal, PeriodRow } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { greys } from '@/theme/greys';
import { KpiChart } from './KpiChart';
import { useScorecard } from './useScorecard';

/**
 * Cuts a date down to year and month, so "2024-03-15" reads "2024-03"; the scorecard is asked for
 * by whole months.
 */
const toMonth = (tanggal: string) => tanggal.slice(0, 7);

/** How the employee does against the goals of the year. */
export function KpiScreen() {
  const { navigate, goBack } = useStack();
  const { bottom } = useSafeAreaInsets();
  const { summary, months, isLoading, ask, picked } = useScorecard();
  return (
    <View role="main" style={[styles.page, { paddingBottom: bottom }]}>
      <BackArrow ke="Home" title="Key Performance Indicator" onKeyPress={(home) => navigate(home)} />
      <PeriodRow {...picked} format={toMonth} label="Load" onPress={() => ask()} />
      {summary && <KpiChart data={summary} monthlyData={months} />}
      <LoadingModal isVisible={isLoading} text="fetching data..." onClose={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: greys.page } });

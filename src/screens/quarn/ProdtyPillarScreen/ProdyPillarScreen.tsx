/*
 * Loads three reports for a period and shows them as one column of charts. The period that was
 * asked for is kept apart from the one being picked, and the load depends on the asked one and the
 * site's public name. Its result carries its own days, so the page can tell which period the
 * charts belong to. While it loads, a modal covers the page, and closing that goes back.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BackArrow,
  EmptyData,
  LoadingModal,
  PeriodRow,
  ScrollView,
  ShownDays,
  useAskedPeriod,
  useLoad,
} from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { publicNameOf } from '@/context/useSites';
import { alert } from '@/platform/alerts';
import { getDeviceReport } from '@/services/quarn/deviceReports';
import { colors } from '@/theme/colors';
import { _getTanggal } from '@/utils/date';
import { ProdtyPillarChart } from './ProdtyPillarChart';

/**
 * Handed over as a function and not as a value, so the day is worked out when it is called and not
 * when the module loads.
 */
function today() {
  const day = _getTanggal(new Date());
  return { start: day, end: day };
}

/** What decides how much the trucks move: their payloads, their speed, and how long they stand empty. */
export function ProdyPillarScreen() {
  const { navigate, goBack } = useStack();
  const { bottom } = useSafeAreaInsets();
  const publicName = useApp(publicNameOf);
  const { asked, ask, picked } = useAskedPeriod(today);
  // The three awaits stand in one object literal and run in the order written. If one rejects, the
  // whole load does, so the charts never get two reports out of three.
  const { data, isLoading, isRefreshing } = useLoad(
    async () => {
      const { start, end } = asked;
      // one after the other, as the service wants it
      const reports = {
        data: await getDeviceReport('payloads', publicName, start, end),
        speed: await getDeviceReport('speed', publicName, start, end),
        est: await getDeviceReport('empty-stop', publicName, start, end),
      };
      // The days go with the reports they were loaded for; reading the asked period at render
      // could name days whose reports are still on their way.
      return { days: asked, reports };
    },
    [asked, publicName],
    { keepsInView: true, onFailure: () => alert('NO DATA!!') },
  );
  // Before a first result both are undefined, and the page says "NO DATA".
  const { days, reports } = data ?? {};
  return (
    <View role="main" style={[styles.page, { paddingBottom: bottom }]}>
      <BackArrow ke="Home" title="Productivity Pillar" onKeyPress={(home) => navigate(home)} />
      <PeriodRow {...picked} opensToday pickedColor={colors.elusiveblue} label="Reload" onPress={() => ask()} />
      <ScrollView>
        <ShownDays asked={days} picked={picked} />
        {reports ? <ProdtyPillarChart {...reports} /> : <EmptyData text="NO DATA" />}
      </ScrollView>
      <LoadingModal isVisible={isLoading || isRefreshing} onClose={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 30, backgroundColor: colors.white },
});

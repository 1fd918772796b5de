import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BackArrow,
  EmptyData,
  LoadingModal,
  PeriodRow,
  ScrollView,
  Text,
  useAskedPeriod,
  useLoad,
} from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { publicNameOf } from '@/context/useSites';
import { alert } from '@/platform/alerts';
import { getDeviceReport } from '@/services/quarn/deviceReports';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { _getTanggal } from '@/utils/date';
import { ProdtyPillarChart } from './ProdtyPillarChart';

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
  const {
    data: shown,
    isLoading,
    isRefreshing,
  } = useLoad(
    async () => {
      const { start, end } = asked;
      return {
        days: asked,
        // one after the other, as the service wants it
        data: await getDeviceReport('payloads', publicName, start, end),
        speed: await getDeviceReport('speed', publicName, start, end),
        est: await getDeviceReport('empty-stop', publicName, start, end),
      };
    },
    [asked, publicName],
    { keepsInView: true, onFailure: () => alert('NO DATA!!') },
  );
  const isOfOtherDays = shown && (shown.days.start !== picked.beginDate || shown.days.end !== picked.endDate);
  return (
    <View role="main" style={[styles.page, { paddingBottom: bottom }]}>
      <BackArrow ke="Home" title="Productivity Pillar" onKeyPress={(home) => navigate(home)} />
      <PeriodRow {...picked} opensToday pickedColor={colors.elusiveblue} label="Reload" onPress={() => ask()} />
      <ScrollView>
        {isOfOtherDays && <Text style={styles.days}>{`${shown.days.start} - ${shown.days.end}`}</Text>}
        {shown ? (
          <ProdtyPillarChart data={shown.data} speed={shown.speed} est={shown.est} />
        ) : (
          <EmptyData text="NO DATA" />
        )}
      </ScrollView>
      <LoadingModal isVisible={isLoading || isRefreshing} onClose={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 30, backgroundColor: colors.white },
  days: { fontSize: 12, textAlign: 'center', color: greys.label },
});

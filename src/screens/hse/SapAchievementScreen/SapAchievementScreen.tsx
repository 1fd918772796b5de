/*
 * Loads the safety achievement of the current site for a period and draws it as a chart. The
 * period row holds the picked days, while the loader works with the asked ones, so picking alone
 * sends no request. Each result carries the days and the site name it was loaded for, and the page
 * labels the chart from these, not from the pickers. Until there is data, the page shows either a
 * spinner or the empty text.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import {
  EmptyData,
  PageContainer,
  PeriodRow,
  ScrollView,
  ShownDays,
  Text,
  useAskedPeriod,
  useLoad,
} from '@/components/kit';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { siteApiOf, siteNameOf } from '@/context/useSites';
import { getSap } from '@/services/fin/safetyAchievement';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { _getStartMtd, untilYesterday } from '@/utils/date';
import { describeFailure } from '@/utils/failure';
import { SapChart } from './SapChart';

/**
 * Reads the store when called, not through a hook, so the request follows the site of that moment.
 * The name is taken before the await: a site switched while the request runs can't put its name
 * over the other site's figures.
 */
async function handleGetSap(start: string, end: string) {
  const app = appStore.getState();
  const name = siteNameOf(app);
  return { start, end, name, achievement: await getSap(siteApiOf(app), start, end) };
}

/** How far the site's departments have carried out the safety activities that they had planned for some days. */
export function SapAchievementScreen() {
  const { navigate } = useStack();
  const { asked, ask, picked } = useAskedPeriod(() => untilYesterday(_getStartMtd));
  const { data, isLoading } = useLoad(() => handleGetSap(asked.start, asked.end), [asked], {
    // A failure goes to the console alone; the page keeps to what `data` and `isLoading` tell it.
    onFailure: (failure) => console.error('Failed to load the safety achievement:', describeFailure(failure)),
  });
  return (
    <PageContainer title="SAFETY ACCOUNTABILITY" onBack={() => navigate('Home')} pageBackgroundColor={colors.white}>
      <PeriodRow {...picked} opensToday label="Reload" icon="reload" onPress={() => ask()} />
      <ScrollView contentContainerStyle={styles.body}>
        {data ? (
          <>
            <ShownDays asked={data} picked={picked} />
            <SapChart data={data} />
          </>
        ) : (
          <View style={styles.empty}>
            {isLoading ? (
              <>
                <ActivityIndicator aria-hidden size="large" color={colors.blue} />
                <Text style={styles.loading}>Loading data...</Text>
              </>
            ) : (
              <EmptyData text="No data available for the selected period." />
            )}
          </View>
        )}
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  body: { paddingTop: 20, paddingBottom: 400 },
  empty: { alignItems: 'center', justifyContent: 'center', minHeight: 400 },
  loading: { marginTop: 12, fontSize: 14, color: greys.label },
});

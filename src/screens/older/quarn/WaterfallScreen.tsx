/*
 * Loads the overburden gain and loss of a period and draws it as a waterfall. It loads on opening,
 * and afterwards when "Reload" turns the picked dates into asked ones or when the site changes.
 * Until the first answer arrives there is no chart, and later the old one stays in view while a
 * new one loads.
 */
import { StyleSheet } from 'react-native';
import { PageContainer, PeriodRow, ScrollView, ShownDays, useAskedPeriod, useLoad } from '@/components/kit';
import { WaterFallChart } from '@/components/older/WaterFallChart';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { publicApiOf } from '@/context/useSites';
import { alert } from '@/platform/alerts';
import { getOverburdenGainLoss } from '@/services/older/gainLoss';
import { colors } from '@/theme/colors';
import { _getStartMtd, untilYesterday } from '@/utils/date';

/** The older analysis of the mine's production. The route "Waterfall" opens the one in `gainloss`. */
export default function WaterfallScreen() {
  const { goBack } = useStack();
  const siteApi = useApp(publicApiOf);
  // Picking a date changes `picked` only. `asked` moves on with `ask`, so a half-changed period is
  // never requested.
  const { asked, ask, picked } = useAskedPeriod(() => untilYesterday(_getStartMtd));
  // The days travel with their result, so `ShownDays` can compare the period on display with the
  // picked one. Reading `asked` directly would name the new days over the old chart while loading.
  const { data } = useLoad(
    async () => ({ asked, gainLoss: await getOverburdenGainLoss(asked.start, asked.end, siteApi) }),
    [asked, siteApi],
    { keepsInView: true, onFailure: () => alert('Failed to get VAJ Gain Loss!!') }, // whichever site was asked
  );
  return (
    <PageContainer title="Waterfall Analysis" subtitle="Overburden Gain/Loss Analysis" onBack={goBack}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <PeriodRow {...picked} label="Reload" icon="reload" onPress={() => ask()} />
        <ShownDays asked={data?.asked} picked={picked} />
        {data && <WaterFallChart gainLoss={data.gainLoss} site="" />}
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  content: { paddingBottom: 300 },
});

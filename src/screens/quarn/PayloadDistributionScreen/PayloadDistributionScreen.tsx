/*
 * Lets the user pick days, a site and a parameter, and loads one report for that question.
 * Pressing a chip asks; the load runs anew whenever the question is another object. Each answer
 * keeps the question it belongs to, and a report is drawn only while that is still the current
 * one. The site chips follow what is asked, while the parameter chips follow what was last loaded.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { BackArrowPage, type Period, ShownDays, Text, useAskedPeriod, useLoad } from '@/components/kit';
import type { SiteRecord } from '@/config/site';
import { useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { _getStartMtd, _getTanggal } from '@/utils/date';
import { PeriodSelector } from '../monitoring/PeriodSelector';
import { useOwnSites } from '../monitoring/useOwnSites';
import { fetchSingleSite } from './fetchSingleSite';
import { PayloadDistributionChart } from './PayloadDistributionChart';
import { PARAMETER_OPTIONS, type Parameter } from './parameters';
import { SiteButton } from './SiteButton';

/** Without a site, nothing has been asked yet. */
type Question = Period & { parameter: Parameter; site?: SiteRecord };

/**
 * The first question has no site, so opening the screen fetches no report.
 */
function thisMonth(): Question {
  const now = new Date();
  return { start: _getStartMtd(now), end: _getTanggal(now), parameter: PARAMETER_OPTIONS[0] };
}

/** What the on-board devices have measured of the cycles over some days, against its targets. */
export function PayloadDistributionScreen() {
  const { navigate } = useStack();
  // A parameter chip asks for the first of these sites, whichever was chosen before, and does
  // nothing while there are none.
  const sites = useOwnSites();
  const { asked, ask, picked } = useAskedPeriod(thisMonth);
  // What came last still marks its chip when the next one fails. With nothing loaded at first, each press refreshes.
  const { data: last, isRefreshing } = useLoad(
    async () => {
      // Without a site this yields undefined, and there is no answer to show. Otherwise the
      // question is stored as the very object that was asked, which the comparison below relies
      // on.
      const { start, end, parameter, site } = asked;
      return site && { asked, site, report: await fetchSingleSite(start, end, parameter.kind, site) };
    },
    [asked],
    { keepsInView: true },
  );
  // Until something has loaded, the first option is marked. After that a pressed chip is marked
  // once its answer has come, not at the press.
  const parameter = last?.asked.parameter ?? PARAMETER_OPTIONS[0];
  // Compares the objects, not their contents: asking the same again also hides the old report
  // until the new one is there. An earlier answer that is still held is thus never shown under
  // another site or parameter. When a report is shown, the parameter above is the one it was asked
  // with.
  const shown = last?.asked === asked ? last : undefined;
  return (
    <BackArrowPage
      ke="Home"
      title="DRAVIK Productivity Params"
      onKeyPress={(home) => navigate(home)}
      contentContainerStyle={styles.page}
    >
      <View style={styles.controls}>
        <View style={styles.row}>
          <PeriodSelector
            label="Dari"
            date={picked.beginDate}
            dateConfirm={(day) => picked.beginDateConfirm(_getTanggal(day))}
          />
          <PeriodSelector
            label="Sampai"
            date={picked.endDate}
            dateConfirm={(day) => picked.endDateConfirm(_getTanggal(day))}
          />
        </View>
        <View role="radiogroup" aria-label="Site" style={styles.row}>
          {sites.map((site) => (
            <SiteButton
              key={site.name}
              siteName={site.name.toUpperCase()}
              selectedSite={asked.site?.name.toUpperCase()}
              onPress={() => ask({ site })}
            />
          ))}
        </View>
        <View role="radiogroup" aria-label="Parameter" style={styles.row}>
          {PARAMETER_OPTIONS.map((option) => (
            <SiteButton
              key={option.kind}
              siteName={option.chip}
              selectedSite={parameter.chip}
              onPress={() => sites[0] && ask({ parameter: option, site: sites[0] })}
            />
          ))}
        </View>
      </View>
      {shown?.report && (
        <>
          <ShownDays asked={asked} picked={picked} />
          <PayloadDistributionChart {...shown.report} site={shown.site.name} parameter={parameter} />
        </>
      )}
      {isRefreshing && (
        <View style={styles.loading}>
          <ActivityIndicator aria-hidden size="large" color={colors.azureBlue} />
          <Text style={styles.text}>Fetching data...</Text>
        </View>
      )}
    </BackArrowPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 300 },
  controls: { gap: 10, paddingVertical: 10 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center', // the chosen chip may be taller
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 8,
  },
  loading: { alignItems: 'center', gap: 8, paddingTop: 32 },
  text: { fontSize: 15, color: greys.text },
});

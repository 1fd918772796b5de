/*
 * Loads the incident rates of the chosen site for a period and shows them with the controls for
 * that period. Picking days doesn't load anything by itself: `asked` changes through `ask`, and
 * that makes `useLoad` fetch again. The page around it holds the choice between chart and pyramid,
 * and starts the statistics afresh when the site changes.
 */
import { useState } from 'react';
import { PageContainer, PeriodRow, ScrollView, ShownDays, useAskedPeriod, useLoad } from '@/components/kit';
import { appStore, useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { offeredSites, siteNameOf } from '@/context/useSites';
import { getShePerfPeriodicaly } from '@/services/safetyAnalytics';
import { colors } from '@/theme/colors';
import { _getStartYtd, untilYesterday } from '@/utils/date';
import { describeFailure } from '@/utils/failure';
import { AfrTable } from './AfrTable';
import { toIncidentRates } from './incidentRates';

/** Whether accidents have become more frequent than planned, and in which month. */
export function ShePerformance() {
  const { navigate } = useStack();
  // A string is compared by its content, whereas an array built here would be a new one each time.
  // As a key it changes just when the site or the list does.
  const place = useApp((app) => JSON.stringify([app.siteId, offeredSites(app)]));
  // Kept outside `Statistics`, so the chosen view outlasts a change of site.
  const [isPyramid, setIsPyramid] = useState(false);
  return (
    <PageContainer
      title="Incident Statistic"
      subtitle="View incident statistics and reports"
      pageBackgroundColor={colors.white}
      onBack={() => navigate('Home')}
    >
      {/* Another site, or another list of them, begins with its own days. */}
      <Statistics key={place} isPyramid={isPyramid} onSwitch={() => setIsPyramid(!isPyramid)} />
    </PageContainer>
  );
}

/**
 * Reads the site at the moment of asking, not from a render. The days are returned with the rates,
 * so that what is shown can name the period it was loaded for, even after others have been picked.
 * No answer counts as no months.
 */
async function getIncidentRates(start: string, end: string) {
  const app = appStore.getState();
  const name = siteNameOf(app);
  const site = offeredSites(app).find((site) => site.name === name); // the first of those that share the code
  const months = await getShePerfPeriodicaly(site?.apiUrl?.publicName ?? '', start, end);
  return { start, end, rates: toIncidentRates(name, months ?? []) };
}

function Statistics(view: { isPyramid: boolean; onSwitch: () => void }) {
  const { asked, ask, picked } = useAskedPeriod(() => untilYesterday(_getStartYtd));
  // A failure goes to the console and isn't shown on the page.
  const { data } = useLoad(() => getIncidentRates(asked.start, asked.end), [asked], {
    onFailure: (failure) => console.error('Error fetching SHE performance data:', describeFailure(failure)),
  });
  // The row with the period stands outside the scroll view, so it stays in reach while the table
  // is scrolled.
  return (
    <>
      <PeriodRow {...picked} joint="To" label="Reload" onPress={() => ask()} />
      <ScrollView>
        <ShownDays asked={data} picked={picked} />
        <AfrTable {...view} rates={data?.rates} />
      </ScrollView>
    </>
  );
}

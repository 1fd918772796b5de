/*
 * Loads the user's reports of one kind, turns each row into a list item by the definition's own
 * field names, and shows them or an empty notice. The same definition says which form the round
 * button opens and whether the list and the home page are refreshed.
 */
import { FabButton, Icon, NoData, PageContainer, ShowSapHistory, useLoad } from '@/components/kit';
import { appStore, useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { publicApiOf } from '@/context/useSites';
import { alert } from '@/platform/alerts';
import { fetchReportHistory } from '@/services/hse/safetyReports';
import { colors } from '@/theme/colors';
import { type Report, toHistoryItem } from './report';

/** The page of a user's own reports of one kind, and the way to another one. */
export function ReportHistory({ report }: { report: Report }) {
  const { title, subtitle, path, opens, showStatus, staysAsItIs, failureText } = report.history;
  const navigation = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  const siteApi = useApp(publicApiOf);
  // The rows are mapped inside the load, so an error there is a failed load too. The site's
  // address is among the dependencies because another network means another server to ask.
  const reports = useLoad(
    async () => (await fetchReportHistory(path, nrp, siteApi)).map((row) => toHistoryItem(report, row)),
    [report, path, nrp, siteApi],
    {
      reloadsOnReturn: staysAsItIs ? undefined : 'aloud', // or a report that was just sent seems lost, and is filed again
      onFailure: () => alert(failureText ?? 'Failed to connect to server !!'),
    },
  );

  // Asks for new home page figures before leaving, without waiting for them, so a slow server
  // doesn't hold up the way back.
  function goHome() {
    if (!staysAsItIs) appStore.getState().getSapMtd();
    navigation.navigate('Home');
  }
  return (
    <PageContainer title={title} subtitle={subtitle} onBack={goHome}>
      {reports.data?.length ? <ShowSapHistory data={reports.data} showStatus={showStatus} /> : <NoData />}
      <FabButton aria-label="Buat laporan" onPress={() => navigation.navigate(opens as 'UnsafeCond')}>
        <Icon name="plus" size={28} color={colors.white} />
      </FabButton>
    </PageContainer>
  );
}

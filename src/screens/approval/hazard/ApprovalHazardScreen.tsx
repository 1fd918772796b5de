/*
 * Loads the hazard follow-ups of the signed-in nrp and lists them; acting on one calls `open` from
 * useFollowUp. That hook holds the chosen report, the entries and the site's answer, while the
 * form only draws them. A message, once there, brings up the sent sheet, which leaves by the same
 * `leave` as the back button.
 */
import { LoadedContent, NoData, PageContainer, ShowSapHistory, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import type { PageProps } from '@/context/navigation';
import { useLeaving } from '@/context/useLeaving';
import { alert } from '@/platform/alerts';
import { fetchHazardFollowUps } from '@/services/approval/hazardFollowUps';
import { SentSheet } from '../SentSheet';
import { FollowUpForm } from './FollowUpForm';
import { useFollowUp } from './useFollowUp';

/** The hazards that wait for the user, and the form that tells what has been done about one of them. */
export function ApprovalHazardScreen({ route }: PageProps<'ApprovalHazard'>) {
  const goHome = route.params?.goHome;
  const leave = useLeaving(goHome);
  const nrp = useApp(({ userData }) => userData.nrp);
  // Each row is a copy whose lokasi_dtl is replaced by its hazard_type; the fetched reports stay
  // as they came.
  const reports = useLoad(
    async () => (await fetchHazardFollowUps(nrp)).map((report) => ({ ...report, lokasi_dtl: report.hazard_type })),
    [nrp],
    { onFailure: () => alert('Something wrong !!'), reloadsWhenLate: true },
  );
  const { open, form, message } = useFollowUp(goHome);
  return (
    <PageContainer title="Tugas Saya" onBack={leave}>
      <LoadedContent {...reports}>
        {reports.data?.length ? <ShowSapHistory data={reports.data} showStatus onAction={open} /> : <NoData />}
      </LoadedContent>
      <FollowUpForm {...form} />
      {message !== undefined && <SentSheet message={message} duration={1400} onLeave={leave} />}
    </PageContainer>
  );
}

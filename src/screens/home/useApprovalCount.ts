import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { approvalConfig } from '@/components/NeedApprove/approvalConfig';
import { appStore, useApp } from '@/context';
import { useGetGlList } from '@/context/useGetGlList';
import { publicNameOf } from '@/context/useSites';
import { type ApprovalCounts, fetchOutstandingApprovals, fetchRkbApprovals } from '@/services/approvals';
import { describeFailure } from '@/utils/failure';

const noCounts = Object.fromEntries(approvalConfig.map(({ key }) => [key, 0])) as ApprovalCounts;

const report = (what: string) => (failure: unknown) =>
  console.error(`Error fetching ${what}:`, describeFailure(failure));

/** What waits for the user, for a badge: read anew whenever the page comes to the front. A server that fails counts 0. */
export function useApprovalCount() {
  const nrp = useApp(({ userData }) => userData.nrp);
  const publicName = useApp(publicNameOf);
  const { glList } = useGetGlList();
  const [fetched, setFetched] = useState(noCounts);

  const refetch = useCallback(async () => {
    if (!nrp) return;
    const outstanding = await fetchOutstandingApprovals(nrp).catch(report('outstanding approvals'));
    const { domains } = appStore.getState();
    const requests = await fetchRkbApprovals(domains, publicName, nrp).catch(report('RKB approvals'));
    setFetched({ ...noCounts, ...outstanding, rkbApproval: requests?.length ?? 0 });
  }, [nrp, publicName]);
  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  const counts = { ...fetched, tar: glList.length };
  const total = Object.values(counts).reduce((sum, count) => sum + count);
  return { approvalCounts: { ...counts, total }, refetch };
}

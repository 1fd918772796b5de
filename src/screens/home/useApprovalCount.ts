/*
 * Gathers the approval counts from two requests and one shared list and adds them up. The requests
 * run one after the other and each result is stored as it arrives, so the total may grow in steps.
 * Answers to an overtaken round are dropped.
 */
import { useCallback, useState } from 'react';
import { approvalConfig } from '@/components/NeedApprove/approvalConfig';
import { useApp } from '@/context';
import { useGetGlList } from '@/context/useGetGlList';
import { useOnNews } from '@/context/useOnFocus';
import { publicNameOf } from '@/context/useSites';
import { type ApprovalCounts, fetchOutstandingApprovals } from '@/services/approval/counts';
import { fetchRkbApprovals } from '@/services/approval/goodsRequests';
import { describeFailure } from '@/utils/failure';

const noCounts = Object.fromEntries(approvalConfig.map(({ key }) => [key, 0])) as ApprovalCounts;

/**
 * Logs and returns undefined, which the `??` in `load` turns into an empty result; so a failed
 * first request doesn't stop the second.
 */
const report = (what: string) => (failure: unknown) =>
  console.error(`Error fetching ${what}:`, describeFailure(failure));

/**
 * What waits for the user, for a badge: read anew whenever the page comes to the front or a decision arrives late. A server
 * that fails counts 0.
 */
export function useApprovalCount() {
  const nrp = useApp(({ userData }) => userData.nrp);
  const publicName = useApp(publicNameOf);
  const { glList } = useGetGlList();
  const [outstanding, setOutstanding] = useState<Partial<ApprovalCounts>>({});
  const [rkbApproval, setRkbApproval] = useState(0);

  useOnNews(
    useCallback(() => {
      // One flag for each round: once the cleanup has cleared it, a slow answer can't overwrite
      // the counts of a newer nrp or site.
      let isNewest = true;
      async function load() {
        const counts = await fetchOutstandingApprovals(nrp).catch(report('outstanding approvals'));
        if (isNewest) setOutstanding(counts ?? {});
        const requests = await fetchRkbApprovals(publicName, nrp).catch(report('RKB approvals'));
        if (isNewest) setRkbApproval(requests?.length ?? 0);
      }
      if (nrp) void load();
      return () => {
        isNewest = false;
      };
    }, [nrp, publicName]),
  );

  // Later keys win, so `rkbApproval` and `tar` replace whatever `outstanding` holds under those
  // names. With 2 and 3 outstanding, 1 request and 4 in `glList`, the total is 10.
  const counts = { ...noCounts, ...outstanding, rkbApproval, tar: glList.length };
  const total = Object.values(counts).reduce((sum, count) => sum + count);
  return { approvalCounts: { ...counts, total } };
}

import { useCallback, useRef, useState } from 'react';
import { useApp } from '@/context';
import { useGetGlList } from '@/context/useGetGlList';
import { useOnNews } from '@/context/useOnFocus';
import { publicNameOf } from '@/context/useSites';
import { type ApprovalCounts, fetchOutstandingApprovals } from '@/services/approval/counts';
import { fetchRkbApprovals } from '@/services/approval/goodsRequests';
import { describeFailure } from '@/utils/failure';

/**
 * What waits for the user, read anew whenever the page comes to the front or a decision arrives late. A server that fails leaves
 * its last counts.
 */
export function usePendingApprovals() {
  const nrp = useApp(({ userData }) => userData.nrp);
  const publicName = useApp(publicNameOf);
  const { glList } = useGetGlList();
  const [counts, setCounts] = useState<Partial<ApprovalCounts>>({});
  const [loadedFor, setLoadedFor] = useState('');
  const user = `${nrp} at ${publicName}`;

  const newestLoad = useRef(0);

  const load = useCallback(async () => {
    const turn = ++newestLoad.current;
    const isNewest = () => turn === newestLoad.current;
    const take = (fresh: Partial<ApprovalCounts>) => isNewest() && setCounts((last) => ({ ...last, ...fresh }));
    const report = (what: string) => (failure: unknown) =>
      console.error(`Error fetching ${what}:`, describeFailure(failure));
    if (nrp)
      await Promise.all([
        fetchOutstandingApprovals(nrp).then(take).catch(report('approval list')),
        fetchRkbApprovals(publicName, nrp)
          .then(({ length }) => take({ rkbApproval: length }))
          .catch(report('RKB approvals')),
      ]);
    if (isNewest()) setLoadedFor(user);
  }, [nrp, publicName, user]);
  useOnNews(useCallback(() => void load(), [load]));

  return {
    counts: { ...counts, tar: glList.length },
    isLoading: loadedFor !== user,
    /** Whether the site has told its counts at least once: without them nobody can say that nothing waits. */
    hasCounts: 'absen' in counts,
    load,
  };
}

/*
 * Fetches one permit's detail and holds it until the sheet that shows it is hidden. The awaited id
 * stays set through both the request and the opening delay.
 */
import { useCallback, useState } from 'react';
import { useStack } from '@/context/navigation';
import { fetchPermitDetail, type LeavePermitDetail } from '@/services/ess/permits';

const OPENING_DELAY = 500;

/** The detail for which a sheet opens, if the list is still in front when it has arrived. */
export function useLeaveDetail(onFailure: (failure: unknown) => void) {
  const navigation = useStack();
  const [detail, setDetail] = useState<LeavePermitDetail>();
  const [awaitedId, setAwaitedId] = useState<string>();

  const showLeaveDetail = useCallback(
    async (detail: LeavePermitDetail) => {
      await new Promise((resolve) => setTimeout(resolve, OPENING_DELAY));
      // Asked only after the wait, since the user may have left the list meanwhile.
      if (navigation.isFocused()) setDetail(detail);
    },
    [navigation],
  );

  const getLeaveDetailData = useCallback(
    async (id: string) => {
      setAwaitedId(id);
      try {
        await showLeaveDetail(await fetchPermitDetail(id));
      } catch (failure) {
        if (navigation.isFocused()) onFailure(failure);
      }
      // Clears only its own id, so an earlier request that ends late leaves a newer one's id
      // standing.
      setAwaitedId((awaited) => (awaited === id ? undefined : awaited));
    },
    [navigation, onFailure, showLeaveDetail],
  );

  return {
    detail,
    awaitedId,
    getLeaveDetailData,
    hideLeaveDetail: () => setDetail(undefined),
  };
}

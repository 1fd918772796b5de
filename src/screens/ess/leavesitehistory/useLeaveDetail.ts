import { useCallback, useState } from 'react';
import { useStack } from '@/context/navigation';
import { fetchPermitDetail, type LeavePermitDetail } from '@/services/ess/permits';

const OPENING_DELAY = 500;

/** The detail that has arrived last, in a sheet that opens for it while the list is in front. */
export function useLeaveDetail(onFailure: (failure: unknown) => void) {
  const navigation = useStack();
  const [detail, setDetail] = useState<LeavePermitDetail>({});
  const [isLeaveDetailVisible, setIsLeaveDetailVisible] = useState(false);
  const [awaitedId, setAwaitedId] = useState<string>();

  const showLeaveDetail = useCallback(async () => {
    await new Promise((resolve) => setTimeout(resolve, OPENING_DELAY));
    if (navigation.isFocused()) setIsLeaveDetailVisible(true);
  }, [navigation]);

  const getLeaveDetailData = useCallback(
    async (id: string) => {
      setAwaitedId(id);
      try {
        setDetail(await fetchPermitDetail(id));
        await showLeaveDetail();
      } catch (failure) {
        if (navigation.isFocused()) onFailure(failure);
      }
      setAwaitedId((awaited) => (awaited === id ? undefined : awaited));
    },
    [navigation, onFailure, showLeaveDetail],
  );

  return {
    detail,
    awaitedId,
    getLeaveDetailData,
    isLeaveDetailVisible,
    hideLeaveDetail: () => setIsLeaveDetailVisible(false),
  };
}

import { useCallback, useEffect, useRef, useState } from 'react';
import { alertFailure } from '@/platform/alerts';
import { events } from '@/platform/events';
import { fetchOilGreaseHistory, type OilGreaseHistoryEntry } from '@/services/operation/lubrication';

const waiting: OilGreaseHistoryEntry[] = [];

/**
 * What stands under the form: the employee's own issues. It also tells how another load goes that `follow` is given, and
 * whichever ends last decides what it shows.
 */
export function useHistoryArea(nrp: string) {
  const [issues, setIssues] = useState(waiting);
  const [progress, setProgress] = useState({ isLoading: false, hasFailed: false });
  const isOpen = useRef(true);

  /** Gives nothing after a failure, of which the employee is told unless nobody waits for it any more. */
  const follow = useCallback(async <Data>(request: Promise<Data>, isAwaited = () => true) => {
    setProgress((last) => ({ ...last, isLoading: true }));
    try {
      const data = await request;
      setProgress({ isLoading: false, hasFailed: false });
      return data;
    } catch (failure) {
      const isMissed = isOpen.current && isAwaited();
      if (isMissed) alertFailure(failure);
      setProgress(({ hasFailed }) => ({ isLoading: false, hasFailed: hasFailed || isMissed }));
    }
  }, []);

  const newestLoad = useRef(0);
  const getLubHistory = useCallback(async () => {
    const turn = ++newestLoad.current;
    const isNewest = () => turn === newestLoad.current;
    const loaded = await follow(
      fetchOilGreaseHistory(nrp).then((issues) => issues ?? []),
      isNewest,
    );
    if (loaded && isNewest()) setIssues(loaded);
  }, [follow, nrp]);

  useEffect(() => {
    isOpen.current = true;
    void getLubHistory();
    return () => {
      isOpen.current = false;
    };
  }, [getLubHistory]);
  useEffect(() => events.on('form:arrivedLate', () => void getLubHistory()), [getLubHistory]);

  return { issues, ...progress, follow, getLubHistory };
}

import { useCallback, useEffect, useRef, useState } from 'react';
import { events } from '@/platform/events';
import { fetchTarList, type TarListItem } from '@/services/approval/technicalReports';
import { describeFailure } from '@/utils/failure';
import { useApp } from './AppContext';
import { useOnNews } from './useOnFocus';
import { publicNameOf } from './useSites';

/** What the decisions on these reports are called while they are on their way. */
export const TAR_DECISIONS = 'technical reports';

/**
 * The technical analysis reports that wait for the signed-in group leader or section head, read anew whenever the page comes
 * to the front. With `loadsOnce` they stay as they are once they have come, until decisions arrive late: then none is
 * offered before they have come anew.
 */
export function useGetGlList({ loadsOnce = false } = {}) {
  const publicName = useApp(publicNameOf);
  const [glList, setGlList] = useState<TarListItem[]>([]);
  const loadedFrom = useRef<string>(undefined);

  useEffect(() => {
    if (!loadsOnce) return;
    // Before the listener of a page in front, which loads at once; one that is covered loads on the way back.
    return events.on('form:arrivedLate', (subject) => {
      if (subject !== TAR_DECISIONS) return;
      loadedFrom.current = undefined;
      setGlList([]);
    });
  }, [loadsOnce]);

  useOnNews(
    useCallback(() => {
      if (loadsOnce && loadedFrom.current === publicName) return;
      let isNewest = true;
      fetchTarList(publicName)
        .then((list) => {
          if (!isNewest) return;
          loadedFrom.current = publicName;
          setGlList(list);
        })
        .catch((failure) => console.error('error in list tar', describeFailure(failure)));
      return () => {
        isNewest = false;
      };
    }, [publicName, loadsOnce]),
  );
  return { glList };
}

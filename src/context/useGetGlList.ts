import { useCallback, useRef, useState } from 'react';
import { fetchTarList, type TarListItem } from '@/services/approval/technicalReports';
import { describeFailure } from '@/utils/failure';
import { useApp } from './AppContext';
import { useOnNews } from './useOnFocus';
import { publicNameOf } from './useSites';

/**
 * The technical analysis reports that wait for the signed-in group leader or section head, read anew whenever the page comes
 * to the front. With `loadsOnce` they stay as they are once they have come.
 */
export function useGetGlList({ loadsOnce = false } = {}) {
  const publicName = useApp(publicNameOf);
  const [glList, setGlList] = useState<TarListItem[]>([]);
  const loadedFrom = useRef<string>(undefined);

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

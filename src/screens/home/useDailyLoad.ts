import { useEffect, useState } from 'react';
import { appStore } from '@/context';
import { homeLoad } from '@/context/homeLoad';
import { onForeground } from '@/platform/foreground';
import { useToday } from './useTimer';

/**
 * Loads the shared data when the home page opens and on each new day, and after a failure once more when the user comes
 * back. Returns a name for the load, since what loads its own data does so again when the name changes, and whether the
 * home data have failed to arrive.
 */
export function useDailyLoad() {
  const today = useToday();
  const [retries, setRetries] = useState(0);
  const name = `${today} ${retries}`;
  const [failedLoad, setFailedLoad] = useState<string>();

  useEffect(() => {
    let hasFailed = false;
    void homeLoad.take().then(async ({ isLoaded, homeData }) => {
      hasFailed = !isLoaded;
      if (await homeData) return;
      hasFailed = true;
      setFailedLoad(name);
    });
    const { getSaham, getDividen } = appStore.getState();
    getSaham();
    getDividen(); // follows the shares by itself, but not when they fail
    return onForeground(() => hasFailed && setRetries((count) => count + 1));
  }, [name]);

  return { load: name, hasFailed: failedLoad === name };
}

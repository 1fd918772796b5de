import { useEffect, useState } from 'react';
import { appStore } from '@/context';
import { onForeground } from '@/platform/foreground';
import { useToday } from './useTimer';

async function load() {
  const { getFtwData, getSaham, getDividen } = appStore.getState();
  const form = getFtwData();
  getSaham();
  getDividen(); // follows the shares by itself, but not when they fail
  return form;
}

/**
 * Loads the shared data when the home page opens and on each new day, and after a failure once more when the user comes
 * back. Returns a name for the load: what loads its own data does so again when the name changes.
 */
export function useDailyLoad() {
  const today = useToday();
  const [retries, setRetries] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new day and a retry are what loads again
  useEffect(() => {
    let hasFailed = false;
    void load().then((isLoaded) => {
      hasFailed = !isLoaded;
    });
    return onForeground(() => hasFailed && setRetries((count) => count + 1));
  }, [today, retries]);

  return `${today} ${retries}`;
}

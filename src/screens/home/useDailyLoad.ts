import { useLayoutEffect, useState } from 'react';
import { appStore } from '@/context';
import { onForeground } from '@/platform/foreground';
import { useToday } from './useTimer';

function load() {
  const { getFtwData, getSaham, getDividen } = appStore.getState();
  const form = getFtwData();
  getSaham();
  getDividen(); // follows the shares by itself, but not when they fail
  return form;
}

let ahead: { nrp?: string; form: ReturnType<typeof load> } | undefined;
const readNrp = () => appStore.getState().userData.nrp;

/** For a start that has ended well: its first request is on its way while the home page is still being built. */
export function loadAhead() {
  ahead = { nrp: readNrp(), form: load() };
}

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

  // Before the page is painted: the check-in button waits for the answers.
  useLayoutEffect(() => {
    let hasFailed = false;
    const form = (ahead?.nrp === readNrp() && ahead?.form) || load();
    ahead = undefined;
    void form.then(async ({ isLoaded, homeData }) => {
      hasFailed = !isLoaded;
      if (await homeData) return;
      hasFailed = true;
      setFailedLoad(name);
    });
    return onForeground(() => hasFailed && setRetries((count) => count + 1));
  }, [name]);

  return { load: name, hasFailed: failedLoad === name };
}

import { useEffect, useState } from 'react';
import { appStore } from '@/context';
import { onForeground } from '@/platform/foreground';
import { _getTanggal } from '@/utils/date';

const today = () => _getTanggal(new Date());

async function load() {
  const { getFtwData, getSaham, getDividen } = appStore.getState();
  const form = getFtwData();
  getSaham();
  getDividen(); // follows the shares by itself, but not when they fail
  return form;
}

/**
 * Loads the shared data when the home page opens, and again on each new day: phones keep the application open overnight.
 * A load that failed is tried again when the user comes back. Returns how often the page has been loaded anew.
 */
export function useDailyLoad() {
  const [reloads, setReloads] = useState(0);

  useEffect(() => {
    let startedOn = '';
    let loadedOn = '';
    let isLoading = false;

    async function start() {
      if (startedOn) setReloads((count) => count + 1);
      startedOn = today();
      isLoading = true;
      if (await load()) loadedOn = startedOn;
      isLoading = false;
    }

    void start();
    const timer = setInterval(() => startedOn !== today() && void start(), 1000);
    const stopListening = onForeground(() => !isLoading && loadedOn !== today() && void start());
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, []);

  return reloads;
}

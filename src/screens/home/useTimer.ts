import { useSyncExternalStore } from 'react';
import { _getTanggal } from '@/utils/date';

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setTimeout>;

/** On the full second: a running time neither skips one nor stays on one for two. */
function wait() {
  timer = setTimeout(
    () => {
      wait();
      for (const listener of listeners) listener();
    },
    1000 - (Date.now() % 1000),
  );
}

function onEverySecond(listener: () => void) {
  if (listeners.size === 0) wait();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size === 0) clearTimeout(timer);
  };
}

/** A text that follows the clock. Its component is drawn again only when the text has changed. */
export const useTimer = (read: () => string) => useSyncExternalStore(onEverySecond, read);

const readToday = () => _getTanggal(new Date());

/** The date, like 2026-03-02: phones keep the application open overnight. */
export const useToday = () => useTimer(readToday);

import { useSyncExternalStore } from 'react';

/** On the full second: a running time neither skips one nor stays on one for two. */
function onEverySecond(listener: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(
      () => {
        listener();
        wait();
      },
      1000 - (Date.now() % 1000),
    );
  };
  wait();
  return () => clearTimeout(timer);
}

/** A text that follows the clock. Its component is drawn again only when the text has changed. */
export const useTimer = (read: () => string) => useSyncExternalStore(onEverySecond, read);

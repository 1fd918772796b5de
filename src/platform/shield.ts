import { create } from 'zustand';

/** Whether taps on pages and cards count for nothing just now. `Shield` takes them. */
export const useIsShielded = create(() => false);

let end: ReturnType<typeof setTimeout>;

/**
 * To be called when something opens, closes or moves under the finger: the second tap of a double tap is not meant for what
 * lies there now.
 */
export function shield() {
  clearTimeout(end);
  useIsShielded.setState(true, true);
  end = setTimeout(() => useIsShielded.setState(false, true), 300);
}

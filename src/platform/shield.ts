import { create } from 'zustand';

/** While this is true, `Shield` lies over pages and dialogs and takes every tap. */
export const useIsShielded = create(() => false);

let end: ReturnType<typeof setTimeout>;

/**
 * Ignores taps for 300 ms. Call it when something opens, closes or moves under the finger. Example: a double tap on "Kirim"
 * opens a dialog whose "Hapus" lies at the same place. Without the shield, the second tap would press it.
 */
export function shield() {
  clearTimeout(end);
  useIsShielded.setState(true, true);
  end = setTimeout(() => useIsShielded.setState(false, true), 300);
}

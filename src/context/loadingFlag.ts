import type { SetState } from './record';

/**
 * The shared `isLoading`: set while any of the record's own loads runs, and while a page has switched it on. Pages clear
 * the switch without having set it, so it must not end somebody else's load.
 */
export function loadingFlag(set: SetState) {
  let running = 0;
  let isSwitchedOn = false;
  const tell = () => set({ isLoading: isSwitchedOn || running > 0 });
  return {
    setLoading(isLoading: boolean) {
      isSwitchedOn = isLoading;
      tell();
    },
    async whileLoading<T>(load: () => Promise<T>) {
      running++;
      tell();
      try {
        return await load();
      } finally {
        running--;
        tell();
      }
    },
  };
}

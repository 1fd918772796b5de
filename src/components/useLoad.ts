import { type DependencyList, useCallback, useEffect, useRef, useState } from 'react';
import { useOnFocus } from '@/context/useOnFocus';
import { events } from '@/platform/events';

type Options = {
  onFailure?: (failure: unknown) => void;
  /**
   * Loads again whenever the user comes back to the page, so that a list shows what its form has just sent.
   *
   * - "quietly" keeps the old data in view, and hides a failure.
   * - "aloud" keeps them, and tells `onFailure`.
   * - "anew" removes them first, and a failure shows "Retry": for a list that would hide what was sent, or offer what is done.
   *
   * It also loads when a form was left while it was sending, and its entries have arrived since, or may have.
   */
  reloadsOnReturn?: 'quietly' | 'aloud' | 'anew';
  /**
   * Removes the old data and loads again when a form was left while it was sending, and its entries have arrived since, or may
   * have. Coming back to the page loads nothing, and keeps what the user has begun there. With the `subject` of a form, only
   * that one counts.
   */
  reloadsWhenLate?: boolean | string;
  /** After "Retry", the failure stays in view until an answer comes, and no spinner shows. */
  retriesInPlace?: boolean;
  /** The old data stay in view after a change of `deps`, as the last results do while the user types on in a search. */
  keepsInView?: boolean;
};

/** There is no member `data` until something has arrived, which may be `undefined`. */
type Loaded<Data> = {
  request: () => Promise<Data>;
  data?: Data;
  isLoading: boolean;
  hasFailed: boolean;
  /** The old data are hidden by the spinner, until newer ones have come. */
  isAnew?: boolean;
};

/**
 * Loads what a page shows, when the page opens and whenever one of `deps` changes:
 *
 *     const day = useLoad(() => fetchDarDay(nrp, tanggal), [nrp, tanggal], { onFailure: alertFailure });
 *     return <LoadedContent {...day}>{day.data && <Report day={day.data} />}</LoadedContent>;
 *
 * After a change of `deps` the spinner takes the place of the old data, and their answer is dropped if it comes late: nobody
 * reads the reports of Monday under the title of Tuesday.
 */
export function useLoad<Data>(
  fetch: () => Promise<Data>,
  deps: DependencyList,
  { onFailure, reloadsOnReturn, reloadsWhenLate = false, retriesInPlace = false, keepsInView = false }: Options = {},
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller lists what `fetch` reads
  const request = useCallback(fetch, deps);
  const first: Loaded<Data> = { request, isLoading: true, hasFailed: false };
  const [loaded, setLoaded] = useState(first);
  if (loaded.request !== request) setLoaded(keepsInView ? { ...loaded, ...first } : first);
  const hasData = 'data' in loaded;

  /** In a ref, so that `load` stays the same function and still reads the newest values. */
  const newest = useRef({ request, onFailure, retriesInPlace, hasData, turn: 0, isOpen: false, asked: 0, shown: 0 });
  useEffect(() => {
    Object.assign(newest.current, { request, onFailure, retriesInPlace, hasData });
  });

  const run = useCallback(async (how?: Options['reloadsOnReturn']) => {
    const isAnew = how === 'anew';
    const { request, hasData, retriesInPlace } = newest.current;
    const turn = ++newest.current.turn;
    const question = ++newest.current.asked;
    const isOvertaken = () => question < newest.current.shown;
    const rest = () => setLoaded((last) => ({ ...last, isLoading: false }));
    const isNewest = () => newest.current.isOpen && turn === newest.current.turn;
    setLoaded((last) =>
      last.isLoading && !isAnew
        ? last
        : {
            ...last,
            isLoading: true,
            isAnew: isAnew || last.isAnew,
            hasFailed: retriesInPlace && !isAnew && last.hasFailed,
          },
    );
    try {
      const data = await request();
      if (!isNewest()) return;
      if (isOvertaken()) rest();
      else {
        newest.current.shown = question;
        setLoaded({ request, data, isLoading: false, hasFailed: false });
      }
      return data;
    } catch (failure) {
      if (!isNewest()) return;
      if (isOvertaken()) return rest();
      const isBearable = hasData && (how === 'quietly' || how === 'aloud'); // the user has only come back
      if (!isBearable || how === 'aloud') newest.current.onFailure?.(failure);
      setLoaded((last) => ({ ...last, isLoading: false, hasFailed: !isBearable }));
      return null;
    }
  }, []);
  const load = useCallback(() => run(), [run]);
  const reload = useCallback(() => run('anew'), [run]);

  const poll = useCallback(async () => {
    const { request } = newest.current;
    const question = ++newest.current.asked;
    try {
      const data = await request();
      if (request !== newest.current.request || question < newest.current.shown) return;
      newest.current.shown = question;
      setLoaded((last) => ({ ...last, data, hasFailed: false }));
    } catch {} // the next one may come through
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another request loads again
  useEffect(() => {
    newest.current.isOpen = true;
    void run();
    return () => {
      newest.current.isOpen = false; // nobody waits for it any more
    };
  }, [run, request]);

  const hasOpened = useRef(false);
  useOnFocus(
    useCallback(() => {
      if (!reloadsOnReturn) return;
      const runAgain = () => void run(reloadsOnReturn);
      if (hasOpened.current) runAgain();
      hasOpened.current = true;
      return events.on('form:arrivedLate', runAgain);
    }, [run, reloadsOnReturn]),
  );

  useEffect(() => {
    if (!reloadsWhenLate) return;
    return events.on('form:arrivedLate', (subject) => {
      if (reloadsWhenLate === true || reloadsWhenLate === subject) void reload();
    });
  }, [reloadsWhenLate, reload]);

  const { data, isLoading, hasFailed, isAnew } = loaded;
  const isHidden = !hasData || Boolean(isAnew);
  return {
    data,
    /** There is nothing to show yet: the page shows a spinner. */
    isLoading: isLoading && isHidden && !hasFailed,
    /** It loads again, with the old data in view. */
    isRefreshing: isLoading && !isHidden,
    hasFailed,
    /** There is nothing to show, whether it loads or has failed. */
    isHidden,
    /**
     * Loads again with the old data in view, and gives the new ones. It gives `null` after a failure, and `undefined` if nobody
     * waits for the answer any more: the page was left, or has asked again.
     */
    load,
    /** Loads again behind the spinner. */
    reload,
    /**
     * Asks again without a spinner or a word of a failure, as a chat does every few seconds. On a slow network its answers can
     * overtake each other: an older one never replaces a newer one.
     */
    poll,
  };
}

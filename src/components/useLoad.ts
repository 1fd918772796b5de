import { type DependencyList, useCallback, useEffect, useRef, useState } from 'react';
import { useOnFocus } from '@/context/useOnFocus';
import { events } from '@/platform/events';

type Options = {
  onFailure?: (failure: unknown) => void;
  /**
   * Loads again whenever the user comes back to the page, or is there already when a form's entries arrive late: what was sent
   * is in the list to which the form returns. If that fails, what is there stays, "quietly" or "aloud". "anew" is for what must
   * not be read in its old state: the page then looks as if it had just been opened.
   */
  reloadsOnReturn?: 'quietly' | 'aloud' | 'anew';
  /**
   * Loads anew when a form's entries arrive late, and only then: coming back keeps what has been begun here, but nothing may
   * be offered that has been done. The `subject` of a form leaves it at that one.
   */
  reloadsWhenLate?: boolean | string;
  /** After a failure, the retry view stays until the next answer has come. */
  retriesInPlace?: boolean;
  /** What is there stays while other `deps` load, as behind a search. */
  keepsInView?: boolean;
};

/** Without `data` as a member, nothing has arrived yet. */
type Loaded<Data> = {
  request: () => Promise<Data>;
  data?: Data;
  isLoading: boolean;
  hasFailed: boolean;
  /** What is there makes room for the spinner, until something newer has come. */
  isAnew?: boolean;
};

/**
 * Loads what a page shows: when it opens, when one of `deps` changes, and by `load`, which gives what has arrived. Only the
 * newest load counts. What is there already stays in view while it loads again, as long as it was asked for by the same
 * `deps`: then it `isRefreshing`, and otherwise it `isLoading`. `reload` puts the spinner in its place all the same.
 *
 * `poll` asks again in silence, as a chat does every few seconds: no spinner, and no word of a failure. On a slow network its
 * questions overtake each other, and any answer shows that is newer than what is there.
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

  /** For a `load` that was handed out by an earlier drawing, too. */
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
      const isBearable = hasData && (how === 'quietly' || how === 'aloud'); // nobody has asked for it
      if (!isBearable || how === 'aloud') newest.current.onFailure?.(failure);
      setLoaded((last) => ({ ...last, isLoading: false, hasFailed: !isBearable }));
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
    isLoading: isLoading && isHidden && !hasFailed,
    isRefreshing: isLoading && !isHidden,
    hasFailed,
    /** There is nothing to show: nothing has come yet, or it must not be read in its old state. */
    isHidden,
    load,
    reload,
    poll,
  };
}

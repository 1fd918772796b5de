import { type DependencyList, useCallback, useEffect, useRef, useState } from 'react';
import { useOnFocus } from '@/context/useOnFocus';

type Options = {
  onFailure?: (failure: unknown) => void;
  /** Loads again whenever the user comes back to the page: what a form has sent is in the list to which it returns. */
  reloadsOnReturn?: boolean;
  /** Tells when that has failed as well. Otherwise what is there stays in view without a word. */
  tellsOnReturn?: boolean;
};

/** Without `data` as a member, nothing has arrived yet. */
type Loaded<Data> = { request: () => Promise<Data>; data?: Data; isLoading: boolean; hasFailed: boolean };

/**
 * Loads what a page shows: when it opens, when one of `deps` changes, and by `load`, which gives what has arrived. Only the
 * newest load counts. What is there already stays in view while it loads again, as long as it was asked for by the same
 * `deps`: then it `isRefreshing`, and otherwise it `isLoading`.
 */
export function useLoad<Data>(
  fetch: () => Promise<Data>,
  deps: DependencyList,
  { onFailure, reloadsOnReturn = false, tellsOnReturn = false }: Options = {},
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller lists what `fetch` reads
  const request = useCallback(fetch, deps);
  const first: Loaded<Data> = { request, isLoading: true, hasFailed: false };
  const [loaded, setLoaded] = useState(first);
  if (loaded.request !== request) setLoaded(first);
  const hasData = 'data' in loaded;

  /** For a `load` that was handed out by an earlier drawing, too. */
  const newest = useRef({ request, onFailure, tellsOnReturn, hasData, turn: 0, isOpen: false });
  useEffect(() => {
    Object.assign(newest.current, { request, onFailure, tellsOnReturn, hasData });
  });

  const run = useCallback(async (isReturn: boolean) => {
    const { request, hasData } = newest.current;
    const turn = ++newest.current.turn;
    const isNewest = () => newest.current.isOpen && turn === newest.current.turn;
    setLoaded((last) => (last.isLoading ? last : { ...last, isLoading: true, hasFailed: false }));
    try {
      const data = await request();
      if (!isNewest()) return;
      setLoaded({ request, data, isLoading: false, hasFailed: false });
      return data;
    } catch (failure) {
      if (!isNewest()) return;
      const isBearable = isReturn && hasData; // nobody has asked for it
      if (!isBearable || newest.current.tellsOnReturn) newest.current.onFailure?.(failure);
      setLoaded((last) => ({ ...last, isLoading: false, hasFailed: !isBearable }));
    }
  }, []);
  const load = useCallback(() => run(false), [run]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another request loads again
  useEffect(() => {
    newest.current.isOpen = true;
    void run(false);
    return () => {
      newest.current.isOpen = false; // nobody waits for it any more
    };
  }, [run, request]);

  const hasOpened = useRef(false);
  useOnFocus(
    useCallback(() => {
      if (reloadsOnReturn && hasOpened.current) void run(true);
      hasOpened.current = true;
    }, [run, reloadsOnReturn]),
  );

  const { data, isLoading, hasFailed } = loaded;
  return { data, isLoading: isLoading && !hasData, isRefreshing: isLoading && hasData, hasFailed, load };
}

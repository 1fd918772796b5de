import { type DependencyList, useCallback, useEffect, useRef, useState } from 'react';

type Options = { onFailure?: (failure: unknown) => void };

type Loaded<Data> = { request: () => Promise<Data>; data?: Data; isLoading: boolean; hasFailed: boolean };

/**
 * Loads what a page shows: when it opens, when one of `deps` changes, and by `load`, which gives what has arrived. Only the
 * newest load counts. After a failure the last data stay, as long as they were asked for by the same `deps`.
 */
export function useLoad<Data>(fetch: () => Promise<Data>, deps: DependencyList, { onFailure }: Options = {}) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller lists what `fetch` reads
  const request = useCallback(fetch, deps);
  const first: Loaded<Data> = { request, isLoading: true, hasFailed: false };
  const [loaded, setLoaded] = useState(first);
  if (loaded.request !== request) setLoaded(first);

  /** For a `load` that was handed out by an earlier drawing, too. */
  const newest = useRef({ request, onFailure, turn: 0 });
  useEffect(() => {
    Object.assign(newest.current, { request, onFailure });
  });

  const load = useCallback(async () => {
    const { request } = newest.current;
    const turn = ++newest.current.turn;
    const isNewest = () => turn === newest.current.turn;
    setLoaded((last) => (last.isLoading ? last : { ...last, isLoading: true, hasFailed: false }));
    try {
      const data = await request();
      if (!isNewest()) return;
      setLoaded({ request, data, isLoading: false, hasFailed: false });
      return data;
    } catch (failure) {
      if (!isNewest()) return;
      newest.current.onFailure?.(failure);
      setLoaded((last) => ({ ...last, isLoading: false, hasFailed: true }));
    }
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another request loads again
  useEffect(() => {
    void load();
    return () => {
      newest.current.turn++; // nobody waits for it any more
    };
  }, [load, request]);

  const { data, isLoading, hasFailed } = loaded;
  return { data, isLoading, hasFailed, load };
}

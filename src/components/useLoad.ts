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

  const newest = useRef(0);
  const report = useRef(onFailure);
  useEffect(() => {
    report.current = onFailure;
  });

  const load = useCallback(async () => {
    const turn = ++newest.current;
    setLoaded((last) => ({ ...last, isLoading: true }));
    try {
      const data = await request();
      if (turn !== newest.current) return;
      setLoaded({ request, data, isLoading: false, hasFailed: false });
      return data;
    } catch (failure) {
      if (turn !== newest.current) return;
      report.current?.(failure);
      setLoaded((last) => ({ ...last, isLoading: false, hasFailed: true }));
    }
  }, [request]);

  useEffect(() => {
    void load();
    return () => {
      newest.current++; // nobody waits for it any more
    };
  }, [load]);

  const { data, isLoading, hasFailed } = loaded;
  return { data, isLoading, hasFailed, load };
}

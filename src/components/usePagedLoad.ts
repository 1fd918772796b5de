import { type DependencyList, useEffect, useMemo, useRef, useState } from 'react';
import { useLoad } from './useLoad';

export type Page<Item> = {
  items: Item[];
  /** Another page follows. */
  hasMore: boolean;
  /** How many items there are on all pages. */
  total?: number;
};

/**
 * `useLoad` for a list that comes page by page, counted from 1: `loadMore` puts the next one to its end, one at a time.
 * `load` and `reload` begin anew, and pages of an earlier list never get into the new one. `PagedList` shows it.
 */
export function usePagedLoad<Item>(
  fetchPage: (page: number) => Promise<Page<Item>>,
  deps: DependencyList,
  options?: Parameters<typeof useLoad>[2] & {
    /** The list stays as it is, and its end asks for the same page again when it is next reached. */
    onPageFailure?: (failure: unknown) => void;
  },
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller lists what `fetchPage` reads
  const { data: first, ...loaded } = useLoad(() => fetchPage(1), deps, options);
  /** The first page with those that followed it. Behind another first page they count no more. */
  const [grown, setGrown] = useState<Page<Item>[]>([]);
  const pages = useMemo(() => {
    if (!first) return [];
    return grown[0] === first ? grown : [first];
  }, [first, grown]);
  const items = useMemo(() => pages.flatMap(({ items }) => items), [pages]);
  const last = pages.at(-1);

  /** The pages whose next one is on its way. The end of a list is reached more than once meanwhile. */
  const [awaiting, setAwaiting] = useState<Page<Item>[]>();
  const newest = useRef({ pages, awaiting });
  useEffect(() => {
    newest.current.pages = pages;
    return () => {
      newest.current.pages = []; // nobody waits for more of them
    };
  }, [pages]);

  async function loadMore() {
    if (!last?.hasMore || loaded.isRefreshing || newest.current.awaiting === pages) return;
    const wait = (awaiting?: Page<Item>[]) => {
      newest.current.awaiting = awaiting;
      setAwaiting(awaiting);
    };
    const isNewest = () => newest.current.pages === pages;
    wait(pages);
    try {
      const next = await fetchPage(pages.length + 1);
      if (isNewest()) setGrown([...pages, next]);
    } catch (failure) {
      if (!isNewest()) return;
      wait();
      options?.onPageFailure?.(failure);
    }
  }

  return {
    ...loaded,
    items,
    total: last?.total,
    hasMore: Boolean(last?.hasMore),
    isLoadingMore: awaiting === pages,
    loadMore,
  };
}

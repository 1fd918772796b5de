import { type DependencyList, useMemo, useRef, useState } from 'react';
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
  const [further, setFurther] = useState({ first, pages: [] as Page<Item>[], isLoadingMore: false });
  const isSame = further.first === first;
  const isLoadingMore = isSame && further.isLoadingMore;
  const pages = useMemo(() => (first ? [first, ...(isSame ? further.pages : [])] : []), [first, isSame, further.pages]);
  const items = useMemo(() => pages.flatMap(({ items }) => items), [pages]);
  const last = pages.at(-1);

  /** The list whose next page is on its way: the end of a list is reached more than once meanwhile. */
  const asking = useRef<Page<Item>>(undefined);

  async function loadMore() {
    if (!first || !last?.hasMore || asking.current === first || loaded.isRefreshing) return;
    asking.current = first;
    const follow = (pages: Page<Item>[], isLoadingMore: boolean) =>
      asking.current === first && setFurther({ first, pages, isLoadingMore });
    const soFar = pages.slice(1);
    follow(soFar, true);
    try {
      follow([...soFar, await fetchPage(pages.length + 1)], false);
    } catch (failure) {
      follow(soFar, false);
      options?.onPageFailure?.(failure);
    }
    if (asking.current === first) asking.current = undefined;
  }

  return { ...loaded, items, total: last?.total, hasMore: Boolean(last?.hasMore), isLoadingMore, loadMore };
}

import { type DependencyList, useEffect, useReducer } from 'react';
import { useLoad } from './useLoad';

export type Page<Item> = {
  items: Item[];
  /** Another page follows. */
  hasMore: boolean;
  /** How many items there are on all pages. */
  total?: number;
};

/** All pages so far. They grow in place: one that comes late gets into the list that asked for it, and into no newer one. */
type Pages<Item, First> = Page<Item> & {
  first?: First;
  page: number;
  isLoadingMore?: boolean;
  /** Another list has taken its place, or the page was left. */
  isOver?: boolean;
};

const none: Pages<never, never> = { items: [], hasMore: false, page: 0 };

/**
 * `useLoad` for a list that comes page by page, counted from 1: `loadMore` puts the next one to its end, one at a time.
 * `load` and `reload` begin anew. `PagedList` shows it.
 */
export function usePagedLoad<Item, More = unknown>(
  fetchPage: (page: number) => Promise<Page<Item> & More>,
  deps: DependencyList,
  options?: Parameters<typeof useLoad>[2] & {
    /** The list stays as it is, and its end asks for the same page again when it is next reached. */
    onPageFailure?: (failure: unknown) => void;
  },
) {
  type Grown = Pages<Item, Page<Item> & More>;
  async function fetchFirst(): Promise<Grown> {
    const first = await fetchPage(1);
    return { ...first, first, page: 1 };
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller lists what `fetchPage` reads
  const { data: pages, ...loaded } = useLoad(fetchFirst, deps, options);
  const [, redraw] = useReducer((turn: number) => turn + 1, 0);
  useEffect(() => {
    if (!pages) return;
    pages.isOver = false;
    return () => {
      pages.isOver = true;
    };
  }, [pages]);

  async function loadMore() {
    if (!pages?.hasMore || pages.isLoadingMore || pages.isOver) return;
    const change = (to: Partial<Grown>) => {
      Object.assign(pages, to);
      redraw();
    };
    change({ isLoadingMore: true });
    const page = pages.page + 1;
    try {
      const next = await fetchPage(page);
      change({ ...next, items: [...pages.items, ...next.items], page, isLoadingMore: false });
    } catch (failure) {
      change({ isLoadingMore: false });
      if (!pages.isOver) options?.onPageFailure?.(failure);
    }
  }

  const { first, items, hasMore, total, isLoadingMore = false }: Grown = pages ?? none;
  return {
    ...loaded,
    /** The answer with which the list begins, and whatever else came with it. */
    first,
    items,
    hasMore,
    total,
    isLoadingMore,
    loadMore,
  };
}

import { useMemo } from 'react';
import { type Page, usePagedLoad } from '@/components/kit';
import { alert } from '@/platform/alerts';
import { useOrganizationId } from '@/services/wallet/client';
import { PAYMENT } from './usePayment';

/**
 * A list of the wallet, page by page, which loads anew when a payment may have arrived late, or whatever `reloadsWhenLate`
 * names. What is added to it meanwhile moves the rest on: nothing shows twice. `fetchPage` stays the same between drawings.
 */
export function useWalletPages<Item extends { id: string }, More = unknown>(
  fetchPage: (page: number) => Promise<Page<Item> & More>,
  failure: string,
  { reloadsWhenLate = PAYMENT }: { reloadsWhenLate?: string | boolean } = {},
) {
  const tell = () => alert('Error', failure);
  const wallet = useOrganizationId();
  // biome-ignore lint/correctness/useExhaustiveDependencies: it may change while the page is open, and one list never holds two
  const list = usePagedLoad(fetchPage, [fetchPage, wallet], {
    onFailure: tell,
    onPageFailure: tell,
    reloadsWhenLate,
  });
  const items = useMemo(
    () => [...new Map(list.items.map((item, position) => [item.id || position, item])).values()],
    [list.items],
  );
  return { ...list, items };
}

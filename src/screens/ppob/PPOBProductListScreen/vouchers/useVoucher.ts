import { useCallback, useState } from 'react';
import { useLoad } from '@/components/kit';
import { alert } from '@/platform/alerts';
import type { PpobProduct, PpobProductType, PpobProvider } from '@/services/wallet/catalogue';
import { failureText } from '@/utils/failure';
import { fetchProducts } from '../products';
import { getProviderCodeForProductType } from '../providerCode';
import { findUsername, type Order } from './gameAccount';

type Entry = {
  /** Whose nominals are shown, or on their way. A new record each time they are asked for. */
  opened?: { game: PpobProvider; isPulled: boolean };
  nominal?: PpobProduct;
  gameId: string;
  serverId: string;
  /** For which the account was looked up. Any change of the entries drops it, and the name that was found with it. */
  order?: Order;
};

async function fetchNominals({ providerCodes }: PpobProvider, productType: PpobProductType) {
  const code = getProviderCodeForProductType(providerCodes, productType);
  if (code) return fetchProducts(productType, code);
  alert('Produk belum tersedia', 'Game ini belum memiliki kode produk untuk voucher game.');
  return [];
}

/** What is chosen and typed, and what the service says to exactly that. */
export function useVoucher(productType: PpobProductType) {
  const [entry, setEntry] = useState<Entry>({ gameId: '', serverId: '' });
  const { opened, order } = entry;

  const nominals = useLoad(async () => (opened ? fetchNominals(opened.game, productType) : []), [opened, productType], {
    onFailure: () => alert('Error', 'Gagal memuat nominal game'),
  });
  const username = useLoad(async () => order && findUsername(order), [order], {
    onFailure: (failure) => alert('Error', failureText(failure)),
  });

  const openGame = useCallback((game: PpobProvider, isPulled = false) => {
    setEntry(({ gameId, serverId }) => ({ gameId, serverId, opened: { game, isPulled } }));
  }, []);
  const change = useCallback((changed: Partial<Entry>) => {
    setEntry((last) => ({ ...last, order: undefined, ...changed }));
  }, []);

  return {
    ...entry,
    nominals: nominals.data ?? [],
    isLoading: nominals.isLoading,
    username: username.data,
    isChecking: order !== undefined && username.isLoading,
    openGame,
    change,
  };
}

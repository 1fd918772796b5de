/*
 * Loads the games and hands them to the form that sells their vouchers. The form mounts only after
 * loading, since the indicator stands in its place until then. A failure brings an alert and an
 * empty list, and the form can ask again through `reloadGames`.
 */
import { LoadingIndicator, PageContainer, useLoad } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { getProviders } from '@/services/wallet/catalogue';
import { getProductTypeLabel, getProductTypeSubtitle } from '../../productDisplay';
import type { LayoutProps } from '../products';
import { VoucherForm } from './VoucherForm';

/**
 * A single page of at most 100 games is asked for, and no further one follows.
 */
const fetchGames = () => getProviders({ page: 1, perPage: 100, type: 'voucher-game' });

/** Buys credit for a game, for the user's own account or somebody else's. */
export function GameVouchers({ productType }: LayoutProps) {
  const { goBack } = useStack();
  const { name } = productType;
  const games = useLoad(fetchGames, [], { onFailure: () => alert('Error', 'Gagal memuat daftar game') });
  return (
    <PageContainer title={getProductTypeLabel(name)} subtitle={getProductTypeSubtitle(name)} onBack={goBack}>
      {games.isLoading ? (
        <LoadingIndicator />
      ) : (
        <VoucherForm productType={productType} games={games.data?.items ?? []} reloadGames={games.reload} />
      )}
    </PageContainer>
  );
}

/*
 * Loads the topup requests page by page and lets a row cancel its own. `cancel` travels through
 * `renderTopup` and the row to the button, sends the request and then loads the list again.
 * Failures go back up to the button, which words them, so this screen shows no message for a
 * cancellation itself.
 */
import { useCallback, useState } from 'react';
import type { ListRenderItem } from 'react-native';
import { PageContainer } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { isInDoubt } from '@/services/http';
import { cancelEmployeeTopup, type EmployeeTopup, getEmployeeTopups } from '@/services/wallet/wallet';
import { useWalletPages } from '../useWalletPages';
import { WalletList } from '../WalletList';
import { TopupRow } from './TopupRow';

/**
 * It stands outside the component so that the hook gets the same function on every render.
 */
const fetchTopups = (page: number) => getEmployeeTopups({ page, perPage: 15 });
const empty = { icon: 'cash-plus', text: 'Belum ada permintaan topup' } as const;

/** What the employee has asked for, with the way to take back what nobody has decided yet. */
export function PPOBTopupHistoryScreen() {
  const { goBack } = useStack();
  const topups = useWalletPages(fetchTopups, 'Gagal memuat riwayat topup', { reloadsWhenLate: true });
  const { load } = topups;
  const [reloads, setReloads] = useState(0);

  const cancel = useCallback(
    async (id: EmployeeTopup['id']) => {
      const reload = () => {
        // A new count changes the key of the list, which mounts it afresh.
        setReloads((count) => count + 1);
        return load();
      };
      try {
        await cancelEmployeeTopup(id);
        await reload();
      } catch (failure) {
        // The cancellation may have gone through, so the list is fetched again, without holding
        // back the error.
        if (isInDoubt(failure)) void reload();
        throw failure;
      }
    },
    [load],
  );
  const renderTopup: ListRenderItem<EmployeeTopup> = useCallback(
    ({ item }) => <TopupRow topup={item} onCancel={cancel} />,
    [cancel],
  );
  return (
    <PageContainer title="Riwayat Topup" subtitle="Permintaan topup saldo" onBack={goBack}>
      {/* With its first page, the list begins at its top again. */}
      <WalletList key={reloads} list={topups} renderItem={renderTopup} empty={empty} />
    </PageContainer>
  );
}

import { useCallback, useState } from 'react';
import type { ListRenderItem } from 'react-native';
import { PageContainer } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { cancelEmployeeTopup, type EmployeeTopup, getEmployeeTopups } from '@/services/wallet/wallet';
import { useWalletPages } from '../useWalletPages';
import { WalletList } from '../WalletList';
import { TopupRow } from './TopupRow';

const fetchTopups = (page: number) => getEmployeeTopups({ page, perPage: 15 });
const empty = { icon: 'cash-plus', text: 'Belum ada permintaan topup' } as const;

/** What the employee has asked for, with the way to take back what nobody has decided yet. */
export function PPOBTopupHistoryScreen() {
  const { goBack } = useStack();
  const topups = useWalletPages(fetchTopups, 'Gagal memuat riwayat topup');
  const { load } = topups;
  const [cancellingId, setCancellingId] = useState<EmployeeTopup['id']>();
  const [cancelled, setCancelled] = useState(0);

  const cancel = useCallback(
    async (id: EmployeeTopup['id']) => {
      setCancellingId(id);
      try {
        await cancelEmployeeTopup(id);
        setCancelled((count) => count + 1);
        await load();
      } finally {
        setCancellingId(undefined);
      }
    },
    [load],
  );
  const renderTopup: ListRenderItem<EmployeeTopup> = useCallback(
    ({ item }) => <TopupRow topup={item} isCancelling={item.id === cancellingId} onCancel={cancel} />,
    [cancellingId, cancel],
  );
  return (
    <PageContainer title="Riwayat Topup" subtitle="Permintaan topup saldo" onBack={goBack}>
      {/* With its first page, the list begins at its top again. */}
      <WalletList key={cancelled} list={topups} renderItem={renderTopup} empty={empty} />
    </PageContainer>
  );
}

/*
 * Offers three histories in a sheet and opens the chosen one once the sheet is gone. A tap notes
 * the choice and asks for closing; the navigation happens when the content is unmounted, so a ref
 * carries the choice from one moment to the other.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { type MenuItem, MenuRow, ScrollView, Sheet, Text } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { greys } from '@/theme/greys';
import { look } from '../look';

type History = 'PPOBWallet' | 'PPOBTopupHistory' | 'PPOBTransactionHistory';

/**
 * Each id doubles as the name of the page to open, which the History type checks.
 */
const histories: (MenuItem & { id: History })[] = [
  {
    id: 'PPOBWallet',
    icon: 'swap-vertical',
    label: 'Mutasi Saldo',
    description: 'Riwayat masuk & keluar saldo',
  },
  { id: 'PPOBTopupHistory', icon: 'cash-plus', label: 'Riwayat Topup', description: 'Pengajuan topup saldo' },
  {
    id: 'PPOBTransactionHistory',
    icon: 'receipt-text-outline',
    label: 'Riwayat Transaksi',
    description: 'Riwayat pembelian PPOB',
  },
];

type Props = { visible: boolean; onClose: () => void };

/** Leads to everything that has happened to the employee's money. */
export const HistorySheet = ({ visible, onClose }: Props) => (
  <Sheet visible={visible} onClose={onClose} closesByDrag label="Riwayat" style={styles.sheet}>
    <Histories onClose={onClose} />
  </Sheet>
);

function Histories({ onClose }: Pick<Props, 'onClose'>) {
  const { navigate } = useStack();
  // Stays undefined when the sheet is closed without a choice, and then no page opens. Changing a
  // ref draws nothing anew, and the cleanup reads the value of that moment.
  const chosen = useRef<History>(undefined);

  // The sheet drops its content when it has slid out: the page opens in full view.
  useEffect(
    () => () => {
      if (chosen.current) navigate(chosen.current);
    },
    [navigate],
  );

  return (
    <>
      <Text role="heading" style={styles.title}>
        Riwayat
      </Text>
      <ScrollView>
        {histories.map((history, place) => (
          <MenuRow
            key={history.id}
            item={history}
            isLast={place === histories.length - 1}
            iconColor={look.accent}
            iconBackgroundColor={look.tint}
            onItemPress={({ id }) => {
              // Noted before closing, so that the choice is in place whenever the content goes.
              chosen.current = id;
              onClose();
            }}
          />
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 24 },
  title: { paddingHorizontal: 16, fontSize: 18, fontWeight: '700', color: greys.title },
});

import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Icon, StyledButton, Text, useSending } from '@/components/kit';
import { alert } from '@/platform/alerts';
import type { EmployeeTopup } from '@/services/wallet/wallet';
import { refusalOf } from '@/utils/failure';

export type Cancelling = {
  isCancelling: boolean;
  onCancel: (id: EmployeeTopup['id']) => Promise<unknown>;
};

/** Takes a request for money back, once that is confirmed. */
export function CancelButton({ id, isCancelling, onCancel }: Cancelling & Pick<EmployeeTopup, 'id'>) {
  const { send } = useSending({ servesAgain: true, subject: `topup ${id}` });
  const isAsking = useRef(false); // the second of two taps comes before the question covers the button

  const answer = (isYes: boolean) => () => {
    isAsking.current = false;
    if (!isYes) return;
    void send(() => onCancel(id), {
      success: () => undefined, // the list shows it
      failure: (cause) => ['Gagal', refusalOf(cause) || 'Gagal membatalkan topup'],
    });
  };

  function ask() {
    if (isAsking.current) return;
    isAsking.current = true;
    alert('Batalkan Topup', 'Yakin ingin membatalkan permintaan topup ini?', [
      { text: 'Tidak', style: 'cancel', onPress: answer(false) },
      { text: 'Batalkan', style: 'destructive', onPress: answer(true) },
    ]);
  }

  return (
    <StyledButton
      loading={isCancelling}
      disabled={isCancelling}
      rippleColor="#C6282833"
      onPress={ask}
      style={styles.button}
    >
      <Icon name="close" size={16} color="#C62828" />
      <Text style={styles.label}>Batalkan</Text>
    </StyledButton>
  );
}

const styles = StyleSheet.create({
  button: {
    gap: 4,
    minWidth: 112,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: '#FFEBEE',
  },
  label: { fontSize: 13, fontWeight: '600', color: '#C62828' },
});

/*
 * Puts a confirmation between the press and the request. The button opens the question, only its
 * destructive answer runs `cancel`, and `send` takes the promise from `onCancel`, drives the
 * loading state and words a failure. The parent owns the request and the list, so nothing here
 * changes the topup that is shown.
 */
import { StyleSheet } from 'react-native';
import { Icon, StyledButton, Text, useQuestion, useSending } from '@/components/kit';
import { IN_DOUBT, isInDoubt } from '@/services/http';
import type { EmployeeTopup } from '@/services/wallet/wallet';
import { refusalOf } from '@/utils/failure';

type Props = Pick<EmployeeTopup, 'id'> & { onCancel: (id: EmployeeTopup['id']) => Promise<unknown> };

/** Takes a request for money back, once that is confirmed. */
export function CancelButton({ id, onCancel }: Props) {
  // The id in the subject tells one row's request from another's.
  const { isUnderway, send } = useSending({ servesAgain: true, subject: `topup ${id}` });
  const ask = useQuestion();

  const cancel = () =>
    void send(() => onCancel(id), {
      success: () => undefined, // the list shows it
      failure: (cause) => {
        const text = refusalOf(cause) || 'Gagal membatalkan topup';
        // While the outcome is unknown, the doubt text follows the reason after a blank line, so
        // that the employee doesn't take the cancellation for refused.
        return ['Gagal', isInDoubt(cause) ? `${text}\n\n${IN_DOUBT}` : text];
      },
    });
  const askToCancel = () =>
    ask({
      title: 'Batalkan Topup',
      text: 'Yakin ingin membatalkan permintaan topup ini?',
      no: 'Tidak',
      yes: { text: 'Batalkan', style: 'destructive', onPress: cancel },
    });

  return (
    <StyledButton
      loading={isUnderway}
      disabled={isUnderway}
      rippleColor="#C6282833"
      onPress={askToCancel}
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

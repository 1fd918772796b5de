import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/Overlay';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';

type Props = {
  visible: boolean;
  question: string;
  okLabel?: string;
  /** What "Ok" has begun is on its way. */
  isBusy?: boolean;
  onOk: () => void;
  /** "Cancel", a tap beside the question, and the system's back button. */
  onClose: () => void;
} & Pick<ComponentProps<typeof Overlay>, 'notice'>;

/** Asks once more before something is saved. */
export const ConfirmDialog = ({ visible, question, okLabel = 'Ok', isBusy = false, onOk, onClose, notice }: Props) => (
  <Overlay
    visible={visible}
    label={question}
    onClose={onClose}
    onBackdropPress={onClose}
    notice={notice}
    style={styles.card}
  >
    <Text style={styles.question}>{question}</Text>
    <View style={styles.answers}>
      <StyledButton onPress={onOk} loading={isBusy} style={[styles.answer, styles.ok]}>
        <Text style={styles.label}>{okLabel}</Text>
      </StyledButton>
      <StyledButton onPress={onClose} style={[styles.answer, styles.cancel]}>
        <Text style={styles.label}>Cancel</Text>
      </StyledButton>
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  card: { width: '86%', maxWidth: 400, gap: 20, padding: 20, borderRadius: 16, backgroundColor: '#fff' },
  question: { fontSize: 16, textAlign: 'center', color: greys.title },
  answers: { flexDirection: 'row', gap: 12 },
  answer: { flex: 1, minHeight: 48, borderRadius: 12 },
  ok: { backgroundColor: tailwindColors.green700 },
  cancel: { backgroundColor: greys.muted },
  label: { fontSize: 16, fontWeight: '600', color: '#fff' },
});

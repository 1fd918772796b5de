import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/Overlay';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';

type Props = { ref?: Ref<{ showConfirmation: (isMessageVisible: boolean) => void }> };

const question = 'Anda akan menyimpan persetujuan ini ?';

/** Asks whether an approval shall be saved. Nothing is behind it yet: every answer only closes it. */
export function SendDataDialog({ ref }: Props) {
  const [isMessageVisible, showConfirmation] = useState(false);
  useImperativeHandle(ref, () => ({ showConfirmation }), []);
  const hide = () => showConfirmation(false);
  return (
    <View>
      <Text>DIALOG !!</Text>
      <Overlay visible={isMessageVisible} label={question} onClose={hide} onBackdropPress={hide} style={styles.card}>
        <Text style={styles.question}>{question}</Text>
        <View style={styles.answers}>
          <StyledButton onPress={hide} style={[styles.answer, styles.ok]}>
            <Text style={styles.label}>Ok</Text>
          </StyledButton>
          <StyledButton onPress={hide} style={[styles.answer, styles.cancel]}>
            <Text style={styles.label}>Cancel</Text>
          </StyledButton>
        </View>
      </Overlay>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '86%', maxWidth: 400, gap: 20, padding: 20, borderRadius: 16, backgroundColor: '#fff' },
  question: { fontSize: 16, textAlign: 'center', color: greys.title },
  answers: { flexDirection: 'row', gap: 12 },
  answer: { flex: 1, minHeight: 48, borderRadius: 12 },
  ok: { backgroundColor: tailwindColors.green700 },
  cancel: { backgroundColor: greys.muted },
  label: { fontSize: 16, fontWeight: '600', color: '#fff' },
});

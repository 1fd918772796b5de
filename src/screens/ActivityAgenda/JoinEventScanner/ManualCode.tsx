/*
 * Asks for an event code in an overlay, with a field and two buttons. It holds nothing itself: the
 * code, the open state and the busy flag come from the caller, and typing, sending and closing go
 * back as callbacks. The code is passed on exactly as typed, without a check of its format here.
 */
import { StyleSheet, View } from 'react-native';
import { Overlay, StyledButton, Text, TextInput } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';

/**
 * While isProcessing is true, the field and both buttons are disabled and the submit button says
 * so, which keeps the code from changing or being sent twice during a check-in.
 */
type Props = {
  visible: boolean;
  /**
   * At most 14 characters can be typed: 'EVT-' takes 4 and the code after it 10. Capitals are just
   * asked of the keyboard, so lower case can still arrive here.
   */
  code: string;
  onChangeCode: (code: string) => void;
  isProcessing: boolean;
  onSubmit: () => void;
  onClose: () => void;
};

/** For whom the camera can't read the code. */
export const ManualCode = ({ visible, code, onChangeCode, isProcessing, onSubmit, onClose }: Props) => (
  <Overlay
    visible={visible}
    label="Input Kode Event"
    onClose={onClose}
    onBackdropPress={onClose}
    dim="rgba(0, 0, 0, 0.6)"
    style={styles.card}
  >
    <Text role="heading" style={styles.title}>
      Input Kode Event
    </Text>
    <Text style={styles.hint}>Masukkan kode dengan format EVT-XXXXXXXXXX</Text>
    <TextInput
      aria-label="Kode event"
      placeholder="EVT-A1B2C3D4E5"
      value={code}
      onChangeText={onChangeCode}
      autoCapitalize="characters"
      autoCorrect={false}
      maxLength={14}
      disabled={isProcessing}
      inputStyle={styles.code}
    />
    <View style={styles.buttons}>
      <StyledButton disabled={isProcessing} onPress={onClose} style={[styles.button, styles.cancel]}>
        <Text style={styles.cancelText}>Batal</Text>
      </StyledButton>
      <StyledButton
        disabled={isProcessing}
        onPress={onSubmit}
        style={[styles.button, styles.submit, isProcessing && styles.dimmed]}
      >
        <Text style={styles.submitText}>{isProcessing ? 'Memproses...' : 'Check-in'}</Text>
      </StyledButton>
    </View>
  </Overlay>
);

/**
 * Both buttons have flex 1 and so share the row equally, whatever their labels; the submit label
 * can change to 'Memproses...' without moving them. The card takes 88% of the width up to 420.
 */
const styles = StyleSheet.create({
  card: { width: '88%', maxWidth: 420, gap: 12, padding: 20, borderRadius: 18, backgroundColor: colors.white },
  title: { fontSize: 18, fontWeight: '700', color: greys.title },
  hint: { marginTop: -6, fontSize: 13, lineHeight: 19, color: greys.muted },
  code: { letterSpacing: 1, fontWeight: '600' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 4 },
  button: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  cancel: { backgroundColor: greys.fill },
  cancelText: { fontSize: 15, fontWeight: '600', color: greys.text },
  submit: { backgroundColor: tailwindColors.blue600 },
  dimmed: { opacity: 0.6 },
  submitText: { fontSize: 15, fontWeight: '700', color: colors.white },
});

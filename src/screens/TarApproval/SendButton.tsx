/*
 * Draws the button that sends the batch of decisions. While isSending is set it is disabled, turns
 * grey and changes its caption, and its presses pass through useSinglePress.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Text, useSinglePress } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { SvgTablerSend } from './SvgTablerSend';

type Props = { isSending: boolean; onPress: () => void };

/** Floats over the end of the list. */
export const SendButton = ({ isSending, onPress }: Props) => (
  <Pressable
    role="button"
    disabled={isSending}
    onPress={useSinglePress(onPress)}
    style={({ pressed }) => [styles.button, isSending && styles.busy, pressed && styles.pressed]}
  >
    <SvgTablerSend />
    <Text style={styles.caption}>{isSending ? 'Mengirim...' : 'Kirim Approval'}</Text>
  </Pressable>
);

/**
 * The absolute position takes the button out of the layout, so the list runs on beneath it. At its
 * least height it covers 16 + 56 = 72 from the bottom, within the 96 that the list leaves free
 * there.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: 16,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 56,
    paddingHorizontal: 28,
    borderRadius: 28,
    backgroundColor: tailwindColors.red600,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.25)',
  },
  busy: { backgroundColor: greys.label },
  pressed: { opacity: 0.8 },
  caption: { fontSize: 16, fontWeight: '700', color: colors.white },
});

/*
 * Draws the header button that sends a claim. While `isSending` holds, a spinner joins the label
 * and the button keeps its full opacity even if it is disabled; one that is disabled for another
 * reason fades to 0.4.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { StyledButton, Text } from '@/components/kit';
import { colors } from '@/theme/colors';

type Props = { isSending: boolean; disabled: boolean; onPress: () => void };

/** Sends the whole claim from the header. */
export const SendAction = ({ isSending, disabled, onPress }: Props) => (
  <StyledButton
    aria-busy={isSending}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, disabled && !isSending && styles.disabled]}
  >
    {isSending && <ActivityIndicator aria-hidden size="small" color={colors.white} />}
    <Text style={styles.label}>SEND</Text>
  </StyledButton>
);

const styles = StyleSheet.create({
  button: { gap: 8, minHeight: 48, paddingHorizontal: 12, borderRadius: 24 },
  disabled: { opacity: 0.4 },
  label: { fontSize: 15, fontWeight: '700', letterSpacing: 0.5, color: colors.white },
});

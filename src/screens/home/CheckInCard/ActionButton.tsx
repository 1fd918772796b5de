/*
 * Draws the one button of the attendance card. Label and state come from outside, and only the
 * looks are decided here: one colour for checking in, red for checking out, grey when it cannot be
 * pressed.
 */
import { StyleSheet } from 'react-native';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { tailwindColors } from '@/theme/tailwindColors';

type Props = { disabled: boolean; loading: boolean; onPress: () => void; label: string; isCheckedIn: boolean };

export function ActionButton({ disabled, loading, onPress, label, isCheckedIn }: Props) {
  // Used only while the button can be pressed. Loading disables it just as disabled does, so a
  // second press cannot start the action again while it runs.
  const color = isCheckedIn ? '#dc2626' : tailwindColors.goldenTangerine;
  return (
    <StyledButton
      disabled={disabled || loading}
      loading={loading}
      onPress={onPress}
      hitSlop={16}
      style={[styles.button, { backgroundColor: disabled || loading ? tailwindColors.grey300 : color }]}
    >
      <Text style={styles.label}>{label}</Text>
    </StyledButton>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 46, borderRadius: 12 },
  label: { fontSize: 16, fontWeight: 'bold', letterSpacing: 0.5, color: '#FFFFFF' },
});

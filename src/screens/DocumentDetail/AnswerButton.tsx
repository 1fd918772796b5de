/*
 * Draws one coloured button with an icon and a label, or with a spinner while busy. It keeps no
 * state, so the caller decides both conditions.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { type GlyphName, Icon, StyledButton, Text } from '@/components/kit';

type Props = {
  label: string;
  icon: GlyphName;
  color: string;
  onPress: () => void;
  disabled: boolean;
  /** A spinner takes the place of icon and label. */
  isBusy?: boolean;
};

/**
 * Being busy does not disable the button; the caller must pass that too. The aria-label keeps its
 * name for screen readers while the spinner replaces the visible text.
 */
export const AnswerButton = ({ label, icon, color, onPress, disabled, isBusy = false }: Props) => (
  <StyledButton
    aria-label={label}
    aria-busy={isBusy}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, { backgroundColor: color }, disabled && styles.disabled]}
  >
    {isBusy ? (
      <ActivityIndicator size="small" color="#FFFFFF" />
    ) : (
      <>
        <Icon name={icon} color="#FFFFFF" />
        <Text style={styles.label}>{label}</Text>
      </>
    )}
  </StyledButton>
);

const styles = StyleSheet.create({
  button: { flex: 1, gap: 8, minHeight: 50, borderRadius: 12 },
  disabled: { opacity: 0.6 },
  label: { fontSize: 15, fontWeight: '600', color: '#FFFFFF' },
});

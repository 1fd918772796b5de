/*
 * Draws a pale blue button with one label, for lesser actions such as adding an item or loading
 * again. The handler passes through useSinglePress before Pressable gets it, and disabled both
 * stops presses and halves the opacity.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Text, useSinglePress } from '@/components/kit';
import { tailwindColors } from '@/theme/tailwindColors';

type Props = { label: string; disabled?: boolean; onPress: () => void };

/** A quiet button among the fields. */
export const QuietButton = ({ label, disabled, onPress }: Props) => (
  <Pressable
    role="button"
    disabled={disabled}
    onPress={useSinglePress(onPress)}
    style={({ pressed }) => [styles.button, disabled && styles.disabled, pressed && styles.pressed]}
  >
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

/**
 * minHeight keeps a short label at 44, while a label in larger type can still make the button
 * grow.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: tailwindColors.blue50,
  },
  disabled: { opacity: 0.5 },
  pressed: { opacity: 0.7 },
  label: { fontSize: 14, fontWeight: '600', textAlign: 'center', color: tailwindColors.blue600 },
});

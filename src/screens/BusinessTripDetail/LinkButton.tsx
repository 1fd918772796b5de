/*
 * A small outlined button with a text label, whose presses go through `useSinglePress`.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Text, useSinglePress } from '@/components/kit';
import { greys } from '@/theme/greys';
import { tones } from './tripDetail';

type Props = { label: string; onPress: () => void };

/**
 * The hook is called within the JSX, which is allowed because it runs on every drawing. The hit
 * slop of 6 on each side makes the 36 high button 48 high to the finger.
 */
export const LinkButton = ({ label, onPress }: Props) => (
  <Pressable
    role="button"
    hitSlop={6}
    onPress={useSinglePress(onPress)}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 18,
  },
  pressed: { opacity: 0.7 },
  label: { fontSize: 13, fontWeight: '600', color: tones.blue },
});

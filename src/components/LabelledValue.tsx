/*
 * Puts a label beside its value, or above it when the text is large, after `textOf` has turned the
 * value into text.
 */
import { StyleSheet, View } from 'react-native';
import { greys } from '@/theme/greys';
import { textOf } from '@/utils/reply';
import { Text } from './Text';
import { useIsTextLarge } from './useIsTextLarge';

/** One line of a card: what it is, and what the server says of it. */
export function LabelledValue({ label, value }: { label: string; value: unknown }) {
  const isTextLarge = useIsTextLarge();
  return (
    <View style={isTextLarge ? null : styles.line}>
      <Text style={[styles.label, isTextLarge && styles.alone]}>{label}</Text>
      <Text style={[styles.value, isTextLarge && styles.alone]}>{textOf(value)}</Text>
    </View>
  );
}

/**
 * `alone` comes last in the lists and undoes the fixed width of 140 and the flex, which are meant
 * for a row only.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 4 },
  label: { width: 140, fontSize: 13, color: greys.label },
  value: { flex: 1, minWidth: 0, fontSize: 13, fontWeight: '500', color: greys.title },
  alone: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', width: 'auto' },
});

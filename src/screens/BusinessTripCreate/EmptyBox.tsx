import { Pressable, StyleSheet } from 'react-native';
import { Text } from '@/components/kit';
import { emptyPlace } from '@/theme/emptyPlace';
import { greys } from '@/theme/greys';

type Props = { text: string; onPress: () => void };

/** Stands where a choice will be. For the eye and the finger alone: the button above it does the same. */
export const EmptyBox = ({ text, onPress }: Props) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.box}>
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  box: {
    minHeight: 100,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    ...emptyPlace,
  },
  text: { fontSize: 14, textAlign: 'center', color: greys.muted },
});

import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../Text';

type Props = { onRetry: () => void; message?: string };

/** Stands in the place of what could not be loaded. */
export const ErrorData = ({ onRetry, message = 'Something went wrong!' }: Props) => (
  <View style={styles.fill}>
    <MaterialIcons aria-hidden name="sentiment-dissatisfied" size={60} />
    <Text style={styles.message}>{message}</Text>
    <Pressable
      accessibilityRole="button"
      onPress={onRetry}
      style={({ pressed }) => [styles.retry, pressed && styles.pressed]}
    >
      <Text style={styles.label}>Retry</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  message: { fontSize: 12, letterSpacing: 0.4, color: '#0000008a', textAlign: 'center' },
  retry: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 4 },
  pressed: { backgroundColor: '#00000014' },
  label: { fontSize: 14, fontWeight: '500', color: '#000' },
});

import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useShield } from '../Shield';
import { Text } from '../Text';

type Props = {
  /** As long as what it gives is not settled, the button shows that it works. */
  onRetry: () => unknown;
  message?: string;
};

/** Stands in the place of what could not be loaded. */
export function ErrorData({ onRetry, message = 'Something went wrong!' }: Props) {
  const [isRetrying, setIsRetrying] = useState(false);
  useShield(true); // what arrives lies under the finger that has asked for it
  async function retry() {
    setIsRetrying(true);
    try {
      await onRetry();
    } finally {
      setIsRetrying(false);
    }
  }
  return (
    <View style={styles.fill}>
      <MaterialIcons aria-hidden name="sentiment-dissatisfied" size={60} />
      <Text style={styles.message}>{message}</Text>
      <Pressable
        role="button"
        aria-label="Retry"
        aria-busy={isRetrying}
        disabled={isRetrying}
        onPress={retry}
        style={({ pressed }) => [styles.retry, pressed && styles.pressed]}
      >
        {isRetrying ? <ActivityIndicator aria-hidden color="#000" /> : <Text style={styles.label}>Retry</Text>}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  message: { fontSize: 12, letterSpacing: 0.4, color: '#0000008a', textAlign: 'center' },
  retry: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 4 },
  pressed: { backgroundColor: '#00000014' },
  label: { fontSize: 14, fontWeight: '500', color: '#000' },
});

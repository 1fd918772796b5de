import { Pressable, StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { Text } from './Text';

/** The way out of a page that has nothing else to offer. */
export const BackButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
    <Text style={styles.label}>Kembali</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: 48,
    marginBottom: 32,
    paddingHorizontal: 32,
    borderRadius: 24,
    backgroundColor: colors.primary,
  },
  pressed: { opacity: 0.85 },
  label: { fontSize: 15, fontWeight: '600', color: '#fff' },
});

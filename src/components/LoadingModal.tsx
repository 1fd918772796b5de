import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { Overlay } from './Overlay';
import { Text } from './Text';

/** Covers the page while nothing there may be pressed. It closes with `isVisible` alone. */
export const LoadingModal = ({ isVisible }: { isVisible: boolean }) => (
  <Overlay visible={isVisible} label="Loading..." style={styles.card}>
    <ActivityIndicator aria-hidden size="large" color={colors.primary} />
    <Text style={styles.text}>Loading...</Text>
  </Overlay>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 12,
    minWidth: 140,
    paddingVertical: 24,
    paddingHorizontal: 28,
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: '0 12px 32px #00000040',
  },
  text: { fontSize: 15, color: '#4b5563' },
});

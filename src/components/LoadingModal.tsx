import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { Overlay } from './Overlay';
import { Text } from './Text';

type Props = {
  isVisible: boolean;
  text?: string;
  /** The system's back button. Without it nobody leaves before the server has answered. */
  onClose?: () => void;
};

/** Covers the page while nothing there may be pressed. */
export const LoadingModal = ({ isVisible, text = 'Loading...', onClose }: Props) => (
  <Overlay visible={isVisible} label={text} onClose={onClose}>
    <LoadingCard text={text} />
  </Overlay>
);

/** The same card alone, for where the rest of the page stays open. */
export const LoadingCard = ({ text }: { text: string }) => (
  <View style={styles.card}>
    <ActivityIndicator aria-hidden size="large" color={colors.primary} />
    <Text style={styles.text}>{text}</Text>
  </View>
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
  text: { fontSize: 15, color: greys.text },
});

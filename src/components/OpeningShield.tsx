import { StyleSheet, View } from 'react-native';
import { useHasLasted } from './useHasLasted';

/**
 * Lies over a modal while it opens and closes: the second tap of a double tap is not meant for what has just appeared
 * under the finger.
 */
export const OpeningShield = ({ isOpen }: { isOpen: boolean }) =>
  useHasLasted(isOpen, 300) ? null : <View style={styles.shield} />;

const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 2 } });

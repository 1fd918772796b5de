/*
 * Centres a spinner above a line of text in the room its parent leaves.
 */
import { ActivityIndicator, type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { greys } from '@/theme/greys';
import { Text } from '../Text';

/**
 * `style` follows the filling layout, so a caller can undo `flex: 1` where the notice should be
 * only as tall as its content.
 */
type Props = { text: string; color?: ColorValue; style?: StyleProp<ViewStyle> };

/** Stands in the place of what is on its way, and says so. */
export const Waiting = ({ text, color = '#2196F3', style }: Props) => (
  <View style={[styles.fill, style]}>
    <ActivityIndicator size="large" color={color} accessibilityLabel="Memuat" />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  text: { fontSize: 14, color: greys.label },
});

import { type ColorValue, StyleSheet } from 'react-native';
import { Text } from '../Text';

type Props = { label: string; color?: ColorValue; backgroundColor?: ColorValue };

/** How far a request is, in one or two words. */
export const StatusBadge = ({ label, color, backgroundColor }: Props) => (
  <Text style={[styles.badge, { color, backgroundColor }]}>{label}</Text>
);

const styles = StyleSheet.create({
  badge: {
    flexShrink: 0,
    maxWidth: '60%',
    overflow: 'hidden',
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 12,
    fontSize: 12,
    fontWeight: '600',
  },
});

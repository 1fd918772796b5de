import { StyleSheet, View, type ViewProps } from 'react-native';
import { cardShadow } from '@/theme/cardShadow';

/** A white card: for fields that belong together, or for one entry of a list. */
export const Card = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.card, style]} />;

const styles = StyleSheet.create({
  card: {
    gap: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
    boxShadow: cardShadow,
  },
});

import { StyleSheet, View, type ViewProps } from 'react-native';
import { cardShadow } from '@/theme/cardShadow';

/** Holds the fields of a form that belong together. */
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

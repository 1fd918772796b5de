/*
 * Shows a card with a spinner and the name of the region being waited for. The spinner is hidden
 * from screen readers, since the text beside it already says that something is loading.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

/** Stands in for a region that has not answered yet. */
export const FleetLoadingPlaceholder = ({ region }: { region: string }) => (
  <View style={styles.card}>
    <ActivityIndicator aria-hidden size="small" color={colors.primary} />
    <Text style={styles.text}>{`Loading ${region}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: greys.fill,
  },
  text: { fontSize: 13, color: greys.text },
});

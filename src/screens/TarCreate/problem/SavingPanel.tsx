/*
 * Shows a spinner with a request to wait, announced politely to screen readers. The caller's style
 * comes last and can place the panel, as MainPartProblem does to float it above the buttons.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

/** A report is on its way. */
export const SavingPanel = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-live="polite" style={[styles.panel, style]}>
    <ActivityIndicator aria-hidden size="large" color={colors.primary} />
    <Text style={styles.text}>Mohon Tunggu...</Text>
  </View>
);

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 16,
    backgroundColor: 'rgba(209, 213, 219, 0.85)',
  },
  text: { fontSize: 15, fontWeight: '600', color: greys.title },
});

import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';

/** Stands in the place of documents that are on their way, and says so. */
export const Waiting = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.fill, style]}>
    <ActivityIndicator size="large" color="#2196F3" accessibilityLabel="Memuat" />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  text: { fontSize: 14, color: greys.label },
});

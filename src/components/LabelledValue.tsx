import { StyleSheet, View } from 'react-native';
import { greys } from '@/theme/greys';
import { textOf } from '@/utils/reply';
import { Text } from './Text';

/** One line of a card: what it is, and what the server says of it. */
export const LabelledValue = ({ label, value }: { label: string; value: unknown }) => (
  <View style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{textOf(value)}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 4 },
  label: { width: 140, fontSize: 13, color: greys.label },
  value: { flex: 1, minWidth: 0, fontSize: 13, fontWeight: '500', color: greys.title },
});

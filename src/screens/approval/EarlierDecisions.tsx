import { StyleSheet } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';

/** Says why nothing can be sent on a page that was left while it sent, and opened again. */
export const EarlierDecisions = () => (
  <Text role="status" style={styles.text}>
    Keputusan sebelumnya sedang dikirim...
  </Text>
);

const styles = StyleSheet.create({
  text: { marginBottom: 8, fontSize: 13, textAlign: 'center', color: greys.text },
});

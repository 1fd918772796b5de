/*
 * Shows a fixed notice in Indonesian that the figures above it are provisional and that further
 * parameters count in SF. It takes no props, so the list can use it directly as its footer.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';

export const TemporaryNote = () => (
  <View style={styles.note}>
    <Text style={styles.title}>NOTE</Text>
    <Text style={styles.text}>
      Data diatas masih bersifat sementara , untuk penilaian di SF masih ada parameter lain yang diperhitungkan .
    </Text>
  </View>
);

const styles = StyleSheet.create({
  note: { gap: 2 },
  title: { fontSize: 13, fontWeight: '700', color: greys.title },
  text: { fontSize: 13, color: 'red' },
});

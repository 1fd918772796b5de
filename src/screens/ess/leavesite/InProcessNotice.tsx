import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';

/** Stands in the place of the form while an earlier request waits for its decision. */
export const InProcessNotice = () => (
  <View style={styles.notice}>
    <Text style={styles.heading}>INFORMASI :</Text>
    <Text style={styles.text}>PENGAJUAN IJIN SEBELUMNYA MASIH DALAM PROSES</Text>
  </View>
);

const styles = StyleSheet.create({
  notice: {
    gap: 4,
    padding: 16,
    borderWidth: 1,
    borderColor: '#FDE047',
    borderRadius: 12,
    backgroundColor: '#FEF9C3',
  },
  heading: { fontSize: 14, fontWeight: '700', color: greys.title },
  text: { fontSize: 14, lineHeight: 21, color: greys.text },
});

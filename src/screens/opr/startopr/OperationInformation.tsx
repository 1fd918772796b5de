import { StyleSheet, View } from 'react-native';
import { Card, Text } from '@/components/kit';
import { greys } from '@/theme/greys';

type Props = { nama?: string; exp_simper?: string | null; exp_mcu?: string | null };

/** Who operates, and until when that is allowed. */
export const OperationInformation = ({ nama, exp_simper, exp_mcu }: Props) => (
  <Card style={styles.card}>
    <Text role="heading" aria-level={2} style={styles.title}>
      Informasi Operator
    </Text>
    <Row label="Operator" value={nama} />
    <Row label="Masa Berlaku Simper" value={exp_simper} />
    <Row label="Masa Berlaku MCU" value={exp_mcu} />
  </Card>
);

const Row = ({ label, value }: { label: string; value?: string | null }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value || '-'}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 8 },
  title: { fontSize: 16, fontWeight: '700', color: greys.title },
  row: { flexDirection: 'row', gap: 12 },
  label: { flex: 1, fontSize: 14, color: greys.muted },
  value: { flex: 1, fontSize: 14, fontWeight: '600', textAlign: 'right', color: greys.title },
});

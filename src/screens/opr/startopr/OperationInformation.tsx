/*
 * Shows the operator's name and two expiry dates as rows of label and value, passed on just as
 * they come.
 */
import { StyleSheet } from 'react-native';
import { Card, FigureRow, Text } from '@/components/kit';
import { greys } from '@/theme/greys';

/**
 * Each may be absent, since the start page spreads userInfo here, or an empty object when there is
 * none.
 */
type Props = { nama?: string; exp_simper?: string | null; exp_mcu?: string | null };

/** Who operates, and until when that is allowed. */
export const OperationInformation = ({ nama, exp_simper, exp_mcu }: Props) => (
  <Card style={styles.card}>
    <Text role="heading" aria-level={2} style={styles.title}>
      Informasi Operator
    </Text>
    <FigureRow label="Operator" value={nama} />
    <FigureRow label="Masa Berlaku Simper" value={exp_simper} />
    <FigureRow label="Masa Berlaku MCU" value={exp_mcu} />
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: 8 },
  title: { fontSize: 16, fontWeight: '700', color: greys.title },
});

/*
 * Shows the operator's name and, side by side, the validity of the two documents. Each document
 * comes in two forms: a text that is printed as it is, and the server's raw date, from which
 * countdownTo makes the badge. The badge is worked out during render, with no timer here, so it
 * changes only when the card is drawn again.
 */
import { StyleSheet, View } from 'react-native';
import { Card, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { countdownTo } from './stopRules';

/** The two expiry dates are the server's; the others are written for people. */
export type Operator = { nama?: string; simper?: string | null; simperExpiry: unknown; mcuExpiry: unknown };

/**
 * Kept apart from Operator because the page reads this text from the store itself, while the
 * variant's operatorOf supplies the rest.
 */
type Props = Operator & { mcu: string | null };

/** Who stops the unit, and how long the licence and the medical check-up are valid. */
export const OperatorCard = ({ nama, simper, simperExpiry, mcu, mcuExpiry }: Props) => (
  <Card style={styles.card}>
    <View style={styles.row}>
      <Text style={styles.label}>OPERATOR</Text>
      <Text style={styles.label}>:</Text>
      <Text style={styles.name}>{nama || '-'}</Text>
    </View>
    <Text role="heading" aria-level={2} style={styles.heading}>
      Masa Berlaku
    </Text>
    <View style={styles.documents}>
      <Validity label="SIMPER " date={simper} countdown={countdownTo(simperExpiry)} />
      <Validity label="MCU" date={mcu} countdown={countdownTo(mcuExpiry)} />
    </View>
  </Card>
);

type ValidityProps = { label: string; date?: string | null; countdown: string };

/**
 * The colour hangs on the first character of the countdown: a text such as "-3" or a bare "-"
 * turns red, while "12" stays green. A change to the format in countdownTo must keep that leading
 * minus. A date that is null, undefined or empty prints as "-".
 */
const Validity = ({ label, date, countdown }: ValidityProps) => (
  <View style={styles.document}>
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.label}>:</Text>
    </View>
    <Text style={styles.date}>{date || '-'}</Text>
    <View style={styles.row}>
      <Text style={styles.label}>Countdown</Text>
      <Text style={[styles.badge, countdown.startsWith('-') && styles.expired]}>{countdown}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 3, rowGap: 2 },
  label: { fontSize: 12, color: greys.label },
  name: { flexShrink: 1, fontSize: 16, fontWeight: '700', color: greys.title },
  heading: { fontSize: 13, fontWeight: '600', color: greys.text },
  documents: { flexDirection: 'row', gap: 8 },
  document: { flex: 1, gap: 2 },
  date: { fontSize: 15, fontWeight: '600', color: greys.title },
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 10,
    fontSize: 12,
    fontWeight: '600',
    color: '#166534',
    backgroundColor: '#DCFCE7',
  },
  /** Or nobody knows. */
  expired: { color: '#C81E1E', backgroundColor: '#FDE8E8' },
});

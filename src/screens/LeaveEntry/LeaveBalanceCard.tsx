/*
 * Shows the annual and the long leave balance side by side with a thin line between them, both
 * drawn by the same small component.
 */
import { StyleSheet, View } from 'react-native';
import { Card, Text } from '@/components/kit';
import type { LeaveBalance } from '@/services/ess/leave';
import { greys } from '@/theme/greys';

/** The days that are left to the employee. */
export const LeaveBalanceCard = ({ balance }: { balance: LeaveBalance }) => (
  <Card style={styles.card}>
    <Item label="Cuti Tahunan" value={balance.tahunan} />
    <View style={styles.separator} />
    <Item label="Cuti Besar" value={balance.besar} />
  </Card>
);

/**
 * ?? replaces only null and undefined, so a balance of 0 is shown as 0.
 */
const Item = ({ label, value }: { label: string; value: number | null | undefined }) => (
  <View style={styles.item}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value ?? ''}</Text>
  </View>
);

/**
 * minHeight equals lineHeight, so a missing value doesn't make its column lower.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row' },
  item: { flex: 1, alignItems: 'center' },
  separator: { width: 1, backgroundColor: greys.line },
  label: { fontSize: 13, color: greys.label },
  value: { minHeight: 36, fontSize: 26, lineHeight: 36, fontWeight: '700', color: greys.title },
});

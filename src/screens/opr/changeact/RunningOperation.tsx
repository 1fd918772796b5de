/*
 * Shows the unit, its last activity and two meter figures as labelled rows. It loads nothing
 * itself: the page spreads in what it has, which may still be nothing, so each row has to cope
 * with a missing value.
 */
import { StyleSheet, View } from 'react-native';
import { SectionHeader, Text } from '@/components/kit';
import type { MoveActivityForm } from '@/services/operation/run';
import { greys } from '@/theme/greys';
import { showMeter } from '@/utils/meterReading';

/** What the unit does now, as far as it has been loaded. */
export function RunningOperation(running: Partial<MoveActivityForm>) {
  const { unit, lastActivity, lastActivitySub, lastHm, hmRunningEstimate } = running;
  // Activity and sub activity are joined by a hyphen. filter(Boolean) drops a missing part first,
  // so that no stray hyphen remains.
  return (
    <View>
      <SectionHeader title="Operasi Saat Ini" />
      <View style={styles.rows}>
        <Row label="Code Number " value={unit} />
        <Row label="Activity " value={[lastActivity, lastActivitySub].filter(Boolean).join('-')} />
        <Row label="Last HM " value={showMeter(lastHm)} />
        <Row label="Estimated Hour Run" value={showMeter(hmRunningEstimate)} />
      </View>
    </View>
  );
}

/**
 * An empty string falls back to the dash as well, which ?? would not do.
 */
const Row = ({ label, value }: { label: string; value?: string }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.colon}>:</Text>
    <Text style={styles.value}>{value || '-'}</Text>
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: 8, padding: 16, borderRadius: 12, backgroundColor: greys.fill },
  row: { flexDirection: 'row', alignItems: 'baseline' },
  label: { width: 132, fontSize: 13, color: greys.text },
  colon: { width: 12, fontSize: 13, color: greys.text },
  value: { flex: 1, fontSize: 16, fontWeight: '600', color: greys.title },
});

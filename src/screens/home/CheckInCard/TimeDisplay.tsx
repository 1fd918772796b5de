/*
 * Draws the two times of today's attendance side by side with a thin line between them.
 * `TimeDisplay` picks a recorded time or its placeholder for both columns, and `Column` turns
 * `isRecorded` into the pale colour and the hiding from screen readers. A public network pales the
 * labels and the line, while a recorded time keeps its dark colour.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { getWaktu } from '@/utils/date';
import { useTimer } from '../useTimer';
import { getPulangTime, type TodayAttendance } from './todayAttendance';

type Props = { todayAttendance: TodayAttendance; isPublicNetwork: boolean };

export function TimeDisplay({ todayAttendance, isPublicNetwork }: Props) {
  const { masuk, keluar } = todayAttendance;
  // `read` runs at each render as well as each second, so a check-out that arrives replaces the
  // clock at once. The text holds no seconds: after 17:00 it changes once a minute, and the ticks
  // between draw nothing.
  const pulangTime = useTimer(() => getPulangTime(todayAttendance, getWaktu(new Date())));
  return (
    <View style={styles.row}>
      <Column label="Masuk" time={masuk ?? '08:00'} isRecorded={Boolean(masuk)} isPublicNetwork={isPublicNetwork} />
      <View style={[styles.line, isPublicNetwork && styles.paleLine]} />
      <Column label="Pulang" time={pulangTime} isRecorded={Boolean(keluar)} isPublicNetwork={isPublicNetwork} />
    </View>
  );
}

type ColumnProps = { label: string; time: string; isRecorded: boolean; isPublicNetwork: boolean };

/** A time that is not recorded is a placeholder for the eye alone. */
const Column = ({ label, time, isRecorded, isPublicNetwork }: ColumnProps) => (
  <View style={styles.column}>
    <Text style={[styles.label, (isPublicNetwork || !isRecorded) && styles.pale]}>{label}</Text>
    <Text aria-hidden={!isRecorded} style={[styles.time, !isRecorded && styles.pale]}>
      {time}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly', marginBottom: 16 },
  line: { width: 1, height: 60, backgroundColor: '#e2e8f0' },
  paleLine: { backgroundColor: '#f1f5f9' },
  column: { alignItems: 'center' },
  label: { marginBottom: 4, fontSize: 12, fontWeight: '500', color: '#64748b' },
  time: { fontSize: 24, fontWeight: 'bold', color: '#1e293b' },
  pale: { color: '#cbd5e1' },
});

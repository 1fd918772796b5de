import { Pressable, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/kit/Icon';
import { Text } from '@/components/Text';
import { toDay } from '@/utils/date';
import type { LastAttendanceDay } from './lastAttendance';

type Props = { day: LastAttendanceDay; onRevisionPress?: () => void; style?: StyleProp<ViewStyle> };

/** These cards write a few names in their own way: Jum'at, Ags, Oct. */
const weekdays = ['Minggu', 'Senin', 'Selasa', 'Rabu', 'Kamis', "Jum'at", 'Sabtu'];
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'Mei', 'Jun', 'Jul', 'Ags', 'Sep', 'Oct', 'Nov', 'Des'];

function formatDay(tanggal: string) {
  const day = toDay(tanggal);
  return `${weekdays[day.getDay()]}, ${day.getDate()} ${months[day.getMonth()]} ${day.getFullYear()}`;
}

export function DayCard({ day, onRevisionPress, style }: Props) {
  const { masuk, keluar, total_hours, status_text, status_color, needs_revision, is_next_day } = day;
  const { fontScale } = useWindowDimensions();
  const date = formatDay(day.tanggal);
  const isAbsent = masuk === '-';
  const grey = isAbsent && styles.grey;
  return (
    <View role="group" aria-label={date} style={[styles.card, isAbsent && styles.absent, style]}>
      <Text style={[styles.date, grey]}>{date}</Text>
      <View style={[styles.headline, { minHeight: 2 * WARNING_LINE * fontScale }]}>
        {needs_revision ? (
          <Text style={styles.warning}>Anda belum melakukan absen keluar</Text>
        ) : (
          <Text style={[styles.hours, grey]}>{total_hours}</Text>
        )}
      </View>
      <View style={styles.columns}>
        <View style={styles.column}>
          <Text style={[styles.label, grey]}>Masuk</Text>
          <Text style={[styles.value, grey]}>{masuk}</Text>
        </View>
        <View style={styles.column}>
          <Text style={[styles.label, grey]}>
            Pulang{is_next_day && <Text style={styles.nextDay}> (+1 hari)</Text>}
          </Text>
          <Text style={[styles.value, grey]}>{keluar}</Text>
        </View>
        {needs_revision ? (
          <Pressable
            role="link"
            aria-label={`Revisi ${date}`}
            onPress={onRevisionPress}
            style={({ pressed }) => [styles.column, pressed && styles.pressed]}
          >
            <Text style={styles.label}>Status Kehadiran</Text>
            <View style={styles.status}>
              <Text style={[styles.value, styles.link]}>Revisi</Text>
              <Icon name="arrow-right" size={16} color="#2196F3" />
            </View>
          </Pressable>
        ) : (
          <View style={styles.column}>
            <Text style={[styles.label, grey]}>Status Kehadiran</Text>
            <View style={styles.status}>
              <View style={[styles.dot, { backgroundColor: isAbsent ? '#BDBDBD' : status_color }]} />
              <Text style={[styles.value, grey]}>{status_text}</Text>
            </View>
          </View>
        )}
      </View>
    </View>
  );
}

/** The warning takes two lines on a narrow phone. The hours have the same room, so that all days are equally high. */
const WARNING_LINE = 20;

const styles = StyleSheet.create({
  card: {
    paddingTop: 16,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.05)',
  },
  absent: { backgroundColor: '#F5F5F5', opacity: 0.7 },
  grey: { color: '#9E9E9E' },
  date: { fontSize: 13, color: '#757575' },
  headline: { marginTop: 4, justifyContent: 'center' },
  hours: { fontSize: 22, lineHeight: 32, fontWeight: 'bold', color: '#1A1A1A' },
  warning: { fontSize: 15, lineHeight: WARNING_LINE, fontWeight: 'bold', color: '#FF9800' },
  columns: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  /** Up to the card's edge: the link in the last one is easy to hit. */
  column: { paddingTop: 8, paddingBottom: 16 },
  label: { fontSize: 11, lineHeight: 16, color: '#757575' },
  nextDay: { fontSize: 10, lineHeight: 12, color: '#FF9800' },
  value: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: '#1A1A1A' },
  link: { color: '#2196F3' },
  pressed: { opacity: 0.6 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});

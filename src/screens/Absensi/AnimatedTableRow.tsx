import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Text } from '@/components/Text';
import type { AttendanceRecord } from '@/services/attendance/records';
import { tailwindColors } from '@/theme/tailwindColors';
import { isFutureDate, isToday } from '@/utils/attendanceTime';
import { formatTanggal } from '@/utils/date';
import { describeDay } from './attendanceDay';
import { RevisionBadge } from './RevisionBadge';
import { useBlinkAnimation } from './useBlinkAnimation';

type Props = {
  item: AttendanceRecord;
  index: number;
  shouldHighlight: boolean;
  onItemLongPress: (tanggal: string, masuk: string) => void;
};

export const columns = [
  { title: 'Tanggal', flex: 1.65 },
  { title: 'Checkin', flex: 1 },
  { title: 'Checkout', flex: 1 },
  { title: 'Roster', flex: 0.75 },
  { title: 'Total', flex: 1 },
  { title: 'Status', flex: 1 },
];

export function AnimatedTableRow({ item, index, shouldHighlight, onItemLongPress }: Props) {
  const stripe = index % 2 === 0 ? tailwindColors.white : tailwindColors.grey50;
  const background = useBlinkAnimation(shouldHighlight, isToday(item.tanggal) ? tailwindColors.green100 : stripe);
  const isFuture = isFutureDate(item.tanggal);
  const { timeIn, timeOut, roster, total } = describeDay(item);
  return (
    <Animated.View style={background}>
      <Pressable
        role="row"
        disabled={isFuture}
        delayLongPress={500}
        onLongPress={() => onItemLongPress(item.tanggal, item.masuk)}
        style={({ pressed }) => [styles.row, isFuture && styles.future, pressed && styles.pressed]}
      >
        {[formatTanggal(item.tanggal, true), timeIn, timeOut, roster, total].map((text, column) => (
          <Text
            key={columns[column]?.title}
            role="cell"
            maxFontSizeMultiplier={1.1}
            style={[styles.cell, { flex: columns[column]?.flex }]}
          >
            {text}
          </Text>
        ))}
        <View role="cell" style={styles.badge}>
          <RevisionBadge item={item} />
        </View>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingVertical: 6, paddingHorizontal: 4 },
  future: { opacity: 0.45 },
  pressed: { opacity: 0.5 },
  cell: { fontSize: 11, letterSpacing: -0.2, textAlign: 'center', color: tailwindColors.grey700 },
  badge: { flex: 1, alignItems: 'center' },
});

import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Text } from '@/components/kit';
import type { AttendanceRecord } from '@/services/attendance/records';
import { columnFontLimit } from '@/theme/columnFontLimit';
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

/** As wide as their texts need. The zero-width spaces are where a narrow phone breaks a title. */
export const columns = [
  { title: 'Tanggal', flex: 1.11 },
  { title: 'Check\u200Bin', flex: 0.93 },
  { title: 'Check\u200Bout', flex: 1.09 },
  { title: 'Roster', flex: 0.9 },
  { title: 'Total', flex: 0.9 },
  { title: 'Status', flex: 1.07 },
];

/** In two lines, Sel 24 and Feb '26: a space that doesn't break keeps the year with its month. */
const toTwoLines = (date: string) => date.replace(" '", "\u00A0'");

export const AnimatedTableRow = memo(({ item, index, shouldHighlight, onItemLongPress }: Props) => {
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
        {[toTwoLines(formatTanggal(item.tanggal, true)), timeIn, timeOut, roster, total].map((text, column) => (
          <Text
            key={columns[column]?.title}
            role="cell"
            maxFontSizeMultiplier={columnFontLimit}
            style={[styles.cell, column === 0 && styles.date, { flex: columns[column]?.flex }]}
          >
            {text}
          </Text>
        ))}
        <View role="cell" style={[styles.badge, { flex: columns.at(-1)?.flex }]}>
          <RevisionBadge item={item} />
        </View>
      </Pressable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingVertical: 6, paddingHorizontal: 4 },
  future: { opacity: 0.45 },
  pressed: { opacity: 0.5 },
  cell: { fontSize: 14, lineHeight: 20, letterSpacing: -0.2, textAlign: 'center', color: tailwindColors.grey700 },
  date: { fontSize: 13 },
  badge: { alignItems: 'center' },
});

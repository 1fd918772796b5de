/*
 * Defines the columns of the attendance table and draws one day as a row of them. The texts come
 * from `describeDay`, and the row adds the background, the dimming of future days and the long
 * press. The press hands over the record's raw date and check-in, not the formatted texts.
 */
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Cells, type Column } from '@/components/kit';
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

/** In two lines, Sel 24 and Feb '26: a space that doesn't break keeps the year with its month. */
const toTwoLines = (date: string) => date.replace(" '", "\u00A0'");

/** As wide as their texts need. The zero-width spaces are where a narrow phone breaks a title. */
export const columns: Column<AttendanceRecord>[] = [
  {
    title: 'Tanggal',
    flex: 1.11,
    // The column is meant to break between day and month: in "Sel 24 Feb '26" only the space
    // before the apostrophe is replaced, so '26 can't end up alone on a line.
    cell: (day) => toTwoLines(formatTanggal(day.tanggal, true)),
    style: { fontSize: 13 },
  },
  { title: 'Check\u200Bin', flex: 0.93, cell: (day) => describeDay(day).timeIn },
  { title: 'Check\u200Bout', flex: 1.09, cell: (day) => describeDay(day).timeOut },
  { title: 'Roster', flex: 0.9, cell: (day) => describeDay(day).roster },
  { title: 'Total', flex: 0.9, cell: (day) => describeDay(day).total },
  { title: 'Status', flex: 1.07, cell: (day) => <RevisionBadge item={day} /> },
];

/**
 * `memo` compares the props shallowly, so a row is skipped only while its `item` and
 * `onItemLongPress` stay the same objects. An inline callback from the parent would redraw every
 * row.
 */
export const AnimatedTableRow = memo(({ item, index, shouldHighlight, onItemLongPress }: Props) => {
  // Even indexes are white and odd ones grey; today's green takes the place of either.
  const stripe = index % 2 === 0 ? tailwindColors.white : tailwindColors.grey50;
  const background = useBlinkAnimation(shouldHighlight, isToday(item.tanggal) ? tailwindColors.green100 : stripe);
  const isFuture = isFutureDate(item.tanggal);
  return (
    <Animated.View style={background}>
      <Pressable
        role="row"
        disabled={isFuture}
        delayLongPress={500}
        onLongPress={() => onItemLongPress(item.tanggal, item.masuk)}
        style={({ pressed }) => [styles.row, isFuture && styles.future, pressed && styles.pressed]}
      >
        <Cells item={item} columns={columns} />
      </Pressable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingVertical: 6, paddingHorizontal: 4 },
  future: { opacity: 0.45 },
  pressed: { opacity: 0.5 },
});

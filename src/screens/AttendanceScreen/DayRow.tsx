/*
 * Draws the title row and the day rows of the attendance table. Both take their widths from one
 * list of columns, which is what keeps titles and cells in line. The background of a day tells the
 * state of its revision.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import type { AttendanceRecord } from '@/services/attendance/records';
import { colors } from '@/theme/colors';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { tailwindColors } from '@/theme/tailwindColors';
import { formatDate, toDay } from '@/utils/date';

/**
 * The flex values add up to 5.1, so of 510 points Date gets 100, Roster 80 and Checkin 125. The
 * cells in DayRow are matched by position: a column added or moved here needs the same change
 * there.
 */
const columns = [
  { title: 'Date', flex: 1 },
  { title: 'Roster', flex: 0.8 },
  { title: 'Checkin', flex: 1.25 },
  { title: 'Checkout', flex: 1.25 },
  { title: 'Peduli', flex: 0.8 },
];

/** A requested revision that is waiting, approved, rejected. */
const revisionColors = new Map([
  ['0', tailwindColors.yellow100],
  ['1', tailwindColors.grey200],
  ['2', tailwindColors.red100],
]);

export const ColumnTitles = () => (
  <View role="row" style={[styles.row, styles.titles]}>
    {columns.map(({ title, flex }) => (
      <Text
        key={title}
        role="columnheader"
        maxFontSizeMultiplier={columnFontLimit}
        style={[styles.cell, styles.title, { flex }]}
      >
        {title}
      </Text>
    ))}
  </View>
);

export function DayRow({ day: { tanggal, kode, masuk, keluar, sp, rev_status } }: { day: AttendanceRecord }) {
  // When formatDate gives an empty text, the date is shown as it came.
  const date = formatDate(toDay(tanggal)).slice(0, 6) || tanggal; // without the year: 07 Mar
  // A status outside the map, such as an empty one, falls back to the light grey. Empty cells get
  // a dash.
  return (
    <View
      role="row"
      style={[styles.row, { backgroundColor: revisionColors.get(rev_status) ?? tailwindColors.grey100 }]}
    >
      {[date, kode, masuk, keluar, sp].map((text, column) => (
        <Text
          key={columns[column]?.title}
          role="cell"
          maxFontSizeMultiplier={columnFontLimit}
          style={[styles.cell, { flex: columns[column]?.flex }]}
        >
          {text || '-'}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingVertical: 8, paddingHorizontal: 8 },
  titles: { backgroundColor: colors.azureBlue },
  cell: { fontSize: 13, textAlign: 'center', color: tailwindColors.grey700 },
  title: { fontWeight: '600', color: colors.white },
});

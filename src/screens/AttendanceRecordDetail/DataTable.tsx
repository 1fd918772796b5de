/*
 * Turns the attendance index into a table that scrolls sideways, with columns derived from the
 * data. A key found only in later rows gets no column.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { type Column, ScrollView, Table } from '@/components/kit';
import type { AttendanceReport } from '@/services/attendance/records';
import { tailwindColors } from '@/theme/tailwindColors';

type Props = { attendanceIndex: AttendanceReport['index'] };

/** A grid whose columns are those of its first row. */
export function DataTable({ attendanceIndex }: Props) {
  // A key such as `check_in` is titled CHECK IN, while the cell still looks the value up under the
  // original key.
  const columns = useMemo(
    () =>
      Object.keys(attendanceIndex[0] ?? {}).map(
        (name): Column<Props['attendanceIndex'][number]> => ({
          title: name.replaceAll('_', ' ').toUpperCase(),
          width: 100,
          // An empty value, or one that this row lacks, shows as a dash.
          cell: (day) => day[name] || '-',
          style: styles.text,
        }),
      ),
    [attendanceIndex],
  );
  // No rows, or a first row without keys, leave nothing to draw.
  if (columns.length === 0) return null;
  return (
    <ScrollView horizontal style={styles.grid}>
      <Table
        data={attendanceIndex}
        columns={columns}
        rowStyle={(_, index) => (index % 2 === 0 ? styles.even : styles.row)}
        nestedScrollEnabled
        bandStyle={styles.band}
        titleStyle={styles.title}
        style={styles.table}
      />
    </ScrollView>
  );
}

/**
 * Shared by the heading band and both row styles, so that their heights and lines agree; a change
 * here reaches all three.
 */
const row = {
  minHeight: 36,
  paddingVertical: 4,
  paddingHorizontal: 0,
  borderBottomWidth: 1,
  borderColor: tailwindColors.grey300,
} as const;

const styles = StyleSheet.create({
  /** Takes what is left of the page, which scrolls as well where that is too little. */
  grid: { flexGrow: 1, flexShrink: 0, flexBasis: 300 },
  table: { flexShrink: 0, margin: 0, borderRadius: 0 },
  band: { ...row, borderTopWidth: 1 },
  row,
  even: { ...row, backgroundColor: tailwindColors.blue100 },
  title: { paddingHorizontal: 4, letterSpacing: 0, fontWeight: '600' },
  text: { paddingHorizontal: 4, fontSize: 13, letterSpacing: 0, color: tailwindColors.grey900 },
});

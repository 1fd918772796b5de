/*
 * Draws the attendance days as rows of a table and defines the props that the card view takes as
 * well, so either can show the same data. Long presses are handed on to the row, which gets its
 * index too.
 */
import { StyleSheet } from 'react-native';
import { Table } from '@/components/kit';
import type { AttendanceRecord } from '@/services/attendance/records';
import { tailwindColors } from '@/theme/tailwindColors';
import { AnimatedTableRow, columns } from './AnimatedTableRow';
import { keyOf } from './attendanceDay';

/**
 * Shared by both views: a prop added here reaches the List and the Table through their rest props
 * unless it is taken out first.
 */
export type DaysProps = {
  data: AttendanceRecord[];
  onRefresh: () => void;
  onItemLongPress: (tanggal: string, masuk: string) => void;
  /**
   * Compared with tanggal as plain text, so it must be written the same way; undefined highlights
   * no row.
   */
  highlightedDate?: string;
};

export const AttendanceTable = ({ highlightedDate, onItemLongPress, ...list }: DaysProps) => (
  <Table
    {...list}
    initialNumToRender={list.data.length}
    columns={columns}
    keyExtractor={keyOf}
    renderItem={({ item, index }) => (
      <AnimatedTableRow
        item={item}
        index={index}
        shouldHighlight={item.tanggal === highlightedDate}
        onItemLongPress={onItemLongPress}
      />
    )}
    bandStyle={styles.band}
    style={styles.panel}
  />
);

const styles = StyleSheet.create({
  panel: { flex: 1, marginBottom: 78 }, // clears the buttons
  band: { backgroundColor: tailwindColors.grey700 },
});

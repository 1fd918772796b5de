import { StyleSheet, View } from 'react-native';
import { List, Text } from '@/components/kit';
import type { AttendanceRecord } from '@/services/attendance/records';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { tailwindColors } from '@/theme/tailwindColors';
import { AnimatedTableRow, columns } from './AnimatedTableRow';
import { keyOf } from './attendanceDay';

export type DaysProps = {
  data: AttendanceRecord[];
  refreshing: boolean;
  onRefresh: () => void;
  onItemLongPress: (tanggal: string, masuk: string) => void;
  highlightedDate?: string;
};

export const AttendanceTable = ({ highlightedDate, onItemLongPress, ...list }: DaysProps) => (
  <View role="table" style={styles.panel}>
    <View role="row" style={styles.header}>
      {columns.map(({ title, flex }) => (
        <Text key={title} role="columnheader" maxFontSizeMultiplier={columnFontLimit} style={[styles.title, { flex }]}>
          {title}
        </Text>
      ))}
    </View>
    <List
      {...list}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <AnimatedTableRow
          item={item}
          index={index}
          shouldHighlight={item.tanggal === highlightedDate}
          onItemLongPress={onItemLongPress}
        />
      )}
    />
  </View>
);

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    overflow: 'hidden',
    margin: 12,
    marginBottom: 78, // clears the buttons
    borderRadius: 12,
    backgroundColor: tailwindColors.white,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingVertical: 6,
    paddingHorizontal: 4,
    backgroundColor: tailwindColors.grey700,
  },
  title: {
    paddingHorizontal: 2,
    fontSize: 12,
    lineHeight: 16,
    letterSpacing: -0.3,
    fontWeight: '500',
    textAlign: 'center',
    color: tailwindColors.white,
  },
});

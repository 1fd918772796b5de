import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { RefreshControl } from '@/platform/RefreshControl';
import type { AttendanceRecord } from '@/services/attendance/records';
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

export const AttendanceTable = ({ data, refreshing, onRefresh, onItemLongPress, highlightedDate }: DaysProps) => (
  <View role="table" style={styles.panel}>
    <View role="row" style={styles.header}>
      {columns.map(({ title, flex }) => (
        <Text key={title} role="columnheader" maxFontSizeMultiplier={1.1} style={[styles.title, { flex }]}>
          {title}
        </Text>
      ))}
    </View>
    <ScrollView refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}>
      {data.map((item, index) => (
        <AnimatedTableRow
          key={keyOf(item)}
          item={item}
          index={index}
          shouldHighlight={item.tanggal === highlightedDate}
          onItemLongPress={onItemLongPress}
        />
      ))}
    </ScrollView>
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
  header: { flexDirection: 'row', paddingVertical: 12, paddingHorizontal: 4, backgroundColor: tailwindColors.grey700 },
  title: { fontSize: 10, letterSpacing: -0.3, fontWeight: '500', textAlign: 'center', color: tailwindColors.white },
});

import { StyleSheet, View } from 'react-native';
import { List, ScrollView, Text } from '@/components/kit';
import type { AttendanceReport } from '@/services/attendance/records';
import { tailwindColors } from '@/theme/tailwindColors';

type Props = { attendanceIndex: AttendanceReport['index'] };

/** A grid whose columns are those of its first row. Its header stays while the rows scroll. */
export function DataTable({ attendanceIndex }: Props) {
  const columns = Object.keys(attendanceIndex[0] ?? {});
  if (columns.length === 0) return null;
  return (
    <ScrollView horizontal style={styles.grid}>
      <View role="table">
        <View role="row" style={[styles.row, styles.header]}>
          {columns.map((column) => (
            <View key={column} role="columnheader" style={styles.cell}>
              <Text style={styles.title}>{column.replaceAll('_', ' ').toUpperCase()}</Text>
            </View>
          ))}
        </View>
        <List
          data={attendanceIndex}
          keyExtractor={(_, index) => String(index)} // the site may have a column of the name "key"
          nestedScrollEnabled
          renderItem={({ item, index }) => (
            <View role="row" style={[styles.row, index % 2 === 0 && styles.even]}>
              {columns.map((column) => (
                <View key={column} role="cell" style={styles.cell}>
                  <Text style={styles.text}>{item[column] || '-'}</Text>
                </View>
              ))}
            </View>
          )}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  /** Takes what is left of the page, which scrolls as well where that is too little. */
  grid: { flexGrow: 1, flexShrink: 0, flexBasis: 300 },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderColor: tailwindColors.grey300 },
  header: { borderTopWidth: 1, backgroundColor: tailwindColors.blue700 },
  even: { backgroundColor: tailwindColors.blue100 },
  cell: { alignItems: 'center', justifyContent: 'center', width: 100, minHeight: 35, padding: 4 },
  title: { fontSize: 12, lineHeight: 16, fontWeight: '600', textAlign: 'center', color: tailwindColors.white },
  text: { fontSize: 13, textAlign: 'center', color: tailwindColors.grey900 },
});

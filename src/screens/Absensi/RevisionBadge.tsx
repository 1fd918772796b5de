import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import type { AttendanceRecord } from '@/services/attendance/records';
import { getRevisionBackgroundColor, getRevisionTextColor, isRevised } from './attendanceDay';

/** Whether a day has been revised, and by its colour what became of that. */
export const RevisionBadge = ({ item }: { item: AttendanceRecord }) => (
  <Text
    maxFontSizeMultiplier={1.1}
    style={[styles.badge, { backgroundColor: getRevisionBackgroundColor(item), color: getRevisionTextColor(item) }]}
  >
    {isRevised(item) ? 'Revisi' : 'Normal'}
  </Text>
);

const styles = StyleSheet.create({
  badge: {
    overflow: 'hidden',
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 6,
    fontSize: 11,
    fontWeight: '600',
    textAlign: 'center',
  },
});

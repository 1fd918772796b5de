/*
 * Shows one word for a day, 'Revisi' or 'Normal', in colours worked out from the record. An
 * unrevised day keeps the plain text style on a transparent ground, as the padding and rounding
 * come with a revision.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/kit';
import type { AttendanceRecord } from '@/services/attendance/records';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { getRevisionBackgroundColor, getRevisionTextColor, isRevised } from './attendanceDay';

/** Whether a day has been revised, and by its colour what became of that. */
export const RevisionBadge = ({ item }: { item: AttendanceRecord }) => (
  <Text
    maxFontSizeMultiplier={columnFontLimit}
    style={[
      styles.text,
      isRevised(item) && styles.badge,
      { backgroundColor: getRevisionBackgroundColor(item), color: getRevisionTextColor(item) },
    ]}
  >
    {isRevised(item) ? 'Revisi' : 'Normal'}
  </Text>
);

/**
 * On iOS a Text clips its background to the rounded corners just when overflow is hidden.
 */
const styles = StyleSheet.create({
  text: { fontSize: 12, textAlign: 'center' },
  badge: { overflow: 'hidden', paddingVertical: 2, paddingHorizontal: 6, borderRadius: 6, fontWeight: '600' },
});

import { StyleSheet, View } from 'react-native';
import { FigureRow, useKeyboardHeight } from '@/components/kit';
import { colors } from '@/theme/colors';
import { FormatDate } from '@/utils/FormatDate';

type Props = {
  /** As 2026-03-02. */
  startDate: string;
  /** "" while a count is no number. */
  endDate: string;
  totalDays: number;
};

/** From when to when the leave lasts. A small phone has no room for it beside the keyboard. */
export const LeaveSummarySheet = ({ startDate, endDate, totalDays }: Props) => (
  <View style={[styles.sheet, useKeyboardHeight() > 0 && styles.hidden]}>
    <FigureRow label="Mulai Cuti" value={FormatDate.textDate(startDate)} />
    <FigureRow label="Akhir Cuti" value={FormatDate.textDate(endDate)} />
    <FigureRow label="Total Hari" value={Number.isFinite(totalDays) ? `${totalDays} Hari` : ''} />
  </View>
);

const styles = StyleSheet.create({
  sheet: {
    gap: 6,
    paddingVertical: 14,
    paddingHorizontal: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
    boxShadow: '0 -4px 12px rgba(0, 0, 0, 0.06)',
  },
  hidden: { display: 'none' },
});

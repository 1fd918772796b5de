/*
 * Draws one entry of the induction list, with its id, its date and a button that hands the entry
 * back to the parent.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { StyledButton, Text } from '@/components/kit';
import type { InduksiHistoryRow } from '@/services/hse/induction';
import { colors } from '@/theme/colors';

/**
 * onDetail gets the whole row object and not just its id, so the parent can keep it as its
 * selection.
 */
type Props = { induction: InduksiHistoryRow; onDetail: (induction: InduksiHistoryRow) => void };

/**
 * memo skips a render only while both props are the same references, so the caller should pass a
 * stable onDetail, such as a state setter.
 */
export const InductionRow = memo(({ induction, onDetail }: Props) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text style={styles.id}>{induction.id_stin}</Text>
      <Text style={styles.date}>{`Tgl Induksi : ${induction.tgl_induksi}`}</Text>
    </View>
    <StyledButton onPress={() => onDetail(induction)} style={styles.button}>
      <Text style={styles.label}>Detail</Text>
    </StyledButton>
  </View>
));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: '#ddd',
  },
  texts: { flex: 1 },
  id: { fontSize: 14, color: colors.black },
  date: { fontSize: 12, color: colors.darkGrey },
  button: { minHeight: 44, paddingHorizontal: 20, borderRadius: 22, backgroundColor: colors.darkOrange },
  label: { fontSize: 14, fontWeight: '600', color: colors.white },
});

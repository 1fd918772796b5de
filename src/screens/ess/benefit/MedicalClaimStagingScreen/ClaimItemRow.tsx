/*
 * Draws one receipt with patient, id and amount, and reports taps and long presses with the item
 * itself. It holds no selection: the parent says whether this row is selected and whether a
 * selection is going on, and decides what a tap means.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, pressFeedback, Text } from '@/components/kit';
import type { MedicalClaimItem } from '@/services/ess/claims';
import { colors } from '@/theme/colors';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { toRupiahWithDecimals } from '@/utils/rupiah';

type Props = {
  item: MedicalClaimItem;
  /**
   * Colours the row, and is announced as a ticked checkbox.
   */
  isSelected: boolean;
  /** Others are selected by a tap now. */
  isSelecting: boolean;
  /**
   * Takes the item, so that one function can serve all rows. With a new function for each row at
   * each render the memo would spare nothing.
   */
  onPress: (item: MedicalClaimItem) => void;
  /**
   * Called after 300 ms of holding, the delay set below.
   */
  onLongPress: (item: MedicalClaimItem) => void;
};

/** One waiting receipt. */
export const ClaimItemRow = memo(({ item, isSelected, isSelecting, onPress, onLongPress }: Props) => (
  <Pressable
    role="checkbox"
    aria-checked={isSelected}
    onPress={() => onPress(item)}
    onLongPress={() => onLongPress(item)}
    delayLongPress={300}
    {...pressFeedback(colors.almostTransparentBlack, [styles.row, isSelected && styles.selected])}
  >
    {isSelecting && (
      <Icon
        name={isSelected ? 'radiobox-marked' : 'radiobox-blank'}
        size={24}
        color={isSelected ? colors.primary : greys.muted}
      />
    )}
    <View style={styles.texts}>
      <Text maxFontSizeMultiplier={columnFontLimit} style={styles.name}>
        {item.nama_pasien || '-'}
      </Text>
      <Text style={styles.id}>{item.id}</Text>
    </View>
    <Text maxFontSizeMultiplier={columnFontLimit} style={styles.amount}>
      {toRupiahWithDecimals(item.jumlah, 'Rp. ')}
    </Text>
  </Pressable>
));

/**
 * The height is a minimum, so a row grows with larger text instead of cutting it off.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  selected: { backgroundColor: '#ffeaa7' },
  texts: { flex: 1 },
  name: { fontSize: 16, fontWeight: '500', color: greys.title },
  id: { fontSize: 13, color: greys.muted },
  amount: { fontSize: 15, fontWeight: '700', color: greys.title },
});

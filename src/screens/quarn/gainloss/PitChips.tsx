/*
 * Offers the pits as a row of chips that wraps, of which one at most is marked. It holds no
 * selection itself: a press reports the pit, and the mark moves when the parent passes another
 * selected.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { pressFeedback, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

type Props = {
  /**
   * The names serve as React keys, so they must differ from each other.
   */
  pits: string[];
  /** That of the report on show. */
  selected?: string;
  /**
   * Gets the name as it stands in pits, not the capitals on the chip. It is called for the
   * selected chip too.
   */
  onPress: (pit: string) => void;
};

export const PitChips = ({ pits, selected, onPress }: Props) => (
  <View role="radiogroup" aria-label="Pit" style={styles.chips}>
    {pits.map((pit) => {
      // An exact comparison: a selected that is undefined or not in the list marks no chip.
      const isSelected = pit === selected;
      return (
        <Pressable
          key={pit}
          role="radio"
          aria-checked={isSelected}
          onPress={() => onPress(pit)}
          {...pressFeedback(colors.almostTransparentBlack, [styles.chip, isSelected && styles.selected])}
        >
          <Text style={[styles.text, isSelected && styles.selectedText]}>{pit.toUpperCase()}</Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  // as wide as the days above them
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 6,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 600,
    paddingBottom: 12,
    paddingHorizontal: 16,
  },
  chip: {
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: 11,
    borderWidth: 1,
    borderColor: greys.mark,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.kw7orange, backgroundColor: colors.kw7orange },
  text: { fontSize: 12, fontWeight: '600', color: colors.black },
  selectedText: { color: colors.white },
});

/*
 * Offers the models as a row of chips that scrolls sideways, of which one can be chosen. It keeps
 * no state: a press only reports the model, and the chip looks chosen once the parent passes that
 * model back as selected.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { pressFeedback, ScrollView, Text } from '@/components/kit';
import { colors } from '@/theme/colors';

/**
 * Each model is also the key of its chip, so none may come twice. If selected matches none of
 * them, no chip is checked.
 */
type Props = { models: readonly string[]; selected: string; onPress: (model: string) => void };

export const ModelChips = ({ models, selected, onPress }: Props) => (
  <View role="radiogroup" aria-label="Model" style={styles.group}>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
      {models.map((model) => {
        const isSelected = model === selected;
        return (
          <Pressable
            key={model}
            role="radio"
            aria-checked={isSelected}
            hitSlop={8}
            onPress={() => onPress(model)}
            {...pressFeedback(colors.almostTransparentBlack, [styles.chip, isSelected && styles.selected])}
          >
            <Text style={[styles.text, isSelected && styles.selectedText]}>{model}</Text>
          </Pressable>
        );
      })}
    </ScrollView>
  </View>
);

/**
 * The group takes what is left of its row, and moves to the next line of a wrapping row when less
 * than 120 remains.
 */
const styles = StyleSheet.create({
  group: { flexGrow: 1, flexShrink: 1, flexBasis: 120 },
  chips: { gap: 8, paddingRight: 16 },
  chip: {
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.azureBlue,
    borderRadius: 16,
  },
  selected: { backgroundColor: colors.azureBlue },
  text: { fontSize: 13, fontWeight: 'bold', color: colors.azureBlue },
  selectedText: { color: colors.white },
});

/*
 * Offers the kinds of trip as two cards side by side that act as a radio group. The choice isn't
 * kept here: the chosen card is found by comparing each value with the form's `type`, and a press
 * writes the card's value back to the form.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import type { FieldProps } from './businessTripForm';
import { fieldLabel } from './FieldHeader';

/**
 * The label shown, then the value stored. `as const` keeps the values as literal types instead of
 * plain strings.
 */
const categories = [
  ['Training', 'training'],
  ['Non Training', 'non training'],
] as const;

/** What kind of trip it is. */
export const CategoryForm = ({ formData, handleSetFormData }: FieldProps) => (
  <View style={styles.field}>
    <Text style={fieldLabel}>Kategori</Text>
    <View role="radiogroup" aria-label="Kategori" style={styles.cards}>
      {categories.map(([label, type]) => {
        // The values differ, so at most one card is chosen. A new form starts with 'training', so
        // the first one is.
        const isChosen = formData.type === type;
        return (
          <Pressable
            key={type}
            role="radio"
            aria-checked={isChosen}
            onPress={() => handleSetFormData('type', type)}
            style={({ pressed }) => [styles.card, isChosen && styles.chosen, pressed && styles.pressed]}
          >
            <Text style={[styles.label, isChosen && styles.chosenLabel]}>{label}</Text>
          </Pressable>
        );
      })}
    </View>
  </View>
);

/**
 * The border is 2 wide whether chosen or not, so choosing a card recolours it without moving its
 * content.
 */
const styles = StyleSheet.create({
  field: { gap: 8 },
  cards: { flexDirection: 'row', gap: 12 },
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 56,
    padding: 8,
    borderWidth: 2,
    borderColor: greys.line,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: tailwindColors.green500, boxShadow: '0 2px 6px rgba(0, 0, 0, 0.15)' },
  pressed: { opacity: 0.7 },
  label: { fontSize: 15, fontWeight: '600', textAlign: 'center', color: greys.muted },
  chosenLabel: { color: colors.black },
});

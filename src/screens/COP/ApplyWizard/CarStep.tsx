/*
 * First step of the wizard: shows the budget, then a list of cars narrowed by search text and
 * category, from which one is picked. Every entry goes out through change and comes back in the
 * application, so the filters are still set when the user returns from a later step. The list is
 * filtered anew on each render.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, SearchField, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { AppExt } from '@/utils/rupiah';
import { look } from '../look';
import { CAR_CATEGORIES, MOCK_COP_ELIGIBILITY } from '../sampleData';
import { carsFor, type StepProps } from './application';
import { CarOption } from './CarCard';

/**
 * A car has to pass both filters of carsFor. The search ignores case and outer spaces, so ' INNO '
 * finds a name with 'Innova' in it, and the category 'Semua' lets each car through. Changing a
 * filter leaves carId alone: a car picked earlier stays picked even while the list hides it.
 */
export function CarStep({ application, change }: StepProps) {
  const { plafond, grade } = MOCK_COP_ELIGIBILITY;
  return (
    <>
      <View style={styles.budget}>
        <Icon name="wallet-outline" color={look.blue} />
        <Text style={styles.budgetText}>{`Plafond ${AppExt.toRupiah(plafond, 'Rp')} · Grade ${grade}`}</Text>
      </View>
      <SearchField
        placeholder="Cari mobil..."
        value={application.search}
        onChangeText={(search) => change({ search })}
        style={styles.search}
      />
      <View role="radiogroup" aria-label="Kategori" style={styles.chips}>
        {CAR_CATEGORIES.map((category) => {
          // One category is held at a time, hence the radio roles. The chips are at least 40 high,
          // and the hitSlop of 4 on each side brings the touch area to 48 without drawing them
          // larger. Two such margins just fill the gap of 8 between chips, so widening either
          // means checking the other.
          const isOn = category === application.category;
          return (
            <Pressable
              key={category}
              role="radio"
              aria-checked={isOn}
              hitSlop={4}
              onPress={() => change({ category })}
              style={({ pressed }) => [styles.chip, isOn && styles.chosenChip, pressed && styles.pressed]}
            >
              <Text style={[styles.chipText, isOn && styles.chosenChipText]}>{category}</Text>
            </Pressable>
          );
        })}
      </View>
      <View role="radiogroup" aria-label="Mobil" style={styles.cars}>
        {carsFor(application).map((car) => (
          <CarOption
            key={car.id}
            car={car}
            isChosen={car.id === application.carId}
            onPress={() => change({ carId: car.id })}
          />
        ))}
      </View>
    </>
  );
}

/**
 * The budget pill is only as wide as its content because of alignSelf, and its text may shrink, so
 * a long amount wraps inside it.
 */
const styles = StyleSheet.create({
  budget: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: look.tint,
  },
  budgetText: { flexShrink: 1, fontSize: 12, fontWeight: '600', color: look.blue },
  search: { backgroundColor: colors.white },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  chosenChip: { borderColor: look.blue, backgroundColor: look.blue },
  pressed: { opacity: 0.7 },
  chipText: { fontSize: 14, fontWeight: '500', color: greys.text },
  chosenChipText: { color: colors.white },
  cars: { gap: 12 },
});

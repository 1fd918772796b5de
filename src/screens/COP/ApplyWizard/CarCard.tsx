/*
 * Draws a car in two forms: a plain card for the one already chosen, and a pressable radio option
 * for the list to choose from. Both are built from the same picture and texts, so a car looks
 * alike in either place. The option keeps no state: its parent says whether it is chosen and
 * handles the press.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Card, Icon, StatusBadge, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { priceLine, upgradeGap, upgradeText } from '../figures';
import { look } from '../look';
import { type COPCarOption, MOCK_COP_ELIGIBILITY } from '../sampleData';

const CarPicture = () => (
  <View style={styles.picture}>
    <Icon name="car" size={26} color={look.blue} />
  </View>
);

/**
 * A fragment, so both texts become direct children of the caller's column and take its gap, in
 * line with the badge that CarOption adds below them.
 */
const CarTexts = ({ car }: { car: COPCarOption }) => (
  <>
    <Text numberOfLines={1} style={styles.name}>
      {car.name}
    </Text>
    <Text style={styles.price}>{priceLine(car)}</Text>
  </>
);

/** The car that has been chosen. */
export const CarCard = ({ car }: { car: COPCarOption }) => (
  <Card style={styles.row}>
    <CarPicture />
    <View style={styles.texts}>
      <CarTexts car={car} />
    </View>
  </Card>
);

type Props = { car: COPCarOption; isChosen: boolean; onPress: () => void };

export function CarOption({ car, isChosen, onPress }: Props) {
  // The badge is drawn only for a gap above zero, so a car within the plafond carries none.
  const gap = upgradeGap(car.otr, MOCK_COP_ELIGIBILITY.plafond);
  return (
    <Pressable role="radio" aria-checked={isChosen} onPress={onPress}>
      {({ pressed }) => (
        <Card style={[styles.row, styles.option, isChosen && styles.chosen, pressed && styles.pressed]}>
          <CarPicture />
          <View style={styles.texts}>
            <CarTexts car={car} />
            {gap > 0 && (
              <StatusBadge label={upgradeText(gap)} color="#92400E" backgroundColor="#FEF3C7" style={styles.upgrade} />
            )}
          </View>
          <Icon
            name={isChosen ? 'radiobox-marked' : 'radiobox-blank'}
            size={24}
            color={isChosen ? look.blue : greys.mark}
          />
        </Card>
      )}
    </Pressable>
  );
}

/**
 * An option has its border of 2 from the start, only transparent. Choosing a car then merely
 * recolours it; a border that appeared on choosing would shift the content. It works because
 * chosen comes after option in the style array, where later entries win.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  option: { borderWidth: 2, borderColor: 'transparent' },
  chosen: { borderColor: look.blue },
  pressed: { opacity: 0.7 },
  picture: {
    width: 48,
    height: 48,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: look.tint,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 2 },
  name: { fontSize: 15, fontWeight: '600', color: greys.title },
  upgrade: { maxWidth: '100%', marginTop: 2 },
  price: { fontSize: 13, color: greys.muted },
});

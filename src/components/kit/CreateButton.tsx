import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';
import { Text } from '../Text';
import { SvgPlus } from './SvgPlus';

type Props = { label: string; onPress: () => void; color?: ColorValue };

/** How much free space a list needs at its end, so that its last card comes clear of the button. */
export const underCreateButton = 100;

/** Floats over the foot of a list and leads to a new entry. */
export const CreateButton = ({ label, onPress, color = tailwindColors.blue600 }: Props) => (
  <View style={styles.place}>
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, { backgroundColor: color }, pressed && styles.pressed]}
    >
      <View style={styles.circle}>
        <SvgPlus width={20} height={20} />
      </View>
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 20, right: 20, bottom: 30, alignItems: 'center', pointerEvents: 'box-none' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minWidth: 160,
    minHeight: 52,
    paddingVertical: 8,
    paddingLeft: 10,
    paddingRight: 20,
    borderRadius: 26,
    boxShadow: '0 6px 16px rgba(0, 0, 0, 0.25)',
  },
  pressed: { opacity: 0.85 },
  circle: {
    width: 34,
    height: 34,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.semiTransparentWhite,
  },
  label: { flexShrink: 1, fontSize: 15, fontWeight: '700', color: colors.white },
});

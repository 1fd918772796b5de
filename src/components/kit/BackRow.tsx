import { type ColorValue, Pressable, StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { Icon } from './Icon';

type Props = { label?: string; color: ColorValue; onPress: () => void };

/** The way back at the top of a page whose header scrolls. */
export const BackRow = ({ label, color, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={label || 'Kembali'}
    hitSlop={{ top: 10, bottom: 10 }}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Icon name="chevron-left" size={30} color={colors.lightblue} />
    <Text style={[styles.label, { color }]}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', minHeight: 30, marginHorizontal: 10 },
  pressed: { opacity: 0.6 },
  label: { flexShrink: 1, marginRight: 20, fontSize: 16 },
});

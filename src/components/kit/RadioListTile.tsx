/*
 * Draws one pressable radio answer, a mark and its label, and reports presses without keeping any
 * state. The mark changes with `selected`: the given icon in the given color, or an empty grey
 * circle.
 */
import { type ColorValue, Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { greys } from '@/theme/greys';
import { Text } from '../Text';
import { type GlyphName, Icon } from './Icon';

type Props = {
  label: string;
  selected: boolean;
  onPress: () => void;
  radioPosition?: 'left' | 'right';
  /** Marks the chosen answer. */
  icon?: GlyphName;
  color?: ColorValue;
  /**
   * Comes after the row's own direction and gap, so it can override both, but before the pressed
   * opacity, which still shows.
   */
  style?: StyleProp<ViewStyle>;
  /** Between mark and label. */
  spacerWidth?: number;
  variant?: 'small' | 'medium';
  /**
   * Applied last, so a font size given here wins over that of the variant.
   */
  labelStyle?: StyleProp<TextStyle>;
};

/** One answer of several. The caller keeps which one is chosen. */
export const RadioListTile = ({
  label,
  selected,
  onPress,
  radioPosition = 'left',
  icon = 'radiobox-marked',
  color = '#F44336',
  style,
  spacerWidth = 8,
  variant = 'medium',
  labelStyle,
}: Props) => {
  // Small means a mark of 20 and a text of 12 instead of 24 and 15. The row stays at least 48 high
  // either way.
  const isSmall = variant === 'small';
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        radioPosition === 'right' && styles.reversed,
        { gap: spacerWidth },
        style,
        pressed && styles.pressed,
      ]}
    >
      <Icon name={selected ? icon : 'radiobox-blank'} size={isSmall ? 20 : 24} color={selected ? color : greys.hint} />
      <Text style={[styles.label, isSmall && styles.small, labelStyle]}>{label}</Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  reversed: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
  pressed: { opacity: 0.6 },
  label: { flexShrink: 1, fontSize: 15, fontWeight: '500', color: '#333' },
  small: { fontSize: 12 },
});

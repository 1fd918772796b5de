/*
 * Draws a one-word-styled button: named sizes and corner radii are looked up in small tables, and
 * a name missing there gets the in-between look instead of an error. The caller's `style` comes
 * after the computed look and can override it, but the pressed and disabled opacities come later
 * still and win over an opacity from outside.
 */
import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/components/Text';
import { tailwindColors } from '@/theme/tailwindColors';

type Props = {
  title: string;
  onPress?: (event: GestureResponderEvent) => void;
  /** "primary" is blue, everything else grey. */
  type?: string;
  disabled?: boolean;
  /** "small", "large", "circle"; everything else is in between. */
  borderRadius?: string;
  /** "small", "large"; everything else is in between. */
  size?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * 9999 is far more than half of the button's height, so "circle" gives fully rounded ends at the
 * heights below.
 */
const radii: Record<string, number> = { small: 4, large: 20, circle: 9999 };
const sizes: Record<string, { minHeight: number; fontSize: number }> = {
  small: { minHeight: 34, fontSize: 14 },
  large: { minHeight: 38, fontSize: 18 },
};
/**
 * Stays out of `sizes`, as it is the fallback: "large" finds 38 and 18, while "medium" finds
 * nothing and lands here with 36 and 16.
 */
const medium = { minHeight: 36, fontSize: 16 };

/** A small button within a form. */
export function TextButton({
  title,
  onPress,
  type = 'primary',
  disabled = false,
  borderRadius = 'default',
  size = 'medium',
  style,
  textStyle,
}: Props) {
  const { minHeight, fontSize } = sizes[size] ?? medium;
  // A disabled button shows neither fill; grey replaces both further down.
  const fill = type === 'primary' ? tailwindColors.blue : '#79808F';
  return (
    <Pressable
      role="button"
      disabled={disabled}
      hitSlop={5}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: disabled ? '#E0E0E0' : fill, borderRadius: radii[borderRadius] ?? 8, minHeight },
        style,
        pressed && styles.pressed,
        disabled && styles.disabled,
      ]}
    >
      <Text style={[styles.title, { fontSize }, textStyle]}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)',
  },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.6 },
  title: { textAlign: 'center', color: '#fff' },
});

/*
 * Draws one key of a keypad, sized from the window so that four single keys fill a row across it.
 * The sizes are worked out once, when the module loads, and do not follow a later rotation.
 */
import { Dimensions, Pressable, StyleSheet } from 'react-native';
import { Text } from '@/components/Text';

type Props = {
  text: string;
  onPress?: () => void;
  /** Takes the room of two keys. */
  size?: 'double';
  /**
   * Without a theme the key is dark with white text. "secondary" darkens the text as well, while
   * "accent" changes the ground alone.
   */
  theme?: 'secondary' | 'accent';
};

/** A round key of a keypad. */
export const KeypadKey = ({ text, onPress, size, theme }: Props) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [
      styles.key,
      size === 'double' ? styles.double : styles.single,
      theme === 'secondary' && styles.secondary,
      theme === 'accent' && styles.accent,
      pressed && styles.pressed,
    ]}
  >
    <Text style={[styles.text, theme === 'secondary' && styles.secondaryText]}>{text}</Text>
  </Pressable>
);

const { width } = Dimensions.get('window');
/**
 * At a width of 360 this is 90: a key 80 high, with a margin of 5 on each side.
 */
const quarter = width / 4;

/**
 * A double key is then 360 / 2 - 10 = 170 wide, or 180 with its margins, just what two single keys
 * take. The radius exceeds half the height, so the ends are fully round.
 */
const styles = StyleSheet.create({
  key: {
    justifyContent: 'center',
    height: Math.floor(quarter - 10),
    margin: 5,
    borderRadius: Math.floor(quarter),
    backgroundColor: '#333333',
  },
  single: { flex: 1, alignItems: 'center' },
  double: { alignItems: 'flex-start', width: width / 2 - 10, paddingLeft: 40 },
  secondary: { backgroundColor: '#a6a6a6' },
  accent: { backgroundColor: '#f09a36' },
  pressed: { opacity: 0.7 },
  text: { fontSize: 25, color: '#fff' },
  secondaryText: { color: '#060606' },
});

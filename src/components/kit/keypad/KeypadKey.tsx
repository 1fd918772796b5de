import { Dimensions, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { pressFeedback } from '@/components/pressFeedback';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { type GlyphName, Icon } from '../Icon';

type Props = {
  text: string;
  /** Drawn in place of the text, which stays the key's name. */
  glyph?: GlyphName;
  onPress?: () => void;
  /** Takes the room of two keys. */
  size?: 'double';
  theme?: 'secondary' | 'accent';
  style?: StyleProp<ViewStyle>;
};

/** On the phone a key answers at once; a browser would wait whether the finger scrolls. */
const atOnce = { delayPressIn: 0 };

/** A round key of a keypad. It counts every tap, however fast they follow each other. */
export const KeypadKey = ({ text, glyph, onPress, size, theme, style }: Props) => (
  <Pressable
    role="button"
    aria-label={text}
    hitSlop={MARGIN} // no tap falls between two keys
    onPress={onPress}
    {...atOnce}
    {...pressFeedback(colors.semiTransparentWhite, [
      styles.key,
      size === 'double' ? styles.double : styles.single,
      theme === 'secondary' && styles.secondary,
      theme === 'accent' && styles.accent,
      style,
    ])}
  >
    {glyph ? (
      <Icon name={glyph} size={30} color={colors.white} />
    ) : (
      <Text style={[styles.text, theme === 'secondary' && styles.secondaryText]}>{text}</Text>
    )}
  </Pressable>
);

const { width } = Dimensions.get('window');
const quarter = width / 4;
const MARGIN = 5;

const styles = StyleSheet.create({
  key: {
    justifyContent: 'center',
    height: Math.floor(quarter - 10),
    margin: MARGIN,
    borderRadius: Math.floor(quarter),
    backgroundColor: '#333333',
  },
  single: { flex: 1, alignItems: 'center' },
  double: { alignItems: 'flex-start', width: width / 2 - 10, paddingLeft: 40 },
  secondary: { backgroundColor: '#a6a6a6' },
  accent: { backgroundColor: '#f09a36' },
  text: { fontSize: 25, fontWeight: '600', color: '#fff' },
  secondaryText: { color: '#060606' },
});

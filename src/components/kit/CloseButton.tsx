import { type ColorValue, Pressable, StyleSheet } from 'react-native';
import { greys } from '@/theme/greys';
import { Text } from '../Text';
import { type GlyphName, Icon } from './Icon';

type Props = {
  onPress: () => void;
  color?: ColorValue;
  backgroundColor?: ColorValue;
  icon?: GlyphName;
  /** In place of the glyph. */
  letter?: string;
};

/** Closes a sheet, a card or a page that lies over another. */
export const CloseButton = ({
  onPress,
  color = greys.muted,
  backgroundColor = '#F3F4F6',
  icon = 'close',
  letter,
}: Props) => (
  <Pressable
    role="button"
    aria-label="Tutup"
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [styles.button, { backgroundColor }, pressed && styles.pressed]}
  >
    {letter ? <Text style={[styles.letter, { color }]}>{letter}</Text> : <Icon name={icon} size={24} color={color} />}
  </Pressable>
);

const styles = StyleSheet.create({
  button: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  letter: { fontSize: 16, fontWeight: '600' },
  pressed: { opacity: 0.7 },
});

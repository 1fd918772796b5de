/*
 * Turns loose text props into one style for the app's `Text`, with black Poppins as the default.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';

type Props = {
  text?: string | number;
  fontSize?: number;
  /**
   * A key of the palette, not a colour value: it is looked up in `colors` at render.
   */
  color?: keyof typeof colors;
  fontFamily?: string;
  textAlign?: TextStyle['textAlign'];
  /** Wins over the others, and takes colours from outside the palette. */
  extendStyle?: StyleProp<TextStyle>;
};

export const Typography = ({
  text,
  fontSize,
  color = 'black',
  fontFamily = 'Poppins-Regular',
  textAlign,
  extendStyle,
}: Props) => <Text style={[{ fontSize, color: colors[color], fontFamily, textAlign }, extendStyle]}>{text}</Text>;

import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import type { ColorValue, StyleProp, TextStyle } from 'react-native';

export type GlyphName = ComponentProps<typeof MaterialCommunityIcons>['name'];

type Props = { name: GlyphName; size?: number; color?: ColorValue; style?: StyleProp<TextStyle> };

/** A glyph for the eye. Screen readers skip it: the control around it has the name. */
export const Icon = ({ name, size = 20, color = '#000000', style }: Props) => (
  <MaterialCommunityIcons aria-hidden name={name} size={size} style={[{ color }, style]} />
);

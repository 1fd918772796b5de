import { type ColorValue, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { type GlyphName, Icon } from './kit/Icon';

/** What fills the box of a tile: a picture or a glyph. */
export type TileLook = {
  icon: GlyphName;
  iconImage?: ImageSourcePropType;
  iconBackgroundColor?: ColorValue;
  color: string;
  bgColor: string;
};

const sizes = {
  /** on the home page */
  large: { box: { width: 56, height: 56, borderRadius: 16 }, picture: { width: 30, height: 30 }, glyph: 24 },
  /** where the pins are chosen */
  medium: { box: { width: 52, height: 52, borderRadius: 14 }, picture: { width: 28, height: 28 }, glyph: 22 },
  /** in the preview of a closed card */
  small: { box: { width: 28, height: 28, borderRadius: 8 }, picture: { width: 12, height: 12 }, glyph: 14 },
};

type Props = {
  look: TileLook;
  size: keyof typeof sizes;
  /** Grey, for what can't be chosen. */
  isMuted?: boolean;
};

/** The coloured box of a service with its picture or glyph. A `QuickAccessTile` is a look. */
export function TileIcon({ look, size, isMuted = false }: Props) {
  const { box, picture, glyph } = sizes[size];
  const backgroundColor = isMuted ? '#F0F0F0' : (look.iconBackgroundColor ?? look.bgColor);
  return (
    <View style={[styles.box, box, { backgroundColor }]}>
      {look.iconImage ? (
        <Image source={look.iconImage} resizeMode="contain" style={[picture, isMuted && styles.muted]} />
      ) : (
        <Icon name={look.icon} size={glyph} color={isMuted ? '#d1d1d1' : look.color} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  muted: { opacity: 0.4 },
});

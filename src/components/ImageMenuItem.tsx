/*
 * Draws a pressable picture with a small caption below it, and lets the caller adjust the tile's
 * style.
 */
import { Image, type ImageSourcePropType, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { pressFeedback } from './pressFeedback';
import { Text } from './Text';

/**
 * `style` is listed after the tile's own, so a caller's width is meant to replace the 80.
 */
type Props = { image: ImageSourcePropType; label: string; style?: StyleProp<ViewStyle>; onPress?: () => void };

/** A tile of a menu. */
export const ImageMenuItem = ({ image, label, style, onPress }: Props) => (
  <Pressable role="button" onPress={onPress} {...pressFeedback(colors.almostTransparentBlack, [styles.tile, style])}>
    <Image source={image} resizeMode="contain" style={styles.image} />
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

/**
 * The caption is 90 wide in a tile of 80: it spills over by 5 on each side, which needs the
 * visible overflow.
 */
const styles = StyleSheet.create({
  tile: { width: 80, alignItems: 'center', overflow: 'visible' },
  image: { width: 40, height: 40, marginBottom: 1 },
  label: { width: 90, fontSize: 10, lineHeight: 12, textAlign: 'center', color: colors.black },
});

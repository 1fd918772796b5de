/*
 * A round badge with an icon in it, blue on a light tint unless the caller passes other colours.
 */
import { StyleSheet, View } from 'react-native';
import { type GlyphName, Icon } from '@/components/kit';
import { look } from './look';

type Props = { icon: GlyphName; color?: string; backgroundColor?: string };

export const GlyphBadge = ({ icon, color = look.blue, backgroundColor = look.tint }: Props) => (
  <View style={[styles.badge, { backgroundColor }]}>
    <Icon name={icon} size={18} color={color} />
  </View>
);

/**
 * The radius is half of 34, which makes the square a circle; change them together.
 */
const styles = StyleSheet.create({
  badge: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center', borderRadius: 17 },
});

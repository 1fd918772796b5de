/*
 * Draws a small rounded label, with an icon, a dot, both or neither before it. Which colours
 * belong to which state is up to the caller.
 */
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { type GlyphName, Icon } from './Icon';

type Props = {
  label: string;
  icon?: GlyphName;
  /** Of a dot before the label. */
  dotColor?: string;
  /**
   * Of the icon and the label; the dot has its own.
   */
  color?: ColorValue;
  backgroundColor?: ColorValue;
  /**
   * Also switches the border on: without a colour there is no border width either.
   */
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

/** How far a request is, in one or two words. */
export const StatusBadge = ({
  label,
  icon,
  dotColor,
  color,
  backgroundColor,
  borderColor,
  style,
  labelStyle,
}: Props) => (
  <View style={[styles.badge, { backgroundColor }, borderColor && { borderWidth: 1, borderColor }, style]}>
    {icon && <Icon name={icon} size={14} color={color} />}
    {dotColor && <View style={[styles.dot, { backgroundColor: dotColor }]} />}
    <Text style={[styles.label, { color }, labelStyle]}>{label}</Text>
  </View>
);

/**
 * The badge doesn't give way to its neighbours in a row, but stops at 60% of its parent's width,
 * where `flexShrink` lets a long label wrap.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    flexShrink: 0,
    alignItems: 'center',
    gap: 4,
    maxWidth: '60%',
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 12,
  },
  dot: { width: 7, height: 7, marginRight: 2, borderRadius: 4 },
  label: { flexShrink: 1, fontSize: 12, fontWeight: '600' },
});

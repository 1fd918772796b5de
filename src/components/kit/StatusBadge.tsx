import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { type GlyphName, Icon } from './Icon';

type Props = {
  label: string;
  icon?: GlyphName;
  color?: ColorValue;
  backgroundColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

/** How far a request is, in one or two words. */
export const StatusBadge = ({ label, icon, color, backgroundColor, style }: Props) => (
  <View style={[styles.badge, { backgroundColor }, style]}>
    {icon && <Icon name={icon} size={14} color={color} />}
    <Text style={[styles.label, { color }]}>{label}</Text>
  </View>
);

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
  label: { flexShrink: 1, fontSize: 12, fontWeight: '600' },
});

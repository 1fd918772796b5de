/*
 * Lays out one fact as a row: a glyph in a pale circle, and beside it a small label above its
 * value.
 */
import { type ColorValue, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { Text } from '../Text';
import { type GlyphName, Icon } from './Icon';

/**
 * `iconColor` tints the glyph alone; the circle behind it stays the same.
 */
type Props = { icon: GlyphName; iconColor?: ColorValue; label: string; value: string };

/** What is known of a thing, under its name and beside a glyph. */
export const InfoRow = ({ icon, iconColor = colors.blue, label, value }: Props) => (
  <View style={styles.row}>
    <View style={styles.circle}>
      <Icon name={icon} size={18} color={iconColor} />
    </View>
    <View style={styles.texts}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  </View>
);

/**
 * A radius of 18 is half of 36, which makes the square a circle. `flex: 1` keeps the texts to the
 * width left beside it, so a long value wraps. The capitals come from the style, and the caller
 * may write `label` in any case.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: tailwindColors.blue50,
  },
  texts: { flex: 1 },
  label: { fontSize: 11, letterSpacing: 0.4, textTransform: 'uppercase', color: greys.muted },
  value: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: greys.title },
});

/*
 * Centres a grey text, under a large glyph if one is given, in the room that its parent leaves.
 */
import { StyleSheet, View } from 'react-native';
import { tailwindColors } from '@/theme/tailwindColors';
import { Text } from '../Text';
import { type GlyphName, Icon } from './Icon';

/**
 * Without `icon` the glyph's margins go too, and the text alone is centred.
 */
type Props = { text: string; icon?: GlyphName };

/** Stands in the place of a list that has nothing to show. */
export const EmptyData = ({ text, icon }: Props) => (
  <View style={styles.fill}>
    {icon && <Icon name={icon} size={75} color={tailwindColors.grey400} style={styles.icon} />}
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center', marginVertical: 20 },
  icon: { marginTop: 40, marginBottom: 10 },
  text: { fontSize: 12, lineHeight: 20, letterSpacing: 0.4, textAlign: 'center', color: '#0000008a' },
});

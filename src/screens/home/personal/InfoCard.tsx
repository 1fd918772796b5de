/*
 * Draws one row of a card: a tinted icon, a small label and the value below it. An empty or absent
 * value appears as '-'.
 */
import { StyleSheet, View } from 'react-native';
import { type GlyphName, Icon } from '@/components/kit/Icon';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { titleFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';

type Props = { icon: GlyphName; label: string; value?: string; isLast?: boolean };

/**
 * `accessible` makes the row one element, so a screen reader reads the label together with its
 * value.
 */
export const InfoCard = ({ icon, label, value, isLast }: Props) => (
  <View accessible style={[styles.row, !isLast && styles.divided]}>
    <View style={styles.tile}>
      <Icon name={icon} size={22} color={colors.primary} />
    </View>
    <View style={styles.texts}>
      <Text maxFontSizeMultiplier={titleFontLimit} style={styles.label}>
        {label}
      </Text>
      <Text style={styles.value}>{value || '-'}</Text>
    </View>
  </View>
);

/**
 * The '10' added to the primary colour is a hexadecimal alpha, 16 of 255 or about 6%. It needs
 * that colour to be written as six hexadecimal digits.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12 },
  divided: { borderBottomWidth: 1, borderBottomColor: greys.fill },
  tile: {
    width: 40,
    height: 40,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.primary}10`,
  },
  texts: { flex: 1 },
  label: { fontSize: 12, color: greys.muted },
  value: { fontSize: 15, fontWeight: '600', color: greys.title },
});

import { StyleSheet, View } from 'react-native';
import { type GlyphName, Icon, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { hexToRgba } from '@/utils/color';
import { textOf } from '@/utils/reply';

type Props = {
  icon: GlyphName;
  label: string;
  /** As the site sends it. */
  value: unknown;
  iconColor?: string;
  isLast?: boolean;
};

/** One value of a card. */
export const InfoCard = ({ icon, label, value, iconColor = colors.primary, isLast = false }: Props) => (
  <View style={[styles.row, !isLast && styles.divided]}>
    <View style={[styles.tile, { backgroundColor: hexToRgba(iconColor, 0.15) }]}>
      <Icon name={icon} size={20} color={iconColor} />
    </View>
    <View style={styles.texts}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{textOf(value) || '-'}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  divided: { borderBottomWidth: 1, borderBottomColor: greys.fill },
  tile: { width: 36, height: 36, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  label: { fontSize: 12, color: greys.label },
  value: { fontSize: 15, fontWeight: '600', color: greys.title },
});

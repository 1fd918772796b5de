import { StyleSheet, View } from 'react-native';
import { Card, type GlyphName, Icon, Text } from '@/components/kit';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { look } from './look';

type Props = { icon: GlyphName; label: string; value: string };

/** One figure of the period. Three fill a row. */
export const MetricCard = ({ icon, label, value }: Props) => (
  <Card style={styles.card}>
    <View style={styles.badge}>
      <Icon name={icon} size={18} color={look.blue} />
    </View>
    <Text maxFontSizeMultiplier={columnFontLimit} style={styles.label}>
      {label}
    </Text>
    <Text maxFontSizeMultiplier={columnFontLimit} style={styles.value}>
      {value}
    </Text>
  </Card>
);

const styles = StyleSheet.create({
  card: { flexGrow: 1, flexBasis: '30%', alignItems: 'center', gap: 4, padding: 10 },
  badge: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: look.tint,
  },
  label: { fontSize: 11, textAlign: 'center', textTransform: 'uppercase', color: greys.muted },
  value: { fontSize: 16, fontWeight: '700', textAlign: 'center', color: greys.title },
});

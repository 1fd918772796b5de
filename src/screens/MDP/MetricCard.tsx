/*
 * Draws a centred card with a badge, a small label and a bold value. The value comes as finished
 * text, so rounding and units are settled before it gets here.
 */
import { StyleSheet } from 'react-native';
import { Card, type GlyphName, Text } from '@/components/kit';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { GlyphBadge } from './GlyphBadge';

type Props = { icon: GlyphName; label: string; value: string };

/** One figure of the period. Three fill a row. */
export const MetricCard = ({ icon, label, value }: Props) => (
  <Card style={styles.card}>
    <GlyphBadge icon={icon} />
    <Text maxFontSizeMultiplier={columnFontLimit} style={styles.label}>
      {label}
    </Text>
    <Text maxFontSizeMultiplier={columnFontLimit} style={styles.value}>
      {value}
    </Text>
  </Card>
);

/**
 * A basis of 30% lets three cards take 90% of a row and leaves 10% for gaps; flexGrow then shares
 * out what is left over.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, flexBasis: '30%', alignItems: 'center', gap: 4, padding: 10 },
  label: { fontSize: 11, textAlign: 'center', textTransform: 'uppercase', color: greys.muted },
  value: { fontSize: 16, fontWeight: '700', textAlign: 'center', color: greys.title },
});

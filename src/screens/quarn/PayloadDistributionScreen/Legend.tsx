/*
 * Holds the colours of the distribution's series and shows them as a row of swatches, hidden from
 * screen readers because the chart's own label names the series.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';

/**
 * The keys are the printed names, and Distribution looks its colours up by them, so renaming one
 * changes both. Their order is that of the row.
 */
export const legend = { Actual: '#0984e3', Handbook: '#b2bec3', 'Tarvo Target': '#00cec9' } as const;

/** Names the colours of the distribution. */
export const Legend = () => (
  <View aria-hidden style={styles.row}>
    {Object.entries(legend).map(([name, backgroundColor]) => (
      <View key={name} style={styles.entry}>
        <View style={[styles.swatch, { backgroundColor }]} />
        <Text style={styles.name}>{name}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  swatch: { width: 10, height: 10 },
  name: { fontSize: 11, color: greys.text },
});

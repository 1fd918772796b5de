/*
 * Lists each status beside a square of its colour, which is looked up in the same table that the
 * charts use by default.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { statusColors } from './minutes';

/**
 * The keys are the texts on the screen, in this order, and the values are names in statusColors.
 * The colour of WORK is also drawn for a status that the charts don't know, such as STANDBY.
 */
const labels = {
  WORK: 'clrReady',
  IDLE: 'clrIdle',
  DELAY: 'clrDelay',
  DOWN: 'clrDown',
  'SHIFT CHANGE': 'clrShift',
  'NON OB': 'clrNonOb',
} as const;

/** What the colours under the minutes mean. */
export const StatusLegend = () => (
  <View style={styles.legend}>
    {Object.entries(labels).map(([label, name]) => (
      <View key={label} style={styles.status}>
        <View style={[styles.square, { backgroundColor: statusColors[name] }]} />
        <Text style={styles.label}>{label}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  square: { width: 15, height: 15, borderRadius: 3 },
  label: { fontSize: 11, color: greys.text },
});

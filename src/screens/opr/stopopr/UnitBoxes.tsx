/*
 * Shows the running operation's unit, activity and starting meter reading in boxes built from one
 * list of label and value pairs.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import type { OprData } from '@/context';
import { greys } from '@/theme/greys';
import { showMeter } from '@/utils/meterReading';

/**
 * The label also serves as the box's key, so startLabel must differ from the two fixed labels.
 */
type Props = Pick<OprData, 'unit' | 'activity' | 'hmStart'> & { startLabel: string };

/** The running operation. */
export const UnitBoxes = ({ unit, activity, hmStart, startLabel }: Props) => (
  <View style={styles.boxes}>
    {[
      ['CODE NUMBER : ', unit || '-'],
      ['ACTIVITY CODE ', activity || '-'],
      [startLabel, showMeter(hmStart)],
    ].map(([label, value]) => (
      <View key={label} style={styles.box}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    ))}
  </View>
);

/**
 * Two boxes of 45% and the gap fill a row; the third wraps and grows to the full width.
 */
const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  box: {
    flexGrow: 1,
    flexBasis: '45%',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: greys.line,
  },
  label: { fontSize: 12, color: greys.text },
  value: { fontSize: 17, fontWeight: '700', color: greys.title },
});

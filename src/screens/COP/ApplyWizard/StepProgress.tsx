/*
 * Draws four equal segments and colours those whose position is below the step, so step 2 fills
 * positions 0 and 1. The positions are written out, and have to grow along with LAST_STEP.
 */
import { StyleSheet, View } from 'react-native';
import { greys } from '@/theme/greys';
import { look } from '../look';

/** Drawn only: the subtitle of the page says the same. */
export const StepProgress = ({ step }: { step: number }) => (
  <View aria-hidden style={styles.row}>
    {[0, 1, 2, 3].map((position) => (
      <View key={position} style={[styles.segment, position < step && styles.done]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6, paddingTop: 14, paddingHorizontal: 16 },
  segment: { flex: 1, height: 6, borderRadius: 3, backgroundColor: greys.line },
  done: { backgroundColor: look.blue },
});

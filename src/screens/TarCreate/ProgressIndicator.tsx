/*
 * Draws two dots joined by a line, the first one filled at either step and the second only at step
 * 2. Screen readers get the whole row as one image with a text.
 */
import { StyleSheet, View } from 'react-native';

/** Which of the two steps the user is at. */
export const ProgressIndicator = ({ step }: { step: 1 | 2 }) => (
  <View role="img" aria-label={`Langkah ${step} dari 2`} style={styles.row}>
    <View style={[styles.dot, styles.done]} />
    <View style={styles.line} />
    <View style={[styles.dot, step === 2 && styles.done]} />
  </View>
);

/**
 * The filled style has to follow the dot's in the array, or the white background would win.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: 12 },
  dot: { width: 14, height: 14, borderWidth: 2, borderColor: '#007AFF', borderRadius: 7, backgroundColor: '#FFFFFF' },
  done: { backgroundColor: '#007AFF' },
  line: { width: 40, height: 2, backgroundColor: '#007AFF' },
});

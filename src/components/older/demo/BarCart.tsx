/*
 * Draws five bars of fixed height in a row, followed by the two values as text. The props change
 * only the text, not the bars.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';

/**
 * Each is multiplied by 12, so 2 gives 24 and 6 gives 72. They are also the keys, so they must
 * differ.
 */
const HEIGHTS = [2, 3, 5, 4, 6];

/** A fixed picture of bars beside "3/7". */
export const BarCart = ({ value1, total }: { value1: string | number; total: string | number }) => (
  <View style={styles.row}>
    {HEIGHTS.map((height) => (
      <View key={height} style={[styles.bar, { height: height * 12 }]} />
    ))}
    <Text style={styles.text}>{`${value1}/${total}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', alignSelf: 'center', gap: 6, width: 180 },
  bar: { width: 16, backgroundColor: '#c43a31' },
  text: { marginLeft: 8, fontWeight: 'bold' },
});

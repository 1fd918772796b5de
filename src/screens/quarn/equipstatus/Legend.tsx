/*
 * Explains the look of the tiles with a sample of each and its meaning beside it. The samples are
 * hidden from screen readers, which get the meaning alone.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { BoardTitle } from './BoardTitle';
import { MARKED } from './tiles';

/**
 * The last two share their fill and differ only in the colour of the text, so a sample needs its
 * letters. The meaning is also the key of its row and has to be unique.
 */
const marks = [
  { fill: 'red', color: 'white', meaning: 'Activity operator tidak sesuai dengan data sistem' },
  { fill: MARKED, color: 'red', meaning: 'Unit BD' },
  { fill: MARKED, color: 'white', meaning: 'Unit STB' },
];

/** What the colours of the tiles mean. */
export const Legend = () => (
  <View>
    <BoardTitle title="REMARK" />
    {marks.map(({ fill, color, meaning }) => (
      <View key={meaning} style={styles.row}>
        <View aria-hidden style={[styles.chip, { backgroundColor: fill }]}>
          <Text style={[styles.sample, { color }]}>CN</Text>
        </View>
        <Text style={styles.meaning}>{meaning}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, margin: 4 },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 35,
    minHeight: 20,
    paddingHorizontal: 4,
    borderRadius: 8,
  },
  sample: { fontSize: 10, fontWeight: '900' },
  meaning: { flexShrink: 1, fontSize: 11 },
});

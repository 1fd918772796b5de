/*
 * Draws a legend in which each entry pairs a coloured swatch with a name and a number. `entries`
 * fixes order, wording and colour, while the numbers arrive as separate props under the keys named
 * there. Because the counts are spread into props, `memo` compares them one by one: a new counts
 * object with equal numbers draws nothing anew.
 */
import { memo } from 'react';
import { type ColorValue, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { clr, type DeviceCounts } from './board';

/**
 * The order matters beyond reading: narrow windows cut the list after the third entry. The colours
 * taken from `clr` are shared with the board, so a change there shows here too.
 */
const entries: [name: string, count: keyof DeviceCounts, color: ColorValue][] = [
  ['POPULATION', 'population', colors.white],
  ['INSTALLED', 'installed', 'blue'],
  ['ONLINE', 'online', clr[0]],
  ['OFFLINE', 'offline', clr[1]],
  ['NOT INSTALLED', 'notInstalled', clr[4]],
  ['EQUIPMT DOWN', 'down', clr[5]],
];

/** How many units the tiles show, by what their colours say. */
export const DeviceSummary = memo((counts: DeviceCounts) => {
  const isWide = useWindowDimensions().width > 1000;
  // A width of exactly 1000 still counts as narrow. There POPULATION, INSTALLED and ONLINE stand
  // on the left and the other three on the right; a wider window puts all six in one row.
  const columns = isWide ? [entries] : [entries.slice(0, 3), entries.slice(3)];
  return (
    <View style={styles.legend}>
      {columns.map((column) => (
        <View key={column[0]?.[0]} style={isWide ? styles.row : styles.column}>
          {column.map(([name, count, backgroundColor]) => (
            <View key={name} style={styles.entry}>
              <View style={[styles.swatch, { backgroundColor }]} />
              <Text maxFontSizeMultiplier={columnFontLimit} style={styles.text}>
                {`${name}: `}
                <Text style={styles.count}>{counts[count]}</Text>
              </Text>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', gap: 12, paddingVertical: 8, paddingHorizontal: 16, backgroundColor: colors.white },
  row: { flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
  column: { flex: 1, gap: 2 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  swatch: { width: 12, height: 12, borderWidth: StyleSheet.hairlineWidth, borderColor: greys.mark, borderRadius: 3 },
  text: { flexShrink: 1, fontSize: 12, color: greys.text },
  count: { fontWeight: 'bold', color: greys.title },
});

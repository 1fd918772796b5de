/*
 * Draws one horizontal bar for each department under a heading with the site's name and total.
 * `describeAchievement` turns the rows into texts, colours and percentages, and this component
 * only turns percentages into lengths. The window decides the width, the names take their share of
 * it, and the rest becomes the scale from 0 to `END`.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { sizeOfTexts } from '@/components/chart/Label';
import { Text } from '@/components/kit';
import type { SapDeptAchievement } from '@/services/fin/safetyAchievement';
import { greys } from '@/theme/greys';
import { describeAchievement } from './achievement';

type Props = { data: { name: string; achievement: SapDeptAchievement[] } };

/** Where the axis of the values ends, in per cent. Longer bars are cut there. */
const END = 130;

/** Kept free at both sides of the bars, for the departments' names and their figures. */
const MARGIN = 60;

/** How far a site has carried out its safety activities, and each of its departments. */
export const SapChart = memo(function SapChart({ data: { name, achievement } }: Props) {
  const { width: window, fontScale } = useWindowDimensions();
  // Keyed on the rows alone, so turning or resizing the window doesn't reckon them anew. It must
  // stay above the early return, as hooks have to run in the same order on each render.
  const site = useMemo(() => describeAchievement(achievement), [achievement]);
  // Without a department that achieved anything there is no description, and the chart leaves its
  // place empty.
  if (!site) return null;

  const isWide = window > 1000;
  // In order: width, least height, bar thickness, font size. Wide windows get a fixed 240,
  // narrower ones 95 per cent of the window.
  const [width, minHeight, thickness, fontSize] = isWide ? [240, 220, 7, 12] : [window * 0.95, 275, 11, 11];
  const names = sizeOfTexts(
    site.bars.map(({ dept }) => dept),
    fontScale,
    { fontSize },
  );
  // The names get at least `MARGIN`, but the cap of 35 per cent has the last word, so long names
  // can't squeeze out the bars: at most 84 of 240.
  const namesWidth = Math.min(Math.max(MARGIN, names.upright), width * 0.35);
  // With a width of 380 and names of 60, 260 remain for 130 per cent, so 58 per cent is 116 long
  // and its grey rest 84. Both end at the 100 per cent mark; from 100 on the rest is 0.
  const lengthOf = (percent: number) => ((width - namesWidth - MARGIN) * percent) / END;
  return (
    <View style={[styles.site, { width }]}>
      <Text role="heading" aria-level={2} style={styles.name}>
        {name} <Text style={site.isBehind && styles.behind}>{site.total}</Text>
      </Text>
      <View role="list" style={[styles.bars, { minHeight }]}>
        {site.bars.map(({ dept, percent, text, color }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the site may name a department twice
          <View key={place} accessible role="listitem" aria-label={`${dept}: ${text}`} style={styles.row}>
            <Text style={[styles.dept, { width: namesWidth, fontSize }]}>{dept}</Text>
            <View
              style={[
                styles.bar,
                styles.done,
                { width: lengthOf(Math.min(percent, END)), height: thickness, backgroundColor: color },
              ]}
            />
            <View
              style={[styles.bar, styles.rest, { width: lengthOf(Math.max(0, 100 - percent)), height: thickness }]}
            />
            <Text style={styles.percent}>{text}</Text>
          </View>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  site: { alignSelf: 'center' },
  name: { fontSize: 16, fontWeight: '600', textAlign: 'center', color: greys.title },
  behind: { color: '#c62828' },
  bars: { justifyContent: 'space-around', paddingVertical: 20 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
  dept: { paddingRight: 6, fontWeight: '500', textAlign: 'right', color: greys.label },
  bar: { borderTopRightRadius: 2, borderBottomRightRadius: 2 },
  done: { opacity: 0.5 },
  rest: { backgroundColor: '#ced6e0' },
  percent: { paddingLeft: 4, fontSize: 10, color: greys.label },
});

/*
 * Draws one card for a unit: a heading with both counts and their verdict, and below it the
 * device's bars above the hours and the other source's beneath them. One scale is made from the
 * cycles of both and handed to each drawing, so the same hour and the same payload look alike in
 * either. The names on the left stay in place while the hours scroll, so their rows must be as
 * high as those of the timeline.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScrollView, Text } from '@/components/kit';
import { cardShadow } from '@/theme/cardShadow';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { Counts } from './Counts';
import { type ComparisonUnit, rateUnit } from './comparison';
import { Hours, SourceHours, TimelineText } from './SourceHours';
import { compareColors, dravikColors, heightOf, type Scale, toSlots } from './timeline';

type Props = Omit<ComparisonUnit, 'model'>;

/** A unit's day by both sources, which mirror each other about the hours. Only the hours scroll. */
export const CycleComparisonChart = memo(function CycleComparisonChart(unit: Props) {
  const { cn, firm, dravikData, compareData, compareName } = unit;
  const { width } = useWindowDimensions();
  const isWide = width > 1000;
  // The payload is at least 1 because toBars divides by it, and a day may have only payloads of 0.
  // The memo keeps the object the same between drawings, and the memo of the bars in SourceHours
  // depends on that.
  const scale = useMemo((): Scale => {
    const cycles = [...dravikData, ...compareData];
    const payload = Math.max(1, ...cycles.map(({ payload }) => payload));
    return { slots: toSlots(cycles), payload, window: width, height: isWide ? 56 : 40 };
  }, [dravikData, compareData, width, isWide]);
  // Without a cycle from either source there is no slot, and the unit gets no card. This stays
  // below the hooks, which React needs in the same order at each drawing.
  if (scale.slots.length === 0) return;

  const counts = { dravik: dravikData.length, compared: compareData.length, compareName };
  const verdict = rateUnit(counts.dravik, counts.compared);
  // Counts the bearing line in: bars of 40 make an area of 42, like the outlines beside it.
  const barArea = [styles.source, { height: heightOf(scale) }];
  return (
    <View style={styles.card}>
      <View
        accessible
        role="heading"
        aria-label={`${cn} ${firm}, DRAVIK ${counts.dravik}, ${compareName} ${counts.compared}, ${verdict.text}%`}
        style={styles.header}
      >
        <Text style={styles.cn}>{cn}</Text>
        <Text style={styles.firm}>{firm}</Text>
        <Counts {...counts} compareColor={compareColors.bar} verdict={verdict} />
      </View>
      <View style={styles.timeline}>
        <View aria-hidden style={{ width: isWide ? 72 : 56 }}>
          <TimelineText text="Σ Cycle" />
          <View style={[barArea, { backgroundColor: dravikColors.line }]}>
            <TimelineText text="DRAVIK" style={styles.name} />
          </View>
          <TimelineText text="Jam" />
          <View style={[barArea, { backgroundColor: compareColors.bar }]}>
            <TimelineText text={compareName} style={[styles.name, styles.dark]} />
          </View>
          <TimelineText text="Σ Cycle" />
        </View>
        <ScrollView horizontal>
          <View>
            <SourceHours name="DRAVIK" cycles={dravikData} scale={scale} />
            <Hours scale={scale} />
            <SourceHours name={compareName} cycles={compareData} scale={scale} isCompared />
          </View>
        </ScrollView>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginBottom: 12,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: cardShadow,
  },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  cn: { flexGrow: 1, fontSize: 15, fontWeight: 'bold', color: greys.title },
  firm: { fontSize: 12, color: greys.label },
  timeline: { flexDirection: 'row' },
  source: { justifyContent: 'center', paddingLeft: 3 },
  name: { fontSize: 10, fontWeight: '600', color: colors.white },
  dark: { color: greys.title },
});

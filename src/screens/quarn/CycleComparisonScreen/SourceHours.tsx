/*
 * Draws the parts of a unit's timeline: the bars and hourly counts of one source, the row of hours
 * between the two sources, and the text that labels these rows from the side. All take their
 * columns from the same scale, which must span the cycles of both sources.
 */
import { useMemo } from 'react';
import { StyleSheet, type TextProps, View } from 'react-native';
import { Text } from '@/components/kit';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { HourTexts } from '../monitoring/HourTexts';
import { Outlines } from '../monitoring/Outlines';
import type { ComparisonCycle } from './comparison';
import { columnOf, getCountForHour, heightOf, type Scale, toBars, widthOf } from './timeline';

type Props = { name: string; cycles: readonly ComparisonCycle[]; scale: Scale; isCompared?: boolean };

/** One source's cycles of a unit: a bar for each, and how many each hour has. */
export function SourceHours({ name, cycles, scale, isCompared }: Props) {
  const layers = useMemo(() => toBars(cycles, scale, isCompared), [cycles, scale, isCompared]);
  // Each slot gets an entry, even with no cycle, so that the texts stay in their columns. A 0 is
  // left blank on the screen and out of the spoken label, which reads like "DRAVIK, 6.00: 12,
  // 8.00: 9".
  const counts = scale.slots.map((slot) => ({ hour: hourOf(slot), count: getCountForHour(cycles, slot) }));
  const label = counts.filter(({ count }) => count > 0).map(({ hour, count }) => `${hour}.00: ${count}`);
  // The reversed column puts the other source's counts below its bars, which makes the mirror
  // image.
  return (
    <View
      accessible
      aria-hidden={cycles.length === 0}
      role="img"
      aria-label={[name, ...label].join(', ')}
      style={isCompared && { flexDirection: 'column-reverse' }}
    >
      <HourTexts
        {...line}
        column={columnOf(scale)}
        texts={counts.map(({ count }) => count || '')}
        style={[styles.text, styles.count]}
      />
      <Outlines width={widthOf(scale)} height={heightOf(scale)} layers={layers} />
    </View>
  );
}

const line = { numberOfLines: 1, maxFontSizeMultiplier: columnFontLimit };

/**
 * Slots are in seconds and Date takes milliseconds. The hour is that of the phone's time zone, and
 * 23 is followed by 0.
 */
const hourOf = (slot: number) => new Date(slot * 1000).getHours();

export const Hours = ({ scale }: { scale: Scale }) => (
  <HourTexts {...line} column={columnOf(scale)} texts={scale.slots.map(hourOf)} style={styles.text} />
);

/** As high beside the timeline as in it. */
export const TimelineText = ({ text, style }: { text: string; style?: TextProps['style'] }) => (
  <Text {...line} style={[styles.text, style]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  text: { fontSize: 11, lineHeight: 18, color: greys.label },
  count: { fontWeight: 'bold', color: greys.title },
});

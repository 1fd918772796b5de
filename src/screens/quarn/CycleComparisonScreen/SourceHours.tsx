import { useMemo } from 'react';
import { StyleSheet, type TextProps, View } from 'react-native';
import { Text } from '@/components/kit';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { Outlines } from '../monitoring/Outlines';
import type { ComparisonCycle } from './comparison';
import { getCountForHour, heightOf, type Scale, toBars, widthOf } from './timeline';

type Props = { name: string; cycles: readonly ComparisonCycle[]; scale: Scale; isCompared?: boolean };

/** One source's cycles of a unit: a bar for each, and how many each hour has. */
export function SourceHours({ name, cycles, scale, isCompared }: Props) {
  const layers = useMemo(() => toBars(cycles, scale, isCompared), [cycles, scale, isCompared]);
  const counts = scale.slots.map((slot) => ({ hour: hourOf(slot), count: getCountForHour(cycles, slot) }));
  const label = counts.filter(({ count }) => count > 0).map(({ hour, count }) => `${hour}.00: ${count}`);
  return (
    <View
      accessible
      aria-hidden={cycles.length === 0}
      role="img"
      aria-label={[name, ...label].join(', ')}
      style={isCompared && { flexDirection: 'column-reverse' }}
    >
      <HourTexts scale={scale} texts={counts.map(({ count }) => count || '')} style={styles.count} />
      <Outlines width={widthOf(scale)} height={heightOf(scale)} layers={layers} />
    </View>
  );
}

const hourOf = (slot: number) => new Date(slot * 1000).getHours();

export const Hours = ({ scale }: { scale: Scale }) => (
  <HourTexts scale={scale} texts={scale.slots.map(hourOf)} style={styles.hour} />
);

type HourTextsProps = { scale: Scale; texts: (string | number)[]; style: TextProps['style'] };

const HourTexts = ({ scale, texts, style }: HourTextsProps) => (
  <View aria-hidden style={{ flexDirection: 'row', width: widthOf(scale) }}>
    {texts.map((text, place) => (
      <TimelineText key={scale.slots[place]} text={text} style={style} />
    ))}
  </View>
);

/** One line, as high beside the timeline as in it. */
export const TimelineText = ({ text, style }: { text: string | number; style?: TextProps['style'] }) => (
  <Text numberOfLines={1} maxFontSizeMultiplier={columnFontLimit} style={[styles.text, style]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  text: { fontSize: 11, lineHeight: 18, color: greys.label },
  hour: { flex: 1, textAlign: 'center' },
  count: { flex: 1, fontWeight: 'bold', textAlign: 'center', color: greys.title },
});

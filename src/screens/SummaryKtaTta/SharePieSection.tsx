/*
 * Draws shares as a pie with a legend below. Both are made from the same memoized slices, so a
 * colour chosen at random is the same in each and survives a render that changes nothing.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pie, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { getRandomColor } from '@/utils/color';
import { inFull } from '@/utils/figures';
import { ChartSection } from './ChartSection';
import type { Share } from './report';

/**
 * `drawing` is never read: a new object merely makes the slices anew, and with them the random
 * colours. An equal but new `shares` array does the same, so callers should pass on the one they
 * have.
 */
type Props = { title: string; shares: readonly Share[]; isBracketed?: boolean; height?: number; drawing: object };

/** What the reports name, as a pie over its legend. */
export const SharePieSection = memo(function SharePieSection({
  title,
  shares,
  isBracketed,
  height = 220,
  drawing,
}: Props) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each drawing has colours of its own
  const slices = useMemo(
    () =>
      shares.map(({ name, percent, color }) => ({
        value: percent,
        color: color || getRandomColor(),
        text: isBracketed ? `${name} (${inFull(percent)}%)` : `${name} : (${inFull(percent)}%) `,
      })),
    [shares, isBracketed, drawing],
  );
  // The pie's label already speaks every entry, so the legend is hidden from screen readers, which
  // would otherwise read it all twice.
  return (
    <ChartSection title={title}>
      <Pie label={`${title}: ${slices.map(({ text }) => text).join(', ') || '-'}`} size={height} slices={slices} />
      <View aria-hidden style={styles.legend}>
        {slices.map(({ color, text }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a name may be there twice, and a list comes whole
          <View key={place} style={styles.entry}>
            <View style={[styles.square, { backgroundColor: color }]} />
            <Text style={styles.text}>{text}</Text>
          </View>
        ))}
      </View>
    </ChartSection>
  );
});

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 4, paddingHorizontal: 8 },
  entry: { flexDirection: 'row', gap: 4, maxWidth: '100%' },
  square: { width: 15, height: 15, borderWidth: 1, borderColor: colors.white },
  text: { flexShrink: 1, fontSize: 12 },
});

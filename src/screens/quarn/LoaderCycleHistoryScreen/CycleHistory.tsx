/*
 * Draws one loader's day as a wide strip of 24 hour columns, with its name above or inside.
 * `toCells` turns the records into layers at the size chosen here, `Outlines` draws them, and
 * `HourTexts` writes the hours in columns of the same scale. The window's width decides on all
 * sizes, and the page's list uses `useDayWidth` too, so that both agree on the width.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text, useIsTextLarge } from '@/components/kit';
import { greys } from '@/theme/greys';
import { HourTexts } from '../monitoring/HourTexts';
import { Outlines } from '../monitoring/Outlines';
import { Pinned } from '../monitoring/WideList';
import { type LoaderHourRecord, toCells } from './loaderDay';

type Props = {
  data: readonly LoaderHourRecord[];
  /** The unit's code. */
  cn: string;
  /** The day in the page's pill. */
  date: string;
};

/** How wide a day is drawn. */
export const useDayWidth = () => useWindowDimensions().width * 8;

/** The trucks of a loader across a day. */
export const CycleHistory = memo(function CycleHistory({ data, cn, date }: Props) {
  // Eight windows wide: at 400 that is 3200, and an hour takes 3200 / 24, about 133.
  const width = useDayWidth();
  const isWide = useWindowDimensions().width > 1000;
  // The name moves into the strip by a negative margin of fixed size. Enlarged text would not fit
  // there, and on wide windows the name has a margin of its own instead.
  const isNameInside = !useIsTextLarge() && !isWide;
  const height = isWide ? 90 : 60;
  // Depends on the measures and not on the options object, which is new on each render. The layers
  // are therefore built again only for other records, another date or another window size.
  const layers = useMemo(
    () => toCells(data, date, { width, height, line: isWide ? 1 : 0.5 }),
    [data, date, width, height, isWide],
  );
  return (
    <View style={[styles.loader, isWide && styles.largeLoader]}>
      <Pinned>
        <Text
          role="heading"
          aria-level={3}
          style={[styles.name, isWide && styles.largeName, isNameInside && styles.inside]}
        >
          {cn}
        </Text>
      </Pinned>
      <View accessible role="img" aria-label={data.map(({ jam, cycle }) => `${jam}.00: ${cycle}`).join(', ')}>
        <Outlines width={width} height={height} layers={layers} />
        <HourTexts
          texts={data.map(({ jam }) => jam)}
          column={width / 24}
          style={[styles.hour, isWide && styles.largeHour]}
        />
      </View>
    </View>
  );
});

/**
 * The `large` styles come after the plain ones in each style array and replace only what differs.
 */
const styles = StyleSheet.create({
  loader: { marginBottom: 40 },
  largeLoader: { marginBottom: 20 },
  name: {
    alignSelf: 'flex-start',
    minWidth: 100,
    paddingHorizontal: 8,
    fontSize: 16,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  largeName: { marginBottom: 25, fontSize: 20 },
  inside: { marginBottom: -25 }, // the frames of the hours have room for it, above the boxes
  hour: { fontSize: 10, textAlign: 'left', color: greys.label }, // where it begins
  largeHour: { fontSize: 14 },
});

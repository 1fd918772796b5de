/*
 * Draws one day of a hauler as a strip twice as wide as the window: a title with the number of
 * trips, the outlines of the trips over the edges of the hours, and two rows of texts with the
 * cycles and the hours. Edges, texts and toTrips all work from the same width, which is what keeps
 * a trip in the column of its hour.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import type { Layer } from '../monitoring/boxes';
import { HourTexts } from '../monitoring/HourTexts';
import { Outlines } from '../monitoring/Outlines';
import { Pinned } from '../monitoring/WideList';
import { BASE, countTrips, type HaulerCycleRecord, HEADROOM, toTrips } from './haulerDay';

type Props = {
  data: HaulerCycleRecord;
  /** The unit's code. */
  cn: string;
  /** The day in the page's pill. */
  date: string;
};

/** The numbers of trips stand above the highest loads. */
const ABOVE = 16;

/** How wide a day is drawn. */
export const useDayWidth = () => useWindowDimensions().width * 2;

/** One day of a hauler. */
export const CycleHistory = memo(function CycleHistory({ data, cn, date }: Props) {
  const width = useDayWidth();
  const isWide = useWindowDimensions().width > 1000;
  const { timeData } = data;
  // Always a 24th, however many hours the data holds, since toTrips spreads 24 hours over the
  // width as well. A window of 720 gives a width of 1440 and columns of 60, a point a minute.
  const column = width / 24;
  const layers = useMemo((): Layer[] => {
    // Each hour has a left and a right edge. With columns of 60 the first one ends with a line at
    // 59.7, which touches the left edge of the second at 60.
    const edges = timeData.flatMap((_, place) => [
      { x: place * column, y: HEADROOM, width: 0.5, height: BASE },
      { x: (place + 1) * column - 0.3, y: HEADROOM, width: 0.3, height: BASE },
    ]);
    return [{ color: isWide ? 'grey' : 'pink', boxes: edges }, ...toTrips(data, date, width)];
  }, [data, timeData, date, width, column, isWide]);
  const hours = { column, maxFontSizeMultiplier: column / 16 }; // two digits fill a column
  // The strip is a single image to a screen reader, so this has to tell all of it, as in "6.00: 3,
  // 7.00: 4".
  const label = timeData.map(({ hour, cycle }) => `${hour}.00: ${cycle}`).join(', ');
  return (
    <View style={[styles.day, isWide && styles.largeDay]}>
      <Pinned>
        <Text style={[styles.title, isWide && styles.largeTitle]}>{`${cn} : ${countTrips(data)} trips`}</Text>
      </Pinned>
      <View accessible role="img" aria-label={label} style={styles.hours}>
        <View style={styles.trips}>
          <Outlines width={width} height={HEADROOM + BASE + 1} layers={layers} />
        </View>
        <HourTexts {...hours} texts={timeData.map(({ cycle }) => cycle)} style={styles.cycle} />
        <HourTexts
          {...hours}
          texts={timeData.map(({ hour }) => (isWide ? `${hour}.00` : hour))}
          style={[styles.hour, isWide && styles.largeHour]}
        />
      </View>
    </View>
  );
});

/**
 * The drawing is raised by HEADROOM, so that its y of HEADROOM, where the edges begin, meets the
 * top of the hours. The cycles are raised by ABOVE and are 88 high, which puts the row of hours at
 * 72, just below the base at 70. A load of 220 makes a box 110 high and fills HEADROOM and BASE
 * exactly.
 */
const styles = StyleSheet.create({
  day: { minHeight: 140 },
  largeDay: { minHeight: 200 },
  title: { fontSize: 16, fontWeight: '600', textAlign: 'center', color: '#2c3e50' },
  largeTitle: { fontSize: 20 },
  hours: { marginTop: ABOVE },
  trips: { position: 'absolute', top: -HEADROOM },
  cycle: { height: ABOVE + BASE + 2, marginTop: -ABOVE, fontSize: 10, color: greys.label },
  hour: { fontSize: 11, fontWeight: '500', color: '#575fcf' },
  largeHour: { fontSize: 13, fontWeight: '700' },
});

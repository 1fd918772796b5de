import { memo, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { HourTexts } from '../monitoring/HourTexts';
import { Outlines } from '../monitoring/Outlines';
import { type LoaderHourRecord, toVolume } from './loaderDay';

type Props = {
  data: readonly LoaderHourRecord[];
  /** The unit's code. */
  cn: string;
  /** Of the site's overburden, if it is known. */
  density?: number;
};

/** No loader fills more trucks in an hour, and a higher drawing would take more memory than a phone has. */
const MOST_CYCLES = 100;

/** What a loader has loaded in each hour: how often, and about how much. */
export const ProductionHistory = memo(function ProductionHistory({ data, cn, density }: Props) {
  const window = useWindowDimensions();
  const isWide = window.width > 1000;
  const width = window.width * 0.95;
  const column = width / 24;
  const size = isWide ? large : small;
  const { layers, height } = useMemo(() => {
    const heights = data.map(({ cycle }) => Math.min(cycle, MOST_CYCLES) * size.cycle);
    const height = Math.max(0, ...heights);
    const bars = heights.map((bar, place) => ({
      x: (place + 0.5) * column - size.bar / 2,
      y: height - bar,
      width: size.bar,
      height: bar,
    }));
    return { layers: [{ color: '#1e90ff', boxes: bars }], height };
  }, [data, column, size]);
  const volumes = data.map((hour) => toVolume(hour, density));
  const fontLimit = Math.max(column / (size.line + 2), 1); // beyond it the hours would run into each other
  const length = size.volume * Math.min(window.fontScale, fontLimit);
  return (
    <View style={[styles.loader, { width }]}>
      <Text role="heading" aria-level={2} style={[styles.name, isWide && styles.largeName]}>
        {cn}
      </Text>
      <View
        accessible
        role="img"
        aria-label={data.map(({ jam, cycle }, place) => `${jam}.00: ${cycle} cycles, ${volumes[place]}`).join('; ')}
      >
        <View style={styles.panel}>
          <Outlines width={column * data.length} height={height} layers={layers} />
          <HourTexts
            texts={data.map(({ jam }) => jam)}
            column={column}
            maxFontSizeMultiplier={fontLimit}
            style={{ fontSize: Math.min(size.hour, column * 0.6), color: greys.label }}
          />
        </View>
        <View style={styles.row}>
          {data.map(({ jam, cycle }, place) => (
            <View key={jam} style={[styles.upright, { width: column, height: length }]}>
              <Text
                maxFontSizeMultiplier={fontLimit}
                style={[styles.volume, isWide && styles.largeVolume, { width: length }, cycle <= 0 && styles.hidden]}
              >
                {volumes[place]}
              </Text>
            </View>
          ))}
        </View>
      </View>
    </View>
  );
});

/** What a cycle adds to its bar, the width of a bar, the text of an hour, and the length and the height of a volume. */
const small = { cycle: 5, bar: 5, hour: 9, volume: 40, line: 12 };
const large = { cycle: 7, bar: 10, hour: 14, volume: 50, line: 20 };

const styles = StyleSheet.create({
  loader: { alignSelf: 'center', paddingTop: 20 },
  name: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  largeName: { fontSize: 20, marginBottom: 30 },
  panel: { alignSelf: 'flex-start', gap: 3, paddingVertical: 5, marginBottom: 20, backgroundColor: '#f5f6fa' },
  row: { flexDirection: 'row' },
  upright: { alignItems: 'center', justifyContent: 'center' },
  volume: {
    fontSize: 10,
    lineHeight: small.line,
    textAlign: 'right',
    color: '#0a3d62',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#d1d8e0',
    transform: [{ rotate: '270deg' }],
  },
  largeVolume: { fontSize: 16, lineHeight: large.line },
  hidden: { color: 'transparent' },
});

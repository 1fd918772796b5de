import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { sliceOutlines } from './outline';

export type Slice = { value: number; color: string };

type Props = {
  /** Read aloud in place of the drawing: it tells the values. */
  label: string;
  /** Its height and its width. */
  size: number;
  /** From noon on. */
  slices: readonly Slice[];
};

/** Shares of a whole, without a legend. It draws again only for other figures: keep them with `useMemo`. */
export const Pie = memo(function Pie({ label, size, slices }: Props) {
  const radius = size / 2;
  const outlines = sliceOutlines(
    slices.map(({ value }) => value),
    radius,
  );
  return (
    <View accessible role="img" aria-label={label} style={[styles.pie, { width: size, height: size }]}>
      <Svg width={size} height={size} viewBox={`${-radius} ${-radius} ${size} ${size}`}>
        {slices.map(({ color }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they come whole, and nothing names them
          <Path key={place} d={outlines[place]} fill={color} stroke="white" strokeWidth={0.75} />
        ))}
      </Svg>
    </View>
  );
});

const styles = StyleSheet.create({ pie: { alignSelf: 'center' } });

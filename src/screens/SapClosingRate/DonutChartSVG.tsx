/*
 * Draws a percentage as a ring with the figure in its middle and an optional title below. The ring
 * is one path used twice: in full as a pale track, then as a coloured dash whose length follows
 * the percentage. Sizes are in units of the viewBox, and the font scale enlarges drawing and text
 * offsets together.
 */
import { useId } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { toFigure } from '@/utils/figures';

type Props = {
  /** What is no number leaves the ring empty. */
  percentage?: number;
  size?: number;
  strokeWidth?: number;
  title?: string;
};

/** A ring that fills clockwise from the top, around its percentage. */
export function DonutChartSVG({ percentage = Number.NaN, size = 100, strokeWidth = 15, title }: Props) {
  const { fontScale } = useWindowDimensions(); // the drawing grows with its texts
  const gradient = useId(); // or all rings of a page would take the colours of the first one
  // With the default size 100 and stroke 15 the radius is 34, so the stroke reaches from 26.5 to
  // 41.5 and stays inside the 50 available.
  const radius = (size - strokeWidth) / 2.5;
  const length = 2 * Math.PI * radius;
  // Two half circles, since an SVG arc that ends where it starts draws nothing. They begin at the
  // top and run clockwise, and so does the dash.
  const ring = `M${size / 2},${size / 2 - radius}a${radius},${radius} 0 0 1 0,${2 * radius}a${radius},${radius} 0 0 1 0,${-2 * radius}z`;
  // NaN and infinite values read "-" rather than as a figure.
  const text = Number.isFinite(percentage) ? `${toFigure(percentage, 1)}%` : '-';
  // For 25 the dash is a quarter of the length, about 53 of 214, and the gap after it is a full
  // length, so no second dash appears. From 100 on the dashes are left out and the ring closes.
  // NaN fails the test for more than 0, as do 0 and negative values, which leaves the track alone.
  return (
    <View accessible role="img" aria-label={[title, text].join(' ').trim()} style={{ width: size * fontScale }}>
      <Svg width={size * fontScale} height={size * fontScale} viewBox={`0 0 ${size} ${size}`}>
        <Defs>
          <LinearGradient id={gradient} gradientUnits="userSpaceOnUse" x1={size} y1={0} x2={0} y2={size}>
            <Stop offset={0} stopColor={percentage < 70 ? '#eb2f06' : '#079992'} />
            <Stop offset={1} stopColor={colors.forestBlue} />
          </LinearGradient>
        </Defs>
        <Path d={ring} stroke="#f5f6fa" strokeWidth={strokeWidth} fill="none" />
        {percentage > 0 && (
          <Path
            d={ring}
            stroke={`url(#${gradient})`}
            strokeWidth={strokeWidth}
            strokeDasharray={percentage < 100 ? [(length * percentage) / 100, length] : undefined}
            fill="none"
          />
        )}
        <Circle cx={size / 2} cy={size / 2} r={radius - strokeWidth} fill={colors.white} />
      </Svg>
      <Text style={[styles.percentage, { top: 33 * fontScale }]}>{text}</Text>
      {title && <Text style={[styles.title, { marginTop: -10 * fontScale }]}>{title}</Text>}
    </View>
  );
}

/**
 * A top of 33 and half the line height of 34 put the figure's centre at 50, the middle of a ring
 * of the default size.
 */
const styles = StyleSheet.create({
  percentage: {
    position: 'absolute',
    width: '100%',
    fontSize: 15,
    lineHeight: 34,
    letterSpacing: -0.5, // 100.0% fits into the ring
    fontWeight: 'bold',
    textAlign: 'center',
  },
  title: { fontSize: 14, fontWeight: '500', textAlign: 'center' },
});

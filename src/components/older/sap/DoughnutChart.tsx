/*
 * Draws a percentage as a ring: a faint full track, and over it an arc whose colour depends on the
 * value. Sizes derive from the window unless the caller gives them.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { tailwindColors } from '@/theme/tailwindColors';

/**
 * Read once when the module loads, so a later change of window size doesn't resize the ring.
 */
const screen = Dimensions.get('window');

type Props = {
  /** Anything but a number leaves the ring empty. */
  percentage?: number | string;
  radius?: number;
  strokeWidth?: number;
  /** Of the track. */
  color?: string;
};

function colorOf(percentage: number) {
  // Exactly 95 and exactly 50 belong to the higher band.
  if (percentage >= 95) return tailwindColors.hijaudaun;
  return percentage >= 50 ? 'skyblue' : 'tomato';
}

/** A ring that fills clockwise from the top. */
export function DoughnutChart({
  percentage = '-',
  radius = screen.height / 47,
  strokeWidth = radius / 4,
  color = tailwindColors.deepgray,
}: Props) {
  // Text such as "-" becomes NaN, which isn't above 0, so no arc is drawn.
  const value = Number(percentage);
  // The arc is one dash of this length, shifted to hide the rest: at 25, three quarters are
  // hidden. Values over 100 count as 100.
  const circumference = 2 * Math.PI * radius;
  const center = radius + strokeWidth;
  const circle = { cx: center, cy: center, r: radius, strokeWidth, fill: 'none', strokeLinecap: 'round' } as const;
  return (
    <View style={styles.tile}>
      <Svg width={2 * center} height={2 * center}>
        <Circle {...circle} stroke={color} strokeOpacity={0.1} />
        {value > 0 && (
          <Circle
            {...circle}
            stroke={colorOf(value)}
            strokeOpacity={0.5}
            strokeDasharray={circumference}
            strokeDashoffset={circumference - (circumference * Math.min(value, 100)) / 100}
            transform={`rotate(-90 ${center} ${center})`}
          />
        )}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: screen.width / 7.7,
    height: screen.height / 13,
    borderRadius: 12,
    backgroundColor: '#ecf0f1',
  },
});

/*
 * Draws progress as two SVG circles on one another: a grey track and a coloured arc whose dash
 * length stands for the percentage.
 */
import Svg, { Circle } from 'react-native-svg';

type Props = { size: number; strokeWidth: number; percentage: number; color: string };

/** A ring that fills clockwise from the top, and is full from 100 percent on. */
export function ProgressCircle({ size, strokeWidth, percentage, color }: Props) {
  const center = size / 2;
  // A stroke lies half on each side of its path: size 56 and stroke 4 give radius 26, and 26 + 2
  // just reaches the edge at 28.
  const radius = (size - strokeWidth) / 2;
  // The arc's dash is a share of this, and the gap after it is a whole round, so the dash cannot
  // repeat. At 0 the arc is left out, since its round caps could still leave a dot.
  const circumference = 2 * Math.PI * radius;
  const circle = { cx: center, cy: center, r: radius, strokeWidth, fill: 'none' };
  return (
    <Svg width={size} height={size}>
      <Circle {...circle} stroke="#E0E0E0" />
      {percentage > 0 && (
        <Circle
          {...circle}
          stroke={color}
          strokeLinecap="round"
          strokeDasharray={[(circumference * Math.min(percentage, 100)) / 100, circumference]}
          transform={`rotate(-90 ${center} ${center})`}
        />
      )}
    </Svg>
  );
}

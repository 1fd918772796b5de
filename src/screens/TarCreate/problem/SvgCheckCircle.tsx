/*
 * Draws a green circle with a tick as one stroked path, hidden from screen readers.
 */
import { Path, Svg } from 'react-native-svg';

export const SvgCheckCircle = () => (
  <Svg aria-hidden width={160} height={160} viewBox="0 0 160 160" fill="none">
    <Path
      d="M80 12a68 68 0 1 0 0 136 68 68 0 0 0 0-136ZM50 82l21 21 40-44"
      stroke="#31AA27"
      strokeWidth={9}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

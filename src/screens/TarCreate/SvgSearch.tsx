/*
 * Draws a pale magnifying glass of fixed size and color, hidden from screen readers.
 */
import { Path, Svg } from 'react-native-svg';

export const SvgSearch = () => (
  <Svg aria-hidden width={24} height={24} viewBox="0 0 24 24" fill="none">
    <Path
      d="M11 18a7 7 0 1 0 0-14 7 7 0 0 0 0 14ZM16.2 16.2 20.5 20.5"
      stroke="#B9C6DC"
      strokeWidth={2}
      strokeLinecap="round"
    />
  </Svg>
);

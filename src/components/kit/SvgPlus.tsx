/*
 * Draws a white plus, hidden from screen readers; passed properties replace the defaults.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

export const SvgPlus = (props: SvgProps) => (
  <Svg aria-hidden width={22} height={22} viewBox="0 0 22 22" fill="none" {...props}>
    <Path d="M11 1.5v19M1.5 11h19" stroke="#fff" strokeWidth={3} strokeLinecap="round" />
  </Svg>
);

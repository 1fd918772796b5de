/*
 * Draws a white send icon, 22 by 22 unless the caller's props, which are spread last, say
 * otherwise.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

export const SvgTablerSend = (props: SvgProps) => (
  <Svg aria-hidden width={22} height={22} viewBox="0 0 24 24" fill="none" {...props}>
    <Path
      d="M10 14 21 3M21 3l-6.5 18a.55.55 0 0 1-1 0L10 14l-7-3.5a.55.55 0 0 1 0-1z"
      stroke="#fff"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

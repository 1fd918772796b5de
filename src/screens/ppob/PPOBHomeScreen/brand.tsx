/*
 * Draws two marks as vector paths, a wordmark in round strokes and an emblem as a filled shape.
 * Each takes one color and spreads the other props after its own defaults, so a caller sets the
 * size and can even replace the viewBox.
 */
import type { ColorValue } from 'react-native';
import { Path, Svg, type SvgProps } from 'react-native-svg';

type Props = SvgProps & { color: ColorValue };

const letters = [
  'M8 86v-78l52 52 52-52v78',
  'M194 8v46q0 32 32 32h40q32 0 32-32v-46',
  'M380 86v-78h72q32 0 32 24t-32 24h-72M440 56l44 30',
  'M562 8l56 78 56-78',
  'M856 8h-104v78h104M752 47h92',
  'M938 8l104 78M1042 8l-104 78',
].join('');

/** The wallet's name. */
export const SvgMurvexWordmark = ({ color, ...props }: Props) => (
  <Svg aria-hidden viewBox="0 0 1050 94" fill="none" {...props}>
    <Path d={letters} stroke={color} strokeWidth={16} strokeLinejoin="round" strokeLinecap="round" />
  </Svg>
);

/**
 * The subpaths must stay in one path, since evenodd counts outlines: inside the hexagon and the
 * large shape is two, so empty; inside a small shape as well is three, so filled again.
 */
const emblem = [
  'M130 6l107 62v124l-107 62-107-62v-124z',
  'M90 62h56a33 33 0 0 1 22 58a40 40 0 0 1-18 78h-60z',
  'M118 88h24a11 11 0 0 1 0 22h-24z',
  'M118 138h30a16 16 0 0 1 0 32h-30z',
].join('');

/** The emblem of who runs it. */
export const SvgBrantelLogo = ({ color, ...props }: Props) => (
  <Svg aria-hidden viewBox="0 0 260 260" fill="none" {...props}>
    <Path d={emblem} fill={color} fillRule="evenodd" />
  </Svg>
);

import { tailwindColors } from '@/theme/tailwindColors';
import { hexToRgba } from '@/utils/color';

const { green500, green700, red500, red700, yellow500, yellow700, blue500, blue700 } = tailwindColors;
const badge = (ground: string, color: string) => ({ backgroundColor: hexToRgba(ground, 0.15), color });

/** The first that fits holds. */
const badges: [words: RegExp, ReturnType<typeof badge>][] = [
  [/approved|confirm/i, badge(green500, green700)],
  [/reject|denied/i, badge(red500, red700)],
  [/pending|waiting/i, badge(yellow500, yellow700)],
  [/^/, badge(blue500, blue700)],
];

/** The colours of a claim's badge: the site has many words for the same few states. */
export const getStatusStyle = (status: string) => badges.find(([words]) => words.test(status))?.[1];

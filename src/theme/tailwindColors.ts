/*
 * Builds one colour table from compact strings of shades. `scale` pairs each shade with its level;
 * the results appear both flattened into names such as `grey500` and, for some families, as
 * objects indexed by level. The named colours of the theme are spread in first, so the entries
 * after them win where names meet.
 */
import { colors } from './colors';

/**
 * Must stay in ascending order, as `scale` matches shades to levels by position.
 */
const levels = [50, 100, 200, 300, 400, 500, 600, 700, 800, 900] as const;
type Level = (typeof levels)[number];
type LaterLevel = Exclude<Level, 50>;

/** From level 50 on. */
const families = {
  grey: '#f9fafb #f3f4f6 #e5e7eb #d1d5db #9ca3af #6b7280 #4b5563 #374151 #1f2937 #111827',
  red: '#fdf2f2 #fde8e8 #fbd5d5 #f8b4b4 #f98080 #f05252 #e02424 #c81e1e #9b1c1c #771d1d',
  yellow: '#fefce8 #fef9c3 #fef08a #fde047 #facc15 #eab308 #ca8a04 #a16207 #854d0e #713f12',
  green: '#f0fdf4 #dcfce7 #bbf7d0 #86efac #4ade80 #22c55e #16a34a #15803d #166534 #14532d',
  blue: '#f0f5ff #dbeafe #bfdbfe #93c5fd #60a5fa #3b82f6 #2563eb #1d4ed8 #1e40af #1e3a8a',
  indigo: '#eef2ff #e0e7ff #c7d2fe #a5b4fc #818cf8 #6366f1 #4f46e5 #4338ca #3730a3 #312e81',
  violet: '#f5f3ff #ede9fe #ddd6fe #c4b5fd #a78bfa #8b5cf6 #7c3aed #6d28d9 #5b21b6 #4c1d95',
  orange: '#FFFAF0 #FDF4E3 #FBE7C6 #F7D1A0 #F0B978 #EEA640 #E38D29 #C36B19 #9E4C13 #8A3D10',
  lightGreen: '#F7FFED #E4FFD6 #BEFDB2 #9AEF8E #77D15E #61C153 #51A840 #3E8D31 #2E7525 #1F581A',
};

/** From level 100 on. */
const laterFamilies = {
  slate: '#F1F5F7 #D9E2E7 #BCCCDC #9Fb3C8 #829AB1 #627D98 #486581 #334E68 #243B53',
  zinc: '#F8FBFC #E3EAF0 #C5D4E3 #A3BDD9 #7A9ECC #647DAd #4E638E #3F5272 #344866',
  neutral: '#F6F7F8 #EAECEC #DFE2E2 #CCD0D1 #B9BEBF #A3AAAB #8D8F91 #74787A #5D6063',
};

/**
 * Aligns shades with the end of `levels`. Nine shades skip 10 - 9 = 1 level, so the first belongs
 * to 100; ten skip none and start at 50.
 */
function scale(shades: string) {
  const list = shades.split(' ');
  const ownLevels = levels.slice(levels.length - list.length);
  return Object.fromEntries(ownLevels.map((level, index) => [level, list[index]]));
}

/**
 * Joins family and level: the sixth shade of `grey`, at level 500, becomes `grey500`.
 */
const flatShades = Object.fromEntries(
  Object.entries({ ...families, ...laterFamilies }).flatMap(([family, shades]) =>
    Object.entries(scale(shades)).map(([level, shade]) => [`${family}${level}`, shade]),
  ),
);

/**
 * Taken out here so that neither the table nor its type, derived from `shared`, offers it.
 */
const { primaryDisabled: _, ...shared } = colors;

/** These four are single colours. Their shades have flat names only, `red500`: so typed, `red[500]` doesn't compile. */
type SingleColor = 'red' | 'yellow' | 'green' | 'blue';

/**
 * Describes the table by hand, and the cast through `unknown` keeps the compiler from comparing
 * the two: a new family or scale has to be added in both.
 */
type TailwindColors = Record<Exclude<keyof typeof shared, SingleColor> | 'transparent', string> &
  Record<SingleColor, string & Record<Level, symbol>> &
  Record<`${keyof typeof families}${Level}` | `${keyof typeof laterFamilies}${LaterLevel}`, string> &
  Record<'gray' | 'indigo' | 'violet' | 'orange', Record<Level, string>> &
  Record<keyof typeof laterFamilies, Record<LaterLevel, string>>;

/** Shades by flat name, `grey500`, or by scale and level, `gray[500]`; beside them the named colours. */
export const tailwindColors = {
  ...shared,
  primary: '#F6685E',
  primaryDark: '#F6685E',
  transparent: 'rgba(255,255,255,0)',
  ...flatShades,
  gray: scale(families.grey),
  indigo: scale(families.indigo),
  violet: scale(families.violet),
  orange: scale(families.orange),
  slate: scale(laterFamilies.slate),
  zinc: scale(laterFamilies.zinc),
  neutral: scale(laterFamilies.neutral),
} as unknown as TailwindColors;

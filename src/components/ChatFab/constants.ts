/** Lengths in layout units, times in ms. */
export const FAB_SIZE = 64;
/** The white disc covers the ring at rest and leaves 3 of it visible when shrunk. */
export const INNER_LARGE = 66;
export const INNER_SMALL = 58;
export const SCALE_SMALL = INNER_SMALL / INNER_LARGE;

export const SPECTRUM = [
  '#0D47A1',
  '#1565C0',
  '#1E88E5',
  '#42A5F5',
  '#00ACC1',
  '#26C6DA',
  '#3949AB',
  '#5C6BC0',
] as const;
/** One turn of the ring takes between these times, swinging back and forth once a cycle. */
export const SPEED_FAST = 1000;
export const SPEED_SLOW = 4000;
export const SPEED_CYCLE = 5000;

export const TARGET_SIZE = 72;
export const TARGET_HIT_RADIUS = 90;
export const GRADIENT_HEIGHT = 260;
export const CLOSE_ZONE_SIZE = 26;

export const ALLOWED_ROUTES = new Set(['Home', 'HomeTab', 'AdmOprTab', 'SapTab', 'EssTab', 'ProfileTab']);

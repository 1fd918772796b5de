'worklet'; // all of it runs on the animation thread
import { CLOSE_ZONE_SIZE, FAB_SIZE, TARGET_HIT_RADIUS, TARGET_SIZE } from './constants';

type Insets = { top: number; bottom: number; left: number; right: number };
type Size = { width: number; height: number };

const MARGIN = 8;
/** Above this speed, in units a second, a fling decides the side. */
const FLING_SPEED = 400;

/** Whether the button, by its top left corner, lies close enough to the drop target. */
export function isNearTarget(x: number, y: number, insets: Insets, screen: Size) {
  const targetY = insets.top + 40 + TARGET_SIZE / 2;
  return Math.hypot(x + FAB_SIZE / 2 - screen.width / 2, y + FAB_SIZE / 2 - targetY) < TARGET_HIT_RADIUS;
}

/** The side on which a released button comes to rest: where a fling points, else where it would be 0.15 s later. */
export function restingX(x: number, speed: number, insets: Insets, screen: Size) {
  const left = insets.left + MARGIN;
  const right = screen.width - FAB_SIZE - insets.right - MARGIN;
  const goesLeft = Math.abs(speed) > FLING_SPEED ? speed < 0 : x + speed * 0.15 + FAB_SIZE / 2 < screen.width / 2;
  return goesLeft ? left : right;
}

/** How far the button may glide up and down. */
export const verticalBounds = (insets: Insets, screen: Size): [number, number] => [
  insets.top + MARGIN,
  screen.height - FAB_SIZE - insets.bottom - MARGIN,
];

/** A touch on the small cross, measured from the button's top left corner. */
export const isOnCross = (x: number, y: number) => x >= FAB_SIZE - CLOSE_ZONE_SIZE && y <= CLOSE_ZONE_SIZE;

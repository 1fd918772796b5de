import type { WhenDragged } from './types';

/** In a browser the toolkit tells of no drag, and a mouse has a wheel. */
export const whenDragged: WhenDragged = (onDrag) => ({ onTouchMove: onDrag, onWheel: onDrag });

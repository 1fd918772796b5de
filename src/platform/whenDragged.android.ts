/*
 * Passes the callback on as the list's own drag event.
 */
import type { WhenDragged } from './types';

export const whenDragged: WhenDragged = (onScrollBeginDrag) => ({ onScrollBeginDrag });

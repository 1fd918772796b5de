/*
 * Notes each request in `phone.asked`, then vibrates where the browser can: 10 ms for
 * `impactLight`, otherwise 20.
 */
import { phone } from './phone';
import type { HapticKind } from './types';

export const haptics = {
  play(kind: HapticKind) {
    phone.asked.push(`haptic: ${kind}`);
    navigator.vibrate?.(kind === 'impactLight' ? 10 : 20);
  },
  vibrate(milliseconds: number) {
    phone.asked.push(`vibration: ${milliseconds} ms`);
    navigator.vibrate?.(milliseconds);
  },
};

import { phone } from './phone';
import type { Keyboard } from './types';

export const keyboard: Keyboard = {
  onShown: (listener) => phone.on('keyboard', ({ height }) => height > 0 && listener({ height })),
  onHidden: (listener) => phone.on('keyboard', ({ height }) => height === 0 && listener()),
  dismiss: () => (document.activeElement as HTMLElement | null)?.blur(),
};

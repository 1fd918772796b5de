import { phone } from './phone';
import type { Keyboard } from './types';

/** In the toolkit Space presses buttons only; people choose with it as well. */
document.addEventListener('keydown', (event) => {
  const target = event.target as HTMLElement;
  if (event.key !== ' ' || !target.matches('[role=radio]')) return;
  event.preventDefault(); // or the page scrolls
  target.click();
});

export const keyboard: Keyboard = {
  getHeight: () => phone.keyboardHeight,
  onShown: (listener) => phone.on('keyboard', ({ height }) => height > 0 && listener({ height })),
  onHidden: (listener) => phone.on('keyboard', ({ height }) => height === 0 && listener()),
  dismiss() {
    (document.activeElement as HTMLElement | null)?.blur();
    phone.showKeyboard(0);
  },
};

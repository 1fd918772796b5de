import { useHasLasted } from './useHasLasted';
import { useKeyboardHeight } from './useKeyboardHeight';

/**
 * The style of what fills a modal. It ends where the keyboard begins, and it is deaf at first: the second tap of a double
 * tap is not meant for what has just appeared under the finger.
 */
export function useModalScreen(isOpen: boolean) {
  const paddingBottom = useKeyboardHeight();
  const isSettled = useHasLasted(isOpen, 300);
  return { paddingBottom, pointerEvents: isSettled ? 'auto' : 'none' } as const;
}

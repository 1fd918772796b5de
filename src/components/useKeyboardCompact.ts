import { useHasLasted } from './useHasLasted';
import { useKeyboardHeight } from './useKeyboardHeight';

type Options = {
  /** Behind the button, and under the page while the keyboard is down. */
  defaultBgColor?: string;
  /** Under the page while the keyboard is up: the button's colour. */
  keyboardBgColor?: string;
  defaultPadding?: number;
  compactPadding?: number;
};

const DURATION = 50;

/**
 * Lets the button at the foot of a form rest on the keyboard. `animatedCtaStyle` is for the `Animated.View` around it,
 * `isKeyboardVisible` for its `compact`, `safeAreaBgColor` for the page's `safeAreaBackgroundColor`.
 */
export function useKeyboardCompact({
  defaultBgColor = '#FFFFFF',
  keyboardBgColor = '#f4433670',
  defaultPadding = 16,
  compactPadding = 0,
}: Options = {}) {
  const isShown = useKeyboardHeight() > 0;
  const isKeyboardVisible = useHasLasted(isShown, DURATION);
  return {
    isKeyboardVisible,
    animatedCtaStyle: {
      padding: isShown ? compactPadding : defaultPadding,
      backgroundColor: defaultBgColor,
      transitionProperty: 'padding',
      transitionDuration: DURATION,
    } as const,
    safeAreaBgColor: isKeyboardVisible ? keyboardBgColor : defaultBgColor,
  };
}

import { useRef } from 'react';
import { type AlertButton, alert } from '@/platform/alerts';

type Question = {
  title: string;
  text: string;
  /** The way out, which changes nothing. */
  no: string;
  yes: AlertButton;
};

/** Asks before something is done, and once: a second tap may come before the question lies over the button. */
export function useQuestion() {
  const isOpen = useRef(false);
  return function ask({ title, text, no, yes }: Question) {
    if (isOpen.current) return;
    isOpen.current = true;
    const closeAnd = (follow?: () => void) => () => {
      isOpen.current = false;
      follow?.();
    };
    alert(title, text, [
      { text: no, style: 'cancel', onPress: closeAnd() },
      { ...yes, onPress: closeAnd(yes.onPress) },
    ]);
  };
}

import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

type OnPress = (event: GestureResponderEvent) => void;

/** Taps that have queued up arrive together, before the first could disable its button: only that one counts. */
export function useSinglePress(onPress?: OnPress | null): OnPress {
  const isTaken = useRef(false);
  return (event) => {
    if (isTaken.current) return;
    isTaken.current = true;
    setTimeout(() => {
      isTaken.current = false;
    });
    onPress?.(event);
  };
}

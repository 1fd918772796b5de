import { useCallback, useEffect, useRef } from 'react';
import { useStack } from '@/context/navigation';
import { useOnFocus } from '@/context/useOnFocus';
import { onBack } from '@/platform/backButton';

/**
 * Asks before the page is left, by whatever way, while `mustAsk` says so. `leave` is the page's own way out.
 */
export function useLeaveGuard(mustAsk: () => boolean, ask: () => void) {
  const navigation = useStack();
  const isLeaving = useRef(false);

  const leave = useCallback(
    (go: () => void = navigation.goBack) => {
      isLeaving.current = true;
      go();
    },
    [navigation],
  );
  const pressBack = useCallback(() => {
    if (mustAsk()) ask();
    else leave();
    return true;
  }, [mustAsk, ask, leave]);

  useOnFocus(useCallback(() => onBack(pressBack), [pressBack]));
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (isLeaving.current || !mustAsk()) return;
        event.preventDefault();
        ask();
      }),
    [navigation, mustAsk, ask],
  );
  return { leave, pressBack };
}

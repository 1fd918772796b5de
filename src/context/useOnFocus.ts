import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { events } from '@/platform/events';

/**
 * Runs whenever the page or tab comes to the front, once that has been drawn: requests must not hold up the press that
 * opened it. `effect` stays the same between drawings, and may return what ends it.
 */
export function useOnFocus(effect: () => unknown) {
  useFocusEffect(
    useCallback(() => {
      let end: unknown;
      const timer = setTimeout(() => {
        end = effect();
      });
      return () => {
        clearTimeout(timer);
        if (typeof end === 'function') end();
      };
    }, [effect]),
  );
}

/** For what has to be true whenever it is seen: runs once more when what a form has sent arrives after its user has left. */
export function useOnNews(effect: () => (() => void) | undefined) {
  useOnFocus(
    useCallback(() => {
      let end = effect();
      const off = events.on('form:arrivedLate', () => {
        end?.();
        end = effect();
      });
      return () => {
        off();
        end?.();
      };
    }, [effect]),
  );
}

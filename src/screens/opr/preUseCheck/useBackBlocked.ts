import { useCallback } from 'react';
import { useOnFocus } from '@/context/useOnFocus';
import { onBack } from '@/platform/backButton';
import { toast } from '@/platform/toast';

/** A press on the back button must not throw a half answered check away. */
export function useBackBlocked(isBlocked = true) {
  useOnFocus(
    useCallback(() => {
      if (!isBlocked) return;
      return onBack(() => {
        toast('Back button not allowed !');
        return true;
      });
    }, [isBlocked]),
  );
}

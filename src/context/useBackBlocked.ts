import { useCallback } from 'react';
import { onBack } from '@/platform/backButton';
import { toast } from '@/platform/toast';
import { useOnFocus } from './useOnFocus';

/** For a page that a press on the system's back button must not throw away. Its user reads why nothing happens. */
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

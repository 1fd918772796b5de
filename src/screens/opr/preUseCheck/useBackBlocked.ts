import { useEffect } from 'react';
import { onBack } from '@/platform/backButton';
import { toast } from '@/platform/toast';

/** A press on the back button must not throw a half answered check away. */
export function useBackBlocked(isBlocked = true) {
  useEffect(() => {
    if (!isBlocked) return;
    return onBack(() => {
      toast('Back button not allowed !');
      return true;
    });
  }, [isBlocked]);
}

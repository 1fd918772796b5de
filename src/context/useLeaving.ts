import { useStack } from '@/context/navigation';

/**
 * The way out of a page that has changed something: whoever has opened it loads that anew, wherever the user is by now, and
 * only who is still on the page leaves it.
 */
export function useLeaving(onLeave: (() => void) | undefined, leadsHome = false) {
  const navigation = useStack();
  return () => {
    onLeave?.();
    if (!navigation.isFocused()) return;
    if (leadsHome) navigation.navigate('Home');
    else navigation.goBack();
  };
}

import { useStack } from '@/context/navigation';

/**
 * The way out of an approval: the home page counts anew what waits, wherever the user is by now, and only who is still on the
 * page leaves it.
 */
export function useLeaving(goHome: (() => void) | undefined, leadsHome = false) {
  const navigation = useStack();
  return () => {
    goHome?.();
    if (!navigation.isFocused()) return;
    if (leadsHome) navigation.navigate('Home');
    else navigation.goBack();
  };
}

import { createNavigationContainerRef, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useMemo, useSyncExternalStore } from 'react';

/** Opens pages from outside the screens. */
export const navigationRef = createNavigationContainerRef();

type Routes = { [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name] };
export type StackNavigation = NativeStackNavigationProp<Routes>;

/** What a page gets: `PageProps<'Absensi'>`. */
export type PageProps<Name extends keyof Routes> = { route: { params: Routes[Name] } };

type Open = (name: string, params?: object) => void;

/**
 * Opens, replaces and leaves pages, from a page or from a tab of the home page. Names and parameters are checked. A page
 * that is already open is returned to, with its old parameters under the new ones: a second copy would load everything
 * again, and hide the first.
 */
export function useStack(): StackNavigation {
  const navigation = useNavigation<StackNavigation>();
  return useMemo(() => {
    const stack = navigation.getState().type === 'stack' ? navigation : navigation.getParent<StackNavigation>();
    const returnTo = (name: string, params?: object) =>
      (stack.navigate as (name: string, params?: object, options?: object) => void)(name, params, {
        merge: true,
        pop: true,
      });
    const replace: Open = (name, params) => {
      const isBelow = stack
        .getState()
        .routes.some((route, place, { length }) => place < length - 1 && route.name === name);
      if (isBelow) returnTo(name, params);
      else (stack.replace as Open)(name, params);
    };
    return {
      ...stack,
      navigate: returnTo as StackNavigation['navigate'],
      replace: replace as StackNavigation['replace'],
    };
  }, [navigation]);
}

/** Leaves the page for the one below it, or for the home page where there is none. */
export function useBackOrHome() {
  const stack = useStack();
  return useCallback(() => (stack.canGoBack() ? stack.goBack() : stack.navigate('Home')), [stack]);
}

const subscribe = (listener: () => void) => navigationRef.addListener('state', listener);
const readRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);

/** Runs when a page that has just been opened is left for good, before the page beneath it loads. */
export function onceLeft(name: string, effect: () => void) {
  const off = navigationRef.addListener('state', () => {
    if (navigationRef.getRootState()?.routes.some((route) => route.name === name)) return;
    off();
    effect();
  });
}

/** Whether one of these pages is in front. The tabs of the home page count as pages. */
export const useIsInFront = (names: ReadonlySet<string>) =>
  useSyncExternalStore(subscribe, () => names.has(readRoute() ?? ''));

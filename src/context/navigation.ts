import { createNavigationContainerRef, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useMemo, useSyncExternalStore } from 'react';

/** Opens pages from code that belongs to no page, such as a push message. Pages use `useStack`. */
export const navigationRef = createNavigationContainerRef();

type Routes = { [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name] };
export type StackNavigation = NativeStackNavigationProp<Routes>;

/** The props of a page: `PageProps<'Absensi'>` holds the parameters of the route "Absensi". */
export type PageProps<Name extends keyof Routes> = { route: { params: Routes[Name] } };

type Open = (name: string, params?: object) => void;

/**
 * Opens, replaces and leaves pages: `useStack().navigate('TarDetail', { id, no })`. Names and parameters are checked.
 *
 * If the page is open already, further down, this leads back to it and closes what lies above, instead of opening it a second
 * time. The new parameters are merged into its old ones.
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

/** Goes back, or to the home page if nothing lies below: a push message can open a page alone. */
export function useBackOrHome() {
  const stack = useStack();
  return useCallback(() => (stack.canGoBack() ? stack.goBack() : stack.navigate('Home')), [stack]);
}

const subscribe = (listener: () => void) => navigationRef.addListener('state', listener);
const readRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);

/**
 * Runs `effect` once, as soon as the page `name` has been closed. Call it right after opening that page. The page below comes
 * back to view only afterwards, so it loads with what `effect` has changed.
 */
export function onceLeft(name: string, effect: () => void) {
  const off = navigationRef.addListener('state', () => {
    if (navigationRef.getRootState()?.routes.some((route) => route.name === name)) return;
    off();
    effect();
  });
}

/** Whether the user sees one of these pages now. The tabs of the home page have names of their own, such as "EssTab". */
export const useIsInFront = (names: ReadonlySet<string>) =>
  useSyncExternalStore(subscribe, () => names.has(readRoute() ?? ''));

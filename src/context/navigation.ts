import { createNavigationContainerRef, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useSyncExternalStore } from 'react';

/** Opens pages from outside the screens. */
export const navigationRef = createNavigationContainerRef();

type Routes = { [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name] };
export type StackNavigation = NativeStackNavigationProp<Routes>;

/** Opens, replaces and leaves pages, from a page or from a tab of the home page. Names and parameters are checked. */
export function useStack(): StackNavigation {
  const navigation = useNavigation<StackNavigation>();
  return navigation.getState().type === 'stack' ? navigation : navigation.getParent<StackNavigation>();
}

const subscribe = (listener: () => void) => navigationRef.addListener('state', listener);
const readRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);

/** Whether one of these pages is in front. The tabs of the home page count as pages. */
export const useIsInFront = (names: ReadonlySet<string>) =>
  useSyncExternalStore(subscribe, () => names.has(readRoute() ?? ''));

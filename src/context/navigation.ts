import { createNavigationContainerRef, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useSyncExternalStore } from 'react';

/** Opens pages from outside the screens. */
export const navigationRef = createNavigationContainerRef();

type Routes = { [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name] };

/** Opens, replaces and leaves pages from a screen. Names and parameters are checked. */
export const useStack = () => useNavigation<NativeStackNavigationProp<Routes>>();

const subscribe = (listener: () => void) => navigationRef.addListener('state', listener);
const readRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);

/** The name of the page in front, a tab of the home page included. */
export const useFocusedRoute = () => useSyncExternalStore(subscribe, readRoute);

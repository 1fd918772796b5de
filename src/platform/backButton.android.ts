/*
 * Subscribes a handler to the hardware back button and returns the function that unsubscribes it.
 */
import { BackHandler } from 'react-native';
import type { OnBack } from './types';

export const onBack: OnBack = (handler) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};

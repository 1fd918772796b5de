/*
 * Passes on the height and events of the system's keyboard, with 0 where there are no metrics.
 * Each subscription returns the function that ends it.
 */
import { Keyboard as System } from 'react-native';
import type { Keyboard } from './types';

export const keyboard: Keyboard = {
  getHeight: () => System.metrics()?.height ?? 0,
  onShown(listener) {
    const subscription = System.addListener('keyboardDidShow', (event) => listener(event.endCoordinates));
    return () => subscription.remove();
  },
  onHidden(listener) {
    const subscription = System.addListener('keyboardDidHide', listener);
    return () => subscription.remove();
  },
  dismiss: () => System.dismiss(),
};

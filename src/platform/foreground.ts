import { AppState } from 'react-native';
import type { Off } from './types';

export const isInForeground = () => AppState.currentState === 'active';

/** Tells each time that the user comes back to the application. */
export function onForeground(listener: () => void): Off {
  const subscription = AppState.addEventListener('change', (state) => state === 'active' && listener());
  return () => subscription.remove();
}

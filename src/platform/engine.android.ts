/*
 * Reads the time zone through `Intl` and restarts through Expo.
 */
import { reloadAppAsync } from 'expo';
import type { Engine } from './types';

export const engine: Engine = {
  readTimeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
  restart: () => reloadAppAsync(),
};

/*
 * Hands addresses and the settings request straight to React Native's `Linking`.
 */
import { Linking } from 'react-native';
import type { Links } from './types';

export const links: Links = {
  openURL: (url) => Linking.openURL(url),
  openSettings: () => Linking.openSettings(),
};

import { addScreenshotListener, requestPermissionsAsync } from 'expo-screen-capture';
import { device } from './device';
import { askInTurn } from './permissions.android';
import type { Off } from './types';

let asked = false;

export function onScreenshot(listener: () => void): Off {
  // Before Android 14 the system tells of a screenshot only by the new picture, which may be seen only when allowed.
  if (!asked && (device.apiLevel ?? 0) < 34) askInTurn(requestPermissionsAsync).catch(console.warn);
  asked = true;
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
}

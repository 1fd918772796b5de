/*
 * Turns each kind of haptic into one of Android's own effects, chosen once at load, or vibrates
 * for a given time.
 */
import { AndroidHaptics, performAndroidHapticsAsync } from 'expo-haptics';
import { Vibration } from 'react-native';
import { device } from './device';
import type { HapticKind } from './types';

/**
 * Confirm and Reject came with API level 30. An unknown level counts as 0 and gets the long press.
 */
const hasNotifications = (device.apiLevel ?? 0) >= 30;

const effects = {
  impactLight: AndroidHaptics.Virtual_Key,
  impactMedium: AndroidHaptics.Context_Click,
  notificationSuccess: hasNotifications ? AndroidHaptics.Confirm : AndroidHaptics.Long_Press,
  notificationError: hasNotifications ? AndroidHaptics.Reject : AndroidHaptics.Long_Press,
};

export const haptics = {
  /** Silent while the phone's touch feedback is switched off. */
  play(kind: HapticKind) {
    // If the effect fails, a short vibration replaces it.
    performAndroidHapticsAsync(effects[kind]).catch(() => Vibration.vibrate(20));
  },
  /** Whatever the phone's touch feedback says. */
  vibrate: (milliseconds: number) => Vibration.vibrate(milliseconds),
};

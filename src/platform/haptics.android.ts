import { AndroidHaptics, performAndroidHapticsAsync } from 'expo-haptics';
import { Vibration } from 'react-native';
import { device } from './device';
import type { HapticKind } from './types';

const effects = {
  impactLight: AndroidHaptics.Virtual_Key,
  impactMedium: AndroidHaptics.Context_Click,
  notificationSuccess: (device.apiLevel ?? 0) < 30 ? AndroidHaptics.Long_Press : AndroidHaptics.Confirm,
};

export const haptics = {
  /** Silent while the phone's touch feedback is switched off. */
  play(kind: HapticKind) {
    performAndroidHapticsAsync(effects[kind]).catch(() => Vibration.vibrate(20));
  },
};

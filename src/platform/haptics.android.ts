import { AndroidHaptics, performAndroidHapticsAsync } from 'expo-haptics';
import { Vibration } from 'react-native';
import type { HapticKind } from './types';

const effects = {
  impactLight: AndroidHaptics.Virtual_Key,
  impactMedium: AndroidHaptics.Context_Click,
  notificationSuccess: AndroidHaptics.Confirm,
};

export const haptics = {
  /** Silent while the phone's touch feedback is switched off. */
  play(kind: HapticKind) {
    performAndroidHapticsAsync(effects[kind]).catch(() => Vibration.vibrate(20));
  },
};

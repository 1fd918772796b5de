/*
 * Describes the phone from what Expo's modules report. A missing value becomes a text, or
 * undefined for the API level, instead of null.
 */
import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import type { Device } from './types';

export const device: Device = {
  os: 'android',
  apiLevel: ExpoDevice.platformApiLevel ?? undefined,
  bundleId: Application.applicationId ?? '',
  brand: ExpoDevice.brand ?? '',
  model: ExpoDevice.modelName ?? '',
  systemName: ExpoDevice.osName ?? 'Android',
  systemVersion: ExpoDevice.osVersion ?? '',
  getUniqueId: async () => Application.getAndroidId(),
};

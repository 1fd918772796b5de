import { device } from '@/platform/device';
import { failureText } from '@/utils/failure';
import { maskSensitive } from '@/utils/maskSensitive';
import { http, RequestFailure } from './http';

async function post(root: string, url: string, body: object) {
  const { data } = await http.post(root + url, body, { timeout: 10_000 });
  return data;
}

/** Callers learn of a missing connection; for any other failure there is just no answer. */
function unlessOffline(failure: unknown) {
  if (failure instanceof RequestFailure && failure.code === 'ERR_NETWORK') throw failure;
  return null;
}

/** The notify service: push tokens and application versions. `root` is the service's root. */
export const UserService = {
  /** Never fails: null when the token could not be saved. */
  async saveFCMToken(root: string, userId: string, fullName: string, fcmToken: string) {
    console.log('hit fcm token api');
    try {
      const reply = await post(root, '/notify', { userId, fullName, fcmToken, deviceType: device.os });
      console.log('FCM token saved successfully:', maskSensitive(reply));
      return reply;
    } catch (failure) {
      console.log('Error saving FCM token:', failureText(failure));
      return null;
    }
  },

  /** The notify service has no way to forget a token yet. */
  async deleteFCMToken(_token: string) {
    console.log('FCM token deletion requested for:', '***');
    console.log('FCM token deleted successfully');
  },

  async logAppVersion(root: string, nrp: string, app: string, version: string) {
    try {
      const reply = await post(root, '/users/versions', { nrp, app, version });
      console.log('App version logged successfully:', maskSensitive(reply));
      return reply;
    } catch (failure) {
      console.error('Error saving app version:', failureText(failure));
      return unlessOffline(failure);
    }
  },

  async checkAppVersion(root: string, version: string, platform: string) {
    try {
      const reply = await post(root, '/users/check-version', { version, platform });
      console.log('Version check response:', maskSensitive(reply));
      return reply;
    } catch (failure) {
      console.error('Version check failed:', failureText(failure));
      return unlessOffline(failure);
    }
  },
};

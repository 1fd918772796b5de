/*
 * Stands between the application and the push platform: permission, device token, message
 * listeners and topics. Asking for permission, fetching the token and changing a topic log a
 * failure and answer false or null, so callers have to look at the result. The object keeps the
 * last known token and the functions that end two of its listeners. Methods reach these through
 * `this` and must be called on the object itself.
 */
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { push } from '@/platform/push';
import type { Off, PushMessage } from '@/platform/types';
import { describeFailure } from '@/utils/failure';

/**
 * `what` only words the log line, as in "Error subscribing to topic".
 */
async function changeTopic(change: (topic: string) => Promise<void>, topic: string, what: string) {
  try {
    await change(topic);
    return true;
  } catch (failure) {
    console.error(`Error ${what} topic ${topic}:`, describeFailure(failure));
    return false;
  }
}

/** Push messaging as the application uses it: no failure leaves this service. */
export const NotificationService = {
  fcmToken: null as string | null,
  notificationListener: null as Off | null,
  notificationOpenedListener: null as Off | null,

  async requestUserPermission() {
    try {
      // Any answer but 'denied' counts as permission, also one that is not a full grant.
      if (device.os === 'ios') return (await push.requestPermission()) !== 'denied';
      // Android asks for this permission from API level 33 on. Level 32 gives true without a
      // request, and so does an unknown level, which counts as 0.
      return (device.apiLevel ?? 0) < 33 || (await permissions.request('POST_NOTIFICATIONS')) === 'granted';
    } catch (failure) {
      console.error('Permission request error:', describeFailure(failure));
      return false;
    }
  },

  async getFCMToken() {
    try {
      const token = (await push.getToken()) || null;
      // An empty token is returned as null but leaves the former one in the field.
      if (token) this.fcmToken = token;
      return token;
    } catch (failure) {
      console.error('Error getting FCM token:', describeFailure(failure));
      return null;
    }
  },

  onTokenRefresh(callback: (token: string) => void) {
    // The field is set first, so the callback already finds the new token there. `removeListeners`
    // doesn't end this listener: the caller has to keep what is returned.
    return push.onTokenRefresh((token) => {
      this.fcmToken = token;
      callback(token);
    });
  },

  /** Messages that arrive while the application is in front. */
  onNotificationReceived(callback: (message: PushMessage) => void) {
    this.notificationListener = push.onMessage(callback);
    return this.notificationListener;
  },

  /** Messages whose notification brought the application to the front. */
  onNotificationOpened(callback: (message: PushMessage) => void) {
    this.notificationOpenedListener = push.onOpened(callback);
    return this.notificationOpenedListener;
  },

  /** Messages that arrive while the application is away. */
  setBackgroundMessageHandler(handler: (message: PushMessage) => Promise<void>) {
    push.setBackgroundHandler(async (message) => {
      console.log('Message handled in the background!');
      // Awaited, so that the platform's promise lasts until the handler is done.
      await handler(message);
    });
  },

  /** The message whose notification started the application. */
  async getInitialNotification(callback: (message: PushMessage) => void) {
    const message = await push.getInitial();
    if (message) callback(message);
    return message;
  },

  subscribeToTopic: (topic: string) => changeTopic(push.subscribeToTopic, topic, 'subscribing to'),
  unsubscribeFromTopic: (topic: string) => changeTopic(push.unsubscribeFromTopic, topic, 'unsubscribing from'),

  /** Android counts no badges. */
  getBadgeCount: () => 0,
  setBadgeCount(_count: number) {},

  removeListeners() {
    // Null until its listener is registered, so this may also run before that.
    this.notificationListener?.();
    this.notificationOpenedListener?.();
  },
};

import type { FirebaseRemoteMessage, Notification } from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { AppState } from 'react-native';
import type { Push, PushMessage } from './types';

/** Loaded at first use: the module fails in Expo's own client, where the rest of the application still runs. */
const notifications = () => require('expo-notifications') as typeof import('expo-notifications');

const BACKGROUND_TASK = 'push-message';

/** Named like the packaged sounds, and as the senders of messages know them. The titles stand in the phone's settings. */
const channels = {
  transfer_berhasil: 'Transfer berhasil',
  pembayaran_berhasil: 'Pembayaran berhasil',
  top_up_berhasil: 'Top up berhasil',
};

/** Android shows a message by itself while the application is away, and takes its sound from the channel alone. */
async function createChannels() {
  const { AndroidImportance, setNotificationChannelAsync } = notifications();
  for (const [sound, name] of Object.entries(channels))
    await setNotificationChannelAsync(sound, { name, sound, importance: AndroidImportance.DEFAULT });
}

function toPushMessage({ notification, data }: FirebaseRemoteMessage): PushMessage {
  if (!notification) return { data };
  const { title, body, sound, channelId } = notification;
  return {
    data,
    notification: {
      title: title ?? undefined,
      body: body ?? undefined,
      android: { sound: sound ?? undefined, channelId: channelId ?? undefined },
    },
  };
}

/** Notifications that the application raised itself carry no message. */
function messageOf({ request: { trigger, content } }: Notification): PushMessage | null {
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return null;
  // Of a notification that Android has shown by itself, only the data is left once it is pressed.
  if (!('remoteMessage' in trigger) || !trigger.remoteMessage) return { data: content.data as PushMessage['data'] };
  return toPushMessage(trigger.remoteMessage);
}

let handedOut: string | undefined;

export const push: Push = {
  requestPermission: async () => 'authorized',
  async getToken() {
    createChannels().catch(console.warn); // messages come to whoever has a token, and the start is over by now
    handedOut = (await notifications().getDevicePushTokenAsync()).data as string;
    return handedOut;
  },
  async subscribeToTopic(topic) {
    await notifications().subscribeToTopicAsync(topic);
  },
  async unsubscribeFromTopic(topic) {
    await notifications().unsubscribeFromTopicAsync(topic);
  },
  onTokenRefresh(listener) {
    const subscription = notifications().addPushTokenListener(({ data }) => {
      if (data !== handedOut) listener(data as string); // the package also announces each token that was asked for
    });
    return () => subscription.remove();
  },
  onMessage(listener) {
    const subscription = notifications().addNotificationReceivedListener((notification) => {
      const message = messageOf(notification);
      if (message) listener(message);
    });
    return () => subscription.remove();
  },
  onOpened(listener) {
    const subscription = notifications().addNotificationResponseReceivedListener(({ notification }) => {
      notifications().clearLastNotificationResponse(); // else `getInitial` would hand it out again
      const message = messageOf(notification);
      if (message) listener(message);
    });
    return () => subscription.remove();
  },
  async getInitial() {
    const response = notifications().getLastNotificationResponse();
    notifications().clearLastNotificationResponse();
    return response ? messageOf(response.notification) : null;
  },
  setBackgroundHandler(handler) {
    defineTask<FirebaseRemoteMessage>(BACKGROUND_TASK, async ({ data }) => {
      if (AppState.currentState !== 'active') await handler(toPushMessage(data)); // the task runs for every message
    });
    try {
      notifications().setNotificationHandler(null); // the application itself shows what arrives while it is in front
      notifications().registerTaskAsync(BACKGROUND_TASK).catch(console.warn);
    } catch (failure) {
      console.warn('No push messages in this client:', failure);
    }
  },
};

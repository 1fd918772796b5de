/*
 * Connects a component to push messages and tells it the token, the permission and whether the
 * set-up is still going on. One effect does the work in a fixed order: ask permission, wait, fetch
 * the token, attach the listeners, register the token. A token that is refreshed later takes the
 * same path as the first. Clean-up clears a flag that the set-up checks after its waits, and
 * removes the listeners that were attached.
 */
import { useEffect, useState } from 'react';
import { centralRoots } from '@/config/api';
import { events } from '@/platform/events';
import { sound } from '@/platform/sound';
import type { Off, PushMessage } from '@/platform/types';
import { describeFailure } from '@/utils/failure';
import { NotificationService } from './NotificationService';
import { UserService } from './UserService';

type Options = {
  onNotificationReceived?: (message: PushMessage) => void;
  onNotificationOpened?: (message: PushMessage) => void;
  onTokenReceived?: (token: string) => void;
  userId?: string;
  fullName?: string;
};

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

async function playNotificationSound(name: unknown) {
  if (!isText(name)) {
    console.log('[useNotifications] Sound name invalid, skipping');
    return;
  }
  try {
    // Hyphens become underscores: "new-order" is played as "new_order".
    await sound.play(name.replace(/-/g, '_'));
  } catch (failure) {
    console.log('[useNotifications] Failed to load sound:', name, describeFailure(failure));
  }
}

/**
 * Sets push messaging up, and again for each new user: permission, token, the listeners, the token's registration with
 * the notify service, and the topic "all". The handlers must keep their identity, or every drawing starts a new set-up.
 */
export function useNotifications({
  onNotificationReceived,
  onNotificationOpened,
  onTokenReceived,
  userId,
  fullName,
}: Options) {
  const [fcmToken, setFcmToken] = useState<string | null>(null);
  const [hasPermission, setHasPermission] = useState(false);
  const [isLoading, setIsLoading] = useState(true);

  useEffect(() => {
    const listeners: Off[] = [];
    let isCurrent = true;

    async function acceptToken(token: string, skipped: string) {
      setFcmToken(token);
      // The save is awaited first: if it fails, neither the handler nor the topic gets its turn,
      // though the state already holds the token. Without a user only the save is skipped.
      if (isText(userId) && isText(fullName))
        await UserService.saveFCMToken(centralRoots.NOTIFY, userId, fullName, token);
      else console.log(skipped);
      onTokenReceived?.(token);
      // Nothing waits for it: without Google's services the phone goes on trying for hours.
      void NotificationService.subscribeToTopic('all').then((isSubscribed) =>
        console.log(isSubscribed ? 'Subscribed to topic "all"' : 'Failed to subscribe to topic "all"'),
      );
    }

    function receive(message: PushMessage) {
      console.log(JSON.stringify(message, null, 2));
      const { notification } = message;
      // The first sound that isn't empty wins: Android's, then iOS's, then the general one.
      // Playing isn't awaited, so the event and the handler go ahead at once.
      void playNotificationSound(notification?.android?.sound || notification?.ios?.sound || notification?.sound);
      events.emit('notification:received', message);
      onNotificationReceived?.(message);
    }

    function open(message: PushMessage) {
      console.log('Notification opened the application');
      onNotificationOpened?.(message);
    }

    async function setupNotifications() {
      const isGranted = await NotificationService.requestUserPermission();
      if (!isCurrent) return;
      setHasPermission(isGranted);
      if (!isGranted) return;
      await new Promise((resolve) => setTimeout(resolve, 1000));
      const token = await NotificationService.getFCMToken();
      // From here until the listeners are stored nothing is awaited, so a clean-up either came
      // earlier and stops the run here, or comes later and finds all three.
      if (!isCurrent) return;
      listeners.push(
        NotificationService.onTokenRefresh((newToken) => {
          acceptToken(newToken, 'Skipping refreshed FCM token save - user not logged in yet').catch(console.error);
        }),
        NotificationService.onNotificationReceived(receive),
        NotificationService.onNotificationOpened(open),
      );
      // Not awaited: a failure here is only logged and doesn't hold up the token's registration.
      NotificationService.getInitialNotification(open).catch(console.error);
      if (token) await acceptToken(token, 'Skipping FCM token save - user not logged in yet');
    }

    // Loading ends after a refusal or a failure too, but only a run that is still current may end
    // it. A later run doesn't set it back to true.
    setupNotifications()
      .catch((failure) => console.error('Error setting up notifications:', describeFailure(failure)))
      .finally(() => isCurrent && setIsLoading(false));
    return () => {
      isCurrent = false;
      for (const remove of listeners) remove();
    };
  }, [onNotificationReceived, onNotificationOpened, onTokenReceived, userId, fullName]);

  return {
    fcmToken,
    hasPermission,
    isLoading,
    subscribeToTopic: NotificationService.subscribeToTopic,
    unsubscribeFromTopic: NotificationService.unsubscribeFromTopic,
  };
}

import { createEvents } from './events';
import { useIsShielded } from './shield';
import type { Device, PermissionAnswer, PermissionName, PushMessage } from './types';

type PhoneEvents = {
  message: PushMessage;
  opened: PushMessage;
  token: string;
  screenshot: undefined;
  keyboard: { height: number };
};

const on = createEvents<PhoneEvents>();

/** The newest first. */
const backHandlers: (() => boolean)[] = [];

/**
 * The phone that a browser does not have. The practice site's page and the journeys drive it as `phone`, and read in
 * `asked` what the application wanted of it. What must be known at start is given as `phoneSettings` before the page loads.
 */
export const phone = {
  device: {
    os: 'android',
    apiLevel: 35,
    bundleId: 'com.tarvo.team',
    brand: 'Tarvo',
    model: 'Practice Phone',
    systemName: 'Android',
    systemVersion: '15',
    id: 'practice-phone',
  } as Omit<Device, 'getUniqueId'> & { id: string },
  asked: [] as string[],
  permissions: { POST_NOTIFICATIONS: 'granted', WRITE_EXTERNAL_STORAGE: 'granted', CAMERA: 'granted' } as Record<
    PermissionName,
    PermissionAnswer
  >,
  pushToken: 'practice-push-token' as string | null,
  /** The message whose notification started the application. */
  initialMessage: null as PushMessage | null,
  /** Another one than at the start makes the application begin anew. */
  timeZone: 'Asia/Jakarta',
  fingerprint: 'matches' as 'matches' | 'cancelled' | 'locked' | 'missing',
  on: on.on,
  receiveMessage: (message: PushMessage) => on.emit('message', message),
  openMessage: (message: PushMessage) => on.emit('opened', message),
  refreshPushToken(token: string) {
    phone.pushToken = token;
    on.emit('token', token);
  },
  takeScreenshot: () => on.emit('screenshot', undefined),
  onBack(handler: () => boolean) {
    backHandlers.unshift(handler);
    return () => void backHandlers.splice(backHandlers.indexOf(handler), 1);
  },
  /** An open dialog takes it, or else the newest handler that wants it; otherwise the page is left. */
  pressBack() {
    if (document.querySelector('[aria-modal=true]'))
      document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    else if (!backHandlers.some((handler) => handler()))
      (globalThis as { navigation?: { goBack?(): void } }).navigation?.goBack?.();
  },
  /** Taps count again at once, where something has just opened or closed. */
  endShield: () => useIsShielded.setState(false, true),
  keyboardHeight: 0,
  /** A height of 0 hides it. As on a real phone, what is typed into stays in view. */
  showKeyboard(height: number) {
    phone.keyboardHeight = height;
    on.emit('keyboard', { height });
    if (height > 0) setTimeout(() => document.activeElement?.scrollIntoView({ block: 'nearest' }), 50);
  },
};

if (process.env.EXPO_PUBLIC_GATEWAY) {
  const { phoneSettings } = globalThis as { phoneSettings?: Partial<typeof phone> };
  Object.assign(phone, phoneSettings, { device: { ...phone.device, ...phoneSettings?.device } });
  Object.assign(globalThis, { phone });
}

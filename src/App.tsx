/*
 * Sets up request logging as the module loads, then renders the application's root: providers
 * outside, AppContent within. AppContent reads the user and the banner from the store, hands the
 * user to the notifications hook and places the navigator beside the layers that may cover it. The
 * functions below it handle push messages and clear the log once.
 */
import { useCallback, useEffect, useState } from 'react';
import { LogBox, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { AlertHost } from './components/AlertHost';
import { InfoBanner } from './components/InfoBanner';
import { ScreenCaptureOverlay, useScreenshotAware } from './components/ScreenCaptureOverlay';
import { Shield } from './components/Shield';
import { AppProvider, appStore, useApp } from './context';
import { navigationRef } from './context/navigation';
import { Navigator } from './navigators/Navigator';
import { alert } from './platform/alerts';
import { storage } from './platform/storage';
import type { PushMessage } from './platform/types';
import { WebSweeper } from './platform/WebSweeper';
import { http } from './services/http';
import { attachApiLogger, initRequestLogging } from './services/networkLogging';
import { useNotifications } from './services/useNotifications';
import { describeFailure } from './utils/failure';
import { Logger } from './utils/Logger';

initRequestLogging(http);
attachApiLogger(http, 'app');
LogBox.ignoreLogs(['Sending...', 'ViewPropTypes', 'Support for defaultProps will be removed from']);

// For the journeys and for whoever tries things out in the practice site's console.
if (process.env.EXPO_PUBLIC_GATEWAY) Object.assign(globalThis, { app: appStore, navigation: navigationRef });

/**
 * The gesture root needs flex: 1 to fill the screen. AppContent is a component of its own, so its
 * hooks run beneath AppProvider.
 */
export const App = () => (
  <GestureHandlerRootView style={styles.fill}>
    <AppProvider>
      <AppContent />
    </AppProvider>
  </GestureHandlerRootView>
);

function AppContent() {
  const [isOverlayVisible, setIsOverlayVisible] = useState(false);
  // The event toggles the overlay. The updater form needs no outside value, so the callback can
  // stay the same function across renders.
  useScreenshotAware(useCallback(() => setIsOverlayVisible((isVisible) => !isVisible), []));
  useEffect(() => {
    wipeLogOnce().catch((failure) => console.error('Failed to wipe the log:', describeFailure(failure)));
  }, []);

  const isLoggedIn = useApp((app) => app.isLoggedIn);
  const { nrp, nama } = useApp((app) => app.userData);
  // nrp and nama are passed only while logged in, so user data left in the store after a logout is
  // not tied to notifications.
  useNotifications({
    onNotificationReceived,
    onNotificationOpened,
    onTokenReceived,
    userId: isLoggedIn && nrp ? String(nrp) : undefined,
    fullName: isLoggedIn && nama ? nama : undefined,
  });

  // cta is taken out because InfoBanner gets its text and url as separate props.
  const { cta, ...banner } = useApp((app) => app.banner);
  const hideBanner = useApp((app) => app.hideBanner);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <Navigator />
      <InfoBanner {...banner} ctaText={cta.text} ctaUrl={cta.url} onDismiss={hideBanner} />
      <Shield />
      <ScreenCaptureOverlay visible={isOverlayVisible} />
      <AlertHost />
      <WebSweeper />
    </SafeAreaProvider>
  );
}

/** Logs of an earlier installation, or of the last user after a logout, are not kept. */
async function wipeLogOnce() {
  // The log is wiped again whenever this marker is gone from storage. The marker is written after
  // the clearing, so an app closed in between clears again at its next start.
  if (await storage.getItem('logs_encrypted_migrated')) return;
  await Logger.clearLogs().catch(() => {});
  await storage.setItem('logs_encrypted_migrated', '1');
}

function onNotificationReceived(message: PushMessage) {
  console.log('Foreground notification received:', message);
  const { notification } = message;
  // A message without a notification part is logged but shows no alert.
  if (!notification) return;
  const dismiss = { text: 'OK', onPress: () => console.log('Notification dismissed') };
  alert(notification.title || 'Notification', notification.body ?? '', [dismiss], { cancelable: true });
}

const onNotificationOpened = (message: PushMessage) => console.log('Notification opened:', message);

/** A push token is a secret: the console learns only that there is one. */
function onTokenReceived() {
  console.log('FCM Token received:', '***');
  console.log('App FCM Token:', '***');
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

import { useCallback, useEffect, useRef, useState } from 'react';
import { centralRoots } from '@/config/api';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { requestToken } from '@/context/requestToken';
import { device } from '@/platform/device';
import { saveSession } from '@/services/auth/session';
import { UserService } from '@/services/UserService';

type Credentials = { nrp: string; password: string; siteId: number };
type Handlers = {
  /** Between the site's yes and the moment when the phone remembers the user. */
  onAccepted?: () => Promise<unknown>;
  onFailure: (failure: unknown) => void;
};

/**
 * Signs in one user at a time. Another choice of site or network cancels it, as do a newer sign-in and leaving the page;
 * what has been cancelled stores nothing and says nothing.
 */
export function useSignIn() {
  const navigation = useStack();
  const pending = useRef<AbortController>(null);
  const [loading, setLoading] = useState(false);

  const cancelLogin = useCallback(() => {
    pending.current?.abort();
    pending.current = null;
    setLoading(false);
  }, []);

  useEffect(() => {
    const stopWatching = appStore.subscribe((now, before) => {
      const isSame = now.siteId === before.siteId && now.isPublicNetwork === before.isPublicNetwork;
      if (!isSame && pending.current) cancelLogin();
    });
    return () => {
      stopWatching();
      pending.current?.abort();
    };
  }, [cancelLogin]);

  async function signIn({ nrp, password, siteId }: Credentials, { onAccepted, onFailure }: Handlers) {
    const app = appStore.getState();
    app.setBaseUrl(siteId, app.isPublicNetwork);
    pending.current?.abort();
    const attempt = new AbortController();
    const { signal } = attempt;
    pending.current = attempt;
    setLoading(true);
    try {
      const deviceId = await device.getUniqueId();
      const token = await requestToken({ nrp, password, siteId, deviceId }, signal);
      if (signal.aborted) return;
      await onAccepted?.();
      if (signal.aborted) return;
      pending.current = null; // from here on there is nothing to cancel
      void UserService.logAppVersion(centralRoots.NOTIFY, nrp, app.app_module, app.app_system_version).catch(() => {});
      await saveSession({
        token,
        deviceId,
        siteId: String(siteId),
        isPublicNetwork: String(app.isPublicNetwork),
      });
      navigation.replace('AuthLoading');
      app.setLoggedIn(true);
      app.setDeviceId(deviceId);
    } catch (failure) {
      if (signal.aborted) return;
      cancelLogin();
      onFailure(failure);
    }
  }

  return { loading, signIn, cancelLogin };
}

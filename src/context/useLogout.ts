import { useState } from 'react';
import { alert, dropAlerts } from '@/platform/alerts';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { type LogoutRecord, submitLogoutRecord } from '@/services/auth/accounts';
import { findToken, forgetUser } from '@/services/auth/session';
import { failureText, replyBehind } from '@/utils/failure';
import { maskSensitive } from '@/utils/maskSensitive';
import { navigationRef } from './navigation';
import { appStore } from './store';
import { publicNameOf } from './useSites';

/** The site only takes note of it, so whatever goes wrong stays here. */
async function recordLogout(record: LogoutRecord) {
  const app = appStore.getState();
  const publicName = publicNameOf(app);
  try {
    console.log('Logout recorded:', maskSensitive(await submitLogoutRecord(publicName, record)));
  } catch (failure) {
    console.log('Failed to record the logout:', ...replyBehind(failure), failureText(failure));
  }
}

/** Nothing of the user stays on the phone, except an enabled biometric sign-in. */
async function clearStorage() {
  const enrolment = await storage.multiGet(['biometric_enabled', 'biometric_nrp', 'biometric_site_id']);
  await forgetUser();
  if (enrolment[0]?.[1] === 'true')
    await storage.multiSet(enrolment.filter((entry): entry is [string, string] => Boolean(entry[1])));
}

/** Leaves no page, message or record open for the next user. */
export function endSession(route: 'Login' | 'AuthLoading') {
  const app = appStore.getState();
  app.clearUserData();
  app.resetOprData();
  app.setLoggedIn(false);
  dropAlerts();
  navigationRef.resetRoot({ routes: [{ name: route }] });
}

/** Signs the user out of this phone. */
export function useLogout() {
  const [isLoading, setIsLoading] = useState(false);

  async function logoutAsync() {
    setIsLoading(true);
    try {
      const app = appStore.getState();
      const token = await findToken();
      await recordLogout({
        token: token ?? '',
        appVersion: `V.${app.app_version}`,
        deviceId: await device.getUniqueId(),
        appModule: app.app_module,
      });
      if ((await findToken()) !== token) return; // a slow answer must not sign out the next user
      await clearStorage();
      endSession('Login');
    } catch (failure) {
      setIsLoading(false);
      alert('Oops!', failureText(failure));
    }
  }

  return { logoutAsync, isLoading };
}

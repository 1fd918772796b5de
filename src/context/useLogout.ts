import { useState } from 'react';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { type LogoutRecord, submitLogoutRecord } from '@/services/accounts';
import { describeFailure } from '@/utils/failure';
import { maskSensitive } from '@/utils/maskSensitive';
import { useStack } from './navigation';
import { appStore } from './store';
import { offeredSites } from './useSites';

/** The site only takes note of it, so whatever goes wrong stays here. */
async function recordLogout(record: LogoutRecord) {
  const app = appStore.getState();
  const publicName = offeredSites(app)[app.siteId ?? -1]?.apiUrl.publicName;
  try {
    if (!publicName) throw new Error('Site belum dipilih');
    console.log('Logout recorded:', maskSensitive(await submitLogoutRecord(publicName, record)));
  } catch (failure) {
    console.log('Failed to record the logout:', describeFailure(failure));
  }
}

/** Signs the user out of this phone. An enabled biometric sign-in stays, everything else that is stored goes. */
export function useLogout() {
  const navigation = useStack();
  const [isLoading, setIsLoading] = useState(false);

  async function logoutAsync() {
    setIsLoading(true);
    const app = appStore.getState();
    await recordLogout({
      token: (await storage.getItem('userToken')) ?? '',
      appVersion: `V.${app.app_version}`,
      deviceId: await device.getUniqueId(),
      appModule: app.app_module,
    });

    const enrolment = await storage.multiGet(['biometric_enabled', 'biometric_nrp', 'biometric_site_id']);
    await storage.clear();
    if (enrolment[0]?.[1] === 'true')
      await storage.multiSet(enrolment.filter((entry): entry is [string, string] => Boolean(entry[1])));

    app.clearUserData();
    app.resetOprData();
    app.setLoggedIn(false);
    navigation.replace('Login');
  }

  return { logoutAsync, isLoading };
}

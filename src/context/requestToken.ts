import { getBaseUrl } from '@/config/site';
import { fetchToken } from '@/services/auth/accounts';
import { appStore } from './store';
import { offeredSites } from './useSites';

type Credentials = { nrp: string; password: string; siteId: number; deviceId: string };

/** Asks a site on the chosen network for an employee's token. It fails with the wrong password. */
export async function requestToken({ nrp, password, siteId, deviceId }: Credentials, signal?: AbortSignal) {
  const app = appStore.getState();
  const sites = offeredSites(app);
  if (!sites[siteId]) throw new Error('Site empty');
  const siteApi = getBaseUrl(sites, siteId, Boolean(app.isPublicNetwork));
  if (!siteApi) throw new Error('Site ini tidak terjangkau lewat jaringan yang dipilih');
  const { app_version, app_module } = app;
  return fetchToken(siteApi, { nrp, password, app_version, device_id: deviceId, app_module }, signal);
}

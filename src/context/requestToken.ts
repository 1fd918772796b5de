import { getBaseUrl } from '@/config/site';
import { integratedLogin } from '@/services/RequestHelperIndex';
import { INCOMPLETE, recordIn } from '@/utils/reply';
import { appStore } from './store';
import { offeredSites } from './useSites';

type Credentials = { nrp: string; password: string; siteId: number; deviceId: string };

/**
 * Asks a site for an employee's token; only the right password brings one. A hotspot's page answers too, so anything
 * without a token is a failure.
 */
export async function requestToken({ nrp, password, siteId, deviceId }: Credentials, signal?: AbortSignal) {
  const app = appStore.getState();
  const sites = offeredSites(app);
  if (!sites[siteId]) throw new Error('Site empty');
  const root = getBaseUrl(sites, siteId, Boolean(app.isPublicNetwork));
  if (!root) throw new Error('Site ini tidak terjangkau lewat jaringan yang dipilih');
  const { data } = await integratedLogin({
    url: `${root}/integratedLogin`,
    body: { nrp, password, app_version: app.app_version, device_id: deviceId, app_module: app.app_module },
    signal,
  }).catch((failure) => {
    throw typeof failure === 'string' ? new Error(INCOMPLETE) : failure;
  });
  const { token, message } = recordIn(data);
  if (typeof token === 'string' && token) return token;
  throw message ? data : new Error(INCOMPLETE);
}

import { getBaseUrl, site } from '@/config/site';
import { useApp } from './AppContext';
import type { AppRecord } from './record';

/** The fetched site list, or the built-in one while there is none. A site's id is its position here. */
export const offeredSites = ({ sites }: Pick<AppRecord, 'sites'>) =>
  Array.isArray(sites) && sites.length > 0 ? sites : site;

export const useSites = () => useApp(offeredSites);

/** The code of the chosen site; "" when there is none. */
export const siteNameOf = (app: Pick<AppRecord, 'sites' | 'siteId'>) => offeredSites(app)[app.siteId ?? -1]?.name ?? '';

/** The public domain of the chosen site, under which its other services lie. "" when there is none. */
export const publicNameOf = (app: Pick<AppRecord, 'sites' | 'siteId'>) =>
  offeredSites(app)[app.siteId ?? -1]?.apiUrl?.publicName || '';

/** The whole address of the chosen site's API, on the chosen network unless another is named. */
export function siteApiOf(
  app: Pick<AppRecord, 'sites' | 'siteId' | 'isPublicNetwork'>,
  isPublicNetwork = Boolean(app.isPublicNetwork),
) {
  const siteApi = getBaseUrl(offeredSites(app), app.siteId ?? -1, isPublicNetwork);
  if (!siteApi) throw new Error('Site belum dipilih');
  return siteApi;
}

/** The same on the internet, whatever network is chosen. Without a site it is "", and a request that has it as its base fails. */
export const publicApiOf = (app: Pick<AppRecord, 'sites' | 'siteId'>) =>
  getBaseUrl(offeredSites(app), app.siteId ?? -1, true);

import { centralRoots, type FeatureDomain } from '@/config/api';
import { site as builtInSites, type SiteRecord } from '@/config/site';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { fetchDomains, fetchSites } from '@/services/generalService';
import { http } from '@/services/http';
import { UserService } from '@/services/UserService';
import { describeFailure } from '@/utils/failure';
import { isRecord } from '@/utils/reply';
import { type BannerState, type GetState, initialRecord, type SetState } from './record';

/** A list that every start fetches, with a copy on the phone that serves when the fetch fails. */
function cachedList<T>(fetch: () => Promise<T[]>, key: string, set: (list: T[]) => void, name: string, what: string) {
  async function loadFromCache() {
    try {
      const text = await storage.getItem(key);
      if (!text) return null;
      const list: T[] = JSON.parse(text);
      if (!Array.isArray(list)) throw new Error('not a list');
      set(list);
      return list;
    } catch (failure) {
      console.error(`Failed to load ${name} from cache:`, describeFailure(failure));
      return null;
    }
  }

  async function fetchAndCache() {
    try {
      const list = await fetch();
      await storage.setItem(key, JSON.stringify(list));
      set(list);
      return list;
    } catch (failure) {
      console.error(`Failed to fetch and cache ${name}:`, describeFailure(failure));
      const cached = await loadFromCache();
      if (!cached)
        console.warn('Warning', `Failed to load ${what} configurations. Some features may not work properly.`);
      return cached;
    }
  }

  return { loadFromCache, fetchAndCache };
}

const updateBanners = new Map<unknown, Pick<BannerState, 'backgroundColor' | 'showCloseIcon'>>([
  ['FORCE_UPDATE', { backgroundColor: '#E42E2B', showCloseIcon: false }],
  ['OPTIONAL_UPDATE', { backgroundColor: '#3579f7', showCloseIcon: true }],
]);

/** The banner for the version check's answer, or nothing when this version may stay. */
function toUpdateBanner(reply: unknown): BannerState | undefined {
  if (!isRecord(reply) || reply.status !== 'success' || !isRecord(reply.data)) return;
  const { action, downloadUrl } = reply.data;
  const look = updateBanners.get(action);
  if (!look) return;
  return {
    ...look,
    visible: true,
    description: String(reply.message ?? ''),
    cta: { text: 'Update', url: String(downloadUrl ?? '') },
    foregroundColor: '#FFFFFF',
  };
}

export function startupOperations(set: SetState, get: GetState) {
  const sites = cachedList<SiteRecord>(fetchSites, 'sites', (sites) => set({ sites }), 'sites', 'site');
  const domains = cachedList<FeatureDomain>(
    fetchDomains,
    'featureDomains',
    (domains) => set({ domains }),
    'domains',
    'feature',
  );
  const hideBanner = () => set({ banner: { ...get().banner, visible: false } });

  return {
    fetchAndCacheSites: sites.fetchAndCache,
    loadSitesFromCache: sites.loadFromCache,
    fetchAndCacheDomains: domains.fetchAndCache,
    loadDomainsFromCache: domains.loadFromCache,

    /** Points the global HTTP client at a site's API. A list that has just been fetched is passed along. */
    setBaseUrl(siteId: number | string, isPublicNetwork: boolean | null, siteList?: SiteRecord[] | null) {
      const list = siteList?.length ? siteList : get().sites;
      const id = Number(siteId);
      const record = list[id] ?? builtInSites[id] ?? builtInSites[0];
      const root = isPublicNetwork ? record?.apiUrl?.public : record?.apiUrl?.local;
      if (root) http.defaults.baseURL = `${root}/api/cico`;
      else
        console.error(
          'Failed to set base URL: invalid site configuration',
          JSON.stringify({ siteId, isPublicNetwork }),
        );
    },

    async checkAppVersion() {
      try {
        const { app_system_version } = get();
        const reply = await UserService.checkAppVersion(centralRoots.NOTIFY, app_system_version, device.os);
        const banner = toUpdateBanner(reply);
        if (banner) set({ banner });
        else hideBanner();
      } catch (failure) {
        console.error('Version check error:', describeFailure(failure));
        hideBanner();
      }
    },

    showBanner(
      description = '',
      text = '',
      url = '',
      {
        backgroundColor = initialRecord.banner.backgroundColor,
        foregroundColor = initialRecord.banner.foregroundColor,
        showCloseIcon = true,
      }: Partial<Pick<BannerState, 'backgroundColor' | 'foregroundColor' | 'showCloseIcon'>> = {},
    ) {
      set({
        banner: { visible: true, description, cta: { text, url }, backgroundColor, foregroundColor, showCloseIcon },
      });
    },
    hideBanner,
  };
}

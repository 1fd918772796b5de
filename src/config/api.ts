/*
 * Puts together the addresses of the central services and of a few site services. A list of
 * features and domains can move a central service elsewhere: `getDomainByFeature` searches it, and
 * when it finds nothing the callers fall back to `centralRoots`. Site addresses ignore that list
 * and are built from the site's public name. Nothing is remembered between calls, so the caller
 * hands in the newest list each time.
 */
import { path } from '@/utils/path';
import { settings } from './settings';
import { publicRoot, siteHost } from './site';

export type FeatureDomain = { feature: string; domain: string };

export const centralRoots = {
  INVOICE: `${settings.centralHost}/invoice-service`,
  GENERAL_SERVICE: `${settings.centralHost}/general-service`,
  NOTIFY: `${settings.centralHost}/notify-service`,
  CHATBOT: `${settings.centralHost}/chatbot-service`,
};

export type ApiBaseUrls = typeof centralRoots;

/** The root of the service behind a feature, or null. */
export function getDomainByFeature(domains: FeatureDomain[], feature: string) {
  if (!Array.isArray(domains) || domains.length === 0) {
    console.warn('getDomainByFeature: domains array is empty or invalid');
    return null;
  }
  const name = feature.toLowerCase();
  const found = domains.find((entry) => typeof entry?.feature === 'string' && entry.feature.toLowerCase() === name);
  if (!found) {
    console.warn(`getDomainByFeature: Feature "${feature}" not found in domains`);
    return null;
  }
  return found.domain;
}

/**
 * `||` also replaces an empty domain, which `??` would keep. NOTIFY isn't looked up, so no entry
 * in the list can move it.
 */
export const getApiBaseUrls = (domains: FeatureDomain[]): ApiBaseUrls => ({
  INVOICE: getDomainByFeature(domains, 'Tanda Tangan Dokumen') || centralRoots.INVOICE,
  GENERAL_SERVICE: getDomainByFeature(domains, 'General Service') || centralRoots.GENERAL_SERVICE,
  NOTIFY: centralRoots.NOTIFY,
  CHATBOT: getDomainByFeature(domains, 'Chatbot Service') || centralRoots.CHATBOT,
});

export function getApiEndpoints(domains: FeatureDomain[]) {
  // A function, so that the list is searched, and a missing entry warned of, only when a
  // document's address is built.
  const invoice = () => getDomainByFeature(domains, 'Tanda Tangan Dokumen') || centralRoots.INVOICE;
  return {
    DOCUMENTS: {
      GET_USER_DOCUMENTS: (userId: string) => invoice() + path`/documents/users/${userId}`,
      REJECT_DOCUMENT: (documentId: string | number) => invoice() + path`/documents/reject/${documentId}`,
    },
    BANNER: {
      GET_SQUARE_JUMBOTRON: (publicName: string) => `${publicRoot(publicName)}/api/cico/jumbotron/square`,
    },
    APPROVALS: {
      GET_RKB_APPROVAL: (publicName: string, nrp: string) =>
        siteHost('goodsRequests', publicName) + path`/rkb/v1/approval?nrp=${nrp}`,
    },
  };
}

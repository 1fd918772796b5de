import { settings } from './settings.ts'; // the ending lets the practice site load this module too

export type SiteRecord = {
  name: string;
  /** Absent at a site that has no servers yet. */
  apiUrl?: { publicName: string; public: string; local: string };
  organizationId?: string;
  /** The code of the company that works there. */
  company?: string;
};

/** The host of a service that runs at every site, for one site's public domain. */
export function siteHost(service: keyof typeof settings.siteHostLabels, publicName: string) {
  if (!publicName) throw new Error('Site belum dipilih');
  return `https://${settings.siteHostLabels[service]}.${publicName}`;
}

/** Where a site's own server is reached from the internet. */
export const publicRoot = (publicName: string) => `${siteHost('siteApi', publicName)}/tarvo-employee-api`;

/** The built-in sites. Their order is the site id. */
export const site = settings.sites.map(({ name, domain, local }) => {
  const root = publicRoot(domain);
  return { name, apiUrl: { publicName: domain, public: root, local: local ?? root } };
});

/** The API base of a site in the given list alone; "" without such a site, or where that network doesn't reach it. */
export function getBaseUrl(sites: SiteRecord[] | null | undefined, siteId: number, isPublicNetwork: boolean) {
  const roots = sites?.[siteId]?.apiUrl;
  const root = isPublicNetwork ? roots?.public : roots?.local;
  return root ? `${root}/api/cico` : '';
}

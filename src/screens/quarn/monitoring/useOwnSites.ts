import { useState } from 'react';
import { useApp } from '@/context';
import { useSites } from '@/context/useSites';

/** The site at which the user was when the page opened: mostly one, and none without a site. */
export function useOwnSites() {
  const sites = useSites();
  const siteId = useApp(({ siteId }) => siteId);
  const [own] = useState(sites[siteId ?? -1]?.name);
  return sites.filter(({ name }) => name === own);
}

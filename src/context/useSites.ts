import { site } from '@/config/site';
import { useApp } from './AppContext';

/** The fetched site list, or the built-in one while there is none. */
export function useSites() {
  const sites = useApp((app) => app.sites);
  return Array.isArray(sites) && sites.length > 0 ? sites : site;
}

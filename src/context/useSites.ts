import { site } from '@/config/site';
import { useApp } from './AppContext';
import type { AppRecord } from './record';

/** The fetched site list, or the built-in one while there is none. A site's id is its position here. */
export const offeredSites = ({ sites }: Pick<AppRecord, 'sites'>) =>
  Array.isArray(sites) && sites.length > 0 ? sites : site;

export const useSites = () => useApp(offeredSites);

import { centralRoots, type FeatureDomain } from '@/config/api';
import { API_ENV } from '@/config/env';
import type { SiteRecord } from '@/config/site';
import { failureText } from '@/utils/failure';
import { isRecord, type Reply } from '@/utils/reply';
import { http } from './http';

type List = { url: string; shortName: string; longName: string; params?: object; isEntry: (entry: Reply) => boolean };

async function fetchList<T>({ url, shortName, longName, params, isEntry }: List): Promise<T[]> {
  const { data: reply } = await http
    .get(`${centralRoots.GENERAL_SERVICE}${url}`, { params, timeout: 10_000 })
    .catch((failure) => {
      const message = failureText(failure);
      console.error(`Failed to fetch ${shortName}:`, message);
      throw new Error(`Failed to fetch ${longName}: ${message}`);
    });
  const { status, data } = isRecord(reply) ? reply : {};
  // One odd entry spoils the list: left out, it would shift the positions, which are the sites' ids.
  if (status !== 'success' || !Array.isArray(data) || !data.every((entry) => isRecord(entry) && isEntry(entry)))
    throw new Error('Invalid response format from general API');
  return data;
}

export const fetchDomains = () =>
  fetchList<FeatureDomain>({
    url: '/domains',
    shortName: 'domains',
    longName: 'feature domains',
    params: { env: API_ENV },
    isEntry: ({ feature, domain }) => typeof feature === 'string' && typeof domain === 'string',
  });

export const fetchSites = () =>
  fetchList<SiteRecord>({
    url: '/sites',
    shortName: 'sites',
    longName: 'sites',
    isEntry: ({ name, apiUrl }) => typeof name === 'string' && isRecord(apiUrl),
  });

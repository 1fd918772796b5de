import { centralRoots, type FeatureDomain } from '@/config/api';
import { API_ENV } from '@/config/env';
import type { SiteRecord } from '@/config/site';
import { failureText } from '@/utils/failure';
import { isRecord } from '@/utils/reply';
import { http } from './http';

async function fetchList<T>(url: string, shortName: string, longName: string, params?: object): Promise<T[]> {
  const { data: reply } = await http
    .get(`${centralRoots.GENERAL_SERVICE}${url}`, { params, timeout: 10_000 })
    .catch((failure) => {
      const message = failureText(failure);
      console.error(`Failed to fetch ${shortName}:`, message);
      throw new Error(`Failed to fetch ${longName}: ${message}`);
    });
  if (!isRecord(reply) || reply.status !== 'success' || !Array.isArray(reply.data))
    throw new Error('Invalid response format from general API');
  return reply.data;
}

export const fetchDomains = () => fetchList<FeatureDomain>('/domains', 'domains', 'feature domains', { env: API_ENV });
export const fetchSites = () => fetchList<SiteRecord>('/sites', 'sites', 'sites');

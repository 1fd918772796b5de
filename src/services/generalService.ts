/*
 * Fetches the feature domains and the sites from the general service. Both go through one helper,
 * which gives the list only if the reply says "success" and carries an array, and throws
 * otherwise.
 */
import { centralRoots, type FeatureDomain } from '@/config/api';
import { API_ENV } from '@/config/env';
import type { SiteRecord } from '@/config/site';
import { failureText } from '@/utils/failure';
import { isRecord, recordIn } from '@/utils/reply';
import { http } from './http';

const INVALID = 'Invalid response format from general API';

type List = { url: string; shortName: string; longName: string; params?: object };

async function fetchList({ url, shortName, longName, params }: List): Promise<unknown[]> {
  const { data: reply } = await http
    .get(`${centralRoots.GENERAL_SERVICE}${url}`, { params, timeout: 10_000 })
    .catch((failure) => {
      // Callers get a plain Error with the text alone, so they can't tell failures apart by
      // status.
      const message = failureText(failure);
      console.error(`Failed to fetch ${shortName}:`, message);
      throw new Error(`Failed to fetch ${longName}: ${message}`);
    });
  const { status, data } = recordIn(reply);
  // An empty array passes.
  if (status !== 'success' || !Array.isArray(data)) throw new Error(INVALID);
  return data;
}

export async function fetchDomains() {
  const params = { env: API_ENV };
  const list = await fetchList({ url: '/domains', shortName: 'domains', longName: 'feature domains', params });
  // The entries are taken on trust here: the cast checks nothing, while the sites are tested one
  // by one.
  return list as FeatureDomain[];
}

const hasName = (entry: unknown): entry is SiteRecord => isRecord(entry) && typeof entry.name === 'string';

/** A site without a name spoils the list: left out, it would shift the positions, which are the sites' ids. */
export async function fetchSites() {
  const list = await fetchList({ url: '/sites', shortName: 'sites', longName: 'sites' });
  // An empty list passes, since `every` holds for no entries.
  if (!list.every(hasName)) throw new Error(INVALID);
  return list;
}

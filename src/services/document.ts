import { type FeatureDomain, getApiEndpoints } from '@/config/api';
import { isRecord, recordOf } from '@/utils/reply';
import { http } from './http';

/** The documents that the employee has signed or is to sign. */
export async function fetchUserDocuments(domains: FeatureDomain[], nrp: string) {
  const { data: reply } = await http.get(getApiEndpoints(domains).DOCUMENTS.GET_USER_DOCUMENTS(nrp));
  const { status, data } = recordOf(reply);
  if (status !== 'success') return [];
  const { documents } = recordOf(data);
  return Array.isArray(documents) ? documents.filter(isRecord) : [];
}

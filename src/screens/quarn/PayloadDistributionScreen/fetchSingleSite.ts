import type { SiteRecord } from '@/config/site';
import { getPayloadDistributionData, type MeasuredKind } from '@/services/quarn/deviceData';
import { describeFailure } from '@/utils/failure';
import { readReport } from './report';

const TIMEOUT_MS = 20_000;

const timeOut = () => new Promise<never>((_, reject) => setTimeout(() => reject(new Error('Timeout')), TIMEOUT_MS));

/** What a site has measured over some days. Its failures are told in the console alone. */
export async function fetchSingleSite(startDate: string, endDate: string, kind: MeasuredKind, site: SiteRecord) {
  const request = getPayloadDistributionData(startDate, endDate, site.apiUrl?.publicName ?? '', kind);
  const reply = await Promise.race([request, timeOut()]).catch((failure) => {
    console.log(`Failed to fetch for ${site.name}:`, describeFailure(failure));
    throw failure;
  });
  return readReport(reply);
}

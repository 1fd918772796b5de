import type { SiteRecord } from '@/config/site';
import { getPayloadDistributionData, type MeasuredKind } from '@/services/quarn/deviceData';
import { describeFailure } from '@/utils/failure';
import { within } from '@/utils/within';
import { readReport } from './report';

const TIMEOUT_MS = 20_000;

/** What a site has measured over some days. Its failures are told in the console alone. */
export async function fetchSingleSite(startDate: string, endDate: string, kind: MeasuredKind, site: SiteRecord) {
  const request = getPayloadDistributionData(startDate, endDate, site.apiUrl?.publicName ?? '', kind);
  const reply = await within(TIMEOUT_MS, request).catch((failure) => {
    console.log(`Failed to fetch for ${site.name}:`, describeFailure(failure));
    throw failure;
  });
  return readReport(reply);
}

import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { fetchClaimHistory, fetchOpenClaim } from '@/services/ess/claims';
import { describeFailure } from '@/utils/failure';

/** Says in the console which of the two requests has failed. */
const report = (what: string) => (failure: unknown) => {
  console.error(`Error fetching ${what}:`, describeFailure(failure));
  throw failure;
};

/** What waits in the open claim, and the claims before it. The entry form and the waiting items change both. */
export function useClaims() {
  const nrp = useApp(({ userData }) => userData.nrp);
  async function loadClaims() {
    const { item: stagingClaims } = await fetchOpenClaim(nrp).catch(report('staging claims'));
    return { stagingClaims, claimHistories: await fetchClaimHistory(nrp).catch(report('claim history')) };
  }
  return useLoad(loadClaims, [nrp], { reloadsOnReturn: 'anew', retriesInPlace: true });
}

import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { getBusinessTrips } from '@/services/ess/trips';
import { describeFailure } from '@/utils/failure';

/** The trips of whoever is signed in. */
export function useGetBusinessTripHistory() {
  const nrp = useApp(({ userData }) => userData.nrp);
  const publicName = useApp(publicNameOf);
  return useLoad(() => getBusinessTrips(publicName, nrp), [publicName, nrp], {
    reloadsOnReturn: true,
    onFailure: (failure) => console.error('error', describeFailure(failure)),
  });
}

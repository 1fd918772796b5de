import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { getBusinessTrips } from '@/services/ess/trips';
import { describeFailure } from '@/utils/failure';

/** The trips of whoever is signed in. Once another one has been sent, those of before don't pass for the newest. */
export function useGetBusinessTripHistory() {
  const nrp = useApp(({ userData }) => userData.nrp);
  const publicName = useApp(publicNameOf);
  const trips = useLoad(() => getBusinessTrips(publicName, nrp), [publicName, nrp], {
    reloadsWhenLate: true,
    onFailure: (failure) => console.error('error', describeFailure(failure)),
  });
  return { ...trips, data: trips.hasFailed ? undefined : trips.data };
}

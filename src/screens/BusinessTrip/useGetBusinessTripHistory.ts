import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { getBusinessTrips } from '@/services/ess/trips';
import { describeFailure } from '@/utils/failure';

/** The trips of whoever is signed in, loaded once; none after a failure. */
export function useGetBusinessTripHistory() {
  const nrp = useApp(({ userData }) => userData.nrp);
  const publicName = useApp(publicNameOf);
  const { data, isLoading, hasFailed } = useLoad(() => getBusinessTrips(publicName, nrp), [publicName, nrp], {
    reloadsWhenLate: true, // or a trip whose form was left early seems lost, and is asked for again
    onFailure: (failure) => console.error('error', describeFailure(failure)),
  });
  return { data: hasFailed ? [] : data, isLoading };
}

/*
 * Loads a trip by its id and the site's public name, both of which are listed as dependencies of
 * the load.
 */
import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { getBusinessTrip } from '@/services/ess/trips';

/** One trip of the chosen site. */
export function useGetBusinessTripDetail(id: string | number) {
  const publicName = useApp(publicNameOf);
  return useLoad(() => getBusinessTrip(publicName, id), [publicName, id]);
}

import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { getAccommodationOptions } from '@/services/ess/trips';

/** Where employees of the chosen site can stay. */
export function useGetAkomodasi() {
  const publicName = useApp(publicNameOf);
  return useLoad(() => getAccommodationOptions(publicName), [publicName]);
}

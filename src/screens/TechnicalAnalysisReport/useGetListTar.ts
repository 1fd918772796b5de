import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { getListTar, listTarUrl } from '@/services/fin/technicalReports';
import { describeFailure, replyBehind } from '@/utils/failure';

/** The subject of what a new report changes. */
export const NEW_TAR = 'newTar';

/** The user's reports. They load when the page opens, by `refetch`, and when a new one has been filed. */
export function useGetListTar() {
  const publicName = useApp(publicNameOf);
  const {
    data = [],
    hasFailed,
    load,
  } = useLoad(() => getListTar(publicName), [publicName], {
    retriesInPlace: true, // what has failed shows nothing until it has succeeded
    reloadsWhenLate: NEW_TAR,
    onFailure(failure) {
      console.error('error in list tar', describeFailure(failure));
      const [status] = replyBehind(failure);
      if (status) console.error('API Error Status:', status, 'API Error URL:', listTarUrl(publicName));
    },
  });
  return { listTar: hasFailed ? [] : data, refetch: load };
}

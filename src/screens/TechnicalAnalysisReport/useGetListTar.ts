import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { getListTar } from '@/services/fin/technicalReports';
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
    onFailure: (failure) => console.error('error in list tar', describeFailure(failure), ...replyBehind(failure)),
  });
  return { listTar: hasFailed ? [] : data, refetch: load };
}

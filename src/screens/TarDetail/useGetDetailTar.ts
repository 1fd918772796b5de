import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { getDetailTar } from '@/services/fin/technicalReports';
import { describeFailure } from '@/utils/failure';

/** The report, once it has come. A failure shows nothing: whoever opens the page again asks again. */
export function useGetDetailTar(id?: string | number) {
  const publicName = useApp(publicNameOf);
  const { data } = useLoad(
    async () => (id === undefined ? undefined : getDetailTar(publicName, id)),
    [publicName, id],
    {
      onFailure: (failure) => console.error('error in tar detail', describeFailure(failure)),
    },
  );
  return { tarDetail: data };
}

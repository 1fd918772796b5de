import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { alertFailure } from '@/platform/alerts';
import { getListDataUnit } from '@/services/fin/technicalReports';

/** The breakdowns that the text finds, or all. What was found before stays until then. */
export function useGetListDataUnit(search: string) {
  const publicName = useApp(publicNameOf);
  const { data, isLoading, isRefreshing } = useLoad(() => getListDataUnit(publicName, search), [publicName, search], {
    keepsInView: true,
    onFailure: alertFailure,
  });
  return { listDataUnit: data ?? [], isLoading: isLoading || isRefreshing };
}

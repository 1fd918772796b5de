import { useRef } from 'react';
import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { getKpiData, getKpiDataMonthly, type KpiMonth, type KpiSpan } from '@/services/ess/kpi';
import { describeFailure } from '@/utils/failure';

const report = (failure: unknown) => console.error('Error fetching KPI data:', describeFailure(failure));

function withoutMonths(failure: unknown): KpiMonth[] {
  report(failure);
  return [];
}

/** The year is that of the first day. */
const spanOf = (beginDate: string, endDate: string): KpiSpan => ({
  year: Number(beginDate.slice(0, 4)),
  startMonth: Number(beginDate.slice(5, 7)),
  endMonth: Number(endDate.slice(5, 7)),
});

/**
 * The employee's goals over a span of months, and month by month once these have arrived as well. They stay until those of
 * the next span are there: picked days wait for `load`.
 */
export function useScorecard(beginDate: string, endDate: string) {
  const nrp = useApp(({ userData }) => userData.nrp);
  const publicName = useApp(publicNameOf);
  const span = useRef(spanOf(beginDate, endDate));
  const { data, isLoading, isRefreshing, load } = useLoad(
    async () => {
      const summary = getKpiData(publicName, nrp, span.current);
      const months = getKpiDataMonthly(publicName, nrp, span.current).catch(withoutMonths);
      return { summary: await summary, months };
    },
    [publicName, nrp],
    { onFailure: report },
  );
  const { data: months } = useLoad(async () => data?.months, [data]);
  return {
    summary: data?.summary,
    months,
    isLoading: isLoading || isRefreshing,
    load: () => {
      span.current = spanOf(beginDate, endDate);
      void load();
    },
  };
}

import { useRef } from 'react';
import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { getKpiData, getKpiDataMonthly, type KpiSpan } from '@/services/ess/kpi';
import { describeFailure } from '@/utils/failure';

const report = (failure: unknown) => console.error('Error fetching KPI data:', describeFailure(failure));

/** The year is that of the first day. */
const spanOf = (beginDate: string, endDate: string): KpiSpan => ({
  year: Number(beginDate.slice(0, 4)),
  startMonth: Number(beginDate.slice(5, 7)),
  endMonth: Number(endDate.slice(5, 7)),
});

const isSame = (span?: KpiSpan, other?: KpiSpan) => JSON.stringify(span) === JSON.stringify(other);

/**
 * The employee's goals over a span of months, and month by month once these have arrived as well. They stay until the next
 * ones are there, the months as long as they are of the same span. Picked days wait for `load`.
 */
export function useScorecard(beginDate: string, endDate: string) {
  const nrp = useApp(({ userData }) => userData.nrp);
  const publicName = useApp(publicNameOf);
  const span = useRef(spanOf(beginDate, endDate));
  const { data, isLoading, isRefreshing, load } = useLoad(
    async () => {
      const asked = span.current;
      const summary = getKpiData(publicName, nrp, asked);
      const months = getKpiDataMonthly(publicName, nrp, asked);
      months.catch(report);
      return { summary: await summary, months, span: asked };
    },
    [publicName, nrp],
    { onFailure: report },
  );
  const { data: newest } = useLoad(async () => ({ months: await data?.months, span: data?.span }), [data], {
    keepsInView: true,
  });
  return {
    summary: data?.summary,
    months: isSame(newest?.span, data?.span) ? newest?.months : undefined,
    isLoading: isLoading || isRefreshing,
    load: () => {
      span.current = spanOf(beginDate, endDate);
      void load();
    },
  };
}

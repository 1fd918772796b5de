import { useState } from 'react';
import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { getKpiData, getKpiDataMonthly, type KpiSpan } from '@/services/ess/kpi';
import { describeFailure } from '@/utils/failure';

const onFailure = (failure: unknown) => console.error('Error fetching KPI data:', describeFailure(failure));

/** The year is that of the first day. */
const spanOf = (beginDate: string, endDate: string): KpiSpan => ({
  year: Number(beginDate.slice(0, 4)),
  startMonth: Number(beginDate.slice(5, 7)),
  endMonth: Number(endDate.slice(5, 7)),
});

/** What `get` brings for a span. What is there stays until then, and says of which span it is. */
function useGoals<Goals>(get: (publicName: string, nrp: string, span: KpiSpan) => Promise<Goals>, span: KpiSpan) {
  const nrp = useApp(({ userData }) => userData.nrp);
  const publicName = useApp(publicNameOf);
  const { data, isLoading, isRefreshing } = useLoad(
    async () => ({ goals: await get(publicName, nrp, span), of: JSON.stringify(span) }),
    [get, publicName, nrp, span],
    { keepsInView: true, onFailure },
  );
  return { ...data, isLoading: isLoading || isRefreshing };
}

/**
 * The employee's goals over a span of months, and month by month once these are of the same span. Picked days wait for
 * `load`. It `isLoading` until one of the two has come.
 */
export function useScorecard(beginDate: string, endDate: string) {
  const [span, setSpan] = useState(() => spanOf(beginDate, endDate));
  const summary = useGoals(getKpiData, span);
  const months = useGoals(getKpiDataMonthly, span);
  return {
    summary: summary.goals,
    months: months.of === summary.of ? months.goals : undefined,
    isLoading: summary.isLoading && months.isLoading,
    load: () => setSpan(spanOf(beginDate, endDate)),
  };
}

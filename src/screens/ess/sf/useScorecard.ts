import { useMemo } from 'react';
import { type Period, useAskedPeriod, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { getKpiData, getKpiDataMonthly, type KpiSpan } from '@/services/ess/kpi';
import { _getStartYtd, untilYesterday } from '@/utils/date';
import { describeFailure } from '@/utils/failure';

const onFailure = (failure: unknown) => console.error('Error fetching KPI data:', describeFailure(failure));

/** The year is that of the first day. */
const spanOf = ({ start, end }: Period): KpiSpan => ({
  year: Number(start.slice(0, 4)),
  startMonth: Number(start.slice(5, 7)),
  endMonth: Number(end.slice(5, 7)),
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
 * The employee's goals over a span of months, and month by month once these are of the same span. It `isLoading` until one of
 * the two has come.
 */
export function useScorecard() {
  const { asked, ask, picked } = useAskedPeriod(() => untilYesterday(_getStartYtd));
  const span = useMemo(() => spanOf(asked), [asked]);
  const summary = useGoals(getKpiData, span);
  const months = useGoals(getKpiDataMonthly, span);
  return {
    summary: summary.goals,
    months: months.of === summary.of ? months.goals : undefined,
    isLoading: summary.isLoading && months.isLoading,
    ask,
    picked,
  };
}

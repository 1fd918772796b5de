/*
 * Loads the signed-in operator's production for a day and hands it to the table. Picking a day
 * changes only `day`; the button copies it into `asked`, and that starts the request.
 */
import { useState } from 'react';
import { EmptyData, PageContainer, PeriodRow, ShownDays, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { getHourlyProd } from '@/services/quarn/hourlyProduction';
import { _getTanggal } from '@/utils/date';
import { HourlyProdByOpt } from './HourlyProdByOpt';

/** The signed-in operator's own production of a day, hour by hour against the plan. */
export function HourlyProdScreen() {
  const { navigate } = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  const [day, setDay] = useState(() => _getTanggal(new Date()));
  // The first request, for today, needs no press. Each press makes a new object, so the same day
  // can be loaded again. `ShownDays` gets both days, as they differ between picking and reloading.
  const [asked, setAsked] = useState({ day });
  const { data } = useLoad(() => getHourlyProd(asked.day, nrp), [asked, nrp], { onFailure: () => alert('NO DATA!') });
  return (
    <PageContainer title="Hourly Production" subtitle="View production data by hour" onBack={() => navigate('Home')}>
      <PeriodRow beginDate={day} beginDateConfirm={setDay} label="Reload" onPress={() => setAsked({ day })} />
      <ShownDays asked={data && { start: asked.day, end: asked.day }} picked={{ beginDate: day, endDate: day }} />
      {data ? <HourlyProdByOpt data={data} /> : <EmptyData text="NO DATA" />}
    </PageContainer>
  );
}

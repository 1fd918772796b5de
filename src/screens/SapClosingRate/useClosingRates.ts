import { useEffect, useState } from 'react';
import { useAskedPeriod } from '@/components/kit';
import { appStore } from '@/context';
import { offeredSites } from '@/context/useSites';
import { getSapClosingRate, type SapSummary } from '@/services/safetyAnalytics';
import { _getStartYtd, untilYesterday } from '@/utils/date';
import { describeFailure } from '@/utils/failure';

export type SiteResult = { name: string; data: SapSummary };

/** The chosen site, and whatever else goes by its code. */
function sitesToAsk() {
  const app = appStore.getState();
  const sites = offeredSites(app);
  const chosen = sites[app.siteId ?? -1];
  return sites.filter(({ name }) => name === chosen?.name);
}

/** What the sites have answered to the newest question, in the order of their answers. One that fails is left out. */
export function useClosingRates() {
  const { asked, ask, picked } = useAskedPeriod(() => untilYesterday(_getStartYtd));
  const [main, setMain] = useState<SiteResult[]>([]);
  useEffect(() => {
    let isNewest = true;
    setMain([]);
    for (const { name, apiUrl } of sitesToAsk()) {
      getSapClosingRate(apiUrl?.publicName ?? '', asked.start, asked.end).then(
        (data) => isNewest && setMain((earlier) => [...earlier, { name, data }]),
        (failure) => console.error(`Error fetching the closing rate of ${name}:`, describeFailure(failure)),
      );
    }
    return () => {
      isNewest = false;
    };
  }, [asked]);
  return { main, asked, ask, picked };
}

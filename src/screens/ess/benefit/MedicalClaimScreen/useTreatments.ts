import { useState } from 'react';
import { usePagedLoad } from '@/components/kit';
import { useApp } from '@/context';
import type { AppRecord } from '@/context/record';
import { offeredSites } from '@/context/useSites';
import { fetchTreatments, type RawatJalanItem } from '@/services/ess/treatments';
import { describeFailure } from '@/utils/failure';

const report = (failure: unknown) => console.error('Error fetching cashless data:', describeFailure(failure));

/** The head office keeps the treatments of all sites. */
const headOfficeOf = (app: Pick<AppRecord, 'sites'>) =>
  offeredSites(app).find(({ name }) => name === 'HO')?.apiUrl?.publicName ?? '';

/** The employee's cashless treatments. Nobody is asked for them before they are first shown. */
export function useTreatments(isShown: boolean) {
  const nrp = useApp(({ userData }) => userData.nrp);
  const publicName = useApp(headOfficeOf);
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  return usePagedLoad<RawatJalanItem>(
    async (page) => (wasShown ? fetchTreatments(publicName, nrp, page) : { items: [], hasMore: false }),
    [wasShown, publicName, nrp],
    { onFailure: report, onPageFailure: report },
  );
}

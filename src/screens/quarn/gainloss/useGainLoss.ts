import { useState } from 'react';
import { useAskedPeriod, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { type GainLossQuestion, getGainLoss, getPits } from '@/services/quarn/gainLoss';
import { _getTanggal, dayBefore } from '@/utils/date';

export const ALL_PITS = 'All';

function lastNight(): GainLossQuestion {
  const yesterday = dayBefore(_getTanggal(new Date()));
  return { start: yesterday, end: yesterday, pit: ALL_PITS };
}

const answer = async (publicName: string, asked: GainLossQuestion) => ({
  asked,
  report: await getGainLoss(publicName, asked),
});

/** The report that was asked for last, with its question. The former one stays until it comes, also if it never does. */
export function useGainLoss() {
  const [publicName] = useState(useApp(publicNameOf));
  const { asked, ask, picked } = useAskedPeriod(lastNight);
  const [opening] = useState(asked);

  const newest = useLoad(() => answer(publicName, asked), [publicName, asked], { keepsInView: true });
  const pits = useLoad(() => getPits(publicName, opening), [publicName, opening]);
  // The site is asked for the first report once more when its pits are known. Whichever answer comes first is shown.
  const second = useLoad(
    async () => (pits.data ? answer(publicName, opening) : undefined),
    [pits.data, publicName, opening],
  );

  const shown = newest.data ?? second.data;
  return {
    ...shown,
    pits: pits.data && [...pits.data, ALL_PITS],
    isLoading:
      asked === opening ? !shown && (newest.isLoading || second.isLoading) : newest.isLoading || newest.isRefreshing,
    ask,
    picked,
  };
}

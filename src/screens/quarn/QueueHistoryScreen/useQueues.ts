/*
 * Holds the question that was asked and loads what belongs to it in two steps. The names of the
 * regions come first; the effect then sends one request for each, and every answer is appended as
 * it arrives, so their order is that of arrival.
 */
import { useEffect, useState } from 'react';
import { useLoad } from '@/components/kit';
import { alert } from '@/platform/alerts';
import { getQueueHistoryData, getRegionData } from '@/services/quarn/deviceData';
import { listOf, textOf } from '@/utils/reply';
import type { RegionAnswer } from './contentRows';
import { toFleetInBound } from './queue/records';

type Question = { date: string; shift: '1' | '2'; publicName: string };

/**
 * A name that came twice would be asked for twice, and its loaders would be shown double.
 */
const toNames = (regions: unknown) => [...new Set(listOf(regions).map(({ name }) => textOf(name)))].filter(Boolean);

const onFailure = () => alert('Error', 'Failed to get region data!!');

/**
 * One array for all renders, so that the regions don't look changed while there are none.
 */
const none: string[] = [];

/**
 * The queues of a shift: first the site names its regions, then it is asked for all of them at the same time. Only the newest
 * question counts.
 */
export function useQueues() {
  const [asked, ask] = useState<Question>();
  const { data: site, isLoading } = useLoad(
    async () => asked && { ...asked, regions: toNames(await getRegionData(asked.publicName)) },
    [asked],
    { onFailure },
  );

  const [answers, setAnswers] = useState<readonly RegionAnswer[]>([]);
  useEffect(() => {
    if (!site) return;
    let isNewest = true;
    const { date, shift, publicName, regions } = site;
    for (const region of regions) {
      const add = (answer: Omit<RegionAnswer, 'region'>) =>
        isNewest && setAnswers((last) => [...last, { region, ...answer }]);
      // A failed request adds an answer without records; with no answer at all, the region would
      // seem to be awaited forever.
      getQueueHistoryData(date, shift, 'Front', publicName, region).then(
        (reply) => add({ records: toFleetInBound(reply) }),
        () => add({}),
      );
    }
    return () => {
      isNewest = false;
      setAnswers([]);
    };
  }, [site]);

  return { ask, isLoading: isLoading && asked !== undefined, regions: site?.regions ?? none, answers };
}

import { useState } from 'react';
import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { alertFailure } from '@/platform/alerts';
import { type DataUnitOption, getDetailDataUnit } from '@/services/fin/technicalReports';
import { newUnitInput, type TarUnitInput } from './unitInput';

/**
 * The unit of the chosen breakdown, and what the user says of it. The unit before stays in view until the new one has come,
 * but belongs to another breakdown: only what `isChosen` may go on.
 */
export function useGetDetailDataUnit(originalId?: DataUnitOption['originalId']) {
  const publicName = useApp(publicNameOf);
  const { data, isLoading, isRefreshing, hasFailed, load } = useLoad(
    async () => {
      const detailDataUnit = originalId ? await getDetailDataUnit(publicName, originalId) : undefined;
      return { originalId, detailDataUnit };
    },
    [publicName, originalId],
    { keepsInView: true, onFailure: alertFailure },
  );
  const busy = isLoading || isRefreshing;

  const [unitInput, setEntries] = useState(newUnitInput);
  const [enteredFor, setEnteredFor] = useState(data);
  if (enteredFor !== data) {
    setEnteredFor(data); // each unit that arrives begins with new entries
    setEntries(newUnitInput());
  }
  const setUnitInput = <Field extends keyof TarUnitInput>(field: Field, value: TarUnitInput[Field]) =>
    setEntries((entries) => ({ ...entries, [field]: value }));

  return {
    detailDataUnit: data?.detailDataUnit,
    isChosen: !busy && data?.originalId === originalId,
    unitInput,
    setUnitInput,
    isLoading: busy,
    hasFailed,
    load,
  };
}

import { useState } from 'react';
import { useAskedPeriod, useLoad } from '@/components/kit';
import { getAdjustments } from '@/services/fin/adjustments';
import { _getTanggal } from '@/utils/date';
import { describeFailure } from '@/utils/failure';

function today() {
  const day = _getTanggal(new Date());
  return { start: day, end: day };
}

/** The adjustments that were asked for last, with their days. The former ones stay until they come, also if they never do. */
export function useAdjustments() {
  const { asked, ask, picked } = useAskedPeriod(today);
  const [opening] = useState(asked);
  const { data } = useLoad(
    async () => {
      if (asked === opening) return; // nobody has asked yet
      return { asked, adjustments: await getAdjustments(asked.start, asked.end) };
    },
    [asked, opening],
    { keepsInView: true, onFailure: (failure) => console.warn('Fin:', describeFailure(failure)) },
  );
  return { shown: data, ask, picked };
}

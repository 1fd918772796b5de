import type { MoveActivityForm } from '@/services/operation/run';
import { toMeter } from '@/utils/meterReading';

/** Where the meter should stand by now, in whole hours: 1234.6 and 2.3 more give "1237.0". "" without both figures. */
export function estimateHm({ lastHm, hmRunningEstimate }: Pick<MoveActivityForm, 'lastHm' | 'hmRunningEstimate'>) {
  const hm = toMeter(lastHm) + toMeter(hmRunningEstimate);
  return Number.isNaN(hm) ? '' : Math.round(hm).toFixed(1);
}

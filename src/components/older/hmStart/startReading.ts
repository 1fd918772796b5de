import { isOutOfReach } from '@/utils/meterReading';
import { textOf } from '@/utils/reply';

/**
 * What is wrong with the reading at which a unit starts, if anything. The third and fourth character of a sub-activity's
 * code say what its units count: "10" stands for kilometres.
 */
export function complaintAbout(hm: string, lastHm: string | number | null, subActivityCode: unknown) {
  const kind = textOf(subActivityCode).slice(2, 4);
  const [meter, most] = kind === '10' ? ['KM', 500] : ['HM', 20];
  return isOutOfReach(hm || 0, lastHm || 0, most) ? `Invalid ${meter} !${kind}` : undefined;
}

import { readSeconds } from '@/utils/date';
import { numberOf, type Reply, recordsOf, textOf } from '@/utils/reply';

/** One trip of a truck, in seconds since 1970: NaN where its device has recorded no time. */
export type CycleDetail = ReturnType<typeof toDetail>;

const toDetail = ({ frontOutTime, dumpingTime, payload }: Reply) => ({
  /** When it left the loader. */
  frontOut: readSeconds(textOf(frontOutTime)),
  dumping: readSeconds(textOf(dumpingTime)),
  payload: numberOf(payload),
});

export const toDetails = (list: unknown) => recordsOf(list).map(toDetail);

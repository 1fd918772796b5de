import { recordOf, recordsOf } from '@/utils/reply';

/** The `data` of a reply; nothing waits where there is none. */
export function toRows(reply: unknown) {
  const { data } = recordOf(reply);
  return recordsOf(data);
}

import { isRecord, recordOf } from '@/utils/reply';

/** The `data` of a reply; nothing waits where there is none. */
export function toRows(reply: unknown) {
  const { data } = recordOf(reply);
  return Array.isArray(data) ? data.filter(isRecord) : [];
}

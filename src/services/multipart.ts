import { attachFile } from '@/platform/attachFile';
import type { PickedFile } from '@/platform/types';
import { isRecord } from '@/utils/reply';

const isFile = (value: unknown): value is PickedFile => isRecord(value) && 'uri' in value;

/** Each part with its value, in the order in which they go up. */
export type Parts = Record<string, unknown> | [part: string, value: unknown][];

/** The body of a form, with what was picked as files. What was never entered goes as the text "null". */
export async function toMultipart(parts: Parts) {
  const body = new FormData();
  for (const [part, value] of Array.isArray(parts) ? parts : Object.entries(parts)) {
    if (isFile(value)) await attachFile(body, part, value);
    else body.append(part, String(value ?? null));
  }
  return body;
}

/** For the request that sends it: the system adds where its parts begin. */
export const asMultipart = { headers: { 'Content-Type': 'multipart/form-data' } };

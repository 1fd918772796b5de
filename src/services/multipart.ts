import { photos } from '@/platform/photos';
import type { Photo } from '@/platform/types';

const isPhoto = (value: unknown): value is Photo => typeof value === 'object' && value !== null && 'path' in value;

/** Each part with its value, in the order in which they go up. */
type Parts = Record<string, unknown> | [part: string, value: unknown][];

/** The body of a form, with photos as files. What was never entered goes as the text "null". */
export async function toMultipart(parts: Parts) {
  const body = new FormData();
  for (const [part, value] of Array.isArray(parts) ? parts : Object.entries(parts)) {
    if (isPhoto(value)) await photos.attach(body, part, value, 'image.jpg');
    else body.append(part, String(value ?? null));
  }
  return body;
}

/** For the request that sends it: the system adds where its parts begin. */
export const asMultipart = { headers: { 'Content-Type': 'multipart/form-data' } };

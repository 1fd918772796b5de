import { photos } from '@/platform/photos';
import type { Photo } from '@/platform/types';

const isPhoto = (value: unknown): value is Photo => typeof value === 'object' && value !== null && 'path' in value;

/** A body whose parts go up in this order, photos as files. What was never entered goes as the text "null". */
export async function toMultipart(parts: Record<string, unknown>) {
  const body = new FormData();
  for (const [part, value] of Object.entries(parts)) {
    if (isPhoto(value)) await photos.attach(body, part, value, 'image.jpg');
    else body.append(part, String(value ?? null));
  }
  return body;
}

/** For the request that sends it: the system adds where its parts begin. */
export const asMultipart = { headers: { 'Content-Type': 'multipart/form-data' } };

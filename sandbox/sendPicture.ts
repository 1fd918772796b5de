import { readFileSync } from 'node:fs';
import type { Context } from 'hono';

export const sendPicture = (c: Context, path: string) =>
  c.body(readFileSync(path), 200, { 'Content-Type': 'image/png' });

/** One of `sandbox/assets`, as if somebody had sent it. */
export const pictureOf = (path: string) => new Blob([readFileSync(`sandbox/assets/${path}`)], { type: 'image/png' });

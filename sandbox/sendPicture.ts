import { readFileSync } from 'node:fs';
import type { Context } from 'hono';

export const sendPicture = (c: Context, path: string) =>
  c.body(readFileSync(path), 200, { 'Content-Type': 'image/png' });

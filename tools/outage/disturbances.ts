import type { Handler } from 'hono';
import { SIGNED_OUT } from '../../sandbox/auth.ts';

export type Disturbance = {
  name: string;
  /** In place of the usual answer, which is `next`. */
  reply: Handler;
  /** No form may take it for a success. The others may pass for one: some servers say yes without a word. */
  isFailure?: boolean;
  /** Comes when the user has left the page. */
  isLate?: boolean;
  /** How many requests it may meet at once, if not one. */
  most?: number;
};

/** The usual answer with each of its parts passed through `change`, the innermost first. */
const changed =
  (change: (key: string, part: unknown) => unknown): Handler =>
  async (c, next) => {
    await next();
    if (!c.res.headers.get('Content-Type')?.includes('json')) return;
    c.res = Response.json(JSON.parse(await c.res.text(), change), { status: c.res.status });
  };

const isWhole = (part: unknown) => typeof part !== 'object';

export const disturbances: Disturbance[] = [
  { name: 'a 500', isFailure: true, most: 99, reply: (c) => c.text('oops', 500) },
  { name: 'a 401', isFailure: true, reply: (c) => c.json(SIGNED_OUT, 401) },
  { name: 'a web page', isFailure: true, reply: (c) => c.html('<!doctype html><h1>Login Wi-Fi</h1>') },
  {
    name: 'a cut line',
    isFailure: true,
    reply(c) {
      c.env.incoming.socket.destroy();
      return c.body(null);
    },
  },
  // The browser has six connections, and the application's own files need one.
  { name: 'silence', isFailure: true, most: 5, reply: () => new Promise<never>(() => {}) },
  { name: 'a late answer', isLate: true, reply: (_, next) => next() },
  { name: 'an empty record', reply: (c) => c.json({}) },
  { name: 'null values', most: 99, reply: changed((_, part) => (isWhole(part) ? null : part)) },
  { name: 'null lists and records', reply: changed((key, part) => (isWhole(part) || key === '' ? part : null)) },
  { name: 'empty lists', reply: changed((_, part) => (Array.isArray(part) ? [] : part)) },
];

import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { proxy } from 'hono/proxy';
import { startSandbox } from '../../sandbox/server.ts';
import { expo, failureOf } from '../expo.ts';

// The exports have their own places: `dist/web` belongs to `npm start`.
const sandbox = await startSandbox();

/** Exports the application, or a variant that `metro.config.cjs` knows, and serves it in front of the practice site. */
export async function serveBuild(variant: 'application' | 'empty' | 'tenRoutes') {
  const root = `dist/bench/${variant}`;
  Object.assign(process.env, { EXPO_OVERRIDE_METRO_CONFIG: 'tools/bench/metro.config.cjs', BENCH_VARIANT: variant });
  const failure = await failureOf(expo(['export', '--platform', 'web', '--output-dir', root]));
  if (failure !== null) throw new Error(failure);

  const app = new Hono()
    .all('/sandbox/*', ({ req }) => {
      const { pathname, search } = new URL(req.url);
      return proxy(sandbox.address + pathname + search, { raw: req.raw, signal: null });
    })
    .use(serveStatic({ root }));
  const server = serve({ fetch: app.fetch, port: 0, hostname: 'localhost' });
  await once(server, 'listening');
  return `http://localhost:${(server.address() as AddressInfo).port}`;
}

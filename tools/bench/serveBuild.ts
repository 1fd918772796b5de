import { startSandbox } from '../../sandbox/server.ts';
import { buildForBrowser } from '../browserBundle.ts';

/** Exports the application, or a variant that `metro.config.cjs` knows, and serves it on a practice site of its own. */
export async function serveBuild(variant: 'application' | 'empty' | 'tenRoutes') {
  const root = `dist/bench/${variant}`; // `dist/web` belongs to `npm start`
  Object.assign(process.env, { EXPO_OVERRIDE_METRO_CONFIG: 'tools/bench/metro.config.cjs', BENCH_VARIANT: variant });
  await buildForBrowser(root);
  const { address } = await startSandbox({ root });
  return address;
}

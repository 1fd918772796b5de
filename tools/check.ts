/*
 * Starts all the checks at once and ends with status 1 if one has failed. Within a check the first
 * failing step ends it, so the journeys don't run on a bundle that couldn't be built, while the
 * other checks go on.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { expo, failureOf } from './expo.ts';

/**
 * The output is piped so that `failureOf` can hold it back: printed directly, the lines of
 * commands running side by side would mix.
 */
const run = (command: string) => spawn(command, { shell: true, stdio: ['ignore', 'pipe', 'pipe'] });

/** Each check's steps, one after the other; the checks run side by side. */
const checks: Record<string, (() => ChildProcess)[]> = {
  'formatting and lint': [() => run('biome check --error-on-warnings')],
  'types, browser': [() => run('tsc')],
  'types, phone': [() => run('tsc -p tsconfig.android.json')],
  'pure tests': [() => run('playwright test --project pure')],
  'phone bundle': [
    () => expo(['export', '--platform', 'android', '--no-bytecode', '--no-minify', '--output-dir', 'dist/android'], ''),
  ],
  'browser bundle and journeys': [
    () => run('node tools/build.ts'),
    () => run('playwright test --project journeys --no-deps --output test-results/journeys'),
  ],
};

async function passes(name: string, steps: (() => ChildProcess)[]) {
  const start = Date.now();
  for (const step of steps) {
    const failure = await failureOf(step());
    if (failure === null) continue;
    console.log(`✗ ${name}\n\n${failure}\n`);
    return false;
  }
  // The time covers all steps of the check, rounded: 2600 ms show as 3 s.
  console.log(`✓ ${name} (${Math.round((Date.now() - start) / 1000)} s)`);
  return true;
}

const results = await Promise.all(Object.entries(checks).map(([name, steps]) => passes(name, steps)));
const passed = results.filter(Boolean).length;
console.log(`${passed} passed, ${results.length - passed} failed`);
process.exit(passed === results.length ? 0 : 1);

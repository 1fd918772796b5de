/*
 * Visits the chosen pages twice over: first undisturbed, to learn which calls each part of a page
 * makes, then once for each fitting disturbance of those calls. The second round is computed from
 * `outages`, so the first has to be over before it. Both rounds report through `print`, whose
 * count decides the exit status.
 */
import { rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { findBrowser } from '../browser.ts';
import { buildForBrowser } from '../browserBundle.ts';
import { disturbances } from './disturbances.ts';
import { pages } from './pages/index.ts';
import { newVisitor, type Outage } from './visit.ts';

process.env.TZ = 'Asia/Jakarta'; // the practice site's, and the browser's
const { values, positionals } = parseArgs({ allowPositionals: true, options: { workers: { type: 'string' } } });
const visits = pages.filter(({ route }) => !positionals.length || positionals.includes(route));
const unknown = positionals.filter((name) => !visits.some(({ route }) => route === name));
// A misspelt route stops the run here, before the slow build.
if (unknown.length) throw new Error(`Not in tools/outage/pages: ${unknown.join(', ')}`);

rmSync('test-results/outage', { recursive: true, force: true });
console.log('Building the application.');
await buildForBrowser();

const browser = await chromium.launch({ executablePath: await findBrowser() });
const workers = Number(values.workers ?? Math.ceil(availableParallelism() / 2));
const visitors = await Promise.all(Array.from({ length: workers }, () => newVisitor(browser)));

/** Hands the tasks out, each to the first visitor who is free. */
async function share<Task>(tasks: Task[], run: (visitor: (typeof visitors)[number], task: Task) => Promise<void>) {
  // One iterator for all visitors: each loop takes the next task from it, so no task is done
  // twice. Looping over `tasks` itself would give every visitor the whole list.
  const rest = tasks.values();
  await Promise.all(
    visitors.map(async (visitor) => {
      for (const task of rest) await run(visitor, task);
    }),
  );
}

let faults = 0;
function print(...parts: string[]) {
  faults++;
  console.log(`✗ ${parts.join(' · ')}`);
}

const outages: Outage[] = [];
await share(visits, async (visitor, visit) => {
  const look = () => visitor.findOutages(visit);
  await look()
    .catch(look) // as below, once may be chance
    .then(
      (found) => outages.push(...found),
      (failure) => print(visit.route, 'without any disturbance', String(failure)),
    );
});

/**
 * An outage of one call meets all ten disturbances. One of six calls meets just "a 500" and "null
 * values", as "silence" stops at five and the others at one.
 */
const tries = outages.flatMap((outage) =>
  disturbances.filter(({ most = 1 }) => outage.calls.length <= most).map((disturbance) => ({ ...outage, disturbance })),
);
console.log(`Disturbing ${visits.length} pages in ${tries.length} ways.`);
await share(tries, async (visitor, { disturbance, ...outage }) => {
  const { visit, part, calls } = outage;
  const call = calls.length > 1 ? `all requests while ${part}` : String(calls[0]);
  const what = [visit.route, call, disturbance.name];
  const screenshot = `test-results/outage/${what.join(' ').replace(/\W+/g, '-')}.png`;
  const tryOut = () => visitor.suffer(outage, disturbance, screenshot);
  // Only what is seen twice counts: the visit before may be behind it, or a busy machine.
  const isFine = await tryOut().then(
    (found) => !found.length,
    () => false,
  );
  if (isFine) return;
  // The faults printed are those of the second try; if it throws, the error itself counts as one.
  for (const fault of await tryOut().catch((failure) => [String(failure)])) print(...what, fault, screenshot);
});

console.log(faults ? `${faults} faults` : 'No fault found.');
await browser.close();
process.exit(faults ? 1 : 0);

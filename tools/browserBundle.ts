import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, writeFileSync } from 'node:fs';
import { expo, failureOf } from './expo.ts';

const sources = [
  '{index,app.config,sandbox/people}.ts',
  '{metro.config.cjs,tsconfig.json,package-lock.json}',
  '{src,public,sandbox/kit}/**/*.*',
];

/** Tells one state of the sources from any other. Their times wouldn't: a fresh clone has new ones. */
function identifySources() {
  const hash = createHash('sha256');
  for (const file of globSync(sources, { exclude: ['**/*.test.ts'] }).sort())
    hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
}

const noteIn = (folder: string) => `${folder}/sources.txt`;

/** Exports the application for the browser. If that fails, the process ends with all that the bundler has said. */
export async function buildForBrowser(folder = 'dist/web') {
  const identity = identifySources(); // before the bundler reads them: what changes meanwhile may be missing
  const failure = await failureOf(expo(['export', '--platform', 'web', '--output-dir', folder]));
  if (failure !== null) {
    console.error(failure);
    process.exit(1);
  }
  writeFileSync(noteIn(folder), identity);
}

/** Whether the last build holds the sources as they are now. */
export const isBuildCurrent = (note = noteIn('dist/web')) =>
  existsSync(note) && readFileSync(note, 'utf8') === identifySources();

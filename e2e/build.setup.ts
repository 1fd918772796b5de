/*
 * Stops with an instruction to build when the sources are newer.
 */
import { test } from '@playwright/test';
import { isBuildCurrent } from '../tools/browserBundle.ts';

test('the build is as new as the sources', () => {
  if (!isBuildCurrent()) throw new Error('The sources have changed since the last build: run `npm run build` first.');
});

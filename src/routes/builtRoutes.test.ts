/*
 * Holds the list of built routes against the paths they load and against the pages of the outage
 * command.
 */
import { expect, test } from '@playwright/test';
import { builtRoutes } from '../../tools/builtRoutes';
import { pages } from '../../tools/outage/pages';

test('each page names the source from which it is loaded', () => {
  // An empty list would let the loop below pass without one comparison.
  expect(builtRoutes.length).toBeGreaterThan(15);
  for (const { name, componentPath, loaded } of builtRoutes)
    expect(`${name}: ${componentPath.replace(/\/index$/, '')}`).toBe(`${name}: ${loaded.replace('@', 'src')}`);
});

test('each page has its line in the command that breaks the servers', () => {
  const routes: string[] = pages.map(({ route }) => route);
  // `AuthLoading` is the one route allowed to be absent there.
  expect(builtRoutes.map(({ name }) => name).filter((name) => !routes.includes(name))).toEqual(['AuthLoading']);
});

/*
 * Checks the route tables against their imports and against the list of pages in the outage tool.
 */
import { expect, test } from '@playwright/test';
import { pages } from '../../tools/outage/pages';
import { routes } from '../../tools/routes';

test('each page names the source from which it is loaded', () => {
  // Without this, an empty list would pass, as the loop would check nothing.
  expect(routes.length).toBeGreaterThan(130);
  for (const { name, componentPath, loaded } of routes)
    expect(`${name}: ${componentPath.replace(/\/index$/, '')}`).toBe(`${name}: ${loaded.replace('@', 'src')}`);
});

test('each page has its line in the command that breaks the servers', () => {
  const tried: string[] = pages.map(({ route }) => route);
  // The match is exact: a new route without a line fails, and so does a line for `AuthLoading`.
  expect(routes.map(({ name }) => name).filter((name) => !tried.includes(name))).toEqual(['AuthLoading']);
});

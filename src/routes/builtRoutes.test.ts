import { expect, test } from '@playwright/test';
import { builtRoutes } from '../../tools/builtRoutes';

test('each page names the source from which it is loaded', () => {
  expect(builtRoutes.length).toBeGreaterThan(15);
  for (const { name, componentPath, loaded } of builtRoutes)
    expect(`${name}: ${componentPath.replace(/\/index$/, '')}`).toBe(`${name}: ${loaded.replace('@', 'src')}`);
});

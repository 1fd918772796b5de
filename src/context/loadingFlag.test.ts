/*
 * Drives `loadingFlag` with a setter that keeps just the last `isLoading`, to show that
 * overlapping loads and the switch don't end each other.
 */
import { expect, test } from '@playwright/test';
import { loadingFlag } from './loadingFlag';

test('a load that ends, or a page that clears the switch, ends nobody else’s loading', async () => {
  let isLoading: boolean | undefined;
  const { setLoading, whileLoading } = loadingFlag((change) => {
    isLoading = change.isLoading;
  });
  const { promise, resolve } = Promise.withResolvers<void>();
  // Pending until `resolve`, so it still counts while the quick load ends.
  const slow = whileLoading(() => promise);
  await whileLoading(async () => {});
  setLoading(false);
  expect(isLoading).toBe(true);
  resolve();
  await slow;
  expect(isLoading).toBe(false);

  setLoading(true);
  await expect(whileLoading(() => Promise.reject(new Error('oops')))).rejects.toThrow('oops');
  expect(isLoading).toBe(true);
  setLoading(false);
  expect(isLoading).toBe(false);
});

/*
 * Sets up the test runs: those in src and sandbox stand alone, while the journeys wait for the
 * build project and use a phone-sized browser window.
 */
import { defineConfig } from '@playwright/test';
import { findBrowser } from './tools/browser.ts';

// Set while the configuration loads, so that processes started later inherit them. TZ and the
// timezoneId below keep Node and the browser in one time zone.
process.env.EXPO_PUBLIC_GATEWAY = '/sandbox';
process.env.TZ = 'Asia/Jakarta';

export default defineConfig({
  outputDir: 'test-results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  retries: process.env.CI ? 1 : 0, // a shared machine may be slow for once; at one's own desk every failure counts
  workers: '100%',
  reporter: 'line',
  projects: [
    ...['src', 'sandbox'].map((testDir) => ({ name: 'pure', testDir })),
    { name: 'build', testDir: 'e2e', testMatch: 'build.setup.ts' },
    {
      name: 'journeys',
      testDir: 'e2e',
      dependencies: ['build'],
      use: {
        viewport: { width: 390, height: 844 },
        hasTouch: true,
        timezoneId: 'Asia/Jakarta',
        locale: 'id-ID',
        contextOptions: { reducedMotion: 'reduce' },
        actionTimeout: 5000,
        screenshot: 'only-on-failure',
        launchOptions: { executablePath: await findBrowser() },
      },
    },
  ],
});

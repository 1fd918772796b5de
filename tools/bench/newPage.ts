import { chromium } from '@playwright/test';
import { people, tokenOf } from '../../sandbox/people.ts';
import { findBrowser } from '../browser.ts';

export const browser = await chromium.launch({ executablePath: await findBrowser() });
export const viewport = { width: 390, height: 844 };

const [operator] = people;
export const employee = operator && {
  userToken: tokenOf(operator),
  deviceId: 'practice-phone',
  siteId: '18',
  isPublicNetwork: 'true',
};

/** A page in a browser that was never here before, though it may remember who signed in. */
export async function newPage(remembered?: typeof employee) {
  const context = await browser.newContext({ viewport, hasTouch: true });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await page.addInitScript((remembered) => Object.assign(localStorage, remembered), remembered);
  /** Makes this machine's processor that of a cheap phone. */
  const slowDown = () => devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  async function delayRequests(latency: number) {
    await devTools.send('Network.enable');
    const unlimited = { offline: false, downloadThroughput: -1, uploadThroughput: -1 };
    await devTools.send('Network.emulateNetworkConditions', { ...unlimited, latency });
  }
  return { page, devTools, slowDown, delayRequests };
}

import type { Page } from '@playwright/test';
import { employee, newPage, viewport } from './newPage.ts';

async function openHome(address: string) {
  const opened = await newPage(employee);
  await opened.page.goto(address);
  await opened.page.getByRole('tab').first().waitFor();
  await opened.page.waitForLoadState('networkidle');
  return opened;
}

/**
 * The browser itself reports frames of 50 ms and more, with all the work that held them up; 0 means there was none. The
 * gaps between animation frames would hide work that begins in between.
 */
async function longestFrame(page: Page, act: () => Promise<unknown>) {
  const frames = await page.evaluateHandle(() => {
    const durations = [0];
    const observer = new PerformanceObserver((list) => {
      durations.push(...list.getEntries().map(({ duration }) => duration));
    });
    observer.observe({ type: 'long-animation-frame' });
    return durations;
  });
  await act();
  return frames.evaluate((durations) => Math.max(...durations));
}

/** The longest frame of each act, in milliseconds. */
export async function homeFrames(address: string) {
  const { page, devTools, slowDown } = await openHome(address);
  await slowDown();

  const scroll = () =>
    devTools.send('Input.synthesizeScrollGesture', {
      x: viewport.width / 2,
      y: viewport.height / 2,
      yDistance: -10_000, // more than the page has
      speed: 4000,
      gestureSourceType: 'mouse', // the headless browser knows no other
    });
  async function changeTabs() {
    // Pressed by place: a search for the tab would count as the page's own work.
    for (const tab of [1, 2, 3, 4, 0]) {
      await tap(((tab + 0.5) * viewport.width) / 5, viewport.height - 30);
      await page.waitForTimeout(300);
    }
  }

  /** A finger rests for a moment, in which the page shows that it is pressed. */
  async function tap(x: number, y: number) {
    await devTools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
    await page.waitForTimeout(80);
    await devTools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }

  const frames = {
    scroll: await longestFrame(page, scroll),
    firstTabs: await longestFrame(page, changeTabs),
    nextTabs: await longestFrame(page, changeTabs),
  };
  await page.context().close();
  return frames;
}

/**
 * The elements that the browser holds after opening and closing a hundred pages twice, against once: those of closed pages
 * are gone. Memory itself grows with every page that is loaded for the first time.
 */
export async function elementGrowth(address: string) {
  const { page, devTools } = await openHome(address);
  async function countElements() {
    await devTools.send('HeapProfiler.collectGarbage');
    return (await devTools.send('Memory.getDOMCounters')).nodes;
  }
  const routes = await page.evaluate<string[]>('navigation.getRootState().routeNames');
  const pages = routes.filter((name) => !['AuthLoading', 'Login', 'Home'].includes(name)).slice(0, 100);
  async function visitAll() {
    for (const name of pages) {
      await page.evaluate(`navigation.navigate(${JSON.stringify(name)})`);
      await page.getByRole('heading').last().waitFor();
      await page.evaluate('navigation.goBack()');
    }
    return countElements();
  }

  const once = await visitAll();
  const twice = await visitAll();
  await page.context().close();
  return twice / once;
}

import { setTimeout as wait } from 'node:timers/promises';
import type { Browser, Request } from '@playwright/test';
import { people } from '../../sandbox/people.ts';
import { startSandbox } from '../../sandbox/server.ts';
import { sessionOf } from '../../sandbox/site.ts';
import type { Disturbance } from './disturbances.ts';

const now = new Date('2026-03-02T05:30:00+07:00');
const startServers = (port?: number) => startSandbox({ port, now: () => now });

/** The application in a browser page of its own, with servers that can be broken. */
export async function openApplication(browser: Browser) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    timezoneId: 'Asia/Jakarta',
    locale: 'id-ID',
    reducedMotion: 'reduce',
  });
  const page = await context.newPage();
  page.setDefaultTimeout(5000);
  await page.addInitScript(() => {
    // The browser's own time-outs don't follow the page's clock, which is moved on here.
    Object.defineProperty(XMLHttpRequest.prototype, 'timeout', {
      set(this: XMLHttpRequest, ms: number) {
        const end = () => {
          if (this.readyState === XMLHttpRequest.DONE) return;
          this.dispatchEvent(new Event('timeout'));
          this.abort();
        };
        if (ms) setTimeout(end, ms);
      },
    });
  });

  const thrown = new Set<string>();
  page.on('pageerror', (error) => thrown.add(String(error)));
  page.on('console', (line) => {
    const [text = ''] = line.text().split('\n');
    if (line.type() === 'error' && /^\w*Error:/.test(text)) thrown.add(text); // React has caught it
  });

  const underWay = new Set<Request>();
  page.on('request', (request) => underWay.add(request));
  page.on('requestfinished', (request) => underWay.delete(request));
  page.on('requestfailed', (request) => underWay.delete(request));

  let servers = await startServers();
  const port = Number(new URL(servers.address).port); // stays, so that the browser keeps the compiled application
  let disturbed: string[] = [];

  /** Waits until nothing happens any more, whatever has become of the disturbed calls. */
  async function settle() {
    const isDisturbed = (request: Request) =>
      disturbed.some((call) => request.url().split('?')[0]?.endsWith(call.replace(/.*:\//, '')));
    let before = '';
    for (let rounds = 0, quiet = 0; quiet < 4 && rounds < 50; rounds++) {
      await wait(100);
      const text = await page.evaluate<string>('document.body.innerText');
      const state = `${servers.received.length} ${text}`;
      quiet = text && state === before && [...underWay].every(isDisturbed) ? quiet + 1 : 0;
      before = state;
    }
  }

  return {
    page,
    thrown,
    underWay,
    settle,

    /** Starts it anew, on new servers, as somebody who has signed in before, or as nobody. `disturb` may break the servers. */
    async start(nrp: string, disturb: () => void) {
      await page.goto('about:blank');
      underWay.clear();
      thrown.clear();
      disturbed = [];
      servers.stop();
      servers = await startServers(port);
      const person = people.find((someone) => someone.nrp === nrp);
      const remembered = Object.entries(person ? sessionOf(person, false) : {});
      const localStorage = remembered.map(([name, value]) => ({ name, value }));
      await context.setStorageState({ cookies: [], origins: [{ origin: servers.address, localStorage }] });
      await page.clock.install({ time: now });
      disturb();
      await page.goto(servers.address);
      await settle();
      await page.clock.fastForward(5000); // some of the home page's requests come later
    },

    /** What the servers have been asked since the start, as "GET https://host/path". Pictures and framed pages don't count. */
    calls: () =>
      servers.received
        .filter(({ headers }) => headers['sec-fetch-dest'] !== 'iframe')
        .map(({ method, url }) => `${method} ${url.split('?')[0]}`)
        .filter((call) => !/\.(png|jpg)$/.test(call)),

    /** Between `begin` and `end` these calls are answered badly; `end` also lets the late answers through. */
    prepareTrouble(calls: string[], { reply, isLate }: Disturbance) {
      const { promise: end, resolve } = Promise.withResolvers<void>();
      const trouble = {
        hits: 0,
        begin() {
          disturbed = calls;
          for (const call of calls)
            servers.reply(call, async (c, next) => {
              trouble.hits++;
              if (isLate) await end;
              return reply(c, next);
            });
        },
        end() {
          disturbed = [];
          for (const call of calls) servers.reply(call, (_, next) => next());
          resolve();
        },
      };
      return trouble;
    },
  };
}

export type Application = Awaited<ReturnType<typeof openApplication>>;

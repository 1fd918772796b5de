import { type employee, newPage } from './newPage.ts';

type Opening = {
  address: string;
  /** Selects what is there once the first screen is. */
  landmark: string;
  remembered?: typeof employee;
  /** What the network adds to each request, in milliseconds. */
  latency?: number;
};

/** Milliseconds until the landmark is drawn and the page has time for a press. */
async function timeToUse({ address, landmark, remembered, latency }: Opening) {
  const { page, slowDown, delayRequests } = await newPage(remembered);
  await slowDown();
  if (latency) await delayRequests(latency);
  await page.addInitScript((landmark) => {
    const usable = new Promise((resolve) => {
      new MutationObserver((_, observer) => {
        if (!document.querySelector(landmark)) return;
        observer.disconnect();
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
      }).observe(document, { attributes: true, childList: true, subtree: true });
    });
    Object.assign(globalThis, { usable });
  }, landmark);
  await page.goto(address);
  const time = await page.evaluate<number>('usable');
  await page.context().close();
  return time;
}

/** Opens them in turn, so that whatever else the machine does slows all of them. */
export async function timeOpenings<Name extends string>(openings: Record<Name, Opening>, rounds = 9) {
  const names = Object.keys(openings) as Name[];
  const times = Object.fromEntries(names.map((name) => [name, []])) as unknown as Record<Name, number[]>;
  for (let round = 0; round < rounds; round++)
    for (const name of names) times[name].push(await timeToUse(openings[name]));
  return times;
}

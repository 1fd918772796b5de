/*
 * Runs `watch` on a mocked `setTimeout`, so that minutes of waiting pass at once. `underClock`
 * puts that clock in place and takes it away again even after a failure; `pass` moves it on within
 * a test.
 */
import { mock } from 'node:test';
import { expect, test } from '@playwright/test';
import { watch } from './watch';

/** Within the test alone: the runner has clocks of its own. */
const underClock = (run: () => Promise<void>) => async () => {
  mock.timers.enable({ apis: ['setTimeout'] });
  await run().finally(() => mock.timers.reset());
};

/** What has waited for an answer goes on first. */
async function pass(ms: number) {
  // The next timer is set only once the code behind `await ask()` has run; a tick before that
  // would find nothing to fire.
  for (let turn = 0; turn < 5; turn++) await null;
  mock.timers.tick(ms);
}

test(
  'it asks five seconds after each answer, sixty times',
  underClock(async () => {
    const asked: (() => void)[] = [];
    let isTired = false;
    watch(
      () => new Promise<void>((answer) => asked.push(answer)),
      () => {
        isTired = true;
      },
    );
    for (let count = 0; count < 60; count++) {
      await pass(4999);
      expect(asked).toHaveLength(count);
      await pass(1);
      expect(asked).toHaveLength(count + 1);
      // An open question has no timer behind it, so a slow answer never leads to a second one.
      await pass(20_000);
      expect(asked).toHaveLength(count + 1);
      expect(isTired).toBe(false);
      asked[count]?.();
    }
    await pass(60_000);
    expect([asked.length, isTired]).toEqual([60, true]);
  }),
);

test(
  'once it is stopped it asks no more, not even after an answer that comes late',
  underClock(async () => {
    let asked = 0;
    const stop = watch(
      async () => {
        asked++;
        // The timer has already fired here, so clearing it does nothing: the flag has to hold back
        // the next question.
        stop();
      },
      () => {},
    );
    await pass(5000);
    await pass(60_000);
    expect(asked).toBe(1);
  }),
);

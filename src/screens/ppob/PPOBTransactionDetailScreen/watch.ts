const EVERY = 5000;
const AT_MOST = 60;

/** Asks five seconds from now, and again five seconds after each answer, until it is stopped or `onTired`. Gives the way to stop. */
export function watch(ask: () => Promise<unknown>, onTired: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  let isStopped = false;
  function askLater(count: number) {
    timer = setTimeout(async () => {
      await ask();
      if (isStopped) return;
      if (count < AT_MOST) askLater(count + 1);
      else onTired();
    }, EVERY);
  }
  askLater(1);
  return () => {
    isStopped = true;
    clearTimeout(timer);
  };
}

/** Once a process: until the home page knows whether to check in or out, or the sign-in page opens. */
let isRunning = false;
const waiting: (() => void)[] = [];

export const isStarting = () => isRunning;

export function beginStart() {
  isRunning = true;
}

export function endStart() {
  isRunning = false;
  for (const task of waiting.splice(0)) requestIdleCallback(task);
}

/** Runs what can wait: while nothing else happens, and never during a start. Returns what cancels it. */
export function whenIdle(task: () => void) {
  let isCancelled = false;
  const run = () => isCancelled || task();
  if (isRunning) waiting.push(run);
  else requestIdleCallback(run);
  return () => {
    isCancelled = true;
  };
}

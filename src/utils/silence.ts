/** Calls back once nothing has been heard for `ms`. `hear` begins the wait anew, by `more` longer; `stop` ends it. */
export function awaitSilence(ms: number, onSilence: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const wait = {
    isOver: false,
    hear(more = 0) {
      clearTimeout(timer);
      timer = setTimeout(() => {
        wait.isOver = true;
        onSilence();
      }, ms + more);
    },
    stop: () => clearTimeout(timer),
  };
  wait.hear();
  return wait;
}

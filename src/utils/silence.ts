/** Calls back once nothing has been heard for `ms`. `hear` begins the wait anew, `stop` ends it. */
export function awaitSilence(ms: number, onSilence: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const wait = {
    isOver: false,
    hear() {
      clearTimeout(timer);
      timer = setTimeout(() => {
        wait.isOver = true;
        onSilence();
      }, ms);
    },
    stop: () => clearTimeout(timer),
  };
  wait.hear();
  return wait;
}

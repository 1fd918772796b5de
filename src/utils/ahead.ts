/**
 * Work that a page begins with, but that may set out before the page is drawn: its requests are on their way meanwhile.
 * `start` is for whoever opens the page, `take` for the page.
 */
export function ahead<Result>(work: () => Result) {
  let started: { result: Result } | undefined;
  return {
    start() {
      started = { result: work() };
    },
    /** The result of what has set out, once; later of what sets out now. */
    take() {
      const { result } = started ?? { result: work() };
      started = undefined;
      return result;
    },
  };
}

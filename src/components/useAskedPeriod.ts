import { useState } from 'react';

/** Days like 2026-03-02. */
export type Period = { start: string; end: string };

/**
 * What a page asks its servers for: days, and whatever else belongs to the question. The days that are picked in the boxes of
 * a `PeriodRow` wait there until `ask` makes them the question. Each press is a new one: load with `[asked]`, and let the
 * answer bring `asked` along, so that nothing is shown under the days of another.
 */
export function useAskedPeriod<Question extends Period>(first: Question | (() => Question)) {
  const [asked, setAsked] = useState(first);
  const [{ start, end }, setPicked] = useState<Period>(asked);
  return {
    asked,
    ask: (more?: Partial<Omit<Question, keyof Period>>) => setAsked({ ...asked, start, end, ...more }),
    /** For the `PeriodRow`. */
    picked: {
      beginDate: start,
      endDate: end,
      beginDateConfirm: (start: string) => setPicked((last) => ({ ...last, start })),
      endDateConfirm: (end: string) => setPicked((last) => ({ ...last, end })),
    },
  };
}

/** What a loader does in each cycle, in this order. */
export const CYCLE_PHASE_LABELS = ['diging', 'swing', 'menumpahkan', 'swing mau diging'] as const;

/** The time at the end of each phase. The last cycle may still be going on. */
export type Cycle = readonly number[];

/** The other cycles stay the same, and needn't be drawn again. */
export function addLap(cycles: readonly Cycle[], lap: number): Cycle[] {
  const last = cycles.at(-1);
  if (!last || last.length === CYCLE_PHASE_LABELS.length) return [...cycles, [lap]];
  return [...cycles.slice(0, -1), [...last, lap]];
}

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** Minutes, seconds and hundredths. After an hour the minutes begin anew. */
export const formatTime = (milliseconds: number) =>
  [(milliseconds / 60_000) % 60, (milliseconds / 1000) % 60, (milliseconds % 1000) / 10].map(twoDigits).join(' : ');

export type WaterfallStep = { base: number; height: number; color: string };

const finite = (value: number) => (Number.isFinite(value) ? value : 0);

/** Floating bars that lead from a start over signed gains, each from where the last one ended, and the level behind. */
export function toWaterfallSteps(start: number, gains: number[]) {
  let level = finite(start);
  const steps = gains.map(finite).map((gain): WaterfallStep => {
    const base = Math.min(level, level + gain); // a loss hangs down from the level before it
    level += gain;
    return { base, height: Math.abs(gain), color: gain === 0 ? 'white' : gain < 0 ? 'red' : '#A3CB38' };
  });
  return { steps, level };
}

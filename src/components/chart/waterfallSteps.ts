type WaterfallStep = { base: number; height: number; color: string };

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

/** The plan, the steps that lead from there, and what came of it at the `last` place, with all levels that these reach. */
export function toWaterfall(plan: number, gains: number[], actual: number, last = gains.length + 2) {
  const { steps } = toWaterfallSteps(plan, gains);
  return {
    bars: [
      { at: 1, height: plan, color: '#7f8fa6' },
      ...steps.map((step, place) => ({ ...step, at: place + 2 })),
      { at: last, height: actual, color: '#40739e' },
    ],
    levels: [plan, actual, ...steps.flatMap(({ base, height }) => [base, base + height])],
  };
}

import { sumOf } from '@/utils/number';
import type { GainAnalysis, IdleCategoryGain } from './analysis';

/** A bar between the planned and the actual production. */
export type WaterfallBar = ReturnType<typeof toBar>;

type Gain = Omit<IdleCategoryGain, 'plan' | 'act'>;

const byGain = (a: Gain, b: Gain) => a.correctedGain - b.correctedGain;

export const totalOf = (gains: Gain[]) => ({
  correctedIdlePlan: sumOf(gains, 'correctedIdlePlan'),
  correctedIdleAct: sumOf(gains, 'correctedIdleAct'),
  correctedIdleDev: sumOf(gains, 'correctedIdleDev'),
  correctedGain: sumOf(gains, 'correctedGain'),
});

/** The four largest gains and the four smallest have bars of their own; what lies between them shares one. */
export function chooseBars(analysis: GainAnalysis) {
  const ranked = [...analysis.categories].sort((a, b) => byGain(b, a));
  const between = ranked.slice(4, -4);
  const kept = ranked.filter((category) => !between.includes(category)).sort(byGain);
  const others = between.filter(({ correctedGain }) => correctedGain !== 0).sort(byGain);
  return {
    bars: [...kept, ...effectsOf(analysis), { code: '', label: 'OTHERS', ...totalOf(others) }].sort(byGain).map(toBar),
    kept,
    others,
  };
}

/** What moves production beside the idle causes. */
function effectsOf(analysis: GainAnalysis): Gain[] {
  const { fleetPrdtyPlan, fleetPrdtyAct, noActualPrdty, additionalFleetHours } = analysis;
  const extraHours = noActualPrdty ? 0 : additionalFleetHours;
  return [
    {
      code: '',
      label: 'PRODUCTIVITY',
      correctedIdlePlan: fleetPrdtyPlan,
      correctedIdleAct: fleetPrdtyAct,
      correctedIdleDev: noActualPrdty ? 0 : fleetPrdtyAct - fleetPrdtyPlan,
      correctedGain: noActualPrdty ? 0 : analysis.fleetGainPrdty,
    },
    {
      code: '',
      label: 'DOWNTIME',
      correctedIdlePlan: analysis.downtimePlanTotal,
      correctedIdleAct: analysis.downtimeActTotal,
      correctedIdleDev: analysis.downtimeDev,
      correctedGain: analysis.fleetGainPa,
    },
    {
      code: '',
      label: 'ADDITIONAL FLEETS',
      correctedIdlePlan: 0,
      correctedIdleAct: extraHours,
      correctedIdleDev: extraHours,
      correctedGain: noActualPrdty ? 0 : analysis.extraProduction,
    },
  ];
}

const toBar = (gain: Gain, index: number) => ({
  /** Its place on the axis, where the plan has the first. */
  x: index + 2,
  y: Math.abs(gain.correctedGain),
  z: gain.correctedGain,
  /** Its number, which stands under it and in the table. */
  a: index + 1,
  b: gain.label,
  c: gain.correctedIdleAct,
  d: gain.correctedIdlePlan,
  e: gain.correctedIdleDev,
});

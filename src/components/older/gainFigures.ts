import { type FigureColumn, inRed } from '@/utils/figures';
import { AppExt } from '@/utils/rupiah';

// Figures as the older charts of production write them.

/** 12345.6 gives 12.346, and -5 gives 5. */
export const toGrouped = (value: number) => AppExt.toRupiah(Math.round(value)) || '-';

export const toDecimals = (value: number, decimals = 1) => (Number.isFinite(value) ? value.toFixed(decimals) : '-');

export const toSigned = (value: number) => `${value < 0 ? '-' : ''}${toGrouped(value)}`;

export const toGain = (value: number) => inRed(toSigned(value), value < 0);

export const gainColumns: FigureColumn[] = [
  { title: 'CODE', width: 42, align: 'left' },
  { title: 'PARAMETER', width: 110, align: 'left' },
  { title: 'PLAN', width: 58 },
  { title: 'ACTUAL', width: 58 },
  { title: 'GAIN', width: 58 },
];

export type WaterfallColumn = {
  value: number;
  /** Stands under it. */
  tick: string;
  /** Read aloud, where the tick says too little. */
  name?: string;
  /** Stands above it. */
  label?: string;
};

/** What lies between plan and actual production, for the waterfall and for the table under it. */
type GainStep = { code: string; name: string; tick: string; plan: number; actual: number; gain: number };

export const toStepRows = (steps: GainStep[]) =>
  steps.map(({ code, name, plan, actual, gain }) => [code, name, toDecimals(plan), toDecimals(actual), toGain(gain)]);

export const toWaterfallColumns = (plan: number, steps: GainStep[], actual: number): WaterfallColumn[] => [
  { tick: 'PLAN', value: plan },
  ...steps.map(({ tick, name, gain }) => ({ tick, name, value: gain })),
  { tick: 'ACT', value: actual },
];

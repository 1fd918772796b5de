import { toGainLossReport } from '@/services/quarn/gainLoss';
import type { FigureSheet } from '@/utils/figures';

/** Small enough to be worked out by hand. "B01" must enter no figure. */
const main = {
  mohh: 100,
  hm_opr: 60,
  wh: 58,
  produksi: 400,
  plan_produksi: 576,
  loaders: [
    {
      loader: 'EX1',
      mohh: 100,
      downtime: 20,
      downtime_plan: 10,
      ewh_plan: 72,
      hm_opr: 60,
      wh: 58,
      idledelay: 20,
      idledelay_plan: 18,
      production: 400,
      production_plan: 576,
    },
  ],
  idle_delay: [
    { code: 'X1', label: 'RAIN', plan: 10, act: 14 },
    { code: 'B01', label: 'BREAKDOWN', plan: 3, act: 5 },
    { code: 'X2', label: 'SLIPPERY', plan: 8, act: 6 },
  ],
};

/** A report of one loader, for tests: with other figures or lists where `changes` names them. */
export const exampleReport = (changes: Partial<Record<keyof typeof main, unknown>> = {}) =>
  toGainLossReport({ fleet: { main: { ...main, ...changes }, extra: { produksi: 20, wh: 10 } } });

export const exampleLoader = main.loaders[0];

/** Each row as one text, the total last, with "!" behind what is red. */
export const readSheet = ({ rows, total }: FigureSheet) =>
  (total ? [...rows, total] : rows).map((row) =>
    row.map((cell) => (typeof cell === 'string' ? cell : `${cell.text}!`)).join('|'),
  );

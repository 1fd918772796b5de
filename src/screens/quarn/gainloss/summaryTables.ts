/*
 * Puts the chosen bars and the fleet's key figures into sheets that share one layout of six
 * columns. The bar tables take the result of chooseBars next to the analysis, so both must come
 * from the same report for rows and production total to agree. The summary needs the analysis
 * alone. Negative deviations mean worse than plan throughout, which is why lost hours are plan
 * less actual.
 */
import { type FigureColumn, type FigureSheet, toFigure, toSignedFigure } from '@/utils/figures';
import type { GainAnalysis, IdleCategoryGain } from './analysis';
import { type chooseBars, totalOf } from './bars';

/** What an effect is, its plan, what came of it, the deviation and the gain: together as wide as a phone of 320 allows. */
const toColumns = (plan: string, act: string, dev: string, gain: string): FigureColumn[] => [
  { title: 'ID', width: 26, align: 'left' },
  { title: 'PARAMETER', width: 59, align: 'left', fontSize: 7 },
  { title: plan, width: 43, align: 'center' },
  { title: act, width: 40 },
  { title: dev, width: 39 },
  { title: gain, width: 46 },
];

/**
 * Also used by the check table of the diagnostics. The widths add up to 253, so a wider column has
 * to take its room from another.
 */
export const effectColumns = toColumns('PLAN(HR)', 'ACT(HR)', 'DEV(HR)', 'GAIN(M3)');

type Chosen = ReturnType<typeof chooseBars>;

/** The bars in figures, then the idle causes with a bar of their own, then those that share one. */
export function toBarTables(analysis: GainAnalysis, { bars, kept, others }: Chosen): FigureSheet[] {
  const { main, extraProduction, tableDecimals } = analysis;
  const text = (value: number) => toFigure(value, tableDecimals);
  const signed = (value: number, isRed?: boolean) => toSignedFigure(value, tableDecimals, isRed);

  const toCauseTable = (title: string, causes: IdleCategoryGain[]): FigureSheet => {
    // Summed over the listed causes only, so an empty list gives a total row of zeros. The total
    // deviation is red at 0 as well, hence "0.0!" for OTHERS in the example, while a row with 0
    // stays plain.
    const all = totalOf(causes);
    return {
      title,
      columns: effectColumns,
      rows: causes.map((cause) => [
        cause.code,
        cause.label,
        text(cause.correctedIdlePlan),
        text(cause.correctedIdleAct),
        signed(cause.correctedIdleDev),
        signed(cause.correctedGain),
      ]),
      total: [
        'ALL',
        '',
        text(all.correctedIdlePlan),
        text(all.correctedIdleAct),
        signed(all.correctedIdleDev, !(all.correctedIdleDev > 0)),
        signed(all.correctedGain),
      ],
    };
  };

  const plan = main.plan_produksi;
  // The extra production counts as actual but not as plan: 400 + 20 = 420 against 576 leaves -156.
  const production = main.produksi + extraProduction;
  // Callers take the tables by position. In a bar d is the plan and c the actual, so d comes
  // first. The ID column is copied before it is centred, because effectColumns is shared. The MAIN
  // total shows production, not column sums, since the rows mix hours with a productivity.
  return [
    {
      title: 'MAIN',
      columns: effectColumns.map((column) => (column.title === 'ID' ? { ...column, align: 'center' } : column)),
      rows: bars.map(({ a, b, c, d, e, z }) => [String(a), b, text(d), text(c), signed(e), signed(z)]),
      total: ['', 'PRODUCTION', text(plan), text(production), '', signed(production - plan)],
    },
    toCauseTable('UA GAIN PARETO', kept),
    toCauseTable('UA GAIN OTHERS', others),
  ];
}

/** Hours, availability and productivity of the fleet, with the gain that each explains. */
export function toSummaryTable(analysis: GainAnalysis): FigureSheet {
  const { main, guarded, tableDecimals } = analysis;
  const { mohhTotal, downtimePlanTotal, downtimeActTotal, ewhPlanTotal, ewhActTotal } = analysis;
  const { categoryCorrectedPlanTotal: idlePlan, categoryCorrectedActTotal: idleAct } = analysis;
  const { fleetUaPlan, uaActHm, uaDevHm, fleetPrdtyPlan, fleetPrdtyAct } = analysis;
  const { fleetGainPa, fleetGainUa, fleetGainPrdty } = analysis;
  const paPlan = guarded.fleetPaPlan * 100;
  const paAct = guarded.fleetPaAct * 100;

  // Plan and actual are shown even when 0, but a deviation or gain of exactly 0 is blank. Rows
  // that explain no gain rely on that default.
  const toRow = (code: string, desc: string, plan: number, act: number, dev: number, gain = 0) => [
    code,
    desc,
    toFigure(plan, tableDecimals),
    toFigure(act, tableDecimals),
    ...[dev, gain].map((value) => (value === 0 ? '' : toSignedFigure(value, tableDecimals))),
  ];
  // The three gains add up to the main fleet's deviation, -64 - 32 - 80 = 400 - 576; the extra
  // production has no part in it. EWH and HM share a plan and differ only in the actual hours.
  return {
    title: 'SUMMARY',
    columns: toColumns('PLAN', 'ACT', 'DEV', 'GAIN'),
    rows: [
      toRow('MOHH', 'Machine On Hand (hr)', mohhTotal, mohhTotal, 0),
      toRow('BD', 'Downtime (hr)', downtimePlanTotal, downtimeActTotal, downtimePlanTotal - downtimeActTotal),
      toRow('IDL', 'Idle & Delay (hr)', idlePlan, idleAct, idlePlan - idleAct),
      toRow('EWH', 'Effective Working (hr)', ewhPlanTotal, ewhActTotal, ewhActTotal - ewhPlanTotal),
      toRow('HM', 'Operation Hour Meter (hr)', ewhPlanTotal, main.hm_opr, main.hm_opr - ewhPlanTotal),
      toRow('PA', 'Physical Availability (%)', paPlan, paAct, paAct - paPlan, fleetGainPa),
      // the hour meter's UA on both bases; its gain follows the basis
      toRow('UA', 'Utilization of Availability (%)', fleetUaPlan * 100, uaActHm * 100, uaDevHm * 100, fleetGainUa),
      toRow(
        'PTY',
        'Productivity (bcm/hr)',
        fleetPrdtyPlan,
        fleetPrdtyAct,
        fleetPrdtyAct - fleetPrdtyPlan,
        fleetGainPrdty,
      ),
    ],
  };
}

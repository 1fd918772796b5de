/*
 * Splits the difference between planned and actual production into steps for a waterfall and a
 * table. Three ratios of actual to plan, for availability, use of the available hours and
 * productivity, are turned into gains that add up to that difference. The share of the hours is
 * then divided among the idle causes. The order matters, as each stage builds on the one before.
 */
import { gainColumns, toDecimals, toGrouped, toStepRows, toWaterfallColumns } from '@/components/older/gainFigures';
import type { FleetGainLossRecord } from '@/services/older/gainLoss';
import { type FigureSheet, inRed } from '@/utils/figures';
import { safeDiv, sumOf } from '@/utils/number';

/** The places of a category's causes in the report. Some differ between the actual hours and the plan. */
const categories = [
  { code: 'Rain', name: 'Rain', tick: 'RAIN', actual: [0] },
  { code: 'SLP', name: 'Slippery', tick: 'SLIP', actual: [1] },
  { code: 'MF', name: 'Matching Fleet', tick: 'MF', actual: [10, 11, 31], plan: [10, 11, 32, 6, 16] },
  { code: 'DSP', name: 'Prepare Disposal', tick: 'DISP ', actual: [24] },
  { code: 'OPT', name: 'Operator Problem', tick: 'OPT  ', actual: [17, 20, 29] },
  { code: 'FRN', name: 'Prepare Front', tick: 'FRONT', actual: [22, 24] },
];

/** What availability (PA), productivity and seven kinds of idle hours have changed of the planned production. */
export function categoryGainsOf(gainLoss: FleetGainLossRecord) {
  const { mohh, downtime, ewh, wh, produksi, plan_produksi, plan_fleet, total_actual_fleet, plan_ewd } = gainLoss;
  const idlePlan = Math.round(gainLoss.plan_idledelay * 10) / 10;
  const idle = gainLoss.idledelay_all - gainLoss.idledelay_nonOB;
  const actualMohh = wh + downtime + idle;
  // Hours accounted for beyond those on hand: 60 worked, 20 down and 30 idle make 110, which is 10
  // over a `mohh` of 100.
  const surplus = actualMohh - mohh;
  // The plan takes 90% availability: 100 hours on hand and 20 idle leave 70.
  const ewhPlan = 0.9 * mohh - idlePlan;
  const prdty = safeDiv(produksi, ewh);
  const prdtyPlan = safeDiv(plan_produksi, ewhPlan);

  const pa = safeDiv(mohh - downtime, mohh) / 0.9;
  const ua = safeDiv(safeDiv(ewh - surplus, mohh - downtime), safeDiv(ewhPlan, 0.9 * mohh));
  const pty = safeDiv(prdty, prdtyPlan);
  const all = pa * ua * pty;
  // Each effect is the full product minus the product without that factor. With pa 0.9, ua 0.8 and
  // pty 1, `all` is 0.72 and the effects are -0.08, -0.18 and 0.
  const paEffect = all - ua * pty;
  const uaEffect = all - pa * pty;
  const prdtyEffect = all - pa * ua;
  // The effects alone do not add up to the difference, so they are scaled to it. A shortfall of
  // 260 over the sum of -0.26 gives 1000, hence gains of -80, -180 and 0.
  const scale = safeDiv(produksi - plan_produksi, paEffect + uaEffect + prdtyEffect);
  const uaGain = uaEffect * scale;

  // A place that the report does not have is skipped.
  const causesAt = (places: number[]) => places.flatMap((place) => gainLoss.idle_delay[place] ?? []);
  const known = categories.map(({ actual, plan = actual, ...category }) => ({
    ...category,
    plan: sumOf(causesAt(plan), 'plan'),
    actual: sumOf(causesAt(actual), 'act'),
  }));
  // Takes whatever the known causes leave, so that all causes together match both idle totals.
  const other = {
    code: 'OTR',
    name: 'Other',
    tick: '   OTR',
    plan: idlePlan - sumOf(known, 'plan'),
    actual: idle - sumOf(known, 'actual'),
  };
  // A cause gets its part of the idle difference. With 20 hours planned, 30 actual and a `uaGain`
  // of -180, a cause that went from 2 to 7 hours gets -5 / -10 of it, which is -90.
  const steps = [
    ...[...known, other].map((category) => ({
      ...category,
      gain: safeDiv(category.plan - category.actual, idlePlan - idle) * uaGain,
    })),
    {
      code: 'PA',
      name: 'Machine Availability',
      tick: 'PA',
      plan: 90,
      actual: safeDiv(actualMohh - downtime, actualMohh) * 100,
      gain: paEffect * scale,
    },
    { code: 'PRTY', name: 'Productiviy', tick: 'PDTY', plan: prdtyPlan, actual: prdty, gain: prdtyEffect * scale },
  ];

  const surplusProduction = inRed(toGrouped(prdty * surplus), plan_produksi > produksi);
  const fleetSize = (total: number) => toDecimals(safeDiv(total, plan_ewd));
  const table: FigureSheet = {
    columns: gainColumns,
    rows: [
      ['PL', 'Production', toGrouped(plan_produksi), toGrouped(produksi), surplusProduction],
      ['FLT', 'Fleet ', fleetSize(plan_fleet), fleetSize(total_actual_fleet)],
      ['MOHH', 'Machine On Hand Hour', toGrouped(mohh), toGrouped(actualMohh)],
      ['AH', 'Available Hour', toGrouped(0.9 * mohh), toGrouped(actualMohh - downtime)],
      ['EWH', 'Effective Working Hour', toGrouped(ewhPlan), toGrouped(ewh)],
      ['DLIDL', 'Delay-Idle', toGrouped(idlePlan), toDecimals(idle)],
      ...toStepRows(steps),
    ],
  };
  // Since the gains add up to the difference, the steps lead from the planned production to the
  // actual one.
  return {
    columns: toWaterfallColumns(plan_produksi, steps, produksi),
    table,
    ratio: `Ratio WH-HM ${toDecimals(safeDiv(wh, ewh), 2)}`,
  };
}

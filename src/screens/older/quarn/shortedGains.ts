/*
 * Splits the difference between planned and actual production into gains and losses by cause, for
 * a step chart and its tables. Hours become production through the mean productivity, and one
 * common factor then makes the effects of downtime, idle time and productivity add up to the real
 * difference. The extra fleet's production comes on top, unscaled. shortedGainsOf also hands out
 * the ranked causes and the gain of all idle time, and toIdleTable relies on that ranking to
 * number and shade its rows.
 */
import { gainColumns, toDecimals, toGain, toGrouped } from '@/components/older/gainFigures';
import type { FleetGainLossRecord } from '@/services/older/gainLoss';
import { type FigureSheet, inRed } from '@/utils/figures';
import { safeDiv, sumOf } from '@/utils/number';

/**
 * One idle cause after scaling: act is no longer the reported figure, dev is plan minus act in
 * hours, and gain is the same in production.
 */
export type CauseRow = { code: string; label: string; plan: number; act: number; dev: number; gain: number };

type Figures = Omit<CauseRow, 'code'>;

/**
 * Sorting is stable, so equal gains keep the order in which they were listed.
 */
const byGain = (a: Figures, b: Figures) => b.gain - a.gain;

/** Neither idle hours nor delays of the loaders. */
const leftOut = ['B01', 'D32', 'D33'];

/** What downtime, each idle cause and productivity have changed of the planned production, the largest gain first. */
export function shortedGainsOf(
  gainLoss: FleetGainLossRecord,
  loaders: FleetGainLossRecord['loaders'],
  extra: number,
  extraWh: number,
) {
  const { mohh, downtime, ewh, plan_ewh, produksi, plan_produksi, plan_idledelay, wh, idle_delay } = gainLoss;
  const ewhDev = ewh - plan_ewh;

  // These causes keep a place with zero hours, so they still take part in the ranking with a gain
  // of zero.
  const causes = idle_delay.map((cause) => (leftOut.includes(cause.code) ? { ...cause, plan: 0, act: 0 } : cause));
  const idlePlan = sumOf(causes, 'plan');
  // so that all deviations add up to that of the working hours
  const idleScale = safeDiv(idlePlan - ewhDev, sumOf(causes, 'act'));
  // What planned work and idle hours leave of mohh: 150 - 100 - 30 = 20. The BD row further down
  // starts from plan_idledelay instead and can differ.
  const downtimePlan = mohh - plan_ewh - idlePlan;
  // Found by place in the list and not by code. A place beyond its end adds nothing.
  const notIdle = [6, 37, 38].flatMap((place) => idle_delay[place] ?? []);
  const netIdle = gainLoss.idledelay_all - sumOf(notIdle, 'act');

  // The plan is prdty_plan over ewh / ewh_daily: 80 over 90 / 9 gives 8. The means below count
  // each loader alike, however many hours it has worked.
  const productivities = loaders.map(({ production, ewh, ewh_daily, prdty_plan }) => ({
    actual: safeDiv(production, ewh),
    plan: safeDiv(prdty_plan, safeDiv(ewh, ewh_daily)),
  }));
  const prdty = safeDiv(sumOf(productivities, 'actual'), loaders.length);
  const prdtyPlan = safeDiv(sumOf(productivities, 'plan'), loaders.length);

  const downtimeEffect = (downtimePlan - downtime) * prdty;
  const uaEffect = ewhDev * prdty;
  const prdtyEffect = (prdty - prdtyPlan) * ewh;
  // With effects of -50, -100 and 180, which add up to 30, and production up by 60, the factor is
  // 2.
  const scale = safeDiv(produksi - plan_produksi, downtimeEffect + uaEffect + prdtyEffect);
  // The causes share this gain among them, as their deviations add up to ewhDev. That needs some
  // actual hours to scale.
  const uaGain = uaEffect * scale;

  const ranked = causes
    .map(({ code, label, plan, act }): CauseRow => {
      const dev = plan - act * idleScale;
      return { code, label, plan, act: act * idleScale, dev, gain: dev * prdty * scale };
    })
    .sort(byGain);
  // Empty with eight causes or fewer. OTHERS then holds zeros but keeps its bar.
  const between = ranked.slice(4, -4);
  const othersPlan = sumOf(between, 'plan');
  const othersAct = sumOf(between, 'act');
  const bars: Figures[] = [
    ...ranked.filter((cause) => !between.includes(cause)),
    { label: 'PRODUCTIVITY', plan: prdtyPlan, act: prdty, dev: prdty - prdtyPlan, gain: prdtyEffect * scale },
    {
      label: 'DOWNTIME',
      plan: downtimePlan,
      act: downtime,
      dev: downtimePlan - downtime,
      gain: downtimeEffect * scale,
    },
    { label: 'ADDITIONAL FLEET', plan: 0, act: extraWh, dev: extraWh, gain: extra },
    {
      label: 'OTHERS',
      plan: othersPlan,
      act: othersAct,
      dev: othersPlan - othersAct,
      gain: sumOf(between, 'gain'),
    },
  ].sort(byGain);

  const total = produksi + extra;
  const barTable: FigureSheet = {
    columns: gainColumns,
    rows: bars.map(({ label, plan, act, gain }, place) => {
      const decimals = label === 'PA' ? 2 : 1;
      const actual = act > 999 ? toGrouped(act) : toDecimals(act, decimals);
      return [String(place + 1), label, toDecimals(plan, decimals), actual, toGain(gain)];
    }),
    total: [
      'P-A',
      'Production',
      toGrouped(plan_produksi),
      toGrouped(total),
      inRed(toGrouped(total - plan_produksi), plan_produksi > total),
    ],
  };
  const toHours = (code: string, name: string, plan: number, actual: number) => [
    code,
    name,
    toGrouped(plan),
    toGrouped(actual),
  ];
  const hours: FigureSheet = {
    columns: gainColumns.map((column) => ({ ...column, title: '' })),
    rows: [
      toHours('MOHH', 'Machine On Hand Hour', mohh, ewh + downtime + netIdle),
      toHours('BD', 'Down Time', mohh - (plan_ewh + plan_idledelay), downtime),
      toHours('EWH', 'Effective Working Hour', plan_ewh, ewh),
      toHours('IDLE', 'Idle Delay', plan_idledelay, netIdle),
      [...toHours('WH', 'Ratio WH', ewh, wh), toDecimals(safeDiv(wh, ewh), 2)],
    ],
  };
  return {
    columns: [
      { tick: 'P', name: 'PLAN', value: plan_produksi },
      ...bars.map(({ label, gain }, place) => ({ tick: String(place + 1), name: label, value: gain })),
      { tick: 'A', name: 'ACTUAL', value: total },
    ],
    tables: [barTable, hours],
    gain: ranked.filter(({ gain, plan, act }) => gain > 0 || plan > 0 || act > 0),
    uaGain,
  };
}

/** The idle causes, the largest gain first. Those between the first four and the last four are shaded. */
export function toIdleTable(gain: CauseRow[], uaGain: number): FigureSheet {
  const planTotal = sumOf(gain, 'plan');
  const actTotal = sumOf(gain, 'act');
  const devTotal = planTotal - actTotal;
  // The place is taken before the filter, so numbers and shades still follow the whole list when a
  // row drops out.
  const rows = gain
    .map((cause, place) => ({ ...cause, place }))
    .filter(({ plan, act, dev }) => plan > 0 || act > 0 || dev > 0);
  return {
    columns: idleColumns('Dev', { title: 'Gain', width: 56 }),
    rows: rows.map(({ place, code, label, plan, act, dev, gain }) => [
      String(place + 1),
      code,
      label,
      toDecimals(plan),
      toDecimals(act),
      inRed(toDecimals(dev), act > plan),
      inRed(toDecimals(gain, 0), act > plan),
    ]),
    shades: rows.map(({ place }) => (place >= 4 && place < gain.length - 4 ? OTHERS_SHADE : '')),
    total: [
      '',
      'TOTAL',
      '',
      toDecimals(planTotal),
      toDecimals(actTotal),
      inRed(toDecimals(devTotal), actTotal > planTotal),
      inRed(toDecimals(uaGain, 0), actTotal > planTotal),
    ],
  };
}

export const OTHERS_SHADE = '#F8EFBA';

export const idleColumns = (deviation: string, ...more: FigureSheet['columns']): FigureSheet['columns'] => [
  { title: 'ID', width: 20, align: 'left' },
  { title: 'Code', width: 40, align: 'left' },
  { title: 'Delay Idle', width: 100, align: 'left' },
  { title: 'Plan', width: 44 },
  { title: 'Actual', width: 44 },
  { title: deviation, width: 48 },
  ...more,
];

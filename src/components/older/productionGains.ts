/*
 * Explains the gap between planned and actual production as a chain of gains and losses. The gap
 * is first split among utilisation, availability and productivity; the share of utilisation is
 * then spread over the idle causes, with "Other" taking what remains. The resulting `steps` feed
 * both the table and the waterfall, so the two agree. The record lists the reply's own fields
 * beside them.
 */
import { type FigureSheet, inRed } from '@/utils/figures';
import { safeDiv } from '@/utils/number';
import { numberOf, numbersOf, type Reply } from '@/utils/reply';
import { gainColumns, toDecimals, toGrouped, toStepRows, toWaterfallColumns } from './gainFigures';

const rounded = (value: number) => Math.round(value * 10) / 10;

/** Hours and production of a period, of which a site may send only some, and others besides. */
export type OverburdenGainLoss = Reply;

/** What utilisation (UA), availability (PA) and productivity have changed of the planned production, and the idle causes. */
export function productionGainsOf(gainLoss: OverburdenGainLoss) {
  // The names taken out here are the totals; whatever is left in `hours` is the planned and actual
  // time of the idle causes.
  const { mohh, downtime, hm_opr, produksi, plan_produksi, plan_prdty, ...hours } = numbersOf(gainLoss, [
    'mohh',
    'downtime',
    'hm_opr',
    'produksi',
    'plan_produksi',
    'plan_prdty',
    'plan_rain',
    'idle_rain',
    'plan_slippery',
    'idle_slippery',
    'delay_bd_matching_fleet',
    'delay_wait_hauler',
    'delay_prepare_disposal',
    'delay_sholat_toilet_fatigue',
    'delay_wait_opt',
    'delay_prepare_front',
  ]);
  // The plan assumes 90% availability, the same 0.9 by which `pa` is divided and the 90 shown in
  // the PA row. The three must change together.
  const planAvailable = 0.9 * mohh;
  const available = mohh - downtime;
  const planEwh = safeDiv(plan_produksi, plan_prdty);
  const uaPlan = safeDiv(planEwh, planAvailable);
  const uaActual = safeDiv(hm_opr, available);
  const paActual = safeDiv(available, mohh);
  // Both figures are rounded to one decimal before the division, so the steps may miss the actual
  // production by a trifle.
  const prdtyActual = safeDiv(rounded(produksi), rounded(hm_opr));

  // From here on, 1 means as planned: 80% utilisation against a planned 66.7% gives 1.2.
  const ua = safeDiv(uaActual, uaPlan);
  const pa = paActual / 0.9;
  const prdty = safeDiv(prdtyActual, plan_prdty);
  // Each share is one factor's deviation times the other two factors. With 1.2, 1 and 0.9 they are
  // 0.18, 0 and -0.12.
  const uaShare = (ua - 1) * pa * prdty;
  const paShare = (pa - 1) * ua * prdty;
  const prdtyShare = (prdty - 1) * ua * pa;
  // The shares alone don't add up to the whole change, so they are stretched to it: 1.08 - 1 =
  // 0.08 over 0.06 gives 4/3, and on a plan of 600 the gains become 144, 0 and -96.
  const scale = safeDiv(ua * pa * prdty - 1, uaShare + paShare + prdtyShare);
  const [uaGain = 0, paGain = 0, prdtyGain = 0] = [uaShare, paShare, prdtyShare].map(
    (share) => share * scale * plan_produksi,
  );

  const planIdle = rounded(planAvailable - planEwh);
  const idle = available - hm_opr;
  // Values a cause's hours at the utilisation gain per hour of changed idle time. Both divisor and
  // gain are taken without sign, so only the hours decide: more than planned is a loss. The
  // parameter `hours` hides the outer one.
  const toCause = (code: string, name: string, tick: string, planHours: number, hours: number) => {
    const [plan, actual] = [rounded(planHours), rounded(hours)];
    const gain = safeDiv(plan - actual, Math.abs(planIdle - idle)) * Math.abs(uaGain);
    return { code, name, tick, plan, actual, gain };
  };
  const waitTruck = hours.delay_bd_matching_fleet + hours.delay_wait_hauler;
  const operator = hours.delay_sholat_toilet_fatigue + hours.delay_wait_opt;
  const causes = [
    toCause('Rain', 'Rain', 'RAIN', hours.plan_rain, hours.idle_rain),
    toCause('SLP', 'Slippery', 'SLIP', hours.plan_slippery, hours.idle_slippery),
    toCause('TRC', 'Wait Truck', 'TRC', 0, waitTruck),
    toCause('DSP', 'Prepare Disposal', 'DISP ', 0, hours.delay_prepare_disposal),
    toCause('OPT', 'Operator Problem', 'OPT', 0, operator),
    toCause('FRN', 'Prepare Front', 'FRONT', 0, hours.delay_prepare_front),
  ];
  // Subtracting the causes from the total makes "Other" close the sum exactly, even if it turns
  // negative.
  const restOf = (all: number, figure: 'plan' | 'actual' | 'gain') =>
    causes.reduce((rest, cause) => rest - cause[figure], all);
  const steps = [
    ...causes,
    {
      code: 'Otr',
      name: 'Other',
      tick: 'NR',
      plan: restOf(planIdle, 'plan'),
      actual: restOf(idle, 'actual'),
      gain: restOf(uaGain, 'gain'),
    },
    { code: 'PA', name: 'Machine Availability', tick: 'PA', plan: 90, actual: paActual * 100, gain: paGain },
    { code: 'PRTY', name: 'Productiviy', tick: 'PDTY', plan: plan_prdty, actual: prdtyActual, gain: prdtyGain },
  ];

  const toPercent = (ratio: number) => `${toDecimals(ratio * 100)}%`;
  // The colour alone marks a loss here: -100 is written as a red 100.
  const unsigned = (gain: number) => inRed(toGrouped(gain), gain < 0);
  const table: FigureSheet = {
    columns: gainColumns,
    rows: [
      ['PL', 'Production', toGrouped(plan_produksi), toGrouped(produksi), unsigned(produksi - plan_produksi)],
      ['MOHH', 'Machine On Hand Hour', toGrouped(mohh), toGrouped(mohh)],
      ['EWH', 'Effective Working Hour', toGrouped(planEwh), toGrouped(hm_opr)],
      ['UA', 'Equipment Utilization', toPercent(uaPlan), toPercent(uaActual), unsigned(uaGain)],
      ...toStepRows(steps),
      ['ACT', 'Production Actual', '', '', toGrouped(produksi)],
    ],
  };
  // Lists the fields in the order of the reply, including those the calculation doesn't use.
  const record: FigureSheet = {
    columns: [
      { title: '', width: 180, align: 'left' },
      { title: '', width: 100 },
    ],
    rows: Object.entries(gainLoss).map(([name, value]) => [name, toGrouped(numberOf(value))]),
    isFramed: true,
  };
  return {
    columns: toWaterfallColumns(plan_produksi, steps, produksi),
    table,
    record,
  };
}

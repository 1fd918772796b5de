import type { GainLossReport, IdleDelayCategory, LoaderGainLossRow } from '@/services/quarn/gainLoss';
import { safeDiv, sumOf } from '@/utils/number';

export type GainAnalysis = ReturnType<typeof analyse>;
export type IdleCategoryGain = GainAnalysis['categories'][number];
export type LoaderGainFigures = GainAnalysis['loaders'][number];
export type IdleCorrectionRow = GainAnalysis['corrections'][number];

type Totals = ReturnType<typeof totalsOf>;
type Scales = ReturnType<typeof scalesOf>;
type Fleet = ReturnType<typeof fleetOf>;
type LoaderTotals = ReturnType<typeof loaderTotalsOf>;
type LoaderHours = LoaderGainLossRow & { calcEwh: number };

/** Formulas with a plain "/" give NaN or an infinite figure where there is nothing to divide by. */
const plainDiv = (a: number, b: number) => a / b;

const zeroIfNaN = (gain: number) => (Number.isNaN(gain) ? 0 : gain);

/**
 * Explains why the loaders produced more or less than planned: by physical availability (PA), which downtime lowers, by
 * its utilisation (UA), which idle causes lower, and by productivity. All in hours, bcm and fractions; a deviation above
 * 0 is better than plan. `hmBase` takes the hour meter for the hours worked, in place of the working hours.
 */
export function analyse({ fleet: { main, extra } }: GainLossReport, hmBase: boolean) {
  const causes = main.idle_delay.filter(({ code }) => code !== 'B01');
  const hours = main.loaders.map((loader) => ({ ...loader, calcEwh: hmBase ? loader.hm_opr : loader.wh }));
  const totals = totalsOf(hours, causes);
  const scales = scalesOf(totals);
  const fleet = fleetOf(totals);
  const gains = hours.map((loader) => loaderGainsOf(loader, scales));
  const loaderTotals = loaderTotalsOf(gains);
  const loaders = gains.map((loader) => ({ ...loader, ...weightedGainsOf(loader, loaderTotals, fleet) }));
  const checks = checksOf(totals, fleet, loaderTotals);
  const extraWhShare = extra.wh / (main.wh + extra.wh);
  return {
    main,
    loaders,
    ...totals,
    ...scales,
    ...fleet,
    ...categoryGainsOf(causes, scales, fleet),
    ...loaderTotals,
    weightedGainPaTotal: sumOf(loaders, 'weightedGainPa'),
    weightedGainUaTotal: sumOf(loaders, 'weightedGainUa'),
    weightedGainPrdtyTotal: sumOf(loaders, 'weightedGainPrdty'),
    ...checks,
    ...correctionOf(causes, totals, fleet, loaderTotals, checks.uaDevHm),
    extraProduction: extra.produksi,
    extraWhShare,
    additionalFleetHours: totals.ewhActTotal === 0 ? 0 : totals.ewhActTotal * extraWhShare,
    /** How many decimals most tables show. */
    tableDecimals: main.plan_produksi > 999_999 ? 0 : 1,
  };
}

const totalsOf = (loaders: LoaderHours[], causes: IdleDelayCategory[]) => ({
  mohhTotal: sumOf(loaders, 'mohh'),
  downtimePlanTotal: sumOf(loaders, 'downtime_plan'),
  downtimeActTotal: sumOf(loaders, 'downtime'),
  ewhPlanTotal: sumOf(loaders, 'ewh_plan'),
  whTotal: sumOf(loaders, 'wh'),
  hmOprTotal: sumOf(loaders, 'hm_opr'),
  ewhActTotal: sumOf(loaders, 'calcEwh'),
  idlePlanTotal: sumOf(loaders, 'idledelay_plan'),
  idleActTotal: sumOf(loaders, 'idledelay'),
  productionPlanTotal: sumOf(loaders, 'production_plan'),
  productionActTotal: sumOf(loaders, 'production'),
  categoryPlanTotal: sumOf(causes, 'plan'),
  categoryActTotal: sumOf(causes, 'act'),
});

/** Reported idle hours seldom fill what working hours and downtime leave of the time on hand: these factors do it. */
function scalesOf(t: Totals) {
  const residualIdlePlan = t.mohhTotal - t.ewhPlanTotal - t.downtimePlanTotal;
  const residualIdleAct = t.mohhTotal - t.ewhActTotal - t.downtimeActTotal;
  const plannedIdleShare = safeDiv(t.idlePlanTotal, t.mohhTotal - t.downtimePlanTotal);
  return {
    residualIdlePlan,
    residualIdleAct,
    /** Carries planned idle hours over to the hours that were available in fact. */
    availabilityScale: safeDiv(plannedIdleShare * (t.mohhTotal - t.downtimeActTotal), t.idlePlanTotal),
    // crossed on purpose: the causes by what the loaders report, the loaders by what the causes add up to
    categoryActScale: safeDiv(residualIdleAct, t.idleActTotal),
    categoryPlanScale: safeDiv(residualIdlePlan, t.idlePlanTotal),
    loaderActScale: safeDiv(residualIdleAct, t.categoryActTotal),
    loaderPlanScale: safeDiv(residualIdlePlan, t.categoryPlanTotal),
  };
}

const quotientsOf = (t: Totals, div: typeof safeDiv) => ({
  fleetPaPlan: div(t.mohhTotal - t.downtimePlanTotal, t.mohhTotal),
  fleetPaAct: div(t.mohhTotal - t.downtimeActTotal, t.mohhTotal),
  fleetUaPlan: div(t.ewhPlanTotal, t.mohhTotal - t.downtimePlanTotal),
  fleetUaAct: div(t.ewhActTotal, t.mohhTotal - t.downtimeActTotal),
  fleetPrdtyPlan: div(t.productionPlanTotal, t.ewhPlanTotal),
  fleetPrdtyAct: div(t.productionActTotal, t.ewhActTotal),
});

/** Each gain is measured on the plan as the ones before it have left it, so they add up to actual minus plan. */
function fleetOf(t: Totals) {
  const quotients = quotientsOf(t, plainDiv);
  const guarded = quotientsOf(t, safeDiv);
  const fleetPaRatio = safeDiv(guarded.fleetPaAct, guarded.fleetPaPlan);
  const fleetUaRatio = safeDiv(guarded.fleetUaAct, guarded.fleetUaPlan);
  const fleetPrdtyRatio = safeDiv(guarded.fleetPrdtyAct, guarded.fleetPrdtyPlan);
  return {
    ...quotients,
    /** The same six, 0 where there is nothing to divide by. */
    guarded,
    fleetPaRatio,
    fleetUaRatio,
    fleetPrdtyRatio,
    fleetGainPa: (fleetPaRatio - 1) * t.productionPlanTotal,
    fleetGainUa: (fleetUaRatio - 1) * fleetPaRatio * t.productionPlanTotal,
    fleetGainPrdty: (fleetPrdtyRatio - 1) * fleetPaRatio * fleetUaRatio * t.productionPlanTotal,
    downtimeDev: t.downtimePlanTotal - t.downtimeActTotal,
    noActualPrdty: quotients.fleetPrdtyAct === 0,
  };
}

/** Shares the UA gain out among the idle causes, by how far each is off its plan. */
function categoryGainsOf(causes: IdleDelayCategory[], scales: Scales, { fleetGainUa }: Fleet) {
  const corrected = causes.map((cause) => {
    const correctedIdlePlan = cause.plan * scales.categoryPlanScale * scales.availabilityScale;
    const correctedIdleAct = cause.act * scales.categoryActScale;
    return { ...cause, correctedIdlePlan, correctedIdleAct, correctedIdleDev: correctedIdlePlan - correctedIdleAct };
  });
  const categoryCorrectedDevTotal = sumOf(corrected, 'correctedIdleDev');
  return {
    categories: corrected.map((cause) => ({
      ...cause,
      correctedGain: fleetGainUa === 0 ? 0 : safeDiv(cause.correctedIdleDev, categoryCorrectedDevTotal) * fleetGainUa,
    })),
    categoryCorrectedPlanTotal: sumOf(corrected, 'correctedIdlePlan'),
    categoryCorrectedActTotal: sumOf(corrected, 'correctedIdleAct'),
    categoryCorrectedDevTotal,
  };
}

function loaderGainsOf(loader: LoaderHours, { loaderActScale, loaderPlanScale }: Scales) {
  const { mohh, calcEwh, ewh_plan, downtime_plan, production, production_plan } = loader;
  const calcIdleAct = loader.idledelay * loaderActScale;
  const calcIdlePlan = loader.idledelay_plan * loaderPlanScale;
  const calcIdleDev = calcIdlePlan - calcIdleAct;
  const calcAhPlan = mohh - downtime_plan;
  const calcAhAct = mohh - loader.downtime;

  const pa = safeDiv(calcAhAct, mohh);
  const paPlan = safeDiv(calcAhPlan, mohh);
  const ua = safeDiv(calcEwh, calcAhAct);
  const uaPlan = safeDiv(ewh_plan, calcAhPlan);
  const prdty = safeDiv(production, calcEwh);
  const prdtyPlan = safeDiv(production_plan, ewh_plan);

  const paRatio = safeDiv(pa, paPlan);
  const uaRatio = safeDiv(ua, uaPlan);
  const prdtyRatio = safeDiv(prdty, prdtyPlan);
  const ewhRatio = safeDiv(calcEwh, ewh_plan);
  const ahRatio = safeDiv(calcAhAct, calcAhPlan);
  const idleGain = (safeDiv(calcIdlePlan, calcIdleAct) - 1) * production_plan * (downtime_plan ? 1 : 0);

  return {
    ...loader,
    calcIdleAct,
    calcIdlePlan,
    calcIdleDev,
    calcAhPlan,
    calcAhAct,
    calcAhDev: calcAhAct - calcAhPlan,
    calcEwhDev: calcEwh - ewh_plan,
    pa,
    paPlan,
    paDev: pa - paPlan,
    ua,
    uaPlan,
    uaDev: ua - uaPlan,
    prdty,
    prdtyPlan,
    prdtyDev: prdty - prdtyPlan,
    changeUa: uaRatio - 1,
    changeEwh: ewhRatio - 1,
    gainPa: zeroIfNaN((paRatio - 1) * production_plan),
    gainUa: zeroIfNaN((uaRatio - 1) * paRatio * production_plan),
    gainPrdty: zeroIfNaN((prdtyRatio - 1) * paRatio * uaRatio * production_plan),
    gainEwh: zeroIfNaN((ewhRatio - 1) * ahRatio * production_plan),
    gainAh: zeroIfNaN((ahRatio - 1) * production_plan),
    gainIdle: zeroIfNaN(idleGain),
    gainRatio: safeDiv(idleGain, calcIdleDev),
  };
}

const loaderTotalsOf = (loaders: ReturnType<typeof loaderGainsOf>[]) => ({
  loaderIdlePlanTotal: sumOf(loaders, 'calcIdlePlan'),
  loaderIdleActTotal: sumOf(loaders, 'calcIdleAct'),
  loaderIdleDevTotal: sumOf(loaders, 'calcIdleDev'),
  ewhDevTotal: sumOf(loaders, 'calcEwhDev'),
  ahPlanTotal: sumOf(loaders, 'calcAhPlan'),
  ahActTotal: sumOf(loaders, 'calcAhAct'),
  ahDevTotal: sumOf(loaders, 'calcAhDev'),
  loaderGainPaTotal: sumOf(loaders, 'gainPa'),
  loaderGainUaTotal: sumOf(loaders, 'gainUa'),
  loaderGainPrdtyTotal: sumOf(loaders, 'gainPrdty'),
  loaderGainEwhTotal: sumOf(loaders, 'gainEwh'),
  loaderGainIdleTotal: sumOf(loaders, 'gainIdle'),
  loaderGainAhTotal: sumOf(loaders, 'gainAh'),
});

/** The loaders' own gains don't add up to the fleet's; weighted like this they do. */
const weightedGainsOf = (loader: ReturnType<typeof loaderGainsOf>, totals: LoaderTotals, fleet: Fleet) => ({
  weightedGainPa: (loader.gainPa / totals.loaderGainPaTotal) * fleet.fleetGainPa,
  weightedGainUa: (loader.gainUa / totals.loaderGainUaTotal) * fleet.fleetGainUa,
  weightedGainPrdty: (loader.gainPrdty / totals.loaderGainPrdtyTotal) * fleet.fleetGainPrdty,
});

/** Figures that tables set beside those of the fleet. The UA of the hour meter is the same on both bases. */
function checksOf(t: Totals, fleet: Fleet, loaders: LoaderTotals) {
  const { fleetPaPlan, fleetPaAct, fleetUaPlan, fleetUaAct, fleetPrdtyPlan } = fleet;
  const uaActHm = t.hmOprTotal / (t.mohhTotal - t.downtimeActTotal);
  const prdtyChange =
    (loaders.loaderGainPrdtyTotal / t.productionPlanTotal) * (fleetPaAct / fleetPaPlan) * (fleetUaAct / fleetUaPlan);
  return {
    uaActHm,
    uaDevHm: uaActHm - fleetUaPlan,
    checkPrdtyAct: (prdtyChange + 1) * fleetPrdtyPlan,
    sumEwhGain:
      (t.ewhActTotal / t.ewhPlanTotal - 1) * (loaders.ahActTotal / loaders.ahPlanTotal) * t.productionPlanTotal,
  };
}

/**
 * A second way to share the UA gain out among the idle causes. Where the loaders' idle hours run against both the hours
 * worked and the UA, the planned hours are corrected by the difference first.
 */
function correctionOf(causes: IdleDelayCategory[], t: Totals, fleet: Fleet, loaders: LoaderTotals, uaDevHm: number) {
  const { loaderIdleDevTotal, ewhDevTotal, loaderGainUaTotal } = loaders;
  const idleActRatio = t.idleActTotal / t.categoryActTotal;
  const idlePlanRatio = t.idlePlanTotal / t.categoryPlanTotal;
  const adjusted = causes.map((cause) => {
    const adjIdlePlan = cause.plan / idlePlanRatio;
    const adjIdleAct = cause.act / idleActRatio;
    return { ...cause, adjIdlePlan, adjIdleAct, adjIdleDev: adjIdlePlan - adjIdleAct };
  });
  const adjPlanTotal = sumOf(adjusted, 'adjIdlePlan');
  const adjActTotal = sumOf(adjusted, 'adjIdleAct');

  const correctionApplies = loaderIdleDevTotal * uaDevHm < 0 && loaderIdleDevTotal * ewhDevTotal < 0;
  const correctionHours = ewhDevTotal - loaderIdleDevTotal;
  const gainRate = loaderGainUaTotal / loaderIdleDevTotal;
  const corrected = adjusted.map((cause) => {
    const { adjIdlePlan, adjIdleAct, adjIdleDev } = cause;
    const correction = correctionApplies ? (adjIdlePlan / adjPlanTotal) * correctionHours : 0;
    const correctedPlan = adjIdlePlan + correction;
    return { ...cause, gain: adjIdleDev * gainRate, correctedPlan, correctedDev: correctedPlan - adjIdleAct };
  });
  const correctedPlanTotal = sumOf(corrected, 'correctedPlan');
  const correctedDevTotal = correctedPlanTotal - adjActTotal;
  const corrections = corrected.map((cause) => ({
    ...cause,
    correctedGain: (cause.correctedDev / correctedDevTotal) * fleet.fleetGainUa,
  }));

  return {
    corrections,
    idleActRatio,
    idlePlanRatio,
    adjPlanTotal,
    adjActTotal,
    nonZeroGainCorrection: t.ewhActTotal - t.ewhPlanTotal - (adjPlanTotal - adjActTotal),
    correctionApplies,
    correctionHours,
    gainRate,
    correctedPlanTotal,
    correctedDevTotal,
    correctionGainTotal: sumOf(corrections, 'correctedGain'),
  };
}

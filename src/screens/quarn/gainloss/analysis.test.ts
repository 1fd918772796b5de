/*
 * Checks the gain analysis against figures worked out for an example report, on both bases of
 * hours and with loaders altered to reach the special cases. The example has 100 hours on hand, 72
 * planned and 60 metered working hours, and a plan of 576 against 400 produced. Most tests
 * override a few loader fields and compare the named figures alone.
 */
import { expect, test } from '@playwright/test';
import { toGainLossReport } from '@/services/quarn/gainLoss';
import { analyse } from './analysis';
import { exampleLoader, exampleReport } from './exampleReport';

/** Each of the named figures, to three decimals. */
function expectFigures(actual: object | undefined, expected: Record<string, number>) {
  // Within 0.0005 of the value. Figures that aren't named are not compared.
  const close = Object.entries(expected).map(([name, value]) => [name, expect.closeTo(value, 3)]);
  expect(actual).toMatchObject(Object.fromEntries(close));
}

/**
 * PA falls from 0.9 to 0.8, so its gain is (0.8 / 0.9 - 1) * 576 = -64. The three fleet gains add
 * up to -176, which is 400 - 576.
 */
const onHourMeter = {
  ewhActTotal: 60,
  fleetPaPlan: 0.9,
  fleetPaAct: 0.8,
  fleetUaPlan: 0.8,
  fleetUaAct: 0.75,
  fleetPrdtyPlan: 8,
  fleetPrdtyAct: 6.667,
  fleetGainPa: -64,
  fleetGainUa: -32,
  fleetGainPrdty: -80,
  availabilityScale: 0.889,
  categoryActScale: 1,
  categoryPlanScale: 1,
  loaderActScale: 1,
  loaderPlanScale: 1,
  uaActHm: 0.75,
  sumEwhGain: -85.333,
  additionalFleetHours: 8.824,
  nonZeroGainCorrection: -10,
};
/**
 * Two hours fewer move 16 from productivity to UA, while the sum stays -176. uaActHm keeps to the
 * hour meter on either base.
 */
const onWorkingHours = { ewhActTotal: 58, fleetGainPa: -64, fleetGainUa: -48, fleetGainPrdty: -64, uaActHm: 0.75 };

for (const [hmBase, figures] of [
  [true, onHourMeter],
  [false, onWorkingHours],
] as const)
  test(`the fleet's gains ${hmBase ? 'on the hour meter' : 'on working hours'}`, () =>
    expectFigures(analyse(exampleReport(), hmBase), figures));

test('the gains of each idle cause and each loader', () => {
  const { categories, loaders } = analyse(exampleReport(), true);
  expect(categories.map(({ code }) => code)).toEqual(['X1', 'X2']);
  const [rain, slippery] = categories;
  // The cause's share of the total deviation, times the UA gain: -5.111 / -4 * -32 = -40.889. With
  // the 8.889 of the other cause that makes -32 again.
  expectFigures(rain, {
    correctedIdlePlan: 8.889,
    correctedIdleAct: 14,
    correctedIdleDev: -5.111,
    correctedGain: -40.889,
  });
  expectFigures(slippery, {
    correctedIdlePlan: 7.111,
    correctedIdleAct: 6,
    correctedIdleDev: 1.111,
    correctedGain: 8.889,
  });
  // Idle hours are 18 planned and 20 actual, so gainIdle is (18 / 20 - 1) * 576 = -57.6, and
  // gainRatio divides that by the deviation of -2.
  expectFigures(loaders[0], {
    gainPa: -64,
    gainUa: -32,
    gainPrdty: -80,
    gainEwh: -85.333,
    gainAh: -64,
    gainIdle: -57.6,
    gainRatio: 28.8,
  });
});

test('causes are scaled by what the loaders report, and loaders by what the causes add up to', () => {
  // The loaders now report twice the 20 and 18 idle hours left over, so the causes are halved. The
  // causes themselves add up to 20 and 18, so the loaders keep a scale of 1.
  const loaders = [{ ...exampleLoader, idledelay: 40, idledelay_plan: 36 }];
  expectFigures(analyse(exampleReport({ loaders }), true), {
    categoryActScale: 0.5,
    categoryPlanScale: 0.5,
    loaderActScale: 1,
    loaderPlanScale: 1,
    idleActRatio: 2,
    adjActTotal: 10,
  });
});

test('planned idle hours are corrected where the idle hours run against hours worked and UA', () => {
  // Idle hours are 18 - 10 = 8 better than plan, yet hours worked are 12 below it and UA is lower
  // too. That contradiction sets off the correction of -12 - 8 = -20 hours, which takes the
  // planned 18 down to -2.
  const loaders = [{ ...exampleLoader, idledelay: 10 }];
  expectFigures(analyse(exampleReport({ loaders }), true), {
    loaderIdleDevTotal: 8,
    correctionHours: -20,
    correctedPlanTotal: -2,
    correctedDevTotal: -42,
    correctionGainTotal: -32,
  });
});

test('a report without loaders, without lists or without anything has no gains', () => {
  for (const data of [
    undefined,
    {},
    { fleet: { main: { loaders: null } } },
    { fleet: { main: { idle_delay: [{}] } } },
  ]) {
    const analysis = analyse(toGainLossReport(data), true);
    expectFigures(analysis, { mohhTotal: 0, fleetPaRatio: 0, fleetGainPa: 0, fleetGainUa: 0, fleetGainPrdty: 0 });
    // 0 / 0 by plain division. The ratios behind the gains use the guarded quotients, so they give
    // 0.
    expect(analysis.fleetPaAct).toBeNaN(); // only what the gains are made of is guarded
  }
});

test('a loader that stood still, or has no planned downtime, has figures all the same', () => {
  // Downtime fills the 100 hours on hand, so PA is 0 and the whole plan of 576 is lost to it.
  // Without planned downtime gainIdle is multiplied by 0.
  const still = { ...exampleLoader, downtime: 100, hm_opr: 0, production: 0, downtime_plan: 0 };
  const { loaders, noActualPrdty } = analyse(exampleReport({ loaders: [exampleLoader, still] }), true);
  expectFigures(loaders[1], { ua: 0, prdty: 0, gainIdle: 0, gainRatio: 0, gainPa: -576 });
  // This looks at the fleet: one loader that produced is enough.
  expect(noActualPrdty).toBe(false);
  expect(analyse(exampleReport({ loaders: [{ ...exampleLoader, production: 0 }] }), true).noActualPrdty).toBe(true);
});

// The last plan with a decimal and the first without.
for (const [plan_produksi, decimals] of [
  [999_999, 1],
  [1_000_000, 0],
])
  test(`a plan of ${plan_produksi} is told with ${decimals} decimals`, () =>
    expect(analyse(exampleReport({ plan_produksi }), true).tableDecimals).toBe(decimals));

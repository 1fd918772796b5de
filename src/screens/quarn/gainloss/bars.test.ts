/*
 * Checks how the gains of an analysed report become waterfall bars and tables, against the figures
 * of the example report. A report runs through analyse, then chooseBars, whose signed gains feed
 * toWaterfallSteps while its whole result feeds toBarTables. Tables are compared as text, where
 * "|" parts the cells and "!" marks a red one. A changed figure in the example report therefore
 * changes expectations throughout.
 */
import { expect, test } from '@playwright/test';
import { toWaterfallSteps } from '@/components/chart/waterfallSteps';
import { analyse } from './analysis';
import { chooseBars } from './bars';
import { exampleLoader, exampleReport, readSheet } from './exampleReport';
import { toBarTables, toSummaryTable } from './summaryTables';

type Report = ReturnType<typeof exampleReport>;

function tablesOf(report: Report) {
  const analysis = analyse(report, true);
  // toBarTables returns its tables in this fixed order, and the empty defaults keep each name a
  // list.
  const [main = [], pareto = [], others = []] = toBarTables(analysis, chooseBars(analysis)).map(readSheet);
  return { main, pareto, others, summary: readSheet(toSummaryTable(analysis)) };
}

test('the bars lead from plan to actual, the largest loss first', () => {
  const analysis = analyse(exampleReport(), true);
  const { bars } = chooseBars(analysis);
  const { steps, level } = toWaterfallSteps(
    analysis.productionPlanTotal,
    bars.map(({ z }) => z),
  );
  // Each base is the lower edge of a step: from a plan of 576 the loss of 80 leads down to 496,
  // while the gain of SLIPPERY starts at 391.111 and ends at 400. OTHERS has no gain, so it is
  // white and leaves the level alone.
  expect(bars.map(({ x, b }, index) => [x, b, Number(steps[index]?.base.toFixed(3)), steps[index]?.color])).toEqual([
    [2, 'PRODUCTIVITY', 496, 'red'],
    [3, 'DOWNTIME', 432, 'red'],
    [4, 'RAIN', 391.111, 'red'],
    [5, 'OTHERS', 391.111, 'white'],
    [6, 'SLIPPERY', 391.111, '#A3CB38'],
    [7, 'ADDITIONAL FLEETS', 400, '#A3CB38'],
  ]);
  // The gains bridge the whole gap: 576 - 80 - 64 - 32 + 20 = 420, which is 400 produced and 20
  // extra.
  expect(level).toBeCloseTo(analysis.productionActTotal + analysis.extraProduction);
});

test('steps go below 0, and a gain that is no finite number is none', () =>
  expect(toWaterfallSteps(10, [-30, Number.NaN, Number.POSITIVE_INFINITY, 5])).toEqual({
    steps: [
      { base: -20, height: 30, color: 'red' },
      { base: -20, height: 0, color: 'white' },
      { base: -20, height: 0, color: 'white' },
      { base: -20, height: 5, color: '#A3CB38' },
    ],
    level: -15,
  }));

test('the tables of the example', () =>
  expect(tablesOf(exampleReport())).toEqual({
    main: [
      '1|PRODUCTIVITY|8.0|6.7|-1.3!|-80.0!',
      '2|DOWNTIME|10.0|20.0|-10.0!|-64.0!',
      '3|RAIN|8.9|14.0|-5.1!|-40.9!',
      '4|OTHERS|0.0|0.0|0.0|0.0',
      '5|SLIPPERY|7.1|6.0|1.1|8.9',
      '6|ADDITIONAL FLEETS|0.0|8.8|8.8|20.0',
      '|PRODUCTION|576.0|420.0||-156.0!',
    ],
    pareto: ['X1|RAIN|8.9|14.0|-5.1!|-40.9!', 'X2|SLIPPERY|7.1|6.0|1.1|8.9', 'ALL||16.0|20.0|-4.0!|-32.0!'],
    others: ['ALL||0.0|0.0|0.0!|0.0'],
    summary: [
      'MOHH|Machine On Hand (hr)|100.0|100.0||',
      'BD|Downtime (hr)|10.0|20.0|-10.0!|',
      'IDL|Idle & Delay (hr)|16.0|20.0|-4.0!|',
      'EWH|Effective Working (hr)|72.0|60.0|-12.0!|',
      'HM|Operation Hour Meter (hr)|72.0|60.0|-12.0!|',
      'PA|Physical Availability (%)|90.0|80.0|-10.0!|-64.0!',
      'UA|Utilization of Availability (%)|80.0|75.0|-5.0!|-32.0!',
      'PTY|Productivity (bcm/hr)|8.0|6.7|-1.3!|-80.0!',
    ],
  }));

/** Hours lost to each idle cause, and which of them, by their place, have a bar or share one: the largest loss first. */
for (const [hours, own, shared] of [
  [[3, 1, 2], '0 2 1', ''],
  [[1, 2, 3, 4, 5, 6, 7, 8, 9], '8 7 6 5 3 2 1 0', '4'],
  [[-4, -3, -2, -1, 0, 1, 2, 3, 9], '8 7 6 5 3 2 1 0', ''],
  [[1, 1, 1, 1, 1, 1, 1, 1, 1, 1], '0 1 2 3 6 7 8 9', '4 5'],
] as const)
  test(`of idle causes with ${hours} hours, ${shared || 'none'} share a bar`, () => {
    // The causes get no label, so that their bars can be told from the labelled effects below.
    const idle_delay = hours.map((act, index) => ({ code: index, act }));
    const { bars, kept, others } = chooseBars(analyse(exampleReport({ idle_delay }), true));
    expect([kept, others].map((causes) => causes.map(({ code }) => code).join(' '))).toEqual([own, shared]);
    // Beside the kept causes stand three effects and OTHERS, which has its bar even when no cause
    // shares it.
    expect(bars).toHaveLength(kept.length + 4);
    // However the hours are spread, the idle bars together must carry the UA gain of -32.
    const idleGain = bars.filter(({ b }) => !b || b === 'OTHERS').reduce((sum, { z }) => sum + z, 0);
    expect(idleGain).toBeCloseTo(-32);
  });

test('a fleet that produced nothing has neither a gain of productivity nor of additional fleets', () => {
  // The two zero gains rank behind the losses of DOWNTIME and RAIN, hence the numbers 3 and 4.
  // These figures are shown without decimals, so the planned 8.0 of the example reads 8.
  const { main } = tablesOf(
    exampleReport({ loaders: [{ ...exampleLoader, production: 0 }], plan_produksi: 1_000_000 }),
  );
  expect(main).toContain('3|PRODUCTIVITY|8|0|0|0');
  expect(main).toContain('4|ADDITIONAL FLEETS|0|0|0|0');
});

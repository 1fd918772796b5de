/*
 * Checks the three calculations of gains against one small report. Each test builds idle causes
 * from pairs of planned and actual hours, feeds them in through toFleetGainLoss, and compares the
 * tables as lines of text and the chart by its steps or labels. A last group runs reports that
 * lack figures, causes or hours and looks for numbers that could not be computed.
 */
import { expect, test } from '@playwright/test';
import { toFleetGainLoss } from '@/services/older/gainLoss';
import type { FigureSheet } from '@/utils/figures';
import { readSheet } from '../../quarn/gainloss/exampleReport';
import { categoryGainsOf } from './categoryGains';
import { ewhGainsOf } from './ewhGains';
import { shortedGainsOf, toIdleTable } from './shortedGains';

/** Small enough to be worked out by hand. */
const main = {
  mohh: 150,
  downtime: 25,
  wh: 95,
  ewh: 90,
  plan_ewh: 100,
  produksi: 900,
  plan_produksi: 840,
  plan_idledelay: 35.04,
  idledelay_all: 50,
  idledelay_nonOB: 20,
  plan_fleet: 2,
  total_actual_fleet: 3,
  plan_ewd: 2,
  loaders: [{ production: 900, ewh: 90, ewh_daily: 9, prdty_plan: 80 }],
};
const extra = { produksi: 30, ewh: 3, wh: 6 };

const reportOf = (idle_delay: object[] = [], changes = {}) =>
  toFleetGainLoss({ fleet: { main: { ...main, idle_delay, ...changes }, extra } });

/**
 * Place 6 gets the code B01, whose hours shortedGainsOf sets to zero and whose place it also takes
 * off the idle hours.
 */
const toCauses = (hours: [plan: number, act: number][]) =>
  hours.map(([plan, act], place) => ({ code: place === 6 ? 'B01' : `C${place}`, label: `cause ${place}`, plan, act }));

/**
 * Adds the plan in the first column and the steps after it. The last column is left out, since it
 * holds the level that the steps should reach.
 */
const stepsOf = (columns: { value: number }[]) => columns.slice(0, -1).reduce((level, { value }) => level + value, 0);

const shadedOf = ({ shades = [] }: FigureSheet) => shades.flatMap((shade, place) => (shade ? [place] : []));

const shorted = ({ main, extra }: ReturnType<typeof reportOf>) =>
  shortedGainsOf(main, main.loaders, extra.produksi, extra.ewh);

test('the four largest and the four smallest gains of causes, between what else has moved production', () => {
  // The hours of "B01" must enter no gain.
  const { columns, tables, gain, uaGain } = shorted(
    reportOf(
      toCauses([
        [10, 10],
        [5, 1],
        [5, 2],
        [2, 0.5],
        [2, 0.5],
        [2, 1.5],
        [7, 9],
        [2, 1.5],
        [1, 1],
        [1, 2],
      ]),
    ),
  );
  // Without B01 the causes have 30 planned and 20 actual hours. Working hours fell by 10, so
  // actual hours are scaled by (30 + 10) / 20 = 2: cause 1 goes from 1 to 2 hours, deviates by 3
  // and gains 3 * 10 * 2 = 60.
  expect(tables.map(readSheet)).toEqual([
    [
      '1|PRODUCTIVITY|8.0|10.0|360',
      '2|cause 1|5.0|2.0|60',
      '3|ADDITIONAL FLEET|0.0|3.0|30',
      '4|cause 2|5.0|4.0|20',
      '5|cause 3|2.0|1.0|20',
      '6|cause 4|2.0|1.0|20',
      '7|cause 7|2.0|3.0|-20!',
      '8|cause 8|1.0|2.0|-20!',
      '9|OTHERS|2.0|3.0|-20!',
      '10|cause 9|1.0|4.0|-60!',
      '11|DOWNTIME|20.0|25.0|-100!',
      '12|cause 0|10.0|20.0|-200!',
      'P-A|Production|840|930|90',
    ],
    [
      'MOHH|Machine On Hand Hour|150|156',
      'BD|Down Time|15|25',
      'EWH|Effective Working Hour|100|90',
      'IDLE|Idle Delay|35|41',
      'WH|Ratio WH|90|95|1.06',
    ],
  ]);
  expect(stepsOf(columns)).toBeCloseTo(930);

  const idle = toIdleTable(gain, uaGain);
  expect(readSheet(idle).slice(3, 6)).toEqual([
    '4|C4|cause 4|2.0|1.0|1.0|20',
    '5|C5|cause 5|2.0|3.0|-1.0!|-20!',
    '6|C7|cause 7|2.0|3.0|-1.0!|-20!',
  ]);
  expect(readSheet(idle).at(-1)).toBe('|TOTAL||30.0|40.0|-10.0!|-200!');
  // B01 has dropped out, which leaves nine causes: just place 4 lies between the first four and
  // the last four.
  expect(shadedOf(idle)).toEqual([4]);
});

test('idle hours in seven categories, whose causes are found by their places', () => {
  // The hours rise with the place, so a category that read a neighbour's would show another sum.
  const causes = toCauses(Array.from({ length: 39 }, (_, place) => [place / 10, place / 5]));
  const { columns, table, ratio } = categoryGainsOf(reportOf(causes).main);
  expect(readSheet(table)).toEqual([
    'PL|Production|840|900|0',
    'FLT|Fleet |1.0|1.5',
    'MOHH|Machine On Hand Hour|150|150',
    'AH|Available Hour|135|125',
    'EWH|Effective Working Hour|100|90',
    'DLIDL|Delay-Idle|35|30.0',
    'Rain|Rain|0.0|0.0|0',
    'SLP|Slippery|0.1|0.2|1',
    'MF|Matching Fleet|7.5|10.4|20',
    'DSP|Prepare Disposal|2.4|4.8|16',
    'OPT|Operator Problem|6.6|13.2|45',
    'FRN|Prepare Front|4.6|9.2|31',
    'OTR|Other|13.8|-7.8|-146!',
    'PA|Machine Availability|90.0|83.3|-94!',
    'PRTY|Productiviy|8.4|10.0|188',
  ]);
  expect(stepsOf(columns)).toBeCloseTo(900);
  expect(ratio).toBe('Ratio WH-HM 1.06');
});

test('hours of a loader: seven causes from the top and eight from the bottom have bars, if they have moved anything', () => {
  const causes = toCauses(Array.from({ length: 20 }, (_, place) => [(place + 1) / 4, 5]));
  const { columns, table } = ewhGainsOf(reportOf(causes, { wh: 100 }), 'wh');
  // 150 - 100 = 50 hours weren't worked against 100 listed, so each cause's 5 becomes 2.5, or 1.25
  // per unit. Cause 9 planned just that and has no bar. OTHER sums causes 13 to 10, 8 and 7 to
  // 0.875, the same as cause 16.
  expect(columns.map(({ tick, label }) => `${tick} ${label}`)).toEqual([
    'PLAN EWH 50.0',
    'ADD FLEET EWH 3.0',
    'cause 19 1.3',
    'cause 18 1.1',
    'cause 17 1.0',
    'cause 16 0.9',
    'OTHER 0.9',
    'cause 15 0.8',
    'cause 14 0.6',
    'cause 6 -0.4',
    'cause 5 -0.5',
    'cause 4 -0.6',
    'cause 3 -0.8',
    'cause 2 -0.9',
    'cause 1 -1.0',
    'cause 0 -1.1',
    'ACTUAL EWH 53.00',
  ]);
  expect(shadedOf(table)).toEqual([7, 8, 9, 10, 11, 12]);
  expect(readSheet(table).at(-1)).toBe('|TOTAL||29.25|25.00|4.25');
});

for (const [name, report] of Object.entries({
  'no figures': toFleetGainLoss(undefined),
  'no causes': reportOf(),
  'no hours': reportOf(toCauses([[1, 1]]), { mohh: 0, ewh: 0, wh: 0, plan_fleet: 0, loaders: [] }),
}))
  test(`a report with ${name} shows no broken figure`, () => {
    const { gain, uaGain, ...chart } = shorted(report);
    const others = [toIdleTable(gain, uaGain), categoryGainsOf(report.main), ewhGainsOf(report, 'ewh')];
    // JSON.stringify writes a bare NaN or Infinity as null, so "null" finds those among the
    // numbers and the two words find those already turned into text.
    expect(JSON.stringify([chart, ...others])).not.toMatch(/NaN|Infinity|null/);
  });

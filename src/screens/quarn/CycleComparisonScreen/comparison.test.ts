/*
 * Checks how a reply becomes units, and how one unit and several are rated. The replies hold
 * values of wrong types and impossible times on purpose, and the ratings sit on the borders
 * between the colours.
 */
import { expect, test } from '@playwright/test';
import { rateUnit, summarize, toUnits } from './comparison';

const cycles = (count: number) => Array.from({ length: count }, () => ({ time: 0, payload: 90 }));
const unitOf = (dravik: number, compared: number, compareName = 'CHECKER') => ({
  model: 'HD785-7',
  cn: 'DT4001',
  firm: '3.1',
  dravikData: cycles(dravik),
  compareData: cycles(compared),
  compareName,
});

test('a unit has the first source of either kind, and only cycles whose time can be of that day', () => {
  const at = (dateTime: unknown, payload: unknown = 90) => ({ dateTime, payload });
  // The first three are dropped: two can't be read as a time, and one is decades too early. A
  // missing payload counts as 0, and twenty past midnight on the next day still belongs, since a
  // day either side is let through.
  const odd = [at(null), at('N/A'), at('1970-01-01 07:00:12'), at('2026-03-02 06:10:00', null), at('2026-03-03 00:20')];
  // CHECKER comes before DRAVIK to show that sources are found by name and not by place. OTHER is
  // ignored, being the second of its kind.
  const data = [
    { nama: 'CHECKER', data: [at('2026-03-02', '88.5')] },
    { nama: 'DRAVIK', data: odd },
    { nama: 'OTHER', data: odd },
  ];
  const units = toUnits({ data: [{ model: 'HD785-7', cn: 'DT4001', firm: 3, data }, null, {}] }, '2026-03-02');
  // Without a zone, a date with a time is read as local time.
  const time = (text: string) => Date.parse(`${text}:00`) / 1000;
  expect(units).toEqual([
    {
      model: 'HD785-7',
      cn: 'DT4001',
      firm: '3',
      dravikData: [
        { time: time('2026-03-02T06:10'), payload: 0 },
        { time: time('2026-03-03T00:20'), payload: 90 },
      ],
      compareData: [{ time: time('2026-03-02T00:00'), payload: 88.5 }],
      compareName: 'CHECKER',
    },
    { model: '-', cn: '-', firm: '', dravikData: [], compareData: [], compareName: '' },
  ]);
  for (const body of [undefined, 'oops', {}, { data: 'none' }]) expect(toUnits(body, '2026-03-02')).toEqual([]);
});

const [green, red, blue] = ['#00b894', '#d63031', '#0984e3'];

// The colour follows the exact value, not the rounded text: 9799 of 10,000 is 97.99, which reads
// 98.0 and is still red. Nothing to compare with counts as 100.
for (const [dravik, compared, text, color] of [
  [60, 60, '100.0', green],
  [3, 0, '100.0', green],
  [2999, 3000, '100.0', blue],
  [49, 50, '98.0', blue],
  [9799, 10_000, '98.0', red],
  [0, 4, '0.0', red],
  [61, 60, '101.7', blue],
] as const)
  test(`${dravik} cycles beside ${compared} are ${text} %`, () => {
    expect(rateUnit(dravik, compared)).toEqual({ text, color });
  });

// With nothing to compare, the ratio is the device's own count, so 7:0 gives 7.00.
for (const [units, text, color] of [
  [[unitOf(10, 5), unitOf(10, 20)], '0.80', red], // the mean of the units would be 1.25
  [[unitOf(5, 4), unitOf(3, 4)], '1.00', green],
  [[unitOf(1001, 1000)], '1.00', blue],
  [[unitOf(0, 0)], '0.00', red],
  [[unitOf(1, 0), unitOf(0, 0)], '1.00', green],
  [[unitOf(7, 0)], '7.00', blue],
] as const)
  test(`${units.map((unit) => `${unit.dravikData.length}:${unit.compareData.length}`).join(' and ')} are ${text}`, () => {
    expect(summarize(units).verdict).toEqual({ text, color });
  });

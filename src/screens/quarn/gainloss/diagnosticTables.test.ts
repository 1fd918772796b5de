/*
 * Pins the diagnostic tables as text, first for the whole example and then for reports that bring
 * out one rule each. Every case changes the example report, analyses it and reads the resulting
 * sheets, each as its title followed by its rows and its total. Some cases pick a table by its
 * place in the list, so the order of the tables matters here as much as their content.
 */
import { expect, test } from '@playwright/test';
import { analyse } from './analysis';
import { toDiagnosticTables } from './diagnosticTables';
import { exampleLoader, exampleReport, readSheet } from './exampleReport';

const tablesOf = (changes: Parameters<typeof exampleReport>[0]) =>
  toDiagnosticTables(analyse(exampleReport(changes), true)).map((sheet) => [sheet.title ?? '', ...readSheet(sheet)]);

// A PA of 80 against 90 costs (80 / 90 - 1) * 576 = -64. With one loader, its gains equal the
// totals of the fleet.
test('the twelve tables of the example', () =>
  expect(tablesOf({})).toEqual([
    ["LOADER'S PRODUCTIVITY GAIN", 'EX1|8.0|6.7|-1.3!|-80.0!|-80.0!', 'TOTAL||||-80.0!|-80.0!'],
    ["LOADER'S PA GAIN", 'EX1|90.0|80.0|-10.0!|-64.0!|-64.0!', 'TOTAL|90.0|80.0|-11.1|-64.0!|-64.0!'],
    ["LOADER'S UA GAIN", 'EX1|80.0|75.0|-5.0!|-32.0!|-32.0!', 'TOTAL|80.0|75.0||-32.0!|-32.0!'],
    [
      'NON ZERO GAIN CORRECTION -10',
      'RAIN|10.0|14.0|-4.0!|-64.0!',
      'SLIPPERY|8.0|6.0|2.0|32.0',
      'SUBTOTAL|18.0|20.0|-2.0!|-32.0!',
    ],
    ["LOADER'S EWH GAIN", 'EX1|72.0|60.0|-0.2!|88.9|-85.3!|', 'TOTAL|80.0|75.0||||-85.3!'],
    ["LOADER'S DOWNTIME GAIN", 'EX1|10.0|20.0|-10.0!|-64.0!|-64.0!', 'TOTAL|10.0|20.0|-10.00|-64.0|-64.0!'],
    [
      'GAIN CHECKING',
      '|PRODUCTION BY LOADER|576.0|400.0|-176.0!|',
      '|MOHH BY LOADER|100.0|100.0||',
      '|EWH BY LOADER|72.0|60.0|-12.0!|',
      '|ORIGINAL DELAY BY LOADER|18.0|20.0|-2.0!|',
      '|CALCULATED DELAY BY LOADER|18.0|20.0|-2.0!|',
      '|MAIN UA GAIN||||-32.0!',
      '|SUM UA GAIN||||-32.0!',
      '|SUM EWH GAIN||||-85.3!',
      '|DOWNTIME BY LOADER|10.0|20.0|-10.0!|',
      '|PA BY LOADER|90.00|80.00|-10.00!|',
      '|MAIN PA GAIN||||-64.0!',
      '|SUM PA GAIN||||-64.0!',
      '|PRODUCTIVITY|8.0|7.1|-0.9!|',
      '|MAIN PRODUCTIVITY GAIN||||-80.0!',
      '|SUM PRODUCTIVITY GAIN||||-80.0!',
    ],
    ["LOADER'S IDLE GAIN", 'EX1|18.0|20.0|-2.0!|-57.6!|-32.0!', 'SUBTOTAL|18.0|20.0|-2.0!|-57.6!|-32.0!'],
    [
      'IDLE BY LOADERS',
      'EX1|100.0|18.0|20.0|-2.0!|-57.6!|28.8!||',
      'TOTAL|100.0|72.0|60.0|-12.0|18.0|20.0|-2.0!|-57.6!',
    ],
    ['UA GAIN ', 'EX1|576.0|80.0|75.0|93.8|-6.3!|88.9|-32.0!', 'TOTAL|576.0|80.0|75.0|93.8|-6.3!|88.9|-32.0!'],
    ['EWH GAIN', 'EX1|72.0|60.0|-12.0!|-85.3!|-32.0!', 'SUBTOTAL|72.0|60.0|-12.0!|-85.3!|-32.0!'],
    ['AH GAIN', 'EX1|90.0|80.0|-10.0!|-64.0!|-64.0!', 'SUBTOTAL|90.0|80.0|-10.0!|-64.0!|-64.0!'],
  ]));

/** A second loader that did better than its plan. */
const loaders = [exampleLoader, { ...exampleLoader, loader: 'EX2', downtime: 5, hm_opr: 80, idledelay: 10 }];

for (const title of ["LOADER'S PA GAIN", "LOADER'S UA GAIN", "LOADER'S IDLE GAIN", 'EWH GAIN', 'AH GAIN'])
  test(`the shares of ${title} add up to their total`, () => {
    // The title is dropped, which leaves a row for each of the two loaders and the total; the
    // share is the last cell of each.
    const [, ...rows] = tablesOf({ loaders }).find(([name]) => name === title) ?? [];
    const [first, second, total] = rows.map((row) => Number(row.split('|').at(-1)?.replace('!', '')));
    // The cells are already rounded, so the sum may miss the total by a little; precision 0
    // accepts a difference below 0.5.
    expect(Number(first) + Number(second)).toBeCloseTo(Number(total), 0);
  });

test('a share is red by the gain that it is measured by, not by its own sign', () => {
  const idler = { ...exampleLoader, hm_opr: 78, idledelay: 400 };
  // Table 7 is LOADER'S IDLE GAIN. The only loader takes the whole UA gain, 112.0, yet that is red
  // because the idle gain it is measured by is -316.8.
  expect(tablesOf({ loaders: [idler] })[7]).toContain('EX1|18.0|40.0|-22.0!|-316.8!|112.0!');
});

test('an idle cause without a gain has no row, but counts in the subtotal', () => {
  const idle_delay = [
    { label: 'RAIN', plan: 8, act: 10 },
    { label: 'FOG', plan: 10, act: 10 },
  ];
  // Table 3 is the correction table. FOG has 10 hours planned and 10 actual, so it is left out,
  // but the subtotal still reads 8 + 10 = 18 and 10 + 10 = 20.
  expect(tablesOf({ idle_delay })[3]?.slice(1)).toEqual([
    'RAIN|8.0|10.0|-2.0!|-32.0!',
    'SUBTOTAL|18.0|20.0|-2.0!|-32.0!',
  ]);
});

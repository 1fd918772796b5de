/*
 * Follows a month's counts through rates and running sums to table cells, column widths and
 * pyramid levels. A case gives only the figures it is about, and the rest are zeros. Table values
 * are read as finished text, so rounding is checked with the sums; colours and totals come
 * straight from the rates.
 */
import { expect, test } from '@playwright/test';
import type { SafetyPerformanceMonth } from '@/services/safetyAnalytics';
import { fitColumns } from '@/utils/figures';
import { toIncidentRates } from './incidentRates';
import { toMonthlyTable } from './monthlyTable';
import { innerOf, toLevels } from './pyramidLevels';

/**
 * `mainHours` equals `hours` unless given. The two matter apart: rates divide by the total hours,
 * while a site's totals depend on the regular ones.
 */
type Given = Partial<SafetyPerformanceMonth['incident']> & { hours?: number; mainHours?: number; plan?: number };

/** As the service's reply is read: what it leaves out is 0, and an unknown plan NaN. */
const monthOf = ({ hours = 0, mainHours = hours, plan = Number.NaN, ...counts }: Given): SafetyPerformanceMonth => ({
  month: 'Maret',
  year: '2026',
  dataAvailable: false, // counts all the same
  manpower: { regularWorkingHour: mainHours, extraWorkingHour: 0, totalWorkingHour: hours },
  incident: {
    nearMiss: 0,
    propertyDamage: 0,
    fireCase: 0,
    firstAidInjury: 0,
    medicalTreatmentInjury: 0,
    lostTimeInjury: 0,
    fatality: 0,
    ...counts,
  },
  performance: { planAfr: plan, totalAfr: 99, totalTifr: 99 },
  hazard: { ttaReport: 700, ktaReport: 600 },
});

const ratesOf = (...months: Given[]) => toIncidentRates('VUK', months.map(monthOf));

/** What the table says, each column by its title. */
function read(...months: Given[]) {
  const { columns, rows } = toMonthlyTable(ratesOf(...months).sheData);
  const titles = columns.map(({ title }) => title.replace('\n', ' '));
  return rows.map((row) =>
    Object.fromEntries(row.map((cell, place) => [titles[place], typeof cell === 'string' ? cell : cell.text])),
  );
}

const hours = 100_000;
const nothing = { AFR: '0.0', 'ACC AFR': '0.00', TIFR: '0.0', 'ACC TIFR': '0.0' };

// Only the last month is compared, and only in the columns named. 1,000,000 / 64,000 is 15.625:
// under the half at one decimal, so 15.6, but a tie at two, so 15.63.
for (const [name, months, last] of [
  [
    'lost-time injuries are counted on their own',
    [{ hours: 500_000, fatality: 2, lostTimeInjury: 1, nearMiss: 3 }],
    { FTL: '2', LTI: '1', NM: '3', INC: '2', AFR: '4.0', TIFR: '10.0', 'ACC AFR': '4.00', 'ACC TIFR': '10.0' },
  ],
  [
    'all other kinds are incidents',
    [{ hours, fatality: 1, medicalTreatmentInjury: 2, firstAidInjury: 3, propertyDamage: 4, fireCase: 5 }],
    { MTI: '2', FAI: '3', PD: '4', FIRE: '5', INC: '15', AFR: '150.0' },
  ],
  ['without hours there is no rate', [{ firstAidInjury: 1 }], { ...nothing, INC: '1', 'TTL WH': '0' }],
  [
    'a month without hours counts in the sums',
    [
      { hours: 400_000, fireCase: 1 },
      { fireCase: 1, nearMiss: 1 },
    ],
    { ...nothing, 'ACCUM TTL WH': '400,000', 'ACC INC': '2', 'ACC NM': '1', 'ACC AFR': '5.00', 'ACC TIFR': '7.5' },
  ],
  ['a missing plan reads as 0', [{ hours, plan: 4.756 }, { hours }], { 'PLAN AFR': '0.00' }],
  [
    'halves go up',
    [{ hours: 160_000.5, mainHours: 1234567.4, fireCase: 1 }],
    { 'TTL WH': '160,001', 'MAIN WH': '1,234,567' },
  ],
  ['a rate halfway between two figures', [{ hours: 64_000, fireCase: 1 }], { AFR: '15.6', 'ACC AFR': '15.63' }],
] as const)
  test(name, () => expect(read(...months).at(-1)).toMatchObject(last));

test('the table holds every month against the first plan, the chart against its own', () => {
  const months = [
    { hours, fireCase: 1, plan: 6 },
    { hours, plan: 4 },
    { hours, fireCase: 2, plan: 10 },
  ];
  expect(read(...months).map((row) => [row['ACCUM TTL WH'], row['ACC INC'], row['ACC AFR']])).toEqual([
    ['100,000', '1', '10.00'],
    ['200,000', '1', '5.00'],
    ['300,000', '3', '10.00'],
  ]);
  const { sheData } = ratesOf(...months);
  // The running rates are 10, 5 and 10. Against the first plan, 6, only the 5 is green. Against 6,
  // 4 and 10 only the last bar isn't red, since equal isn't above.
  expect(sheData.map(({ textColor }) => textColor)).toEqual(['red', 'green', 'red']);
  expect(sheData.map(({ barColor }) => barColor)).toEqual(['red', 'red', '#0a3d62']);

  // The first plan is NaN, and no comparison with NaN holds, so the text stays green. Bars take it
  // as 0: 10 is above 0, then 5 above 1.
  const unplanned = ratesOf({ hours, fireCase: 1 }, { hours, plan: 1 }).sheData;
  expect(unplanned.map(({ textColor, barColor }) => [textColor, barColor])).toEqual([
    ['green', 'red'],
    ['green', 'red'],
  ]);
});

test('no figure breaks in two, though hardly anybody has worked', () => {
  const { columns, rows } = toMonthlyTable(ratesOf({ hours: 80, nearMiss: 1500 }).sheData);
  // Place 7 is TIFR, given as 48 wide. A column put in before it shifts this place.
  expect(fitColumns(columns, rows, 12)[7]?.width).toBeGreaterThan(80); // for 18,750,000.0
});

test('a pyramid of a whole period, which too many cases burst', () => {
  const { totals } = ratesOf(
    { hours, fatality: 2, firstAidInjury: 1, medicalTreatmentInjury: 2, nearMiss: 500 },
    { lostTimeInjury: 4, propertyDamage: 8, fireCase: 9, nearMiss: 522 },
  );
  expect(totals).toMatchObject({ name: 'VUK', tta: 1400, kta: 1200 });
  const levels = totals ? toLevels(totals) : [];
  expect(levels.map(({ count }) => count)).toEqual([2, 7, 17, 1022]);
  // 2 / 1.08, 7 / 10, 17 / 29.75 and 1022 / 511: nothing caps a ratio at 1.
  expect(levels.map(({ ratio }) => Number(ratio.toFixed(3)))).toEqual([1.852, 0.7, 0.571, 2]);

  // At ratio 2 the bottom, 258 wide about 210, reaches 258 to each side: from -48 to 468. A
  // pointed top has no width and stays a point.
  expect(innerOf([154, 67, 266, 67, 339, 158, 81, 158], 2)).toEqual([98, 67, 322, 67, 468, 158, -48, 158]);
  expect(innerOf([210, 0, 210, 0, 220, 11, 200, 11], 0.5)).toEqual([210, 0, 210, 0, 215, 11, 205, 11]);
  // There are hours in all but no regular ones, so even a fatality yields no totals.
  expect(ratesOf({ hours, mainHours: 0, fatality: 1 }).totals).toBeUndefined();
});

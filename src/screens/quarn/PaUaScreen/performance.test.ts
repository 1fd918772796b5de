/*
 * Runs report rows through toRows, tableOf and toCells, as the screen does, and compares each
 * table line as one string. Brackets mark the red figures, so a case checks the rounding and the
 * target together. Most cases have a single model, which makes its row and the subtotal hold the
 * same hours and shows where the two are treated differently.
 */
import { expect, test } from '@playwright/test';
import type { Figure } from '@/utils/figures';
import { elapse, tableOf, toCells, toRows } from './performance';

type Hours = [total_unit: number, mohh: number, hm_opr: number, dt_all: number];

/**
 * The model has nine characters and toRows keeps eight, which is why the expected lines say
 * PC1250-8.
 */
const rowOf = ([total_unit, mohh, hm_opr, dt_all]: Hours, type = 'LOADER') => ({
  type,
  model: 'PC1250-8R',
  total_unit,
  mohh,
  hm_opr,
  dt_all,
});

/** The table's lines. Red figures stand in brackets. */
function read(data: ReturnType<typeof rowOf>[], ewd: number) {
  const { rows, subTotal } = tableOf(toRows(data, ewd), 'LOADER');
  const toText = (cell: Figure) => (typeof cell === 'string' ? cell : `(${cell.text})`);
  return [...rows, toCells('SUBTOTAL', subTotal, true)].map((cells) => cells.map(toText).join(' | '));
}

/**
 * In the first case (10000 - 1004) / 10000 is 89.96 %. The row is red although it reads 90.0, as
 * it is compared nearly unrounded, while the subtotal is compared as it reads and passes. The use
 * of 5209 / 8996 = 57.9 % meets the row's 57.778 but misses the subtotal's 58.
 */
const cases: [what: string, hours: Hours, ewd: number, row: string, subTotal: string][] = [
  [
    'figures near their targets',
    [1, 10000, 5209, 1004],
    400,
    '1 | 10.000 | 5.209 | 1.004 | (90.0) | 57.9 | 13.02',
    '1 | 10.000 | 5.209 | 1.004 | 90.0 | (57.9) | (13.02)',
  ],
  [
    'figures exactly on their targets',
    [1, 213, 111.6, 21.3],
    9,
    '1 | 213 | 112 | 21 | 90.0 | 58.2 | 12.40',
    '1 | 213 | 112 | 21 | 90.0 | 58.2 | (12.40)',
  ],
  [
    'a model that has not run',
    [2, 48, 0, 0],
    1,
    '2 | 48 |  |  | 100.0 | (0.0) | (0.00)',
    '2 | 48 | 0 | 0 | 100.0 | (0.0) | (0.00)',
  ],
  [
    'hours of a model that was down throughout',
    [1, 24, 15, 24],
    1,
    '1 | 24 | 15 | 24 | (0.0) |  | 15.00',
    '1 | 24 | 15 | 24 | (0.0) |  | 15.00',
  ],
  ['a model without hours', [3, 0, 0, 0], 1, '3 |  |  |  |  |  | ', '3 | 0 | 0 | 0 |  |  | '],
  [
    'a period that ends before it begins',
    [1, 24, 15, 0],
    -1,
    '1 | 24 | 15 |  | 100.0 | 62.5 | ',
    '1 | 24 | 15 | 0 | 100.0 | 62.5 | ',
  ],
];
for (const [what, hours, ewd, row, subTotal] of cases)
  test(what, () => expect(read([rowOf(hours)], ewd)).toEqual([`PC1250-8 | ${row}`, `SUBTOTAL | ${subTotal}`]));

// The period has 3 days across the end of February, so 2 units and 1 unit give 6 + 3 = 9 unit
// days, and 144 / 9 = 16.00. The row without units and the one typed "Loader" are left out, as the
// type must match exactly.
test('a type sums up its own models that have units, over all days', () => {
  const data = [rowOf([2, 144, 90, 0]), rowOf([0, 72, 60, 0]), rowOf([1, 72, 54, 0], 'Loader'), rowOf([1, 72, 54, 0])];
  expect(read(data, elapse('2026-02-27', '2026-03-01'))).toEqual([
    'PC1250-8 | 2 | 144 | 90 |  | 100.0 | 62.5 | 15.00',
    'PC1250-8 | 1 | 72 | 54 |  | 100.0 | 75.0 | 18.00',
    'SUBTOTAL | 3 | 216 | 144 | 0 | 100.0 | 66.7 | 16.00',
  ]);
  expect(read([], 1)).toEqual(['SUBTOTAL | 0 | 0 | 0 | 0 |  |  | ']);
});

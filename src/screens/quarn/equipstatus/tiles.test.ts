/*
 * Checks the colours, the labels and the grid of the tiles. Units pass through toItem first, so
 * the colours are tested against the marks and faults that real records would get.
 */
import { expect, test } from '@playwright/test';
import { toItem } from './items';
import { grey, gridOf, standard, wideGrey } from './tiles';

// An empty record has no fault, since both activities are missing. An operator's activity alone
// makes one.
for (const [what, unit, look] of [
  ['at work', {}, [undefined, 'black']],
  ['with a fault', { abc_id_by_operator: 'OB01' }, ['red', 'white']],
  ['that stands by', { opr_status: 0 }, ['#bdc3c7', 'black']],
  ['that stands by with a fault', { opr_status: 0, abc_id_by_operator: 'OB01' }, ['#bdc3c7', 'white']],
  ['that is broken, with a fault', { last_bd: 1, abc_id_by_operator: 'OB01' }, ['#bdc3c7', 'red']],
] as const)
  test(`the colours of a unit ${what}`, () => {
    const item = toItem(unit, 0);
    expect([standard.fillOf(item), standard.colorOf(item)]).toEqual(look);
  });

for (const [tile, cn, label] of [
  [standard, 'HD785-17', 'H78517'],
  [standard, 'GENSET', 'G'],
  [standard, '', ''],
  [wideGrey, 'GENSET-00125', 'GENSET-001'],
  [grey, 'GENSET-00125', 'GENSET-00125'],
] as const)
  test(`"${cn}" reads "${label}"`, () => expect(tile.labelOf(cn)).toBe(label));

// At 1200 a cell is 60 + 8 = 68 wide and 17 would fit, but six is the limit. At 320 a cell of 52 +
// 8 = 60 fits five times; with texts twice as large it is 104 + 8 = 112 and fits twice.
for (const [width, fontScale, tiles] of [
  [1200, 1, 6],
  [360, 1, 6],
  [320, 1, 5],
  [320, 2, 2],
] as const)
  test(`a window ${width} wide holds ${tiles} tiles side by side at text size ${fontScale}`, () => {
    const { width: grid, size } = gridOf(standard, { width, fontScale });
    // The 8 is the margin of 4 on both sides of a tile.
    expect(grid).toBe(tiles * (size.width + 8));
  });

/*
 * Checks which loaders get onto the board, in what order, and which button a code lights.
 */
import { expect, test } from '@playwright/test';
import { activities, isLit, toBoard } from './board';

/**
 * Only `model` and `cn` matter for the order, so the other fields stay empty.
 */
const unitOf = (model: string, cn: string) => ({ model, cn, abc_id: '', abc_activity: '', abc_activity_sub: '' });

test('loaders stand in the order of the models, and within a group as the site has them', () => {
  const units = [
    unitOf('CAT395', '1'),
    unitOf('B015B', '2'),
    unitOf('PC200-8MO', '3'),
    unitOf('6020B', '4'),
    unitOf('PC210-10MO', '5'),
    unitOf('PC 2000-8', '6'),
    unitOf('PC200-8MO', '7'),
    unitOf('PC2000-8', '8'),
    unitOf('HD785-7', '9'),
  ];
  // 3, 5 and 7 share a group and keep their order. 6 has a space in its model and 9 is of no
  // listed model, so both drop out.
  expect(toBoard(units).map(({ cn }) => cn)).toEqual(['8', '3', '5', '7', '4', '2', '1']);
});

// `DW77` lights its button by its beginning alone, the others need the exact code.
for (const [code, lit] of [
  ['OB01', 'OL'],
  ['CG01', 'CL'],
  ['OB11', 'OS'],
  ['CG12', 'CC'],
  ['HR11', 'HS'],
  ['OB06', 'OR'],
  ['OB07', 'OC'],
  ['DW77', 'DW'],
  ['OB02', ''],
  ['', ''],
] as const)
  test(`the code "${code}" lights "${lit}"`, () =>
    expect(
      activities
        .filter((activity) => isLit(activity, code))
        .map(({ label }) => label)
        .join(),
    ).toBe(lit));

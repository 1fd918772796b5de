/*
 * Sorts a mixed list of units into the board and checks title, members and order of its sections.
 * A unit's name spells out its type, activity and fault, so the expected lists can be read without
 * looking anything up. HAULER OB01, HAULER CH01 and SUPPORT HR11 are expected nowhere.
 */
import { expect, test } from '@playwright/test';
import { toItem } from './items';
import { toBoard } from './sections';

/** The type and the activity of each unit, and "!" where its operator does something else. */
const units = [
  'HAULER CG02',
  'SUPPORT',
  'LOADER OB01',
  'LOADER OB06',
  'HAULER OB02',
  'HAULER OB01',
  'LOADER CG01',
  'HAULER CH02',
  'HAULER CH01',
  'SUPPORT PL01',
  'SUPPORT HR06',
  'SUPPORT HR11',
  'SUPPORT OB11',
  'SUPPORT GS01',
  'LOADER CG01 !',
  'SUPPORT PL02',
  'SUPPORT CG12',
  'LOADER OB01 !',
  'HAULER OB06 !',
  'HAULER OB02 !',
];

const board = toBoard(
  units.map((cn, id) => {
    // The "!" becomes the operator's activity, which then differs from the unit's and makes a
    // fault. Plain 'SUPPORT' has no activity on either side, hence no fault.
    const [type, abc_id_by_unit, fault] = cn.split(' ');
    return toItem({ cn, type, abc_id_by_unit, abc_id_by_operator: fault ?? abc_id_by_unit }, id);
  }),
);

for (const [place, [title, ...expected]] of [
  ['OB LOADING', 'LOADER OB01 !', 'LOADER OB01'],
  ['OB HAULING', 'HAULER OB02 !', 'HAULER OB02'],
  ['OB SUPPORT', 'SUPPORT OB11', 'LOADER OB06', 'HAULER OB06 !'],
  ['COAL LOADING', 'LOADER CG01 !', 'LOADER CG01'],
  ['COAL HAULING', 'HAULER CH02', 'HAULER CG02'],
  ['COAL SUPPORT', 'SUPPORT CG12'],
  ['HRM', 'SUPPORT HR06'],
  ['OTHER ACTIVITY', 'SUPPORT GS01', 'SUPPORT'],
  ['PLANT', 'SUPPORT PL02', 'SUPPORT PL01'],
].entries())
  test(`"${title}" takes its own units, in their order`, () => {
    // The place in this table is the place on the board, so a section that moves fails too.
    expect(board[place]?.title).toBe(title);
    expect(board[place]?.items.map(({ cn }) => cn)).toEqual(expected);
  });

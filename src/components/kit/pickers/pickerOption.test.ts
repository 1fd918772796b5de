/*
 * Runs tables of cases through the pure helpers behind the option picker: each row of the two
 * loops becomes its own test, and the three options below are shared by them.
 */
import { expect, test } from '@playwright/test';
import { hasGlyphs, type PickerOption, resultOf, searchOptions } from './pickerOption';

const crab: PickerOption = { id: 7, name: 'Crab', value: 'C' };
/**
 * The description matches "aB" while the name does not, so this option would turn up if
 * descriptions were searched too.
 */
const barge: PickerOption = { id: 8, name: 'Barge A', description: 'ab' };
const nameless: PickerOption = { id: 9, name: null };

// Case is ignored but spaces count: "ab " finds nothing, since "CRAB" ends right after "AB". A
// null name is searched as "", which only the empty search matches.
for (const [search, found] of [
  ['', [crab, barge, nameless]],
  ['aB', [crab]],
  ['ar', [barge]],
  ['ab ', []],
] as const)
  test(`a search for "${search}" leaves ${found.length}`, () =>
    expect(searchOptions([crab, barge, nameless], search)).toEqual(found));

// An empty value falls through to the name. With `useIndexReturn` the same crab gives its position
// 2, or its `id` 7 once the list is searchable.
for (const [option, flags, result] of [
  [crab, {}, 'C'],
  [barge, { isSearchable: true }, 'Barge A'],
  [{ ...crab, value: '' }, {}, 'Crab'],
  [crab, { useIndexReturn: true }, 2],
  [crab, { useIndexReturn: true, isSearchable: true }, 7],
] as const)
  test(`choosing row 2, ${JSON.stringify(option)}, with ${JSON.stringify(flags)} gives ${result}`, () =>
    expect(resultOf(option, 2, flags)).toBe(result));

test('the first option decides whether the rows have glyphs', () => {
  expect(hasGlyphs([{ mcIcon: 'circle-slice-8' }, {}])).toBe(true);
  expect(hasGlyphs([{}, { mIcon: 'done' }])).toBe(false);
  expect(hasGlyphs()).toBe(false);
});

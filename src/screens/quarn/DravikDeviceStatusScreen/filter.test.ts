/*
 * Checks the options and that a choice is never empty: a first option replaces "All", and dropping
 * the last one brings it back.
 */
import { expect, test } from '@playwright/test';
import { optionsOf, toggle } from './filter';

test('every value is offered once, behind "All"', () =>
  expect(optionsOf(['EX', '', 'DT', 'EX'])).toEqual(['All', 'EX', 'DT']));

for (const [taps, selection] of [
  ['DT', 'DT'],
  ['DT EX', 'DT EX'],
  ['DT EX DT', 'EX'],
  ['DT EX DT EX', 'All'],
  ['DT EX All', 'All'],
  ['All', 'All'],
] as const)
  test(`"${taps}" leaves "${selection}"`, () =>
    expect(taps.split(' ').reduce(toggle, ['All']).join(' ')).toBe(selection));

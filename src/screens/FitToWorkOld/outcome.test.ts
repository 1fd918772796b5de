/*
 * Checks the rules that turn chosen row positions into an outcome, a permission to sign and a
 * request for the kind of medicine. Each table row changes the faultless choices in one respect or
 * more and becomes a test of its own.
 */
import { expect, test } from '@playwright/test';
import { asksForMedicine, canSign, type FtwChoices, outcomeOf } from './outcome';

/** Enough rest, healthy, no medicine. */
const fit = { lokasiId: 0, jamId: 2, sehatId: 0, obatId: 1 };

// Satisfies makes the compiler read each row as a tuple, so the four parts keep their own types.
// An explicit undefined overrides the spread value and stands for a missing choice.
for (const [title, choices, outcome, isSignable] of [
  ['nothing to object to', fit, 'FIT', true],
  ['the first rest row, whatever else', { ...fit, jamId: 0, sehatId: 1, obatId: 0 }, 'UNFIT', false],
  ['the second rest row', { ...fit, jamId: 1 }, 'OBSERVASI', true],
  ['the second health row', { ...fit, jamId: 3, sehatId: 1 }, 'OBSERVASI', true],
  ['medicine of no kind', { ...fit, obatId: 0 }, 'OBSERVASI', false],
  ['medicine of the first kind', { ...fit, obatId: 0, jenisObatId: 0 }, 'OBSERVASI', true],
  ['a third medicine row', { ...fit, obatId: 2 }, 'FIT', true],
  ['no location', { ...fit, lokasiId: undefined }, undefined, false],
  ['no medicine answer', { ...fit, obatId: undefined, jenisObatId: 0 }, undefined, false],
] satisfies [string, FtwChoices, ReturnType<typeof outcomeOf>, boolean][])
  test(`${title}: ${outcome ?? 'no outcome'}, ${isSignable ? 'can' : 'can not'} be signed`, () =>
    expect([outcomeOf(choices), canSign(choices)]).toEqual([outcome, isSignable]));

test('only the second medicine row, and no answer, ask for no kind', () =>
  expect([undefined, 0, 1, 2].map((obatId) => asksForMedicine({ obatId }))).toEqual([false, true, false, true]));

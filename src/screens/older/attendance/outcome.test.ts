/*
 * Checks the rules that turn positions in the site's lists into an outcome and into the right to
 * sign. Most cases change a single answer of a statement that is otherwise fit, so a failure
 * points to one rule.
 */
import { expect, test } from '@playwright/test';
import { asksForMedicine, canSign, type FtwChoices, outcomeOf } from './outcome';

/**
 * The names count from one, the ids from zero: `third` has id 2. An id is all that the rules read.
 */
const [first, second, third, fourth] = [0, 1, 2, 3].map((id) => ({ id }));

/** Enough rest, healthy, no medicine. */
const fit = { lokasi: first, jam: third, sehat: first, obat: second };

// Outcome and right to sign are compared as a pair because they can differ: medicine without a
// kind gives OBSERVASI but can't be signed.
for (const [title, choices, outcome, isSignable] of [
  ['nothing to object to', fit, 'FIT', true],
  ['the first rest row, whatever else', { ...fit, jam: first, sehat: second, obat: first }, 'UNFIT', false],
  ['the second rest row', { ...fit, jam: second }, 'OBSERVASI', true],
  ['the second health row', { ...fit, jam: fourth, sehat: second }, 'OBSERVASI', true],
  ['medicine of no kind', { ...fit, obat: first }, 'OBSERVASI', false],
  ['medicine of the first kind', { ...fit, obat: first, jenisObat: first }, 'OBSERVASI', true],
  ['a third medicine row', { ...fit, obat: third }, 'FIT', true],
  ['no location', { ...fit, lokasi: undefined }, undefined, false],
  ['no medicine answer', { ...fit, obat: undefined, jenisObat: first }, undefined, false],
] satisfies [string, FtwChoices, ReturnType<typeof outcomeOf>, boolean][])
  test(`${title}: ${outcome ?? 'no outcome'}, ${isSignable ? 'can' : 'can not'} be signed`, () =>
    expect([outcomeOf(choices), canSign(choices)]).toEqual([outcome, isSignable]));

// The expected values stand in the order of the inputs: no answer, then ids 0, 1 and 2.
test('only the second medicine row, and no answer, ask for no kind', () =>
  expect([undefined, first, second, third].map((obat) => asksForMedicine({ obat }))).toEqual([
    false,
    true,
    false,
    true,
  ]));

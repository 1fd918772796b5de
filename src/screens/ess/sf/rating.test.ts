/*
 * Pins down the rating rules: band edges, missing limits, weighted totals, scale texts, goal order
 * and number formats.
 */
import { expect, test } from '@playwright/test';
import { figureText, inOrder, overallRating, ratingOf, scaleOf, unitText } from './rating';

/**
 * Two limits have decimals to show that these are dropped: 92.5 counts as 92 and 100.9 as 100,
 * which is why 92.1 already rates 3 and 100.1 rates 4.
 */
const limits = { dua: '80', tiga: '92.5', empat: '100.9', lima: '110' };
const goal = { ...limits, id: '01', goalName: '', plan: 0, actual: 0, satuan: '', achievement: 0, bobot: 0, satu: '' };

// The last rows leave limits out. With no empat, 95 is above 92 but fails each comparison with NaN
// and falls through to 5; with no dua it still rates 3, as tiga and empat suffice.
for (const [achievement, rating, own] of [
  [79.9, 1],
  [80, 2],
  [92, 2],
  [92.1, 3],
  [100, 3],
  [100.1, 4],
  [110, 4],
  [110.1, 5],
  [0, 5, { dua: '', tiga: '', empat: '', lima: '' }],
  [85, 2, { empat: '', lima: 'n/a' }],
  [95, 5, { empat: '' }],
  [95, 3, { dua: '' }],
] as const)
  test(`${achievement}% within ${JSON.stringify({ ...limits, ...own })} rates ${rating}`, () =>
    expect(ratingOf({ ...limits, ...own, achievement })).toBe(rating));

test('the overall rating is the sum of the weighted ones', () => {
  const goals = [
    { ...goal, achievement: 95, bobot: 0.4 },
    { ...goal, achievement: 120, bobot: 0.6 },
  ];
  // Compared as text with one decimal, so that floating-point remainders in 3 × 0.4 + 5 × 0.6
  // don't matter.
  expect(figureText('', overallRating(goals))).toBe('4.2');
  expect(overallRating([])).toBe(0);
});

test('the scale shows whole limits, and a dash where one is missing', () => {
  const ranges = (own = {}) => scaleOf({ ...limits, ...own }).map(([, range]) => range);
  expect(ranges()).toEqual(['< 80%', '80% - 92%', '> 92 - 100%', '> 100% - 110%', '> 110%']);
  // A missing lima blanks two ranges, because it ends the fourth band and starts the fifth.
  expect(ranges({ lima: '' })).toEqual(['< 80%', '80% - 92%', '> 92 - 100%', '-', '-']);
});

test('the goals of a month stand by their number, equal ones as they came', () => {
  const ids = ['10-a', '02-b', '02-a', '01'];
  expect(inOrder(ids.map((id) => ({ ...goal, id }))).map(({ id }) => id)).toEqual(['01', '02-b', '02-a', '10-a']);
});

for (const [item, value, unit, ...texts] of [
  ['Plan', 1250000, 'BCM', '1,250,000.0', 'BCM'],
  ['Weight', 12.5, '%', '12.5', '%'],
  ['Actual', 90, 'Percent', '90.0', '%'],
  ['Actual', 2, 'satuan', '2.0', ''],
  ['Rating', 3, undefined, '3', ''],
  ['Score', 0.6, undefined, '0.60', ''],
] as const)
  test(`${item} ${value} in "${unit}" reads ${texts.join(' ')}`, () =>
    expect([figureText(item, value), unitText(unit)]).toEqual(texts));

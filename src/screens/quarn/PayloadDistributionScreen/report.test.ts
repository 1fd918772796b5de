/*
 * Checks how a reply is read into a report and how its classes become shares of the total. The
 * replies are built by one helper, so that a case names only the part it is about.
 */
import { expect, test } from '@playwright/test';
import { readReport, toShares } from './report';

const trend = { data: [{ label: '01', payload: '98.4' }] };
/**
 * What is in rest comes last and so replaces the average or the trend given here.
 */
const replyWith = (cycles: unknown[], rest: object = {}) => ({
  data: [{ data: { average: 104.25, range: { data: cycles.map((cycle) => ({ cycle })) }, trend, ...rest } }],
});

// Totals cut each figure to whole cycles while shares use it as read: '2.9' and 2.9 add up to 4,
// and each is 2.9 / 4 = 72.5 percent. One unreadable figure makes the total 0, and with it all
// shares.
for (const [cycles, total, shares] of [
  [[1, 2, 5], 8, [12.5, 25, 62.5]],
  [['2.9', 2.9], 4, [72.5, 72.5]],
  [[3, undefined, '', '1 cycle'], 4, [75, 0, 0, 25]],
  [[3, 'many'], 0, [0, 0]],
  [[0, 0], 0, [0, 0]],
] as const)
  test(`of [${cycles}], ${total} in all, each is [${shares}] percent`, () => {
    // The defaults let a report that is wrongly undefined fail at the total, as no case expects
    // NaN.
    const { range = [], totalCycle = Number.NaN } = readReport(replyWith([...cycles])) ?? {};
    expect(totalCycle).toBe(total);
    expect(toShares(range, 'cycle', totalCycle)).toEqual(shares.map((y, place) => ({ x: place + 1, y })));
  });

test('a value that is missing or no number lies at the foot of the trend', () => {
  const points = ['98.4', 21, undefined, 'broken'].map((payload) => ({ payload }));
  const report = readReport(replyWith([1], { average: '98.40', trend: { data: points } }));
  expect(report?.trend.map(({ payload }) => payload)).toEqual([98.4, 21, 0, 0]);
  expect(report?.average).toBe('98.40');
});

for (const [what, reply] of Object.entries({
  'no report': { data: [] },
  'no classes': replyWith([]),
  'an average of 0': replyWith([1], { average: 0 }),
  'no trend': replyWith([1], { trend: null }),
}))
  test(`${what} shows nothing`, () => expect(readReport(reply)).toBeUndefined());

// Unlike an empty list of data, which gives undefined.
test('a reply without data is a failure', () => expect(() => readReport({ message: 'ok' })).toThrow());

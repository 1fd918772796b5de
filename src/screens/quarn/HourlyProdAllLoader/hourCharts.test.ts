/*
 * Checks the numbers behind both charts without drawing anything: totals, target lines, ticks and
 * the range of the values' axis.
 */
import { expect, test } from '@playwright/test';
import { describeFleet, describeLoader } from './hourCharts';

/**
 * The plans give 1200 / 10 + 1100 / 10 = 230, shown as 2.300, and half of that, 115, is the line.
 * The hours add up to 2345, shown as 2.345.
 */
const first = { planProduksi: 1200, data: [{ label: '07.00', actual: 1000 }] };
const second = {
  planProduksi: 1100,
  data: [
    { label: '18.00', actual: 1300 },
    { label: '19.00', actual: 45 },
  ],
};

test('both shifts of the fleet make one day', () => {
  expect(describeFleet([first], [second])).toMatchObject({
    plan: '2.300',
    actual: '2.345',
    series: [{ bars: [1, 2, 3].map((at) => ({ at })) }, { points: [1, 2, 3].map((x) => ({ x, y: 115 })) }],
    x: { ticks: [{ text: '07' }, { text: '18' }, { text: '19' }] },
    y: { range: [0, 1400] },
  });
  // From 200 on, the line at 115 and the hour with 45 no longer count for the range.
  expect(describeFleet([first], [second], 200)?.y.range[0]).toBe(200);
  expect(describeFleet([first], [])).toBeUndefined();
});

// Six characters decide: `6020B-1` is cut to `6020B-`, which has no entry, and falls back to 300.
for (const [model, target, top] of [
  ['PC2000-8', 820, 870],
  ['6020B', 820, 870],
  ['6020B-1', 300, 300],
  ['CAT395', 500, 570],
  [undefined, 1000, 1050],
] as const)
  test(`an excavator of model ${model} has the target ${target}`, () => {
    // Cut off, not rounded: 57.9 becomes 57.
    const hours = ['06.00', '07.00'].map((time) => ({ time, prod: 57.9 }));
    expect(describeLoader(hours, model)).toMatchObject({
      target,
      series: [
        { bars: [1, 2].map((at) => ({ at, height: 57, label: '57' })) },
        { points: [0, 1].map((x) => ({ x, y: target })) },
      ],
      x: { range: [0, 2] },
      y: { range: [0, top] },
    });
  });
